import type {Id} from '@/api/common'
import {
  agentOrder,
  factoryAgentOrder,
  PurchaseStatus,
  ReturnStatus,
  type Waybill,
} from '@/api/purchaseOrders'
import type {AgentWorker} from '../agents/records'
import type {FactoryWorker} from '../factories/records'
import {
  amountOf,
  find,
  listOf,
  need,
  numberOf,
  pageOf,
  quantityOf,
  refuse,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {
  checkArrived,
  type GoodsReturn,
  type PurchaseLine,
  purchasesOf,
  receivePurchase,
  sendPurchase,
  typeOf,
} from './records'
import {decideReturn, sendBack} from './returns'
import {productIdOf, shippedLines, showShipped, sumShipped} from './shipped'
import {showPurchase, showReturn} from './views'

type Worker = AgentWorker | FactoryWorker

const orderOf = (world: World, worker: Worker, ask: Wire<{orderId: Id}>) =>
  find(purchasesOf(world, worker), need(ask, 'orderId'), '订单')

/** The newest first. */
const returnsOf = (world: World, worker: Worker): GoodsReturn[] =>
  purchasesOf(world, worker)
    .flatMap(({returns}) => returns)
    .sort((a, b) => b.createTime.localeCompare(a.createTime))

const returnOf = (world: World, worker: Worker, ask: Wire<{refundId: Id}>) =>
  find(returnsOf(world, worker), need(ask, 'refundId'), '退货单')

/** A line that may still change while its order stands at one of these. */
function openLine(
  world: World,
  worker: Worker,
  ask: Wire<{orderItemId: Id}>,
  statuses: readonly number[],
): PurchaseLine {
  const lines = purchasesOf(world, worker).flatMap(order =>
    order.lines.map(line => ({id: line.id, line, order})),
  )
  const {line, order} = find(lines, need(ask, 'orderItemId'), '订单商品')
  if (!statuses.includes(order.orderStatus)) throw refuse('订单当前状态不能修改')
  if (line.checkFlag === 1) throw refuse('该商品已锁定')
  return line
}

/** What both sides read alike. */
const readingOf = (side: 'agent' | 'factory'): Handler[] => {
  const api = side === 'agent' ? agentOrder : factoryAgentOrder
  return [
    signedInAs(side, api.getDetail, (ask, worker, world) =>
      showPurchase(orderOf(world, worker, ask)),
    ),
    signedInAs(side, api.getReturnPage, (ask, worker, world) =>
      pageOf(returnsOf(world, worker).map(showReturn), ask),
    ),
    signedInAs(side, api.getReturnDetail, (ask, worker, world) =>
      showReturn(returnOf(world, worker, ask)),
    ),
  ]
}

const agentHandlers: Handler[] = [
  signedInAs('agent', agentOrder.getPage, (ask, worker, world) => {
    const type = Number(textOf(ask, 'orderType'))
    const found = purchasesOf(world, worker).filter(order => !type || typeOf(order) === type)
    return pageOf(found.map(showPurchase), ask)
  }),
  signedInAs('agent', agentOrder.updateSignStatus, (ask, worker, world) =>
    receivePurchase(orderOf(world, worker, ask)),
  ),
  signedInAs('agent', agentOrder.updateSignCount, (ask, worker, world) => {
    const line = openLine(world, worker, ask, [PurchaseStatus.shipped])
    const signed = quantityOf(ask, 'signCount')
    const {productName, factoryProductUnitName: unitName} = line
    checkArrived({productName, unitName, sent: line.sendCount!, signed})
    line.signCount = signed
  }),
  signedInAs('agent', agentOrder.createRefund, (ask, worker, world) => {
    const order = find(purchasesOf(world, worker), need(ask, 'id'), '订单')
    const goods = listOf(ask, 'items').map(item => ({
      line: find(order.lines, need(item, 'id'), '订单商品'),
      refundCount: quantityOf(item, 'refundCount'),
    }))
    if (new Set(goods.map(({line}) => line)).size < goods.length) throw refuse('商品重复')
    sendBack(order, goods)
  }),
]

const {unpaid, toShip} = PurchaseStatus

const readWaybill = (
  ask: Wire<{logisticsName: string; logisticsNo: string; imgUrl: string; remark: string}>,
): Waybill => ({
  logisticName: textOf(ask, 'logisticsName'),
  logisticsNo: textOf(ask, 'logisticsNo'),
  logisticsImageUrl: textOf(ask, 'imgUrl'),
  remark: textOf(ask, 'remark'),
})

const factoryHandlers: Handler[] = [
  signedInAs('factory', factoryAgentOrder.getPage, (ask, worker, world) => {
    const status = Number(textOf(ask, 'orderStatus'))
    const found = purchasesOf(world, worker).filter(
      ({orderStatus}) => !status || orderStatus === status,
    )
    return pageOf(found.map(showPurchase), ask)
  }),
  signedInAs('factory', factoryAgentOrder.updateSendCount, (ask, worker, world) => {
    openLine(world, worker, ask, [unpaid, toShip]).sendCount = quantityOf(ask, 'sendCount')
  }),
  signedInAs('factory', factoryAgentOrder.updateSendPrice, (ask, worker, world) => {
    const sendPrice = amountOf(ask, 'sendPrice')
    if (sendPrice === 0) throw refuse('价格必须大于0')
    openLine(world, worker, ask, [unpaid, toShip]).sendPrice = sendPrice
  }),
  signedInAs('factory', factoryAgentOrder.updateSendStatus, (ask, worker, world) => {
    const order = orderOf(world, worker, ask)
    if (!order.feast || order.orderStatus !== toShip) throw refuse('订单当前状态不能发货')
    sendPurchase(order)
  }),
  signedInAs(
    'factory',
    factoryAgentOrder.updateCommonAgentOrderSendStatus,
    (ask, worker, world) => {
      const order = orderOf(world, worker, ask)
      if (order.feast || order.orderStatus > toShip) throw refuse('订单当前状态不能发货')
      sendPurchase(order, new Date(), readWaybill(ask))
    },
  ),

  signedInAs('factory', factoryAgentOrder.sumShipped, (ask, worker, world) =>
    pageOf(sumShipped(world, worker), ask),
  ),
  signedInAs('factory', factoryAgentOrder.getShippedItems, (ask, worker, world) => {
    const id = need(ask, 'factoryProductId')
    const found = shippedLines(world, worker).filter(({line}) => String(productIdOf(line)) === id)
    return pageOf(found.map(showShipped), ask)
  }),
  signedInAs('factory', factoryAgentOrder.updateCheckFlag, (ask, worker, world) => {
    const lines = shippedLines(world, worker).map(({line}) => line)
    const line = find(lines, need(ask, 'orderItemId'), '订单商品')
    line.checkFlag = numberOf(ask, 'checkFlag') === 1 ? 1 : 0
  }),

  signedInAs('factory', factoryAgentOrder.approve, (ask, worker, world) =>
    decideReturn(returnOf(world, worker, ask), ReturnStatus.approved),
  ),
  signedInAs('factory', factoryAgentOrder.reject, (ask, worker, world) => {
    const back = returnOf(world, worker, ask)
    decideReturn(back, ReturnStatus.rejected)
    back.rejectReason = textOf(ask, 'rejectReason')
  }),
]

export const purchaseHandlers = [
  ...readingOf('agent'),
  ...readingOf('factory'),
  ...agentHandlers,
  ...factoryHandlers,
]
