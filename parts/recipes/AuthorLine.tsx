import {StyleSheet, Text, View} from 'react-native'
import type {Author} from '@/api/cookbook'
import {isNarrow} from '@/components/metrics'
import {Portrait} from '@/components/Portrait'
import {color, font} from '@/components/theme'

interface AuthorLineProps {
  /** A cookbook or a cook menu; its author's account may be gone. */
  record: {user?: Author | null; likeCount: number; commentCount: number}
  avatarSize: number
}

/** Who wrote a cookbook or a cook menu, and what others made of it. */
export function AuthorLine({record, avatarSize}: AuthorLineProps) {
  const {user, likeCount, commentCount} = record
  return (
    <View style={styles.line}>
      <Portrait url={user?.wechatAvastar} size={avatarSize} />
      <Text style={styles.name} numberOfLines={1}>
        {user?.nickName}
      </Text>
      <Text style={styles.counts}>
        点赞 {likeCount}
        {isNarrow ? '\u2003' : '\u2003\u2003'}评论 {commentCount}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {flex: 1, fontSize: font.s, color: color.faint},
  counts: {fontSize: font.s, color: color.text},
})
