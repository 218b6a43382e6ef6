import {StyleSheet, Text, View} from 'react-native'
import type {PointsProduct} from '@/api/integral'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {Struck} from '@/components/Struck'
import {color, font, gap, radius} from '@/components/theme'

interface PointsProductCellProps {
  product: PointsProduct
  onPress: () => void
}

/** What points buy, half as wide as the window. */
export function PointsProductCell({product, onPress}: PointsProductCellProps) {
  const {imgList, productName, specification, unitName, originPrice, pointCount} = product
  return (
    <Button style={styles.cell} onPress={onPress} aria-label={productName}>
      <Picture url={imgList[0]} isFull style={styles.picture} />
      <View style={styles.text}>
        <Text style={styles.name} numberOfLines={1}>
          {productName.slice(0, 10)}...
        </Text>
        <View style={styles.facts}>
          <Text style={styles.fact} numberOfLines={1}>
            规格：{specification}
          </Text>
          <Text style={[styles.fact, styles.unit]}>单位：{unitName}</Text>
        </View>
        <Struck>原价：{originPrice}元</Struck>
        <Text style={styles.points}>{pointCount}积分</Text>
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  cell: {
    margin: gap.xs,
    borderRadius: radius.m,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: px2dp(130)},
  text: {padding: gap.s, gap: 2},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  facts: {flexDirection: 'row', justifyContent: 'space-between', gap: gap.xs},
  fact: {flexShrink: 1, fontSize: font.xs, lineHeight: 16, color: color.soft},
  unit: {flexShrink: 0},
  points: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
