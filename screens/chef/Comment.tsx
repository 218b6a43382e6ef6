import {Image, StyleSheet, Text, View} from 'react-native'
import type {CookComment} from '@/api/cookbook'
import {remoteImages, thumbnail} from '@/components/remoteImages'
import {color, font, gap} from '@/components/theme'

/** What somebody has said about a cookbook or a cook menu. */
export function Comment({user, comentContent}: CookComment) {
  const avatar = user?.wechatAvastar ? thumbnail(user.wechatAvastar) : remoteImages.avatar
  return (
    <View style={styles.row}>
      <Image source={avatar} style={styles.avatar} />
      <View style={styles.column}>
        <Text style={styles.name}>{user?.nickName}</Text>
        <Text style={styles.text}>{comentContent}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {paddingVertical: gap.s, flexDirection: 'row', gap: gap.s},
  avatar: {width: 24, height: 24, borderRadius: 12, backgroundColor: color.page},
  column: {flex: 1},
  name: {fontSize: font.s, lineHeight: 20, color: color.faint},
  text: {fontSize: font.m, lineHeight: 20, color: color.text},
})
