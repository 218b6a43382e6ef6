import {OrderStatus, orderStatusMap, returnable, TakeStatus} from '@/core/codes'
import type {DeskSection} from '../desk'
import {sendOrdered} from '../takeBills/procuring'
import {isShippable, ship, signForAll} from '../takeBills/shipments'
import type {World} from '../world'
import {isToRefund, refund} from './cancelling'
import {feastOrders, type KeptFeastOrder} from './records'
import {settleOrder} from './settling'

function stepsOf(world: World, order: KeptFeastOrder): Record<string, () => void> {
  const {toPickUp, toShip, shipped, settled, done} = OrderStatus
  // The distributor may have collected the money before anything was sent.
  const waiting: number[] = [toPickUp, toShip, done]
  if (waiting.includes(order.orderStatus) && isShippable(order)) return {发货: () => ship(order)}
  if (order.orderStatus === shipped) return {签收: () => signForAll(order)}
  if (isToRefund(world, order)) return {退款: () => refund(world, order)}
  // Until then goods can be given back; afterwards the distributor collects what is due.
  return returnable.has(order.orderStatus) ? {结算: () => settleOrder(world, order, settled)} : {}
}

/** Moves the goods of an order on their way, settles it once the family has them, and returns deposits. */
export const feastOrderDesk: DeskSection = {
  title: '宴席订单',
  items: world =>
    feastOrders(world).flatMap(order => {
      const actions = stepsOf(world, order)
      if (Object.keys(actions).length === 0) return []
      const {orderNo, realName, orderStatus} = order
      return {text: `${orderNo} ${realName} ${orderStatusMap[orderStatus]}`, actions}
    }),
}

/** Sends what was ordered from suppliers and warehouses for a banquet. */
export const takeBillDesk: DeskSection = {
  title: '待发货的提货单',
  items: world =>
    feastOrders(world)
      .flatMap(({subOrders}) => subOrders.flatMap(({bills}) => bills))
      .filter(({takeStatus}) => takeStatus === TakeStatus.toShip)
      .map(bill => ({
        text: `${bill.order.orderNo} ${bill.order.realName} ${bill.supplier.factoryName}`,
        actions: {发货: () => sendOrdered(world, bill)},
      })),
}
