import {memo} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {CookProduct} from '@/api/assortment'
import {color, font} from '@/components/theme'
import {money} from '@/core/money'
import {ProductRow} from './ProductRow'
import {shortUnit} from './shortUnit'

interface CookProductRowProps {
  product: CookProduct
  /** Hears the address of the pressed picture. */
  onPicture: (url: string) => void
  onAdd: (product: CookProduct) => void
}

/** A product with what it costs the host and what the chef earns by it. */
export const CookProductRow = memo(function CookProductRow(props: CookProductRowProps) {
  const {product, onPicture, onAdd} = props
  const {price, unitName, profitAmount, profitUnitName} = product
  return (
    <ProductRow
      product={product}
      onPicture={() => onPicture(product.imgUrl)}
      onAdd={() => onAdd(product)}
    >
      <>
        <Text style={styles.fact}>
          宴席价：<Text style={styles.price}>{money(price, {decimals: null})}</Text>
        </Text>
        <Text style={styles.fact}>/{unitName}</Text>
      </>
      <Text style={styles.fact}>
        利{'  '}润：
        <Text style={styles.profit}>{money(profitAmount || 0)}</Text>/
        {shortUnit((profitAmount ? profitUnitName : unitName) ?? '')}
      </Text>
    </ProductRow>
  )
})

const styles = StyleSheet.create({
  fact: {fontSize: font.s, lineHeight: 20, color: color.soft},
  price: {fontSize: font.m, fontWeight: 'bold', color: color.price},
  profit: {fontSize: font.m, fontWeight: 'bold', color: color.warn},
})
