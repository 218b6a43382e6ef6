import {feast as api} from '@/api/feast'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {OrderStatus} from '@/core/codes'
import type {PageAsk} from '@/core/reply'
import {partnerIn} from '../partners'
import {find, need, numberOf, pageOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedIn, signedInAs} from '../service'
import type {World} from '../world'
import {agentOrderHandlers} from './agentHandlers'
import {type KeptFeastOrder, move, ordersOf, showOrder} from './records'

/** A page of orders, the newest first. */
function pageOfOrders(world: World, orders: KeptFeastOrder[], ask: Wire<PageAsk>) {
  const newestFirst = orders.toSorted((a, b) => b.createTime.localeCompare(a.createTime))
  const {pages, list} = pageOf(newestFirst, ask)
  return {pages, list: list.map(order => showOrder(world, order))}
}

/** Status 0 stands for all of them. */
function inStatus(orders: KeptFeastOrder[], ask: Wire<{orderStatus: number}>) {
  const status = numberOf(ask, 'orderStatus')
  return orders.filter(({orderStatus}) => status === 0 || orderStatus === status)
}

/** Opened on these days or between them; an empty day sets no bound. */
function between(orders: KeptFeastOrder[], ask: Wire<{startDate: string; endDate: string}>) {
  const [start, end] = [textOf(ask, 'startDate'), textOf(ask, 'endDate')]
  return orders.filter(({createTime}) => {
    const day = createTime.slice(0, 10)
    return day >= start && (!end || day <= end)
  })
}

const subOrder = (role: 'cust' | 'merchant' | 'cook') =>
  signedInAs(role, ordersApi[role].logDetail, (ask, partner, world) => {
    const id = need(ask, 'feastOrderLogId')
    const orders = ordersOf(world, role, partner)
    const subOrders = orders.flatMap(order => showOrder(world, order).feastOrderLogs)
    return find(subOrders, id, '子订单')
  })

/** Partners follow the orders that they serve. */
const following = (role: 'agent' | 'merchant' | 'cook') => [
  signedInAs(role, ordersApi[role].page, (ask, partner, world) =>
    pageOfOrders(world, between(ordersOf(world, role, partner), ask), ask),
  ),
  signedInAs(role, ordersApi[role].detail, (ask, partner, world) =>
    showOrder(world, find(ordersOf(world, role, partner), need(ask, 'feastOrderId'), '订单')),
  ),
]

export const feastOrderHandlers: Handler[] = [
  signedIn(api.orderList, (ask, account, world) =>
    pageOfOrders(world, inStatus(ordersOf(world, 'cust', account), ask), ask),
  ),
  signedInAs('cook', api.cookerOrderList, (ask, cook, world) =>
    pageOfOrders(world, inStatus(ordersOf(world, 'cook', cook), ask), ask),
  ),
  signedIn(api.orderDetail, (ask, account, world) => {
    const cook = partnerIn.cook(world, account)
    const readable = [
      ...ordersOf(world, 'cust', account),
      ...(cook ? ordersOf(world, 'cook', cook) : []),
    ]
    return showOrder(world, find(readable, need(ask, 'orderId'), '订单'))
  }),
  signedIn(api.cancelOrder, (ask, account, world) => {
    const order = find(ordersOf(world, 'cust', account), need(ask, 'orderId'), '订单')
    if (order.orderStatus >= OrderStatus.shipped) throw refuse('订单当前状态不能取消')
    move(order, OrderStatus.cancelled)
  }),
  ...following('agent'),
  ...following('merchant'),
  ...following('cook'),
  subOrder('cust'),
  subOrder('merchant'),
  subOrder('cook'),
  ...agentOrderHandlers,
]
