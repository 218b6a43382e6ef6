import {memo} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {GroupBuyProduct} from '@/api/groupbuy'
import {Struck} from '@/components/Struck'
import {color, font, gap} from '@/components/theme'
import {ProductRow} from '@/parts/goods/ProductRow'

interface GroupBuyRowProps {
  product: GroupBuyProduct
  onOpen: (product: GroupBuyProduct) => void
  onAdd: (product: GroupBuyProduct) => void
}

/** Memoised, as a list draws its rows anew at every step of a scroll. */
export const GroupBuyRow = memo(function GroupBuyRow({product, onOpen, onAdd}: GroupBuyRowProps) {
  const open = () => onOpen(product)
  return (
    <ProductRow product={product} onPicture={open} onText={open} onAdd={() => onAdd(product)}>
      <View style={styles.prices}>
        <Text style={styles.price}>￥{product.price}</Text>
        <Struck>￥{product.originPrice}</Struck>
      </View>
      <Text style={styles.unit}>单位 {product.unitName}</Text>
    </ProductRow>
  )
})

const styles = StyleSheet.create({
  prices: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  price: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
