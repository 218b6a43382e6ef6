import {StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {color, font, gap} from '@/components/theme'
import {SalesType} from '@/core/codes'
import {money} from '@/core/money'
import {GoodsLine, GoodsPicture} from '../goods/GoodsLine'

interface GoodsAndSumsProps {
  order: {
    orderItems: {
      id: Id
      prodImgUrl: string
      productName: string
      price: number
      count: number
      /** Left out where there are no gifts. */
      salesType?: number
    }[]
    amount: number
    /** Left out where no deposit is asked for. */
    depositAmount?: number | null
  }
  /** Writes a price: in yuan unless given. */
  write?: (price: number | null) => string
}

const inYuan = (price: number | null) => money(price, {decimals: null})

/** What a customer has ordered and what it comes to. */
export function GoodsAndSums({order, write = inYuan}: GoodsAndSumsProps) {
  const {orderItems, amount, depositAmount} = order
  return (
    <>
      {orderItems.map(({id, prodImgUrl, productName, price, count, salesType}) => (
        <GoodsLine
          key={id}
          picture={<GoodsPicture url={prodImgUrl} size={60} isFull />}
          name={productName}
          isGift={salesType === SalesType.gift}
          facts={[
            <Text key="price" style={styles.price}>
              {write(price)}
            </Text>,
          ]}
        >
          <Text style={styles.text}>数量X{count}</Text>
        </GoodsLine>
      ))}
      <View style={styles.sums}>
        <Sum label="合计：">{write(amount)}</Sum>
        {depositAmount !== undefined && <Sum label="定金：">{write(depositAmount)}</Sum>}
      </View>
    </>
  )
}

const Sum = ({label, children}: {label: string; children: string}) => (
  <Text style={styles.text}>
    {label}
    <Text style={styles.sum}>{children}</Text>
  </Text>
)

const styles = StyleSheet.create({
  text: {fontSize: font.m, color: color.soft},
  price: {fontSize: font.m, color: color.price},
  sums: {
    padding: gap.m,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: gap.l,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  sum: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
