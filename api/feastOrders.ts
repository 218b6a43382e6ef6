import type {Lists} from '@/core/lists'
import type {PageOf} from '@/core/reply'
import type {DaysAsk, Id} from './common'
import {post, postJson} from './operation'
import type {OrderServers} from './reserveOrders'
import type {FeastTakeBill} from './takeBills'

/** Who works on an order. Somebody's id is null until there is somebody. */
export interface OrderStaff {
  /** The salesman's user id. */
  handlePerson: Id | null
  handlePersonName: string | null
  handlePersonPhone: string | null
  /** The distributor's user id, not a name. */
  distributorName: Id | null
  distributorRealName: string | null
  distributorPhone: string | null
  cookerId: Id | null
  cookerName: string | null
  cookerCellphone: string | null
}

/** What an order and each of its sub-orders say about the host. */
export interface OrderHost {
  orderNo: string
  orderStatus: number
  realName: string
  cellphone: string
  addr: string
}

/** A line of goods of a feast order. Quantities may be fractions. */
export interface FeastOrderItem {
  id: Id
  feastProductId: Id
  prodImgUrl: string
  productName: string
  specification: string
  price: number
  count: number
  unitName: string
  /** 20: a gift. */
  salesType: number
  shippedCount: number | null
  sendFeastProductUnitName: string | null
  returnCount: number | null
  refundFeastProductUnitName: string | null
  signCount: number | null
  settleCount: number | null
  settleFeastProductUnitName: string | null
}

/** A banquet's order, from the deposit to the settlement. */
export interface FeastOrder extends OrderHost, OrderStaff, OrderServers {
  id: Id
  orderSource: number
  createTime: string
  updateTime: string
  arrivalTime: string
  provinceName: string
  cityName: string
  districtName: string
  fridgeCount: number | null
  tentCount: number | null
  amount: number
  depositAmount: number | null
  refundAmount: number | null
  sendAmount: number | null
  signAmount: number | null
  settleAmount: number | null
  /** What the distributor collected. */
  realAmount: number | null
  /** The order's note, under one name for partners and under another for the customer. */
  description: string | null
  remark: string | null
  /** The chef's manuscripts: addresses of pictures as the JSON text of a list. */
  originalImg: string | null
  orderItems: FeastOrderItem[]
  feastOrderLogs: FeastOrderLog[]
}

/** A line of goods of a sub-order: bought, taken off or returned, as the sub-order's type says. */
export interface FeastOrderLogItem {
  id: Id
  prodImgUrl: string
  productName: string
  specification: string
  price: number
  count: number
  unitName: string
  shipmentNum: number | null
  signCount: number | null
  /** 20: a gift. */
  salesType: number
  remark: string | null
}

/** A sub-order: one operation on an order's goods, the initial order being the first. */
export interface FeastOrderLog extends OrderHost, OrderStaff {
  id: Id
  createTime: string
  operateType: number
  operateStatus: number
  /** Set where the goods went to the family without take bills. */
  shipmentId: Id | null
  shipmentStatus: number | null
  takeStatus: number | null
  amount: number | null
  sendAmount: number | null
  signAmount: number | null
  feastOrderLogItems: FeastOrderLogItem[]
}

const subOrderLists: Lists<FeastOrderLog> = {feastOrderLogItems: []}

export const feastOrderLists: Lists<FeastOrder> = {orderItems: [], feastOrderLogs: [subOrderLists]}

/** The agent also sees from whom its goods come. */
export interface AgentFeastOrderLog extends FeastOrderLog {
  feastTakeBills: FeastTakeBill[]
}

/** How far an agent has got with the goods of an order. */
export interface FollowedFeastOrder extends FeastOrder {
  shipmentCount: number
  purchaseCount: number
}

/** A sub-order in the list of those whose goods are taken, with how many of its bills still wait. */
export interface TakenFeastOrderLog extends FeastOrderLog {
  orderId: Id
  noTakeCount: number
  allTakeCount: number
}

type ChargeAsk = {feastOrderId: Id; chargeMan: Id}

/** Passing takes `operateStatus` 20, rejecting 30 and a reason. */
type AuditAsk = {feastOrderLogId: Id; operateStatus: number; rejectReason?: string}

interface RefundAsk {
  /** The order. */
  id: Id
  orderItems: {id: Id; returnCount: number; refundFeastProductUnitId: Id}[]
}

interface SubtractAsk {
  /** The sub-order. */
  id: Id
  feastOrderLogItems: {id: Id; subtractCount: number}[]
}

/** The feast orders of those who follow and work on them. A log is one sub-order. */
export const feastOrders = {
  cust: {
    logDetail: post<{feastOrderLogId: Id}, FeastOrderLog>(
      '/cust/feastOrderLog/getFeastOrderLog',
      subOrderLists,
    ),
  },
  agent: {
    page: post<DaysAsk, PageOf<FollowedFeastOrder>>('/agent/feastOrder/getFeastOrderPage', {
      list: [feastOrderLists],
    }),
    detail: post<{feastOrderId: Id}, FeastOrder>(
      '/agent/feastOrder/getFeastOrder',
      feastOrderLists,
    ),
    assignHandlePerson: post<ChargeAsk>('/agent/feastOrder/assignHandlePerson'),
    assignDistributor: post<ChargeAsk>('/agent/feastOrder/assignDistributor'),
    refundApiV2: postJson<RefundAsk>('/agent/feastOrder/refund/v2'),
    settle: post<{feastOrderId: Id; realAmount: string}>('/agent/feastOrder/settle'),
    logList: post<{feastOrderId: Id}, TakenFeastOrderLog[]>(
      '/agent/feastOrderLog/getFeastOrderLogList',
      [subOrderLists],
    ),
    logDetail: post<{feastOrderLogId: Id}, AgentFeastOrderLog>(
      '/agent/feastOrderLog/getFeastOrderLog',
      {...subOrderLists, feastTakeBills: [{items: []}]},
    ),
    auditAddLog: post<AuditAsk>('/agent/feastOrderLog/auditAddLog'),
    subtract: postJson<SubtractAsk>('/agent/feastOrderLog/subtract'),
    createTakeBillPreview: post<{feastOrderLogId: Id}>(
      '/agent/feastOrderLog/createTakeBillPreview',
    ),
    takeBillPage: post<object>('/agent/feastOrderLog/getFeastOrderLogTakeBillPage'),
    shipmentPage: post<object>('/agent/feastOrderLog/getFeastOrderLogShipmentPage'),
  },
  merchant: {
    page: post<DaysAsk, PageOf<FeastOrder>>('/merchant/feastOrder/getMyFeastOrderPage', {
      list: [feastOrderLists],
    }),
    detail: post<{feastOrderId: Id}, FeastOrder>(
      '/merchant/feastOrder/getFeastOrder',
      feastOrderLists,
    ),
    logDetail: post<{feastOrderLogId: Id}, FeastOrderLog>(
      '/merchant/feastOrderLog/getFeastOrderLog',
      subOrderLists,
    ),
  },
  cook: {
    page: post<DaysAsk, PageOf<FeastOrder>>('/cook/feastOrder/getMyFeastOrderPage', {
      list: [feastOrderLists],
    }),
    detail: post<{feastOrderId: Id}, FeastOrder>('/cook/feastOrder/getFeastOrder', feastOrderLists),
    logDetail: post<{feastOrderLogId: Id}, FeastOrderLog>(
      '/cook/feastOrder/getFeastOrderLog',
      subOrderLists,
    ),
  },
}
