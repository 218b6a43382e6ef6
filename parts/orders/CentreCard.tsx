import type {OrderServers} from '@/api/reserveOrders'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'

interface CentreCardProps {
  order: Partial<Pick<OrderServers, 'agentName' | 'agentCellphone' | 'agentAddr'>>
}

/** The service centre of an order, as stores and chefs read it; a new order has none yet. */
export const CentreCard = ({order}: CentreCardProps) =>
  order.agentName ? (
    <InfoCard title="服务中心">
      <InfoRow label="名称">{order.agentName}</InfoRow>
      <PhoneRow label="电话" number={order.agentCellphone} />
      <InfoRow label="地址">{order.agentAddr}</InfoRow>
    </InfoCard>
  ) : null
