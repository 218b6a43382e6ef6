import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Page} from '@/components/Page'
import {type Again, Retry} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {useRemoval} from '@/components/useRemoval'
import type {PageOf} from '@/core/reply'
import {chef as chefs} from '@/models/chef'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {ChefHead, Intro} from './ChefHead'
import {OwnWork} from './OwnWork'
import {BookRow, MenuRow} from './workRows'

const tabs = [
  {label: '菜单', value: 1},
  {label: '菜谱', value: 2},
]

const firstTen = {page: 1, pageSize: 10}
const silently = {loading: false, refused: false} as const

/** The signed-in chef's own page. */
export default function ChefInfo({navigation}: ScreenProps<'ChefInfo'>) {
  const {data: chef, retry} = useRecord(() => run(chefs).getChefInfo(), silently)
  // Each press of a title loads its list anew.
  const [tab, setTab] = useState({value: 1, presses: 0})
  return (
    <Screen title={chef?.realName ?? '厨师信息'} retry={retry}>
      <Page>
        {chef && (
          <ChefHead chef={chef} size={110} phone={chef.cellphone}>
            <Intro text={chef.profile ?? ''} />
          </ChefHead>
        )}
        <View style={styles.tabs}>
          <Tabs
            options={tabs}
            value={tab.value}
            onPress={value => setTab(({presses}) => ({value, presses: presses + 1}))}
          />
        </View>
        {tab.value === 1 ? (
          <OwnMenus key={tab.presses} navigation={navigation} />
        ) : (
          <OwnBooks key={tab.presses} navigation={navigation} author={chef?.realName} />
        )}
      </Page>
    </Screen>
  )
}

type Navigating = Pick<ScreenProps<'ChefInfo'>, 'navigation'>

/** The user's first works of a kind. They are kept, and those that were there last show at first. */
function useOwnWorks<Work>(
  load: () => Promise<PageOf<Work>>,
  kept: Work[],
  keep: (works: Work[]) => void,
) {
  const works = useRecord(async () => (await load()).list, {...silently, keep})
  return {...works, list: works.data ?? (works.retry ? [] : kept)}
}

interface NoWorksProps {
  works: {data: unknown; retry: Again | undefined}
  text: string
}

/** Takes the place of works. It says that there are none only when the server has answered so. */
const NoWorks = ({works: {data, retry}, text}: NoWorksProps) =>
  retry ? <Retry again={retry} /> : data ? <Text style={styles.none}>{text}</Text> : null

function OwnMenus({navigation}: Navigating) {
  const menus = useOwnWorks(
    () => run(cookBook).myCookMenu(firstTen),
    useModel('cookBook').cookMenuList,
    cookMenuList => run(cookBook).save({cookMenuList}),
  )
  if (menus.list.length === 0) return <NoWorks works={menus} text="您还没有发表过菜单" />
  return menus.list.map(menu => <MenuRow key={menu.id} menu={menu} navigation={navigation} />)
}

function OwnBooks({navigation, author}: Navigating & {author: string | undefined}) {
  const books = useOwnWorks(
    () => run(cookBook).myCookBook(firstTen),
    useModel('cookBook').cookBookList,
    cookBookList => run(cookBook).save({cookBookList}),
  )
  const remove = useRemoval(books, {send: id => run(cookBook).delCookBook({id})})
  if (books.list.length === 0) return <NoWorks works={books} text="您还没有发表过菜谱" />
  return books.list.map(book => (
    <OwnWork
      key={book.id}
      author={author}
      createTime={book.createTime}
      onDelete={() => void remove(book.id, book.bookName)}
    >
      <BookRow book={book} navigation={navigation} />
    </OwnWork>
  ))
}

const styles = StyleSheet.create({
  tabs: {marginTop: gap.s},
  none: {paddingVertical: 80, textAlign: 'center', fontSize: font.m, color: color.faint},
})
