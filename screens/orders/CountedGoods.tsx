import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrder, FeastOrderItem} from '@/api/feastOrders'
import {InfoCard} from '@/components/InfoCard'
import {color, font, gap} from '@/components/theme'
import {SalesType} from '@/core/codes'
import {money} from '@/core/money'
import {GoodsPicture, RuledLine} from '@/parts/goods/GoodsLine'

interface CountedGoodsProps {
  order: FeastOrder
  /** What the family has paid ahead, for whoever collects the rest. */
  deposit?: number
  /** A button at the right end of the title. */
  side?: ReactNode
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
}

/** The goods of an order, how far each has come, and what it all comes to. */
export const CountedGoods = ({order, deposit, side, onPicture}: CountedGoodsProps) => (
  <InfoCard title="订单商品" side={side}>
    {order.orderItems.map((line, index) => (
      <CountedLine key={line.id} line={line} position={index + 1} onPicture={onPicture} />
    ))}
    <View style={styles.sums}>
      <Sum label="订单金额：" amount={order.amount} />
      <Sum label="退货金额：" amount={order.refundAmount} />
      <Sum label="发货金额：" amount={order.sendAmount} />
      <Sum label="签收金额：" amount={order.signAmount} />
      <Sum label="结算金额：" amount={order.settleAmount} />
      <Sum label="定金：" amount={deposit || null} />
      <Sum label="实收金额：" amount={order.realAmount} />
    </View>
  </InfoCard>
)

const Sum = ({label, amount}: {label: string; amount: number | null}) =>
  amount == null ? null : (
    <Text style={styles.label}>
      {label}
      <Text style={styles.sum}>{money(amount, {sign: '￥ ', decimals: null})}</Text>
    </Text>
  )

interface CountedLineProps extends Pick<CountedGoodsProps, 'onPicture'> {
  line: FeastOrderItem
  /** From 1. */
  position: number
  /** What is about to be done with it. */
  plan?: ReactNode
  /** Controls at the right end. */
  children?: ReactNode
}

/** Goods may be sent, taken back and settled in other units than they were ordered in. */
export function CountedLine({line, position, plan, children, onPicture}: CountedLineProps) {
  const {prodImgUrl, price, unitName} = line
  const counted = (tint: string, label: string, count: number | null, unit?: string | null) =>
    count != null && (
      <Text key={label} style={{color: tint}}>
        {label}
        {count} {unit || unitName}
      </Text>
    )
  const facts = [
    [
      <Text key="price" style={styles.price}>
        ￥ {price}
      </Text>,
      counted(color.warn, '下单数：', line.count),
    ],
    [
      counted(color.soft, '已发货：', line.shippedCount, line.sendFeastProductUnitName),
      counted(color.price, '退货数：', line.returnCount, line.refundFeastProductUnitName),
      counted(color.link, '签收数：', line.signCount),
      counted(color.ok, '结算数：', line.settleCount, line.settleFeastProductUnitName),
    ],
    plan,
  ]
  return (
    <RuledLine
      picture={
        <GoodsPicture url={prodImgUrl} position={position} onPress={() => onPicture(prodImgUrl)} />
      }
      name={line.productName}
      specification={line.specification}
      isGift={line.salesType === SalesType.gift}
      facts={facts}
    >
      {children}
    </RuledLine>
  )
}

const styles = StyleSheet.create({
  price: {fontWeight: 'bold', color: color.price},
  sums: {
    marginHorizontal: -gap.m,
    padding: gap.m,
    paddingBottom: 0,
    gap: gap.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  label: {fontSize: font.m, lineHeight: 24, color: color.price},
  sum: {fontSize: font.xl},
})
