import type {ReactNode} from 'react'
import {Image, type ImageSourcePropType, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp, screenH} from '@/components/metrics'
import {remoteImages} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'
import type {ScreenProps} from '../routes'
import {DemoPage} from './DemoPage'

interface Tile {
  picture: ImageSourcePropType
  label: string
  /** Few labels lead somewhere; pictures never do. */
  onPress?: () => void
}

/** The draft of a personal page. */
export default function Mine({navigation}: ScreenProps<'Mine'>) {
  const {icon01, icon02, icon03, icon04, icon05, icon06, icon07, icon08} = remoteImages
  const goMyWallet = () => navigation.navigate('MyWallet')
  const goMyTopic = () => navigation.navigate('MyTopic')
  const tiles: Tile[] = [
    {picture: icon07, label: '商家端'},
    {picture: icon06, label: '钱包', onPress: goMyWallet},
    {picture: icon08, label: '订单'},
    {picture: icon02, label: '宴席单'},
    {picture: icon03, label: '发笔记'},
    {picture: icon04, label: '发美食'},
    {picture: icon05, label: '发话题', onPress: goMyTopic},
    {picture: icon01, label: '设置'},
  ]
  return (
    <DemoPage>
      <Image source={remoteImages.topbg} style={styles.banner} />
      <Text style={styles.city}>长沙市</Text>
      <View style={styles.user}>
        <Image source={remoteImages.app} style={styles.avatar} />
        <Text style={styles.userName}>用户昵称</Text>
      </View>
      <View style={styles.tiles}>
        {tiles.map(({picture, label, onPress}) => (
          <View key={label} style={styles.tile}>
            <Image source={picture} style={styles.tilePicture} />
            <Button onPress={onPress} hitSlop={onPress && 6}>
              <Text style={styles.text}>{label}</Text>
            </Button>
          </View>
        ))}
      </View>
      <ScrollView style={styles.samples}>
        <Notes />
        <Image source={remoteImages.ad1} style={styles.advertisement} />
        <Section title="热门帖子">
          <Post title="乡里办酒，鱼放在第几道上" summary="冷菜四道、热菜八道，鱼压轴，寓意有余。" />
          <Post title="草鱼去腥，只要三样东西" summary="姜、葱和一勺米酒，腌一刻钟就够。" />
        </Section>
        <Section title="可能认识的人">
          <View style={styles.row}>
            {['周师傅', '小满'].map(name => (
              <View key={name} style={styles.friend}>
                <Image source={remoteImages.icon03} style={styles.friendPicture} />
                <Text style={styles.text}>{name}</Text>
              </View>
            ))}
          </View>
        </Section>
        <Question />
        <Text style={styles.more}>查看更多{'>>'}</Text>
        <Section title="最新帖子">
          <Post title="蒸鱼上桌前的十分钟" summary="火收小，盖子留一条缝，鱼肉不会老。" />
        </Section>
      </ScrollView>
    </DemoPage>
  )
}

const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text style={styles.heading}>{title}</Text>
      <Text style={styles.faint}>更多 {'>'}</Text>
    </View>
    {children}
  </View>
)

const notes = [
  {picture: remoteImages.h1, caption: '整鸡怎么炖才不柴', reads: 326},
  {picture: remoteImages.h2, caption: '血鸭不发黑的三个办法', reads: 518},
  {picture: remoteImages.h3, caption: '红烧肉肥而不腻的秘诀', reads: 204},
]

const Notes = () => (
  <Section title="美食笔记">
    <View style={styles.row}>
      {notes.map(({picture, caption, reads}) => (
        <View key={caption} style={styles.note}>
          <Image source={picture} style={styles.notePicture} />
          <Text style={styles.text} numberOfLines={2}>
            {caption}
          </Text>
          <Text style={styles.faint}>阅读：{reads}</Text>
        </View>
      ))}
    </View>
  </Section>
)

const Post = ({title, summary}: {title: string; summary: string}) => (
  <View style={styles.row}>
    <Image source={remoteImages.sale0} style={styles.postPicture} />
    <View style={styles.postText}>
      <Text style={styles.heading} numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.text} numberOfLines={1}>
        {summary}
      </Text>
      <Text style={styles.faint}>周师傅 阅读：182 评论：16</Text>
    </View>
  </View>
)

const Question = () => (
  <View style={styles.section}>
    <View style={styles.author}>
      <Image source={remoteImages.icon03} style={styles.authorPicture} />
      <Text style={[styles.text, styles.authorName]}>小满</Text>
      <Text style={styles.follow}>关注</Text>
    </View>
    <Text style={styles.heading}>二十桌的喜宴，鱼要提前多久蒸？</Text>
    <Text style={styles.text} numberOfLines={2}>
      家里下个月办喜事，掌勺的师傅已经定好了，只有一台蒸柜，怕鱼上桌时凉了，想听听办过的人怎么安排。
    </Text>
    <View style={styles.row}>
      <Image source={remoteImages.sale0} style={styles.questionPicture} />
      <Image source={remoteImages.sale0} style={styles.questionPicture} />
    </View>
  </View>
)

const square = (side: number) => ({width: px2dp(side), height: px2dp(side)})

const styles = StyleSheet.create({
  banner: {width: '100%', height: px2dp(165)},
  city: {position: 'absolute', top: px2dp(60), left: gap.m, fontSize: font.m, color: '#fff'},
  user: {
    position: 'absolute',
    top: px2dp(54),
    right: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  avatar: {...square(30), borderRadius: px2dp(15)},
  userName: {fontSize: font.m, color: '#fff'},
  tiles: {
    paddingVertical: gap.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    backgroundColor: color.card,
  },
  tile: {width: '25%', paddingVertical: gap.s, alignItems: 'center', gap: gap.xs},
  tilePicture: square(48),
  samples: {height: screenH - px2dp(375)},
  section: {marginTop: gap.s, padding: gap.m, gap: gap.s, backgroundColor: color.card},
  head: {flexDirection: 'row', justifyContent: 'space-between'},
  heading: {fontSize: font.m, fontWeight: 'bold', color: color.text},
  text: {fontSize: font.s, lineHeight: 18, color: color.soft},
  faint: {fontSize: font.xs, color: color.faint},
  row: {flexDirection: 'row', gap: px2dp(10)},
  note: {width: px2dp(105), gap: gap.xs},
  notePicture: {...square(105), borderRadius: radius.s},
  advertisement: {marginTop: gap.s, width: '100%', height: px2dp(110)},
  postPicture: {...square(90), borderRadius: radius.s},
  postText: {flex: 1, justifyContent: 'space-between'},
  friend: {alignItems: 'center', gap: gap.xs},
  friendPicture: square(46),
  author: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  authorPicture: {...square(32), borderRadius: px2dp(16)},
  authorName: {flex: 1},
  follow: {fontSize: font.s, color: color.brand},
  questionPicture: {...square(107), borderRadius: radius.s},
  more: {paddingVertical: gap.m, textAlign: 'center', fontSize: font.s, color: color.faint},
})
