import {ContactCard} from '@/parts/orders/ContactCard'
import type {BlockProps} from './editorRole'

/** The centre that audits the order; a new one doesn't know it yet. */
export const CentreCard = ({order}: BlockProps) =>
  order.id === '' ? null : (
    <ContactCard
      title="服务中心"
      nameLabel="名称："
      name={order.agentName}
      addr={order.agentAddr}
      number={order.agentCellphone}
    />
  )
