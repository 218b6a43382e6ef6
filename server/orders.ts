import type {Id} from '@/api/common'
import {feast as api} from '@/api/feast'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {OrderStatus, orderStatusMap} from '@/core/codes'
import type {DeskSection} from './desk'
import {type KeptFeastOrder, move, ship, showOrder, sign} from './feastOrders'
import {find, type Handler, need, numberOf, pageOf, refuse, signedIn, type Wire} from './service'
import type {Account, World} from './world'

const isServedBy = (cook: Account) => (order: KeptFeastOrder) => order.cookerId === cook.id

/** An order of the customer's own. */
const ownOrder = ({feastOrders}: World, owner: Account, id: Id | undefined) =>
  find(
    feastOrders.filter(order => order.owner === owner),
    need(id, 'orderId'),
    '订单',
  )

/** The newest orders in one status or, for 0, in any. */
function listOrders(orders: KeptFeastOrder[], ask: Wire<Parameters<typeof api.orderList>[0]>) {
  const status = numberOf(ask.orderStatus, 'orderStatus')
  const found = orders
    .filter(({orderStatus}) => status === 0 || orderStatus === status)
    .sort((a, b) => b.createTime.localeCompare(a.createTime))
  const {pages, list} = pageOf(found, ask)
  return {pages, list: list.map(showOrder)}
}

export const orders: Handler[] = [
  signedIn(api.orderList, (ask, account, {feastOrders}) =>
    listOrders(
      feastOrders.filter(({owner}) => owner === account),
      ask,
    ),
  ),
  signedIn(api.cookerOrderList, (ask, account, {feastOrders}) =>
    listOrders(feastOrders.filter(isServedBy(account)), ask),
  ),
  signedIn(api.orderDetail, ({orderId}, account, {feastOrders}) => {
    const readable = feastOrders.filter(
      order => order.owner === account || isServedBy(account)(order),
    )
    return showOrder(find(readable, need(orderId, 'orderId'), '订单'))
  }),
  signedIn(api.cancelOrder, ({orderId}, account, world) => {
    const order = ownOrder(world, account, orderId)
    if (order.orderStatus >= OrderStatus.shipped) throw refuse('订单当前状态不能取消')
    move(order, OrderStatus.cancelled)
  }),
  signedIn(ordersApi.cust.logDetail, ({feastOrderLogId}, account, {feastOrders}) => {
    const own = feastOrders.filter(({owner}) => owner === account)
    const subOrders = own.flatMap(order => showOrder(order).feastOrderLogs)
    return find(subOrders, need(feastOrderLogId, 'feastOrderLogId'), '子订单')
  }),
]

/** The deposit of an order that waits for it. */
export function depositOf(world: World, payer: Account, orderId: Id | undefined) {
  const order = ownOrder(world, payer, orderId)
  if (order.orderStatus !== OrderStatus.unpaid || !order.depositAmount) {
    throw refuse('订单不需要支付定金')
  }
  const onPaid = () => {
    if (order.orderStatus === OrderStatus.unpaid) move(order, OrderStatus.toShip)
  }
  return {amount: order.depositAmount, onPaid}
}

const steps: Partial<Record<number, Record<string, (order: KeptFeastOrder) => void>>> = {
  [OrderStatus.toPickUp]: {发货: ship},
  [OrderStatus.toShip]: {发货: ship},
  [OrderStatus.shipped]: {签收: sign},
}

/** Moves the goods of an order on their way. */
export const deliveryDesk: DeskSection = {
  title: '宴席订单',
  items: ({feastOrders}) =>
    feastOrders.flatMap(order => {
      const actions = Object.entries(steps[order.orderStatus] ?? {})
      if (actions.length === 0) return []
      return {
        text: `${order.orderNo} ${order.realName} ${orderStatusMap[order.orderStatus]}`,
        actions: Object.fromEntries(actions.map(([name, act]) => [name, () => act(order)])),
      }
    }),
}
