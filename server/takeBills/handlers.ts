import {agentReserveOrder} from '@/api/agentReserveOrder'
import type {Id} from '@/api/common'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {takeBills} from '@/api/takeBills'
import {TakeStatus} from '@/core/codes'
import {parseDate, timeText} from '@/core/dates'
import {type AgentWorker, checkManager} from '../agents/records'
import {checkDistributor} from '../feastOrders/agentWork'
import {openedBetween} from '../feastOrders/openedBetween'
import {feastOrdersOf, subOrderOf} from '../feastOrders/parties'
import {returnSurplus} from '../feastOrders/settling'
import {showSubOrder} from '../feastOrders/views'
import {find, listOf, need, pageOf, quantityOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {
  confirm,
  draftPurchase,
  type PurchaseDraft,
  purchaseDrafts,
  showDraft,
  submit,
  transfer,
} from './procuring'
import {count, countableItem, lock, showTakeBill, split, take} from './records'
import {billedOf, showSummed, sumByProduct} from './sums'

/** The bill with this id, or with a line of this id. */
function billOf(world: World, worker: AgentWorker, id: Id) {
  const bills = feastOrdersOf(world, 'agent', worker).flatMap(({subOrders}) =>
    subOrders.flatMap(subOrder => subOrder.bills),
  )
  const bill = bills.find(each => each.id === id || each.items.some(item => item.id === id))
  if (!bill) throw refuse('提货单不存在')
  return bill
}

/** The same for the one who brings the goods to the family. */
function ownBill(world: World, worker: AgentWorker, id: Id) {
  const bill = billOf(world, worker, id)
  checkDistributor(bill.order, worker)
  return bill
}

const itemOf = (world: World, worker: AgentWorker, id: Id) =>
  countableItem(ownBill(world, worker, id), id)

/** A lock alone says nothing about what has arrived: any colleague may set it, at any time. */
const lockableItem = (world: World, worker: AgentWorker, id: Id) =>
  find(billOf(world, worker, id).items, id, '提货单商品')

const takeBillHandlers: Handler[] = [
  signedInAs('agent', ordersApi.agent.logList, (ask, worker, world) => {
    const order = find(feastOrdersOf(world, 'agent', worker), need(ask, 'feastOrderId'), '订单')
    return order.subOrders.map(subOrder => ({
      ...showSubOrder(world, order, subOrder),
      orderId: order.id,
      noTakeCount: subOrder.bills.filter(bill => bill.takeStatus !== TakeStatus.taken).length,
      allTakeCount: subOrder.bills.length,
    }))
  }),
  signedInAs('agent', ordersApi.agent.createTakeBillPreview, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, 'agent', worker, need(ask, 'feastOrderLogId'))
    split(world, order, subOrder)
  }),
  signedInAs('agent', takeBills.previewList, (ask, worker, world) =>
    subOrderOf(world, 'agent', worker, need(ask, 'logId')).subOrder.bills.map(showTakeBill),
  ),
  signedInAs('agent', takeBills.submit, (ask, worker, world) => {
    checkManager(worker)
    const time = parseDate(need(ask, 'pickUpTime'))
    if (!time) throw refuse('提货时间不正确')
    confirm(billOf(world, worker, need(ask, 'feastTakeBillId')), timeText(time))
  }),

  signedInAs('agent', takeBills.updateSignNum, (ask, worker, world) => {
    count(itemOf(world, worker, need(ask, 'id')), quantityOf(ask, 'signCount'))
  }),
  signedInAs('agent', takeBills.locking, (ask, worker, world) => {
    const id = need(ask, 'id')
    if (textOf(ask, 'signCount')) lock(itemOf(world, worker, id), quantityOf(ask, 'signCount'))
    else lockableItem(world, worker, id).checkFlag = 1
  }),
  signedInAs('agent', takeBills.unlock, (ask, worker, world) => {
    lockableItem(world, worker, need(ask, 'id')).checkFlag = 0
  }),
  signedInAs('agent', takeBills.sign, (ask, worker, world) => {
    const bill = ownBill(world, worker, need(ask, 'takeBillId'))
    take(bill)
    returnSurplus(world, bill.order)
  }),

  signedInAs('agent', takeBills.sumCustFeastTakeBillPageList, (ask, worker, world) =>
    pageOf(sumByProduct(world, openedBetween(feastOrdersOf(world, 'agent', worker), ask)), ask),
  ),
  signedInAs('agent', takeBills.sumCustFeastTakeBillItemPageList, (ask, worker, world) => {
    const id = need(ask, 'feastProductId')
    const billed = billedOf(openedBetween(feastOrdersOf(world, 'agent', worker), ask))
    const {pages, list} = pageOf(
      billed.filter(({item}) => String(item.line.feastProductId) === id),
      ask,
    )
    return {pages, list: list.map(each => showSummed(world, each))}
  }),
]

/** A draft that the worker may change, by its id or the id of one of its lines. */
function draftOf(world: World, worker: AgentWorker, id: Id): PurchaseDraft {
  const isIt = (each: PurchaseDraft) => each.id === id || each.items.some(item => item.id === id)
  const draft = purchaseDrafts(world).find(isIt)
  if (!draft) throw refuse('采购单不存在')
  checkDistributor(draft.bill.order, worker)
  return draft
}

function draftItem(world: World, worker: AgentWorker, ask: Wire<{itemId: Id}>) {
  const id = need(ask, 'itemId')
  const {bill, items} = draftOf(world, worker, id)
  if (bill.takeStatus !== TakeStatus.toBuy) throw refuse('采购单已提交')
  return find(items, id, '采购单商品')
}

const procuringHandlers: Handler[] = [
  signedInAs(
    'agent',
    takeBills.createAgentReserveOrder,
    (ask, worker, world) =>
      draftPurchase(world, ownBill(world, worker, need(ask, 'takeBillId'))).id,
  ),
  signedInAs('agent', agentReserveOrder.detail, (ask, worker, world) =>
    showDraft(draftOf(world, worker, need(ask, 'reserveOrderId'))),
  ),
  signedInAs('agent', agentReserveOrder.updateItemCount, (ask, worker, world) => {
    draftItem(world, worker, ask).sendCount = quantityOf(ask, 'count')
  }),
  signedInAs('agent', agentReserveOrder.updateItemRemark, (ask, worker, world) => {
    draftItem(world, worker, ask).remark = textOf(ask, 'remark')
  }),
  signedInAs('agent', agentReserveOrder.submit, (ask, worker, world) => {
    submit(world, draftOf(world, worker, need(ask, 'reserveOrderId')))
  }),
  signedInAs('agent', takeBills.createAllocaiton, (ask, worker, world) => {
    const counts = listOf(ask, 'items').map(item => ({
      id: need(item, 'id'),
      count: quantityOf(item, 'count'),
    }))
    transfer(ownBill(world, worker, need(ask, 'id')), counts)
  }),
]

/** How the goods of the agents' orders are bought and taken over. */
export const billHandlers = [...takeBillHandlers, ...procuringHandlers]
