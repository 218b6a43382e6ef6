import {memo} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {FeastProduct} from '@/api/feast'
import {Struck} from '@/components/Struck'
import {color, font} from '@/components/theme'
import {money} from '@/core/money'
import {ProductRow} from '@/parts/goods/ProductRow'

interface BanquetRowProps {
  product: FeastProduct
  onOpen: (product: FeastProduct) => void
  onAdd: (product: FeastProduct) => void
}

/** Memoised, as a list draws its rows anew at every step of a scroll. */
export const BanquetRow = memo(function BanquetRow({product, onOpen, onAdd}: BanquetRowProps) {
  const {price, originPrice, unitName, promotionLabel} = product
  return (
    <ProductRow
      product={product}
      label={promotionLabel}
      onPicture={() => onOpen(product)}
      onText={() => onOpen(product)}
      onAdd={() => onAdd(product)}
    >
      <>
        <Text style={styles.price}>{money(price)} </Text>
        <Text style={styles.unit}>/ {unitName}</Text>
      </>
      {price < originPrice && <Struck>{money(originPrice)}</Struck>}
    </ProductRow>
  )
})

const styles = StyleSheet.create({
  price: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
