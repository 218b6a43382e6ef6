import {StyleSheet, Text} from 'react-native'
import {assortment} from '@/api/assortment'
import type {ListSum} from '@/api/purchaseLists'
import {color, font} from '@/components/theme'
import {type LoadedRecord, useRecord} from '@/components/useRecord'
import {money} from '@/core/money'
import {AssortmentPicker} from '@/parts/goods/AssortmentPicker'
import type {Basket} from '@/parts/goods/baskets'
import {CookProductRow} from '@/parts/goods/CookProductRow'
import {SumBar} from '@/parts/goods/SumBar'

/** The sums of the gathered goods; they stay empty when the request fails. */
export const useSums = (load: () => Promise<ListSum>) =>
  useRecord<Partial<ListSum>>(load, {loading: false, refused: false, lost: false})

interface CookPickerProps {
  sums: LoadedRecord<Partial<ListSum>>
  /** What the cook is filling. */
  basket: Basket
  onPicture: (url: string) => void
  /** To what has been gathered. */
  onList: () => void
}

/** The goods that a cook can order, what he earns by them and by all that he has gathered. */
export function CookPicker({sums, basket, onPicture, onList}: CookPickerProps) {
  const {totalProfitAmount, totalAmount} = sums.data ?? {}
  return (
    <AssortmentPicker
      title="厨师一键开单"
      goods={assortment.cook}
      row={(product, pick) => (
        <CookProductRow product={product} onPicture={onPicture} onAdd={pick} />
      )}
      dialog={{label: '购买数量：'}}
      basket={basket}
      onAdded={() => void sums.loadAnew()}
    >
      <SumBar button="代购清单" onPress={onList} retry={sums.retry}>
        <Text style={styles.profit}>利润小计：{money(totalProfitAmount, {missing: '￥'})}</Text>
        <Text style={styles.amount}>宴席价：{money(totalAmount, {missing: '￥'})}</Text>
      </SumBar>
    </AssortmentPicker>
  )
}

const styles = StyleSheet.create({
  profit: {flexShrink: 1, fontSize: font.m, fontWeight: 'bold', color: color.price},
  amount: {flexShrink: 1, fontSize: font.s, color: color.faint},
})
