import {feast as api} from '@/api/feast'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {OrderStatus} from '@/core/codes'
import type {Account} from '../accounts/records'
import {find, need, numberOf, pageOf, refuse, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import {feastOrders, type KeptFeastOrder, move, ownOrder, showOrder} from './records'

const isServedBy = (cook: Account) => (order: KeptFeastOrder) => order.cookerId === cook.id

/** The newest orders in one status or, for 0, in any. */
function listOrders(orders: KeptFeastOrder[], ask: Wire<Parameters<typeof api.orderList>[0]>) {
  const status = numberOf(ask.orderStatus, 'orderStatus')
  const found = orders
    .filter(({orderStatus}) => status === 0 || orderStatus === status)
    .sort((a, b) => b.createTime.localeCompare(a.createTime))
  const {pages, list} = pageOf(found, ask)
  return {pages, list: list.map(showOrder)}
}

export const feastOrderHandlers: Handler[] = [
  signedIn(api.orderList, (ask, account, world) =>
    listOrders(
      feastOrders(world).filter(({owner}) => owner === account),
      ask,
    ),
  ),
  signedIn(api.cookerOrderList, (ask, account, world) =>
    listOrders(feastOrders(world).filter(isServedBy(account)), ask),
  ),
  signedIn(api.orderDetail, ({orderId}, account, world) => {
    const readable = feastOrders(world).filter(
      order => order.owner === account || isServedBy(account)(order),
    )
    return showOrder(find(readable, need(orderId, 'orderId'), '订单'))
  }),
  signedIn(api.cancelOrder, ({orderId}, account, world) => {
    const order = ownOrder(world, account, orderId)
    if (order.orderStatus >= OrderStatus.shipped) throw refuse('订单当前状态不能取消')
    move(order, OrderStatus.cancelled)
  }),
  signedIn(ordersApi.cust.logDetail, ({feastOrderLogId}, account, world) => {
    const own = feastOrders(world).filter(({owner}) => owner === account)
    const subOrders = own.flatMap(order => showOrder(order).feastOrderLogs)
    return find(subOrders, need(feastOrderLogId, 'feastOrderLogId'), '子订单')
  }),
]
