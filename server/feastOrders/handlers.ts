import {feast as api} from '@/api/feast'
import {type FeastOrder, feastOrders as ordersApi} from '@/api/feastOrders'
import {PurchaseStatus} from '@/api/purchaseOrders'
import {OrderStatus} from '@/core/codes'
import type {PageAsk} from '@/core/reply'
import {partnerIn} from '../partners'
import {purchases} from '../purchases/records'
import {find, need, numberOf, pageOf, type Wire} from '../requests'
import {type Handler, signedIn, signedInAs} from '../service'
import {billHandlers} from '../takeBills/handlers'
import {shipmentHandlers} from '../takeBills/shipmentHandlers'
import type {World} from '../world'
import {agentOrderHandlers} from './agentHandlers'
import {cancel} from './cancelling'
import {openedBetween} from './openedBetween'
import {feastOrdersOf, subOrderOf} from './parties'
import type {KeptFeastOrder} from './records'
import {showFeastOrder, showSubOrderDetail} from './views'

/** A page of orders, the newest first. */
function pageOfOrders(world: World, orders: KeptFeastOrder[], ask: Wire<PageAsk>) {
  const newestFirst = orders.toSorted((a, b) => b.createTime.localeCompare(a.createTime))
  const {pages, list} = pageOf(newestFirst, ask)
  return {pages, list: list.map(order => showFeastOrder(world, order))}
}

/** A tab asks for one status, and people look for these there as well. */
const alsoIn: Record<number, number[]> = {
  [OrderStatus.shipped]: [OrderStatus.toPickUp, OrderStatus.toShip],
  [OrderStatus.signed]: [OrderStatus.returned, OrderStatus.done, OrderStatus.settled],
  [OrderStatus.cancelled]: [OrderStatus.refunded],
}

/** Status 0 stands for all of them. */
function inStatus(orders: KeptFeastOrder[], ask: Wire<{orderStatus: number}>) {
  const status = numberOf(ask, 'orderStatus')
  const wanted = [status, ...(alsoIn[status] ?? [])]
  return orders.filter(({orderStatus}) => status === 0 || wanted.includes(orderStatus))
}

const detailOfSubOrder = (role: 'cust' | 'merchant' | 'cook') =>
  signedInAs(role, ordersApi[role].logDetail, (ask, partner, world) => {
    const {order, subOrder} = subOrderOf(world, role, partner, need(ask, 'feastOrderLogId'))
    return showSubOrderDetail(world, order, subOrder)
  })

/** Partners follow the orders that they serve. */
const following = (role: 'agent' | 'merchant' | 'cook') => [
  signedInAs(role, ordersApi[role].page, (ask, partner, world) => {
    const orders = openedBetween(feastOrdersOf(world, role, partner), ask)
    const {pages, list} = pageOfOrders(world, orders, ask)
    return {pages, list: list.map(order => ({...order, ...progressOf(world, order)}))}
  }),
  signedInAs(role, ordersApi[role].detail, (ask, partner, world) =>
    showFeastOrder(
      world,
      find(feastOrdersOf(world, role, partner), need(ask, 'feastOrderId'), '订单'),
    ),
  ),
]

/** How often goods were bought for an order, and how often they were sent. */
const progressOf = (world: World, {orderNo, feastOrderLogs}: FeastOrder) => ({
  shipmentCount: feastOrderLogs.filter(({shipmentId}) => shipmentId).length,
  purchaseCount: purchases(world).filter(
    ({feast, orderStatus}) =>
      feast?.orderNo === orderNo && orderStatus !== PurchaseStatus.cancelled,
  ).length,
})

export const feastOrderHandlers: Handler[] = [
  signedIn(api.orderList, (ask, account, world) =>
    pageOfOrders(world, inStatus(feastOrdersOf(world, 'cust', account), ask), ask),
  ),
  signedInAs('cook', api.cookerOrderList, (ask, cook, world) =>
    pageOfOrders(world, inStatus(feastOrdersOf(world, 'cook', cook), ask), ask),
  ),
  signedIn(api.orderDetail, (ask, account, world) => {
    const cook = partnerIn.cook(world, account)
    const readable = [
      ...feastOrdersOf(world, 'cust', account),
      ...(cook ? feastOrdersOf(world, 'cook', cook) : []),
    ]
    return showFeastOrder(world, find(readable, need(ask, 'orderId'), '订单'))
  }),
  signedIn(api.cancelOrder, (ask, account, world) => {
    const order = find(feastOrdersOf(world, 'cust', account), need(ask, 'orderId'), '订单')
    cancel(world, order)
  }),
  ...following('agent'),
  ...following('merchant'),
  ...following('cook'),
  detailOfSubOrder('cust'),
  detailOfSubOrder('merchant'),
  detailOfSubOrder('cook'),
  ...agentOrderHandlers,
  ...billHandlers,
  ...shipmentHandlers,
]
