import type {Id} from '@/api/common'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import type {AgentWorker} from '../agents/records'
import {amountOf, find, listOf, need, numberOf, quantityOf, textOf} from '../requests'
import {type Handler, signedInAs} from '../service'
import {showTakeBill} from '../takeBills/records'
import type {World} from '../world'
import {assign, audit, collectRest, reduce, takeBack} from './agentWork'
import {feastOrdersOf, subOrderOf} from './parties'
import {showSubOrderDetail} from './views'

const api = ordersApi.agent

const orderOf = (world: World, worker: AgentWorker, id: Id) =>
  find(feastOrdersOf(world, 'agent', worker), id, '订单')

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
  signedInAs('agent', api.settle, (ask, worker, world) => {
    const order = orderOf(world, worker, need(ask, 'feastOrderId'))
    collectRest(world, order, worker, amountOf(ask, 'realAmount'))
  }),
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
    const {order, subOrder} = subOrderOf(world, 'agent', worker, need(ask, 'feastOrderLogId'))
    return {
      ...showSubOrderDetail(world, order, subOrder),
      feastTakeBills: subOrder.bills.map(showTakeBill),
    }
  }),
  signedInAs('agent', api.auditAddLog, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, 'agent', worker, need(ask, 'feastOrderLogId'))
    audit(order, subOrder, numberOf(ask, 'operateStatus'), textOf(ask, 'rejectReason'))
  }),
  signedInAs('agent', api.subtract, (ask, worker, world) => {
    const {order, subOrder} = subOrderOf(world, 'agent', worker, need(ask, 'id'))
    const parts = listOf(ask, 'feastOrderLogItems').map(item => ({
      id: need(item, 'id'),
      count: quantityOf(item, 'subtractCount'),
    }))
    reduce(order, subOrder, parts)
  }),
]
