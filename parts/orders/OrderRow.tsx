import {isValidElement, type ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrder, FeastOrderLog} from '@/api/feastOrders'
import {Card} from '@/components/Card'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'
import {type OrderLook, StatusBadge} from '../status/StatusBadge'

export type Fact = readonly [label: string, value: ReactNode]

interface OrderRowProps {
  facts: readonly Fact[]
  onPress?: () => void
  /** Sets the row apart from the others, as a locked one. */
  isTinted?: boolean
  /** What stands at the right end, such as an `OrderState`. */
  children?: ReactNode
}

/** An order or a sub-order in the lists of those who follow it. */
export const OrderRow = ({facts, onPress, isTinted, children}: OrderRowProps) => (
  <Card style={[styles.row, isTinted && styles.tinted]} onPress={onPress}>
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          {isValidElement(value) ? value : <Text style={styles.value}>{value}</Text>}
        </View>
      ))}
    </View>
    <View style={styles.side}>{children}</View>
  </Card>
)

/** What everybody reads of an order before he opens it. */
export const headFacts = (order: FeastOrder): Fact[] => [
  ['订单号：', order.orderNo],
  ['下单时间：', order.createTime],
  ['主家姓名：', order.realName],
  ['业务员：', order.handlePersonName],
  ['配送员：', order.distributorRealName],
]

/** What customers and agents read. */
export const orderFacts = (order: FeastOrder): Fact[] => [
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
  row: {
    padding: gap.m,
    flexDirection: 'row',
    gap: gap.s,
  },
  tinted: {backgroundColor: color.locked},
  facts: {flex: 1, gap: gap.xs},
  fact: {flexDirection: 'row'},
  label: {minWidth: 76, fontSize: font.m, lineHeight: 20, color: color.soft},
  value: {flex: 1, minWidth: 0, fontSize: font.m, lineHeight: 20, color: color.text},
  side: {alignItems: 'flex-end', gap: gap.s},
  amount: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.price},
})
