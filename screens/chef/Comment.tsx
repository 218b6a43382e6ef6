import {StyleSheet, Text, View} from 'react-native'
import type {CookComment} from '@/api/cookbook'
import {Portrait} from '@/components/Portrait'
import {color, font, gap} from '@/components/theme'

/** What somebody has said about a cookbook or a cook menu. */
export function Comment({user, comentContent}: CookComment) {
  return (
    <View style={styles.row}>
      <Portrait url={user?.wechatAvastar} size={24} />
      <View style={styles.column}>
        <Text style={styles.name}>{user?.nickName}</Text>
        <Text style={styles.text}>{comentContent}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {paddingVertical: gap.s, flexDirection: 'row', gap: gap.s},
  column: {flex: 1},
  name: {fontSize: font.s, lineHeight: 20, color: color.faint},
  text: {fontSize: font.m, lineHeight: 20, color: color.text},
})
