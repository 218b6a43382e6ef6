import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {SafeRow} from '@/components/SafeRow'
import {color, font, gap, radius} from '@/components/theme'

interface HomeSectionProps<Row> {
  title: string
  rows: Row[]
  row: (row: Row) => ReactNode
  /** Opens the whole list. */
  onMore: () => void
}

/** A white card of the home feed: the first rows of a list that has a page of its own. */
export function HomeSection<Row>({title, rows, row, onMore}: HomeSectionProps<Row>) {
  return (
    <View style={styles.card}>
      <Button style={styles.head} onPress={onMore}>
        <View style={styles.mark} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.more}>更多</Text>
        <Icon name="ios-arrow-forward" size={14} color={color.faint} />
      </Button>
      {rows.map((each, index) => (
        <SafeRow key={index} record={each} draw={row} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: px2dp(360),
    marginTop: px2dp(10),
    alignSelf: 'center',
    borderRadius: radius.m,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  head: {
    height: px2dp(44),
    paddingHorizontal: px2dp(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.xs,
  },
  mark: {width: 3, height: 14, borderRadius: 2, backgroundColor: color.brand},
  title: {flex: 1, marginLeft: gap.xs, fontSize: font.l, fontWeight: 'bold', color: color.text},
  more: {fontSize: font.s, color: color.faint},
})
