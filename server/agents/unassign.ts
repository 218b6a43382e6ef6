import {ReserveStatus} from '@/core/codes'
import {feastOrders, isOver} from '../feastOrders/records'
import {reserveOrders} from '../reserveOrders/records'
import type {World} from '../world'
import type {AgentWorker} from './records'

/** Who leaves hands his open orders over to his colleagues; the others go on naming him. */
export function unassign(world: World, worker: AgentWorker) {
  for (const order of feastOrders(world).filter(each => !isOver(each))) {
    if (order.handlePerson === worker.userId) order.handlePerson = null
    if (order.distributorName === worker.userId) order.distributorName = null
  }
  for (const order of reserveOrders(world)) {
    const isOpen = order.orderStatus !== ReserveStatus.approved
    if (isOpen && order.worker === worker) order.worker = undefined
  }
}
