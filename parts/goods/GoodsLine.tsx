import {Children, type ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import type {IconName} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'

interface GoodsLineProps {
  /** A `GoodsPicture`, where there is one. */
  picture?: ReactNode
  /** A text, or a coloured `Text`. */
  name: ReactNode
  specification?: string | null
  isGift?: boolean
  /**
   * Counts and prices, as texts or coloured `Text`. Each has a line; those in an array share one, as
   * far as there is room. Missing ones are left out.
   */
  facts?: ReactNode[]
  /** Stands under the facts. */
  foot?: ReactNode
  /** Controls at the right end. */
  children?: ReactNode
}

/** One line of goods in an order, a cart or a bill. */
export function GoodsLine(props: GoodsLineProps) {
  const {picture, name, specification, isGift, facts = [], foot, children} = props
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
        {facts.map((fact, index) => (
          <View key={index} style={styles.facts}>
            {Children.toArray(fact).map((part, place) => (
              <Text key={place} style={styles.fact}>
                {part}
              </Text>
            ))}
          </View>
        ))}
        {foot}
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
  /** Stands there while there is no picture. */
  sign?: IconName
  onPress?: () => void
}

export function GoodsPicture(props: GoodsPictureProps) {
  const {url, size = 72, position, isFull, sign, onPress} = props
  const side = px2dp(size)
  return (
    <Button onPress={onPress} disabled={!onPress} aria-label="商品图片">
      <Picture
        url={url}
        isFull={isFull}
        sign={sign}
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
  /** All of it has been taken off again. */
  isGone?: boolean
}

/** A line of goods in an `InfoCard`, ruled off from what stands above it. */
export const RuledLine = ({isTinted, isGone, ...line}: RuledLineProps) => (
  <View style={[styles.ruled, isTinted && styles.tinted, isGone && styles.gone]}>
    <GoodsLine {...line} />
  </View>
)

/** Around the lines that an `InfoCard` ends with: the last one reaches down to its edge. */
export const GoodsLines = ({children}: {children: ReactNode}) =>
  Children.count(children) > 0 && <View style={styles.lines}>{children}</View>

interface RemarkedLineProps extends Omit<RuledLineProps, 'foot'> {
  remark: string | null
  /** Pressing the remark is how one edits it. */
  onEdit?: () => void
}

/** The same over its remark. What can be done with the line stands side by side behind it. */
export const RemarkedLine = ({remark, onEdit, children, ...line}: RemarkedLineProps) => (
  <RuledLine
    {...line}
    foot={
      <View style={styles.foot}>
        {(remark || onEdit) && (
          <Button style={styles.remark} onPress={onEdit} hitSlop={12}>
            <Text style={[styles.remarkText, !remark && styles.noRemark]}>备注：{remark}</Text>
            {onEdit && <Text style={styles.edit}>编辑</Text>}
          </Button>
        )}
        {children && <View style={styles.controls}>{children}</View>}
      </View>
    }
  />
)

const styles = StyleSheet.create({
  line: {padding: gap.m, flexDirection: 'row', gap: gap.s},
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
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.s},
  fact: {flexShrink: 1, fontSize: font.s, lineHeight: 18, color: color.soft},
  side: {alignItems: 'flex-end', justifyContent: 'center', gap: gap.s},
  picture: {borderRadius: radius.s},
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
  lines: {marginBottom: -gap.m},
  tinted: {backgroundColor: color.locked},
  gone: {opacity: 0.5},
  // A long remark takes a row of its own.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: gap.s,
    rowGap: gap.xs,
  },
  remark: {flexShrink: 1, flexDirection: 'row', gap: gap.xs},
  remarkText: {flexShrink: 1, fontSize: font.s, lineHeight: 18, color: color.ok},
  noRemark: {color: color.soft},
  edit: {flexShrink: 0, fontSize: font.s, lineHeight: 18, color: color.link},
  controls: {marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: gap.m},
})
