import type {Id} from './common'
import {post} from './operation'

/** The draft of an agent's purchase order to a supplier. */
export const agentReserveOrder = {
  detail: post<{reserveOrderId: Id}>('/agent/agentReserveOrder/getAgentReserveOrder'),
  updateItemCount: post<{itemId: Id; count: number}>('/agent/agentReserveOrder/updateItemCount'),
  updateItemRemark: post<{itemId: Id; remark: string}>('/agent/agentReserveOrder/updateItemRemark'),
  submit: post<{reserveOrderId: Id}>('/agent/agentReserveOrder/submit'),
}
