import type {ReactNode} from 'react'
import {type PurchaseOrder, purchaseTypeMap} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {AmountRow} from '@/parts/purchases/MoneyCards'
import {StatusBadge} from '@/parts/status/StatusBadge'

/** What an order to a supplier is; more rows stand below. */
export const PurchaseCard = ({order, children}: {order: PurchaseOrder; children: ReactNode}) => (
  <InfoCard title="订单信息">
    <InfoRow label="订单号：">{order.orderNo}</InfoRow>
    <AmountRow label="金额：" amount={order.amount} />
    <InfoRow label="下单时间：">{order.createTime}</InfoRow>
    <InfoRow label="订单类型：">{purchaseTypeMap[order.orderType]}</InfoRow>
    <InfoRow label="订单状态：">
      <StatusBadge of="purchase" status={order.orderStatus} />
    </InfoRow>
    {children}
  </InfoCard>
)
