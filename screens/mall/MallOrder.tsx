import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Card} from '@/components/Card'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {color, font, gap} from '@/components/theme'

interface MallOrderProps {
  order: {
    realName: string
    cellphone: string
    provinceName: string
    cityName: string
    districtName: string
    addr: string
    orderNo: string
    updateTime: string
    remark: string
  }
  /** Over the goods. */
  title: string
  /** What can be done with it, at the page's foot. */
  bar?: ReactNode
  /** The goods. */
  children: ReactNode
}

/** What an order of the mall says: who gets what, and where. */
export const MallOrder = ({order, title, bar, children}: MallOrderProps) => (
  <Page bar={bar}>
    <InfoCard>
      <Text style={styles.person}>
        {order.realName} {order.cellphone}
      </Text>
      <Text style={styles.place}>
        {order.provinceName}
        {order.cityName}
        {order.districtName}
        {order.addr}
      </Text>
    </InfoCard>
    <Card>
      <Text style={styles.title}>{title}</Text>
      {children}
    </Card>
    <InfoCard>
      <InfoRow label="订单编号：">{order.orderNo}</InfoRow>
      <InfoRow label="订单时间：">{order.updateTime}</InfoRow>
      <InfoRow label="支付方式：">在线支付</InfoRow>
      <InfoRow label="订单备注：">{order.remark}</InfoRow>
    </InfoCard>
  </Page>
)

const styles = StyleSheet.create({
  person: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.text},
  place: {fontSize: font.m, lineHeight: 20, color: color.soft},
  title: {
    padding: gap.m,
    paddingBottom: 0,
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
})
