import {Image, StyleSheet, Text, View} from 'react-native'
import type {CookBook} from '@/api/cookbook'
import {Card} from '@/components/Card'
import {InfoCard} from '@/components/InfoCard'
import {screenW} from '@/components/metrics'
import {Portrait} from '@/components/Portrait'
import {color, font, gap} from '@/components/theme'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import {shareWithFriend} from '@/parts/sharing/shareWithFriend'
import {useSharing} from '@/parts/sharing/useSharing'
import type {ScreenProps} from '../routes'
import {Illustrated} from './Illustrated'
import {TextCard} from './TextCard'
import {WorkDetail} from './WorkDetail'

/** A cookbook: what a dish needs and how it is cooked, step by step. */
export default function CookBookDetail({navigation, route}: ScreenProps<'CookBookDetail'>) {
  const {id} = route.params
  const share = useSharing(() => navigation.navigate('LoginWithCaptcha'))
  return (
    <WorkDetail
      titleOf={book => book?.bookName || '菜谱详情'}
      requests={{
        read: () => run(cookBook).cookBookDetail({id}),
        like: () => run(cookBook).cookBookLike({cookBookId: id}),
        unlike: () => run(cookBook).cancleCookBookLike({cookBookId: id}),
        comment: comentContent => run(cookBook).cookBookComment({comentContent, cookBookId: id}),
        comments: ask => run(cookBook).cookBookCommentList({...ask, cookBookId: id}),
      }}
      noComments="该菜谱还没有人发表过评论"
      onComments={() => navigation.navigate('CookBookCommentList', {id})}
      onShare={({bookName, imgUrl, steps}) => {
        const card = {
          title: bookName,
          picture: imgUrl || steps?.[0]?.stepImg,
          path: `/pages/cookbook/detail?id=${id}`,
        }
        share(() => shareWithFriend(card))
      }}
    >
      {book => (
        <>
          {book.imgUrl ? <Image source={{uri: book.imgUrl}} style={styles.cover} /> : null}
          <Author book={book} />
          <TextCard title="菜单简介" text={book.profile} />
          <InfoCard title="用料">
            {book.substances.map(({substanceName, substanceCount}, index) => (
              <View key={index} style={styles.substance}>
                <Text style={styles.text}>{substanceName}</Text>
                <Text style={styles.count}>{substanceCount}</Text>
              </View>
            ))}
          </InfoCard>
          {book.steps.map(({stepImg, stepDesc}, index) => (
            <InfoCard key={index} title={`步骤${index + 1}`}>
              <Illustrated url={stepImg} text={stepDesc} />
            </InfoCard>
          ))}
          <TextCard title="小贴士" text={book.remark} />
        </>
      )}
    </WorkDetail>
  )
}

const Author = ({book: {user, createTime}}: {book: CookBook}) => (
  <Card style={styles.author}>
    <Portrait url={user?.wechatAvastar} size={40} />
    <View>
      <Text style={styles.text}>{user?.nickName}</Text>
      <Text style={styles.time}>发布于 {createTime}</Text>
    </View>
  </Card>
)

const styles = StyleSheet.create({
  cover: {width: screenW, height: screenW, backgroundColor: color.page},
  author: {padding: gap.m, flexDirection: 'row', alignItems: 'center', gap: gap.m},
  text: {flexShrink: 1, fontSize: font.l, lineHeight: 24, color: color.text},
  time: {fontSize: font.s, lineHeight: 18, color: color.faint},
  substance: {
    paddingVertical: gap.s,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: gap.l,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  // People write whole sentences there; the ingredient keeps its place.
  count: {flexShrink: 0, maxWidth: '75%', fontSize: font.l, lineHeight: 24, color: color.soft},
})
