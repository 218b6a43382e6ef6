import type {OrderServers} from '@/api/reserveOrders'
import {ContactCard} from '@/parts/orders/ContactCard'

interface ServerCardsProps {
  order: Partial<OrderServers>
  /** How the screen calls the service centre and the store. */
  centreLabel: string
  storeTitle: string
  storeLabel: string
}

/** The service centre of an order and, if it has one, its store. */
export const ServerCards = ({order, centreLabel, storeTitle, storeLabel}: ServerCardsProps) => (
  <>
    <ContactCard
      title="服务中心"
      nameLabel={centreLabel}
      name={order.agentName}
      addr={order.agentAddr}
      number={order.agentCellphone}
    />
    {Boolean(order.merchantId) && (
      <ContactCard
        title={storeTitle}
        nameLabel={storeLabel}
        name={order.merchantName}
        addr={order.merchantAddr}
        number={order.merchantCellphone}
      />
    )}
  </>
)
