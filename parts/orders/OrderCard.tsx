import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {Card} from '@/components/Card'
import {color, font, gap} from '@/components/theme'
import {SalesType} from '@/core/codes'
import {GoodsLine, GoodsPicture} from '../goods/GoodsLine'

interface OrderCardProps {
  title: string
  lines: {
    id: Id
    imgUrl: string
    productName: string
    unitName: string
    count: number
    /** With its sign or unit. */
    price: string
    /** Left out where there are no gifts. */
    salesType?: number
  }[]
  /** What it comes to, and what can be done with it. */
  children: ReactNode
}

/** An order in a list that already shows its goods. */
export const OrderCard = ({title, lines, children}: OrderCardProps) => (
  <Card>
    <Text style={styles.title}>{title}</Text>
    {lines.map(({id, imgUrl, productName, unitName, count, price, salesType}) => (
      <GoodsLine
        key={id}
        picture={<GoodsPicture url={imgUrl} size={70} isFull />}
        name={productName}
        isGift={salesType === SalesType.gift}
        facts={[[`单位：${unitName}`, `X${count}`]]}
      >
        <Text style={styles.price}>{price}</Text>
      </GoodsLine>
    ))}
    <View style={styles.foot}>{children}</View>
  </Card>
)

interface OrderSumProps {
  label: string
  children: string
}

/** What an order comes to, at its foot. */
export const OrderSum = ({label, children}: OrderSumProps) => (
  <Text style={styles.sum}>
    {label}
    <Text style={styles.price}>{children}</Text>
  </Text>
)

const styles = StyleSheet.create({
  title: {
    padding: gap.m,
    paddingBottom: 0,
    fontSize: font.m,
    lineHeight: 20,
    fontWeight: 'bold',
    color: color.text,
  },
  foot: {
    padding: gap.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: gap.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  sum: {marginRight: 'auto', fontSize: font.s, lineHeight: 20, color: color.soft},
  price: {fontSize: font.m, color: color.price},
})
