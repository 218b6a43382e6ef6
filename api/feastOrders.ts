import type {PageAsk} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

/** Days as "YYYY-MM-DD"; an empty text sets no bound. */
interface OrdersAsk extends PageAsk {
  startDate: string
  endDate: string
}

type ChargeAsk = {feastOrderId: Id; chargeMan: Id}

/** Passing takes `operateStatus` 20, rejecting 30 and a reason. */
type AuditAsk = {feastOrderLogId: Id; operateStatus: number; rejectReason?: string}

/** The feast orders of the partners who work on them. A log is one sub-order. */
export const feastOrders = {
  agent: {
    page: post<OrdersAsk>('/agent/feastOrder/getFeastOrderPage'),
    detail: post<{feastOrderId: Id}>('/agent/feastOrder/getFeastOrder'),
    assignHandlePerson: post<ChargeAsk>('/agent/feastOrder/assignHandlePerson'),
    assignDistributor: post<ChargeAsk>('/agent/feastOrder/assignDistributor'),
    logList: post<{feastOrderId: Id}>('/agent/feastOrderLog/getFeastOrderLogList'),
    logDetail: post<{feastOrderLogId: Id}>('/agent/feastOrderLog/getFeastOrderLog'),
    auditAddLog: post<AuditAsk>('/agent/feastOrderLog/auditAddLog'),
    createTakeBillPreview: post<{feastOrderLogId: Id}>(
      '/agent/feastOrderLog/createTakeBillPreview',
    ),
    takeBillPage: post<object>('/agent/feastOrderLog/getFeastOrderLogTakeBillPage'),
    shipmentPage: post<object>('/agent/feastOrderLog/getFeastOrderLogShipmentPage'),
  },
  merchant: {
    page: post<OrdersAsk>('/merchant/feastOrder/getMyFeastOrderPage'),
    detail: post<{feastOrderId: Id}>('/merchant/feastOrder/getFeastOrder'),
    logDetail: post<{feastOrderLogId: Id}>('/merchant/feastOrderLog/getFeastOrderLog'),
  },
  cook: {
    page: post<OrdersAsk>('/cook/feastOrder/getMyFeastOrderPage'),
    detail: post<{feastOrderId: Id}>('/cook/feastOrder/getFeastOrder'),
    logDetail: post<{feastOrderLogId: Id}>('/cook/feastOrder/getFeastOrderLog'),
  },
}
