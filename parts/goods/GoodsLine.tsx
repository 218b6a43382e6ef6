import type {ReactNode} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'

interface GoodsLineProps {
  /** A `GoodsPicture`. */
  picture: ReactNode
  /** A text, or a coloured `Text`. */
  name: ReactNode
  specification?: string | null
  isGift?: boolean
  /** Counts and prices, a line each, as texts or coloured `Text`; missing ones are left out. */
  facts?: ReactNode[]
  /** Controls at the right end. */
  children?: ReactNode
}

/** One line of goods in an order, a cart or a bill. */
export function GoodsLine(props: GoodsLineProps) {
  const {picture, name, specification, isGift, facts = [], children} = props
  return (
    <View style={styles.line}>
      {picture}
      <View style={styles.text}>
        <View style={styles.head}>
          {isGift && <Text style={styles.gift}>赠品</Text>}
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
        </View>
        {specification ? <Text style={styles.fact}>规格 {specification}</Text> : null}
        {facts.map((fact, index) =>
          fact ? (
            <Text key={index} style={styles.fact}>
              {fact}
            </Text>
          ) : null,
        )}
      </View>
      {children != null && <View style={styles.side}>{children}</View>}
    </View>
  )
}

interface GoodsPictureProps {
  url: string | null | undefined
  /** In design pixels. */
  size?: number
  /** The line's place in its list, from 1, as a badge. */
  position?: number
  /** The picture as it is stored, in place of its small form. */
  isFull?: boolean
  onPress?: () => void
}

export function GoodsPicture({url, size = 80, position, isFull, onPress}: GoodsPictureProps) {
  const side = px2dp(size)
  return (
    <Button onPress={onPress} disabled={!onPress} aria-label="商品图片">
      <Image
        source={isFull ? {uri: url ?? undefined} : thumbnail(url)}
        style={[styles.picture, {width: side, height: side}]}
      />
      {position !== undefined && (
        <View style={styles.badge}>
          <Text style={styles.position}>{position}</Text>
        </View>
      )}
    </Button>
  )
}

interface RuledLineProps extends GoodsLineProps {
  /** Sets the line apart from the others, as a locked one. */
  isTinted?: boolean
  /** Stands under the line. */
  foot?: ReactNode
}

/** A line of goods in an `InfoCard`, ruled off from what stands above it. */
export const RuledLine = ({isTinted, foot, ...line}: RuledLineProps) => (
  <View style={[styles.ruled, isTinted && styles.tinted]}>
    <GoodsLine {...line} />
    {foot}
  </View>
)

interface RemarkedLineProps extends Omit<RuledLineProps, 'foot'> {
  remark: string | null
  /** Pressing the remark is how one edits it. */
  onEdit?: () => void
}

/** The same over its remark. */
export const RemarkedLine = ({remark, onEdit, ...line}: RemarkedLineProps) => (
  <RuledLine
    {...line}
    foot={
      (remark || onEdit) && (
        <Button style={styles.remark} onPress={onEdit}>
          <Text style={styles.remarkText}>备注：{remark}</Text>
          {onEdit && <Text style={styles.edit}>编辑</Text>}
        </Button>
      )
    }
  />
)

const styles = StyleSheet.create({
  line: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  text: {flex: 1, gap: 2},
  head: {flexDirection: 'row', alignItems: 'flex-start', gap: gap.xs},
  name: {flex: 1, fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  gift: {
    marginTop: 2,
    paddingHorizontal: gap.xs,
    borderRadius: radius.s,
    backgroundColor: color.brand,
    fontSize: font.xs,
    lineHeight: 16,
    color: '#fff',
    overflow: 'hidden',
  },
  fact: {fontSize: font.s, lineHeight: 18, color: color.soft},
  side: {alignItems: 'flex-end', justifyContent: 'center', gap: gap.s},
  picture: {borderRadius: radius.s, backgroundColor: color.page},
  badge: {
    position: 'absolute',
    top: -4,
    left: -4,
    minWidth: 18,
    height: 18,
    paddingHorizontal: gap.xs,
    borderRadius: 9,
    backgroundColor: color.link,
    alignItems: 'center',
    justifyContent: 'center',
  },
  position: {fontSize: font.xs, lineHeight: 14, color: '#fff'},
  ruled: {
    marginHorizontal: -gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  tinted: {backgroundColor: color.locked},
  remark: {
    paddingHorizontal: gap.m,
    paddingBottom: gap.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: gap.m,
  },
  remarkText: {flex: 1, fontSize: font.s, lineHeight: 18, color: color.ok},
  edit: {fontSize: font.s, lineHeight: 18, color: color.link},
})
