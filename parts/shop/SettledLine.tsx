import {StyleSheet, Text, View} from 'react-native'
import {color, font, gap} from '@/components/theme'
import {GoodsPicture} from '../goods/GoodsLine'

interface SettledLineProps {
  name: string | null | undefined
  imgUrl: string | null | undefined
  specification: string
  price: string
  /** With its unit. */
  count: string
  subtotal: string
}

/** A line of a cart at the checkout. */
export function SettledLine(props: SettledLineProps) {
  const {name, imgUrl, specification, price, count, subtotal} = props
  return (
    <View style={styles.line}>
      <GoodsPicture url={imgUrl} size={70} />
      <View style={styles.text}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        <Text style={styles.fact} numberOfLines={1}>
          {specification}
        </Text>
        <View style={styles.sums}>
          <Text style={styles.price}>{price}</Text>
          <Text style={styles.fact}>数量：{count}</Text>
          <Text style={styles.price}>小计：{subtotal}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    gap: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  text: {flex: 1, justifyContent: 'space-between'},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  fact: {fontSize: font.s, lineHeight: 18, color: color.soft},
  sums: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: gap.s},
  price: {fontSize: font.s, lineHeight: 18, color: color.price},
})
