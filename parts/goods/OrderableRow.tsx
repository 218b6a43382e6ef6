import {memo} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {OrderableProduct} from '@/api/orderGoods'
import {color, font} from '@/components/theme'
import {money} from '@/core/money'
import {ProductRow} from './ProductRow'

interface OrderableRowProps {
  product: OrderableProduct
  /** Hears the address of the pressed picture. */
  onPicture: (url: string) => void
  onAdd: (product: OrderableProduct) => void
}

/** Memoised, as a list draws its rows anew at every step of a scroll. */
export const OrderableRow = memo(function OrderableRow(props: OrderableRowProps) {
  const {product, onPicture, onAdd} = props
  return (
    <ProductRow
      product={product}
      onPicture={() => onPicture(product.imgUrl)}
      onAdd={() => onAdd(product)}
    >
      <Text style={styles.price}>{money(product.price, {decimals: null})}</Text>
      <Text style={styles.unit}>单位 {product.unitName}</Text>
    </ProductRow>
  )
})

const styles = StyleSheet.create({
  price: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
