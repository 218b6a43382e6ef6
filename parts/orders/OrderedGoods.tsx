import {StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'
import {GoodsLine, GoodsPicture} from '../goods/GoodsLine'

interface OrderedGoodsProps {
  order: {
    orderItems: {
      id: Id
      prodImgUrl: string
      productName: string
      price: number
      count: number
    }[]
    amount: number
    /** Left out where no deposit is asked for. */
    depositAmount?: number | null
  }
}

/** What a customer has ordered and what it comes to. */
export const OrderedGoods = ({order: {orderItems, amount, depositAmount}}: OrderedGoodsProps) => (
  <>
    {orderItems?.map(({id, prodImgUrl, productName, price, count}) => (
      <GoodsLine
        key={id}
        picture={<GoodsPicture url={prodImgUrl} size={60} isFull />}
        name={productName}
        facts={[
          <Text key="price" style={styles.price}>
            ￥{price}
          </Text>,
        ]}
      >
        <Text style={styles.text}>数量X{count}</Text>
      </GoodsLine>
    ))}
    <View style={styles.sums}>
      <Sum label="合计：" amount={amount} />
      {depositAmount !== undefined && <Sum label="定金：" amount={depositAmount} />}
    </View>
  </>
)

const Sum = ({label, amount}: {label: string; amount: number | null}) => (
  <Text style={styles.text}>
    {label}
    <Text style={styles.sum}>{money(amount, {decimals: null})}</Text>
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
