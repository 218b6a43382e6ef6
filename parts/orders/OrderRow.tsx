import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrder} from '@/api/feastOrders'
import {Button} from '@/components/Button'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'

interface OrderRowProps {
  order: FeastOrder
  /** How the list words the order's status. */
  status: string | undefined
  onPress: () => void
}

/** A feast order in the lists of those who follow it. */
export function OrderRow({order, status, onPress}: OrderRowProps) {
  return (
    <Button style={styles.row} onPress={onPress}>
      <View style={styles.facts}>
        <Fact label="订单号：" value={order.orderNo} />
        <Fact label="下单时间：" value={order.createTime} />
        <Fact label="主家姓名：" value={order.realName} />
        <Fact label="业务员：" value={order.handlePersonName} />
        <Fact label="配送员：" value={order.distributorRealName} />
        <Fact label="送货时间：" value={order.arrivalTime} />
        <Fact label="地址：" value={order.addr} />
      </View>
      <View style={styles.side}>
        <Text style={styles.amount}>{money(order.amount, {sign: '￥ ', decimals: null})}</Text>
        <OutlineButton text={status} />
      </View>
    </Button>
  )
}

const Fact = ({label, value}: {label: string; value: string | null}) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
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
