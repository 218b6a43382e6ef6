import {BalanceStatus} from '@/api/balances'
import {PurchaseStatus, ReturnStatus} from '@/api/purchaseOrders'
import {agents} from '@/server/agents/records'
import {factories} from '@/server/factories/records'
import {staff} from '@/server/factories/staff'
import {balances} from '@/server/purchases/balances'
import {purchases} from '@/server/purchases/records'
import type {World} from '@/server/world'

const sampleSides = (world: World) => ({agent: agents(world)[0], factory: factories(world)[0]})

/** What the sample supplier sells to the sample agent for a banquet, or to others for their stock. */
export const purchase =
  (status: keyof typeof PurchaseStatus, isFeast = true) =>
  (world: World) => {
    const sides = sampleSides(world)
    const order = purchases(world).find(
      ({supplier: {factoryId, agent}, orderStatus, feast}) =>
        factoryId === sides.factory.id &&
        orderStatus === PurchaseStatus[status] &&
        (isFeast ? feast && agent === sides.agent : !feast),
    )
    return {orderId: order!.id}
  }

/** A return that the sample supplier has to decide, or that the sample agent waits for. */
export const purchaseReturn = (side: 'agent' | 'factory') => (world: World) => {
  const {agent, factory} = sampleSides(world)
  const returns = purchases(world)
    .filter(({supplier}) =>
      side === 'agent' ? supplier.agent === agent : supplier.factoryId === factory.id,
    )
    .flatMap(order => order.returns)
  return {refundId: returns.find(({refundStatus}) => refundStatus === ReturnStatus.inAudit)!.id}
}

/** A bill between the sample agent and the sample supplier. */
export const bill = (status: keyof typeof BalanceStatus) => (world: World) => {
  const {agent, factory} = sampleSides(world)
  const found = balances(world).find(
    each =>
      each.agent === agent && each.factory === factory && each.status === BalanceStatus[status],
  )
  return {balanceId: found!.id}
}

export const staffMember = (world: World) => staff(world)[4]
