import {useState} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {ChefDetail} from '@/api/cooker'
import {Dialog} from '@/components/Dialog'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import {color, font} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {dial} from '@/core/device/links'
import {cut, maskPhone} from '@/core/texts'
import {chef as chefs} from '@/models/chef'
import {run} from '@/models/run'
import {useWhenSignedIn} from '@/parts/people/useWhenSignedIn'
import {viewPicture} from '@/parts/photos/viewPicture'
import {shareWithFriend} from '@/parts/sharing/shareWithFriend'
import {useSharing} from '@/parts/sharing/useSharing'
import type {ScreenProps} from '../routes'
import {ChefHead, Intro} from './ChefHead'
import {CommonProductTab} from './CommonProductTab'
import {CookBookTab} from './CookBookTab'
import {CookMenuTab} from './CookMenuTab'
import {RecentOrderTab} from './RecentOrderTab'

const panes = {最近: RecentOrderTab, 常用: CommonProductTab, 菜单: CookMenuTab, 菜谱: CookBookTab}
type Title = keyof typeof panes
const titles = Object.keys(panes) as Title[]

const shownIntro = 32

/** A chef's page for everybody: who he is, and four lists that show how he works. */
export default function UserInfo({navigation, route}: ScreenProps<'UserInfo'>) {
  const {userId} = route.params
  const hasWechat = useWechatInstalled()
  const {data, retry} = useRecord(() => run(chefs).getChefDetail({cookerId: userId}), {
    loading: false,
    refused: false,
  })
  const chef = data?.cookInfo
  const [title, setTitle] = useState<Title>('最近')
  // A list is loaded when it first shows and kept from then on.
  const [opened, setOpened] = useState<Title[]>(['最近'])
  const [isIntroOpen, setIntroOpen] = useState(false)

  const logIn = () => navigation.navigate('LoginWithCaptcha')
  const whenSignedIn = useWhenSignedIn(logIn)
  const share = useSharing(logIn)
  const shareChef = ({cookInfo, user}: ChefDetail) =>
    shareWithFriend({
      title: `${cookInfo.realName} 大厨`,
      picture: cookInfo.profileImgUrl,
      path: `/pages/nearcook/detail?id=${user.id}`,
    })

  const intro = chef?.profile ?? ''
  return (
    <Screen
      title={chef?.realName ?? '厨师信息'}
      retry={retry}
      rightIcon={hasWechat && data ? 'md-share' : undefined}
      rightPress={() => data && share(() => shareChef(data))}
    >
      <View style={styles.head}>
        {chef && (
          <ChefHead
            chef={chef}
            size={80}
            onPhoto={() => viewPicture(navigation)(chef.profileImgUrl)}
            phone={maskPhone(chef.cellphone)}
            onPhone={() => whenSignedIn(() => dial(chef.cellphone))}
          >
            <Intro
              text={cut(intro, shownIntro)}
              onPress={intro.length > shownIntro ? () => setIntroOpen(true) : undefined}
            />
          </ChefHead>
        )}
      </View>
      <Tabs
        options={titles.map(label => ({label, value: label}))}
        value={title}
        onPress={next => {
          setTitle(next)
          setOpened(now => (now.includes(next) ? now : [...now, next]))
        }}
      />
      {opened.map(each => {
        const Pane = panes[each]
        return (
          <View key={each} style={each === title ? styles.pane : styles.hidden}>
            <Pane cookerId={userId} navigation={navigation} />
          </View>
        )
      })}
      <Dialog
        visible={isIntroOpen}
        title="简介"
        onClose={() => setIntroOpen(false)}
        actions={[{text: '确定', onPress: () => setIntroOpen(false)}]}
      >
        <ScrollView>
          <Text style={styles.intro}>{intro}</Text>
        </ScrollView>
      </Dialog>
    </Screen>
  )
}

const styles = StyleSheet.create({
  // Its place is kept, so that the lists don't jump when the chef comes.
  head: {minHeight: 128, marginBottom: 8, backgroundColor: color.card},
  pane: {flex: 1},
  hidden: {display: 'none'},
  intro: {fontSize: font.l, lineHeight: 24, color: color.text},
})
