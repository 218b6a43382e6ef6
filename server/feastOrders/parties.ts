import type {Id} from '@/api/common'
import type {Partners, Role} from '../partners'
import {refuse} from '../requests'
import type {World} from '../world'
import {feastOrders, type KeptFeastOrder} from './records'

/** Who has to do with an order, by role. */
const isPartyTo: {
  [Each in Exclude<Role, 'factory'>]: (order: KeptFeastOrder, partner: Partners[Each]) => boolean
} = {
  cust: ({owner}, account) => owner === account,
  cook: ({cookerId}, {account}) => cookerId === account.id,
  merchant: ({merchantId, platinumMerchantId}, {id}) =>
    merchantId === id || platinumMerchantId === id,
  agent: ({agentId}, worker) => agentId === worker.agent.id,
}

/** The orders of a customer, and those that a cook, a store or an agent serves. */
export const feastOrdersOf = <Each extends keyof typeof isPartyTo>(
  world: World,
  role: Each,
  partner: Partners[Each],
) => feastOrders(world).filter(order => isPartyTo[role](order, partner))

/** A sub-order that somebody has to do with, and the order that it belongs to. */
export function subOrderOf<Each extends keyof typeof isPartyTo>(
  world: World,
  role: Each,
  partner: Partners[Each],
  id: Id,
) {
  for (const order of feastOrdersOf(world, role, partner)) {
    const subOrder = order.subOrders.find(each => each.id === id)
    if (subOrder) return {order, subOrder}
  }
  throw refuse('子订单不存在')
}
