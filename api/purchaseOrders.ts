import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post, postJson} from './operation'

/** An agent buys for his own stock, or for one family's banquet. */
export const PurchaseType = {ordinary: 10, feast: 20} as const

export const purchaseTypeMap: Texts<typeof PurchaseType> = {10: '传统采购订单', 20: '宴席订单采购'}

export const PurchaseStatus = {
  unpaid: 10,
  toShip: 20,
  shipped: 30,
  cancelled: 40,
  received: 50,
} as const

export const purchaseStatusMap: Texts<typeof PurchaseStatus> = {
  10: '待付款',
  20: '待发货',
  30: '待收货',
  40: '已取消',
  50: '已收货',
}

/** Goods of a purchase order. What nobody has counted or priced yet is null. */
export interface PurchaseOrderItem {
  id: Id
  prodImgUrl: string
  productName: string
  specification: string
  factoryProductUnitName: string
  price: number
  /** What the product costs today. */
  currPrice: number
  sendPrice: number | null
  count: number
  sendCount: number | null
  signCount: number | null
  refundCount: number | null
  remark: string | null
}

export const SettlementStatus = {open: 10, settled: 20} as const

/** Where a record stands between an agent and a supplier: open until their bill over it is settled. */
export interface Settlement {
  status: number
  factoryBalance: {startTime: string; endTime: string} | null
}

/** Who buys from whom, as orders and returns name them. */
interface Traders {
  agentName: string
  agentAddress: string
  agentCellphone: string
  factoryName: string
  factoryLegalPerson: string
  factoryCellphone: string
  factoryAddress: string
}

/** How ordinary purchases travel. */
export interface Waybill {
  logisticName: string
  logisticsNo: string
  logisticsImageUrl: string
  remark: string
}

/** What an agent buys from a supplier. */
export interface PurchaseOrder extends Traders, Settlement {
  id: Id
  orderNo: string
  orderType: number
  orderStatus: number
  amount: number
  signAmount: number | null
  settleAmount: number | null
  refundAmount: number | null
  createTime: string
  pickUpTime: string | null
  sendTime: string | null
  /** Names the supplier where `factoryName` is empty: somebody who is not on the platform. */
  agentSupplier: {supplierName: string} | null
  /** The banquet that the goods are for. */
  feastOrderNo: string | null
  feastRealName: string | null
  /** Who takes the goods, and where. */
  agentRealName: string
  addr: string
  cellphone: string
  /** Null where none was agreed. */
  distributionWay: number | null
  distributionPoi: string
  distributionAddress: string
  longitude: number | null
  latitude: number | null
  agentOrderLogistic: Waybill | null
  items: PurchaseOrderItem[]
}

export const ReturnStatus = {
  inAudit: 10,
  approved: 20,
  rejected: 30,
  refunding: 40,
  refunded: 50,
  failed: 60,
} as const

export const returnStatusMap: Texts<typeof ReturnStatus> = {
  10: '待审核',
  20: '审核通过',
  30: '审核失败',
  40: '退款中',
  50: '退款成功',
  60: '退款失败',
}

export type PurchaseReturnItem = Pick<
  PurchaseOrderItem,
  | 'id'
  | 'prodImgUrl'
  | 'productName'
  | 'specification'
  | 'factoryProductUnitName'
  | 'refundCount'
  | 'sendCount'
  | 'signCount'
  | 'remark'
>

/** What an agent sends back of an order that he has received. */
export interface PurchaseReturn extends Traders, Settlement {
  id: Id
  orderNo: string
  orderType: number
  refundStatus: number
  createTime: string
  auditTime: string | null
  refundAmount: number | null
  signAmount: number | null
  settleAmount: number | null
  agentOrderRefundItems: PurchaseReturnItem[]
}

const ordersOf = <Filter>(side: 'agent' | 'factory') => ({
  getPage: post<PageAsk & Filter, PageOf<PurchaseOrder>>(`/${side}/agentOrder/getAgentOrderPage`, {
    list: [{items: []}],
  }),
  getDetail: post<{orderId: Id}, PurchaseOrder>(`/${side}/agentOrder/getAgentOrderDetail`, {
    items: [],
  }),
  getReturnPage: post<PageAsk, PageOf<PurchaseReturn>>(
    `/${side}/agentOrderRefund/getAgentOrderRefundPage`,
    {list: [{agentOrderRefundItems: []}]},
  ),
  getReturnDetail: post<{refundId: Id}, PurchaseReturn>(
    `/${side}/agentOrderRefund/getAgentOrderRefundDetail`,
    {agentOrderRefundItems: []},
  ),
})

/** What an agent has ordered from his suppliers. */
export const agentOrder = {
  ...ordersOf<{orderType: number}>('agent'),
  updateSignStatus: post<{orderId: Id}>('/agent/agentOrder/updateSignStatus'),
  updateSignCount: post<{orderItemId: Id; signCount: number}>('/agent/agentOrder/updateSignCount'),
  createRefund: postJson<{id: Id; items: {id: Id; refundCount: number}[]}>(
    '/agent/agentOrder/createRefund',
  ),
}

/** What a supplier has sent of one product to one agent. */
export interface ShippedSum {
  factoryProductId: Id
  productName: string
  agentName: string
  count: number
  factoryProductUnitName: string
  amount: number
  orderCount: number
}

export interface ShippedItem {
  id: Id
  orderNo: string
  productName: string
  count: number
  factoryProductUnitName: string
  amount: number
  /** Who gives the banquet. */
  realName: string | null
  pickUpTime: string | null
  /** 1: nothing about the line changes any more. */
  checkFlag: number
}

/** What agents have ordered from a supplier. */
export const factoryAgentOrder = {
  /** Status 0 stands for all. */
  ...ordersOf<{orderStatus: number}>('factory'),
  updateSendCount: post<{orderItemId: Id; sendCount: number}>(
    '/factory/agentOrder/updateSendCount',
  ),
  updateSendPrice: post<{orderItemId: Id; sendPrice: number}>(
    '/factory/agentOrder/updateSendPrice',
  ),
  /** Sends what was bought for a banquet. */
  updateSendStatus: post<{orderId: Id}>('/factory/agentOrder/updateSendStatus'),
  /** Sends any other order, with what is known of its way. */
  updateCommonAgentOrderSendStatus: post<{
    orderId: Id
    logisticsNo: string
    logisticsName: string
    imgUrl: string
    remark: string
  }>('/factory/agentOrder/updateCommonAgentOrderSendStatus'),
  updateCheckFlag: post<{orderItemId: Id; checkFlag: number}>(
    '/factory/agentOrder/updateCheckFlag',
  ),
  sumShipped: post<PageAsk, PageOf<ShippedSum>>(
    '/factory/agentOrder/sumAppendDeliverProductPageList',
    {list: []},
  ),
  getShippedItems: post<PageAsk & {factoryProductId: Id}, PageOf<ShippedItem>>(
    '/factory/agentOrder/sumAppendDeliverProductItemPageList',
    {list: []},
  ),
  approve: post<{refundId: Id}>('/factory/agentOrderRefund/approve'),
  reject: post<{refundId: Id; rejectReason: string}>('/factory/agentOrderRefund/reject'),
}
