import type {ReactNode} from 'react'
import type {FeastOrder} from '@/api/feastOrders'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'
import {type OrderLook, StatusBadge} from '../status/StatusBadge'

type Hosted = Pick<
  FeastOrder,
  'orderNo' | 'orderStatus' | 'createTime' | 'realName' | 'cellphone' | 'addr'
>

interface HostCardProps {
  order: Hosted
  look?: OrderLook
  children?: ReactNode
}

/** What an order and its sub-orders say about the order itself and who gives the banquet. */
export function HostCard({order, look = 'order', children}: HostCardProps) {
  return (
    <InfoCard title="订单信息">
      <InfoRow label="订单号：">{order.orderNo}</InfoRow>
      <InfoRow label="订单状态：">
        <StatusBadge of={look} status={order.orderStatus} />
      </InfoRow>
      <InfoRow label="下单时间：">{order.createTime}</InfoRow>
      <InfoRow label="主家姓名：">{order.realName}</InfoRow>
      <PhoneRow label="电话：" number={order.cellphone} />
      <InfoRow label="地址：">{order.addr}</InfoRow>
      {children}
    </InfoCard>
  )
}
