import {memo} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {OrderableProduct} from '@/api/assortment'
import {color, font} from '@/components/theme'
import {money} from '@/core/money'
import {ProductRow} from './ProductRow'

interface OrderableRowProps<Product> {
  product: Product
  /** A short word for buyers. */
  label?: string | null
  /** Hears the address of the pressed picture. */
  onPicture: (url: string) => void
  onAdd: (product: Product) => void
}

function Row<Product extends OrderableProduct>(props: OrderableRowProps<Product>) {
  const {product, label, onPicture, onAdd} = props
  return (
    <ProductRow
      product={product}
      label={label}
      onPicture={() => onPicture(product.imgUrl)}
      onAdd={() => onAdd(product)}
    >
      <Text style={styles.price}>{money(product.price, {decimals: null})}</Text>
      <Text style={styles.unit}>单位 {product.unitName}</Text>
    </ProductRow>
  )
}

/** Memoised, as a list draws its rows anew at every step of a scroll. */
export const OrderableRow = memo(Row) as typeof Row

const styles = StyleSheet.create({
  price: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
