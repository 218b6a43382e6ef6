import type {Id} from '@/api/common'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {feastTakeBill} from '@/api/feastTakeBill'
import {TakeStatus} from '@/core/codes'
import type {AgentWorker} from '../agents/records'
import {find, listOf, need, numberOf, quantityOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {assign, audit, checkDistributor, reduce, settle, takeBack} from './agentWork'
import {type KeptFeastOrder, ordersOf, showSubOrder} from './records'
import {countableItem, showBill, split, take} from './takeBills'

const api = ordersApi.agent

const orderOf = (world: World, worker: AgentWorker, id: Id) =>
  find(ordersOf(world, 'agent', worker), id, '订单')

/** A sub-order of the agent's with the order that it belongs to. */
function subOrderOf(world: World, worker: AgentWorker, id: Id) {
  for (const order of ordersOf(world, 'agent', worker)) {
    const subOrder = order.subOrders.find(each => each.id === id)
    if (subOrder) return {order, subOrder}
  }
  throw refuse('子订单不存在')
}

const billsOf = (order: KeptFeastOrder) => order.subOrders.flatMap(({bills}) => bills)

/** The take bills of the order that has one with this id or this line; only its distributor works on them. */
function ownBills(world: World, worker: AgentWorker, id: Id) {
  for (const order of ordersOf(world, 'agent', worker)) {
    const bills = billsOf(order)
    if (bills.some(bill => bill.id === id || bill.items.some(item => item.id === id))) {
      checkDistributor(order, worker)
      return bills
    }
  }
  throw refuse('提货单不存在')
}

const itemOf = (world: World, worker: AgentWorker, ask: Wire<{id: Id}>) => {
  const id = need(ask, 'id')
  return countableItem(ownBills(world, worker, id), id)
}

/** What agents do with the orders that they answer for. */
export const agentOrderHandlers: Handler[] = [
  signedInAs('agent', api.assignHandlePerson, (ask, worker, world) => {
    const order = orderOf(world, worker, need(ask, 'feastOrderId'))
    assign(world, order, worker, 'handlePerson', need(ask, 'chargeMan'))
  }),
  signedInAs('agent', api.assignDistributor, (ask, worker, world) => {
    const order = orderOf(world, worker, need(ask, 'feastOrderId'))
    assign(world, order, worker, 'distributorName', need(ask, 'chargeMan'))
  }),
  signedInAs('agent', api.settle, (ask, worker, world) =>
    settle(orderOf(world, worker, need(ask, 'feastOrderId')), worker, numberOf(ask, 'realAmount')),
  ),
  signedInAs('agent', api.refundApiV2, (ask, worker, world) =>
    takeBack(
      world,
      orderOf(world, worker, need(ask, 'id')),
      listOf(ask, 'orderItems').map(item => ({
        id: need(item, 'id'),
        count: quantityOf(item, 'returnCount'),
        unitId: need(item, 'refundFeastProductUnitId'),
      })),
    ),
  ),

  signedInAs('agent', api.logDetail, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, worker, need(ask, 'feastOrderLogId'))
    return {
      ...showSubOrder(world, order, subOrder),
      feastTakeBills: subOrder.bills.map(bill => showBill(order, bill)),
    }
  }),
  signedInAs('agent', api.auditAddLog, (ask, worker, world) =>
    audit(
      subOrderOf(world, worker, need(ask, 'feastOrderLogId')).subOrder,
      numberOf(ask, 'operateStatus'),
      textOf(ask, 'rejectReason'),
    ),
  ),
  signedInAs('agent', api.subtract, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, worker, need(ask, 'id'))
    const parts = listOf(ask, 'feastOrderLogItems').map(item => ({
      id: need(item, 'id'),
      count: quantityOf(item, 'subtractCount'),
    }))
    reduce(order, subOrder, parts)
  }),
  signedInAs('agent', api.createTakeBillPreview, (ask, worker, world) =>
    split(world, subOrderOf(world, worker, need(ask, 'feastOrderLogId')).subOrder),
  ),

  signedInAs('agent', feastTakeBill.updateSignNum, (ask, worker, world) => {
    const item = itemOf(world, worker, ask)
    if (item.checkFlag === 1) throw refuse('商品已锁定，请先解锁')
    item.signCount = quantityOf(ask, 'signCount')
  }),
  signedInAs('agent', feastTakeBill.locking, (ask, worker, world) => {
    const item = itemOf(world, worker, ask)
    const signCount = textOf(ask, 'signCount') ? quantityOf(ask, 'signCount') : item.signCount
    Object.assign(item, {signCount, checkFlag: 1})
  }),
  signedInAs('agent', feastTakeBill.unlock, (ask, worker, world) => {
    itemOf(world, worker, ask).checkFlag = 0
  }),
  signedInAs('agent', feastTakeBill.sign, (ask, worker, world) => {
    const id = need(ask, 'takeBillId')
    take(find(ownBills(world, worker, id), id, '提货单'))
  }),
  signedInAs('agent', feastTakeBill.createAgentReserveOrder, (ask, worker, world) => {
    const id = need(ask, 'takeBillId')
    const bill = find(ownBills(world, worker, id), id, '提货单')
    if (bill.takeStatus !== TakeStatus.toBuy) throw refuse('提货单当前状态不能采购')
    return bill.id
  }),
]
