import type {PageAsk, PageOf} from '@/core/reply'
import type {DeliveryAddress} from './addr'
import type {Id} from './common'
import type {CookApplication} from './cooker'
import {post} from './operation'

/** A line of goods of a reserve order. */
export interface FeastReserveOrderItem {
  id: Id
  prodImgUrl: string
  productName: string
  specification: string
  price: number
  originPrice: number
  /** May be a fraction. */
  count: number
  productUnitName: string
  /** 20: a gift. */
  salesType: number
  /** 1: locked, its quantity stays and it can't be deleted. */
  checkStatus: number
  remark: string | null
  /** Sorts by category. */
  categoryCode: number
  createTime: string
}

export interface ReserveCook {
  realName: string
  address: string
  profileImgUrl: string | null
}

/** A chef whose application still has to be approved. */
export interface CookerApply extends ReserveCook {
  userId: Id
}

/** Who serves an order. */
export interface OrderServers {
  /** The county's service centre. */
  agentId: Id
  agentName: string
  agentAddr: string
  agentCellphone: string
  /** The village's service point, a gold store, if the order has one. */
  merchantId: Id | null
  merchantName: string | null
  merchantAddr: string | null
  merchantCellphone: string | null
}

/** What whoever opens an order writes into it. */
export interface ReserveOrderHead {
  /** The host's account, name and phone. */
  userId: Id
  realName: string
  cellphone: string
  /** The host's delivery address that the goods go to; `userAddr` is the address itself. */
  addr: Id | null
  /** The day on which the goods are to arrive, empty while there is none. */
  arrivalTime: string
  tentCount: number
  fridgeCount: number
  cookerId: Id | null
  cookerCellphone: string | null
  /** The salesman's user id. */
  handlePerson: Id | null
  description: string | null
  /** The chef's manuscripts: addresses of pictures as the JSON text of a list. */
  originalImg: string | null
}

/** Goods for a banquet that wait for their audit; approved, they become a feast order. */
export interface FeastReserveOrder extends ReserveOrderHead, OrderServers {
  id: Id
  orderStatus: number
  orderSource: number
  /** 1 宴席订单, 2 批发订单. */
  orderType: number
  createTime: string
  userAddr: DeliveryAddress | null
  cookInfo: ReserveCook | null
  cookerApply: CookerApply | null
  handlePersonName: string | null
  handlePersonCellphone: string | null
  platinumMerchantId: Id | null
  platinumMerchantName: string | null
  platinumMerchantAddr: string | null
  platinumMerchantCellphone: string | null
  rejectReason: string | null
  /** Set by the approval. */
  feastOrderId: Id | null
  items: FeastReserveOrderItem[]
}

/** As lists carry it. */
export type ListedReserveOrder = Omit<FeastReserveOrder, 'items'>

/** An empty id opens a new order, which may lack whatever has not been filled in. */
interface SaveAsk extends Partial<ReserveOrderHead> {
  id: Id
}

interface AgentSaveAsk extends SaveAsk {
  orderType?: number
  merchantId?: Id | null
  platinumMerchantId?: Id | null
}

interface AddAsk {
  orderId: Id
  count: number
  feastProductId: Id
  feastProductUnitId: Id
}

export interface StoreRow {
  id: Id
  merchantName: string
  cellphone: string
  address: string
  /** "3" 金牌, "4" 白金. */
  merchantRank: string
}

type OrderAsk = {reserveOrderId: Id}

/** Agents, stores and cooks open orders for a host by the same requests under their own prefix. */
const opening = <Filter, Save>(role: string) => {
  const path = (name: string) => `/${role}/feastReserveOrder/${name}`
  return {
    getMyPage: post<Filter & PageAsk, PageOf<ListedReserveOrder>>(path('getMyPage'), {list: []}),
    getDetail: post<{orderId: Id}, FeastReserveOrder>(path('getDetail'), {items: []}),
    save: post<Save, {orderId: Id}>(path('save')),
    submitAudit: post<OrderAsk>(path('submitAudit')),
    delOrder: post<OrderAsk>(path('delOrder')),

    /** The account of a phone number; where there is none, it is opened. */
    checkCustUsername: post<{cellphone: string}, {id: Id}>(path('checkUserByCellphone')),
    /** Both are null for somebody who is no chef and hasn't applied. */
    checkCookByCellphone: post<
      {userId: Id},
      {cookInfo: ReserveCook | null; cookerApply: CookerApply | null}
    >(path('checkCookByCellphone')),
    addCookApply: post<CookApplication & {cookerCellphone: string}, CookerApply>(
      path('addCookApply'),
    ),
    merchantList: post<PageAsk & {keyword: string; merchantRank: number}, PageOf<StoreRow>>(
      path('merchantList'),
      {list: []},
    ),

    addProduct: post<AddAsk>(path('addProduct')),
    modifyProduct: post<{itemId: Id; count: number}>(path('modifyProduct')),
    modifyProductStatus: post<{itemId: Id; checkStatus: number}>(path('modifyProductStatus')),
    modifyProductRemark: post<{itemId: Id; remark: string}>(path('modifyProductRemark')),
    delProduct: post<{itemId: Id}>(path('delProduct')),
  }
}

/** The status as text, empty for any; `realName` is the host's. */
type AgentFilter = {orderStatus: string; realName: string}

/** What is picked for an order comes by `assortment`. */
export const reserveOrders = {
  agent: {
    ...opening<AgentFilter, AgentSaveAsk>('agent'),
    /** Status 30 approves, 40 rejects. */
    audit: post<OrderAsk & {status: number; rejectReason: string}>(
      '/agent/feastReserveOrder/audit',
    ),
    /** Adds a gift. */
    addBonusItemForReserve: post<AddAsk>('/agent/feastReserveOrder/addBonusItem'),
  },
  merchant: {
    ...opening<unknown, SaveAsk>('merchant'),
    submit: post<object>('/merchant/feastReserveOrder/submit'),
  },
  cook: {
    ...opening<unknown, SaveAsk>('cook'),
    submit: post<object>('/cook/feastReserveOrder/submit'),
  },
}
