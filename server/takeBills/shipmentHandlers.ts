import type {Id} from '@/api/common'
import {shipments} from '@/api/shipments'
import type {AgentWorker} from '../agents/records'
import {checkDistributor} from '../feastOrders/agentWork'
import {feastOrdersOf, subOrderOf} from '../feastOrders/parties'
import {returnSurplus} from '../feastOrders/settling'
import {find, need, quantityOf, refuse} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {count, lock} from './records'
import {showShipment, signFor} from './shipments'

/**
 * The shipment with this id, or with a line of this id, and its order. Only who brings it to the
 * family signs.
 */
function ownShipment(world: World, worker: AgentWorker, id: Id) {
  for (const order of feastOrdersOf(world, 'agent', worker)) {
    for (const {shipment} of order.subOrders) {
      if (!shipment || ![shipment, ...shipment.items].some(each => each.id === id)) continue
      checkDistributor(order, worker)
      return {order, shipment}
    }
  }
  throw refuse('发货单不存在')
}

function countableLine(world: World, worker: AgentWorker, id: Id) {
  const {signTime, items} = ownShipment(world, worker, id).shipment
  if (signTime) throw refuse('发货单已签收')
  return find(items, id, '发货单商品')
}

export const shipmentHandlers: Handler[] = [
  signedInAs('agent', shipments.detail, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, 'agent', worker, need(ask, 'logId'))
    if (!subOrder.shipment) throw refuse('发货单不存在')
    return showShipment(world, order, subOrder, subOrder.shipment)
  }),
  signedInAs('agent', shipments.updateSignNum, (ask, worker, world) => {
    count(countableLine(world, worker, need(ask, 'id')), quantityOf(ask, 'signNum'))
  }),
  signedInAs('agent', shipments.locking, (ask, worker, world) => {
    lock(countableLine(world, worker, need(ask, 'id')), quantityOf(ask, 'signNum'))
  }),
  signedInAs('agent', shipments.unlock, (ask, worker, world) => {
    countableLine(world, worker, need(ask, 'id')).checkFlag = 0
  }),
  signedInAs('agent', shipments.sign, (ask, worker, world) => {
    const {order, shipment} = ownShipment(world, worker, need(ask, 'shipmentId'))
    signFor(shipment)
    returnSurplus(world, order)
  }),
]
