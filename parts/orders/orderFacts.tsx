import {StyleSheet, Text} from 'react-native'
import type {FeastOrder, FeastOrderLog} from '@/api/feastOrders'
import type {FactLine} from '@/components/Facts'
import {color, font} from '@/components/theme'
import {money} from '@/core/money'
import {type OrderLook, StatusBadge} from '../status/StatusBadge'

/** What everybody reads of an order before he opens it. */
export const headFacts = (order: FeastOrder): FactLine[] => [
  ['订单号：', order.orderNo],
  ['下单时间：', order.createTime],
  ['主家姓名：', order.realName],
  [
    ['业务员：', order.handlePersonName],
    ['配送员：', order.distributorRealName],
  ],
]

/** What customers and agents read. */
export const orderFacts = (order: FeastOrder): FactLine[] => [
  ...headFacts(order),
  ['送货时间：', order.arrivalTime],
  ['地址：', order.addr],
]

interface OrderStateProps {
  order: Pick<FeastOrderLog, 'amount' | 'orderStatus'>
  look?: OrderLook
}

/** What an order comes to and how it stands. */
export const OrderState = ({order, look = 'order'}: OrderStateProps) => (
  <>
    <Text style={styles.amount}>{money(order.amount, {sign: '￥ ', decimals: null})}</Text>
    <StatusBadge of={look} status={order.orderStatus} />
  </>
)

const styles = StyleSheet.create({
  amount: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.price},
})
