import {useEffect, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Chip} from '@/components/Chip'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {color, font, gap} from '@/components/theme'
import {StorageUtil} from '@/core/StorageUtil'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'

/** The words searched before, the oldest first. */
const readHistory = async () => ((await StorageUtil.get('histortlist')) as string[] | null) ?? []

/** Where one types the name of a banquet product; the banquet tab does the searching. */
export default function Search({navigation}: ScreenProps<'Search'>) {
  const keywords = useModel('home', ({keywords}) => keywords)
  const [mySearch, setMySearch] = useState<string[]>([])
  const [text, setText] = useState('')

  const getHistorylist = async () => setMySearch(await readHistory())
  useEffect(() => void getHistorylist(), [])

  const goSearchGoods = (keyword: string) => navigation.navigate('Banquet', {keyword, type: 1})

  const onsearch = async () => {
    const words = await readHistory()
    if (!words.includes(text)) {
      StorageUtil.save('histortlist', [...words, text]).catch(() => {})
    }
    goSearchGoods(text)
  }

  const deleteHistory = async () => {
    await StorageUtil.delete('histortlist')
    await getHistorylist()
  }

  return (
    <Screen title="搜索">
      <SearchBar
        value={text}
        onChange={setText}
        onSearch={() => void onsearch()}
        placeholder="请输入商品名称"
        autoFocus
      />
      <Page style={styles.page}>
        <View style={styles.head}>
          <Text style={styles.title}>搜索历史</Text>
          <Button onPress={() => void deleteHistory()} hitSlop={10}>
            <Text style={styles.delete}>删除历史记录</Text>
          </Button>
        </View>
        <View style={styles.chips}>
          {mySearch.filter(Boolean).map(word => (
            <Chip key={word} text={word} onPress={() => goSearchGoods(word)} />
          ))}
        </View>
        <Text style={[styles.head, styles.title]}>热门搜索</Text>
        {keywords.map(({keyword}) => (
          <Button key={keyword} style={styles.row} onPress={() => goSearchGoods(keyword)}>
            <Text style={styles.keyword}>{keyword}</Text>
          </Button>
        ))}
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: gap.l, backgroundColor: color.card},
  head: {
    paddingTop: gap.l,
    paddingBottom: gap.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  title: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  delete: {fontSize: font.m, color: color.brand},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: gap.s},
  row: {height: 46, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: color.line},
  keyword: {fontSize: font.m, color: color.text},
})
