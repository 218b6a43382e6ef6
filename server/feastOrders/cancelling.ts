import {OrderStatus, paidDepositOf} from '@/core/codes'
import {callOff} from '../takeBills/procuring'
import {giveMoney} from '../wallets/records'
import {share, type World} from '../world'
import {checkCancellable, type KeptFeastOrder, move} from './records'

/** The orders that were called off after their deposit had been paid. */
const toRefund = share(() => new Set<KeptFeastOrder>())

/** The family calls its order off. What it has paid waits for the platform to return it. */
export function cancel(world: World, order: KeptFeastOrder) {
  checkCancellable(order)
  order.subOrders.flatMap(({bills}) => bills).forEach(callOff)
  if (paidDepositOf(order) > 0) toRefund(world).add(order)
  move(order, OrderStatus.cancelled)
}

export const isToRefund = (world: World, order: KeptFeastOrder) => toRefund(world).has(order)

export function refund(world: World, order: KeptFeastOrder) {
  toRefund(world).delete(order)
  giveMoney(world, order.owner, order.depositAmount!, '宴席订单退款')
  move(order, OrderStatus.refunded)
}
