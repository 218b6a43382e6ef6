import {agent} from '@/api/agent'
import {agentReserveOrder} from '@/api/agentReserveOrder'
import {feastOrders} from '@/api/feastOrders'
import {shipments} from '@/api/shipments'
import {takeBills as takeBill} from '@/api/takeBills'
import {model, sendPayload} from './model'

const orders = feastOrders.agent

/** Splits a sub-order into what is taken from each supplier, and a take bill into a purchase. */
export const feastTakeBill = model({
  namespace: 'feastTakeBill',
  effects: {
    getFeastOrderLogList: sendPayload(orders.logList),
    getPage: sendPayload(orders.takeBillPage),
    getPreviewFeastTakeBillList: sendPayload(takeBill.previewList),
    submitTakeBill: sendPayload(takeBill.submit),
    getAgentReserveOrder: sendPayload(agentReserveOrder.detail),
    submitAgentReserveOrder: sendPayload(agentReserveOrder.submit),
    updateReserveOrderItemCount: sendPayload(agentReserveOrder.updateItemCount),
    updateReserveOrderItemRemark: sendPayload(agentReserveOrder.updateItemRemark),
  },
})

/** The agent's feast orders, their staff and sub-orders, and the signing for a take bill's lines. */
export const agentFeastOrder = model({
  namespace: 'agentFeastOrder',
  effects: {
    getFeastOrderPage: sendPayload(orders.page),
    auditAddLog: sendPayload(orders.auditAddLog),
    detail: sendPayload(orders.detail),
    logDetail: sendPayload(orders.logDetail),
    loadWorkers: sendPayload(agent.getAgentWorkerList),
    assignHandlePerson: sendPayload(orders.assignHandlePerson),
    assignDistributor: sendPayload(orders.assignDistributor),
    lockItem: sendPayload(takeBill.locking),
    unlockItem: sendPayload(takeBill.unlock),
    updateSignNum: sendPayload(takeBill.updateSignNum),
    sign: sendPayload(takeBill.sign),
    createTakeBillPreview: sendPayload(orders.createTakeBillPreview),
    createAgentReserveOrder: sendPayload(takeBill.createAgentReserveOrder),
  },
})

/** The signing for a shipment's lines. */
export const agentFeastShipment = model({
  namespace: 'agentFeastShipment',
  effects: {
    getPage: sendPayload(orders.shipmentPage),
    detail: sendPayload(shipments.detail),
    lockItem: sendPayload(shipments.locking),
    unlockItem: sendPayload(shipments.unlock),
    updateSignNum: sendPayload(shipments.updateSignNum),
    sign: sendPayload(shipments.sign),
  },
})
