import type {Id} from './common'
import {post} from './operation'
import type {BilledGoods} from './takeBills'

interface AgentReserveOrderItem extends BilledGoods {
  /** What the family has ordered. */
  count: number
  /** What is to be bought, once somebody has said so. */
  sendCount: number | null
}

/** What an agent is about to order from a supplier for a take bill. */
export interface AgentReserveOrder {
  id: Id
  factoryName: string
  factoryLegalPerson: string
  factoryCellphone: string
  factoryAddress: string
  items: AgentReserveOrderItem[]
}

/** The draft of an agent's purchase order to a supplier. */
export const agentReserveOrder = {
  detail: post<{reserveOrderId: Id}, AgentReserveOrder>(
    '/agent/agentReserveOrder/getAgentReserveOrder',
    {items: []},
  ),
  updateItemCount: post<{itemId: Id; count: number}>('/agent/agentReserveOrder/updateItemCount'),
  updateItemRemark: post<{itemId: Id; remark: string}>('/agent/agentReserveOrder/updateItemRemark'),
  submit: post<{reserveOrderId: Id}>('/agent/agentReserveOrder/submit'),
}
