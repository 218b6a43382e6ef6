import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrder} from '@/api/feastOrders'
import {Button} from '@/components/Button'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'

type Fact = readonly [label: string, value: ReactNode]

interface OrderRowProps {
  facts: readonly Fact[]
  onPress: () => void
  /** What stands at the right end, such as an `OrderState`. */
  children?: ReactNode
}

/** An order or a sub-order in the lists of those who follow it. */
export const OrderRow = ({facts, onPress, children}: OrderRowProps) => (
  <Button style={styles.row} onPress={onPress}>
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
    <View style={styles.side}>{children}</View>
  </Button>
)

/** What customers and agents read of an order before they open it. */
export const orderFacts = (order: FeastOrder): Fact[] => [
  ['订单号：', order.orderNo],
  ['下单时间：', order.createTime],
  ['主家姓名：', order.realName],
  ['业务员：', order.handlePersonName],
  ['配送员：', order.distributorRealName],
  ['送货时间：', order.arrivalTime],
  ['地址：', order.addr],
]

interface OrderStateProps {
  amount: number | null
  /** How the list words the order's status. */
  status: string | undefined
}

/** What an order comes to and how it stands. */
export const OrderState = ({amount, status}: OrderStateProps) => (
  <>
    <Text style={styles.amount}>{money(amount, {sign: '￥ ', decimals: null})}</Text>
    <OutlineButton text={status} />
  </>
)

const styles = StyleSheet.create({
  row: {
    marginTop: gap.s,
    padding: gap.m,
    flexDirection: 'row',
    gap: gap.s,
    backgroundColor: color.card,
  },
  facts: {flex: 1, gap: gap.xs},
  fact: {flexDirection: 'row'},
  label: {width: 76, fontSize: font.m, lineHeight: 20, color: color.soft},
  value: {flex: 1, fontSize: font.m, lineHeight: 20, color: color.text},
  side: {alignItems: 'flex-end', gap: gap.s},
  amount: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.price},
})
