import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'

interface OwnWorkProps {
  author: string | null | undefined
  createTime: string
  onDelete: () => void
  /** The work's card. */
  children: ReactNode
}

/** A cookbook or a cook menu as its author sees it, who can delete it. */
export const OwnWork = ({author, createTime, onDelete, children}: OwnWorkProps) => (
  <View style={styles.work}>
    <View style={styles.head}>
      <View style={styles.column}>
        <Text style={styles.author}>{author}</Text>
        <Text style={styles.time}>{createTime}</Text>
      </View>
      <Button onPress={onDelete} aria-label="删除" hitSlop={16}>
        <Icon name="ios-close" size={28} color={color.hint} />
      </Button>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  work: {marginTop: gap.m, backgroundColor: color.card},
  head: {
    paddingHorizontal: px2dp(10),
    paddingTop: gap.s,
    flexDirection: 'row',
    alignItems: 'center',
  },
  column: {flex: 1},
  author: {fontSize: font.m, lineHeight: 20, color: color.text},
  time: {fontSize: font.s, lineHeight: 18, color: color.faint},
})
