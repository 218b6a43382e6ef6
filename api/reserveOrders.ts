import type {DeliveryAddress} from './addr'
import type {Id} from './common'

/** A line of goods of a reserve order. */
export interface FeastReserveOrderItem {
  id: Id
  prodImgUrl: string
  productName: string
  specification: string
  price: number
  count: number
  productUnitName: string
  remark: string | null
}

interface ReserveCook {
  realName: string
  address: string
  profileImgUrl: string | null
}

/** Who serves an order. */
export interface OrderServers {
  /** The county's service centre. */
  agentName: string
  agentAddr: string
  agentCellphone: string
  /** The village's service point, a gold store, if the order has one. */
  merchantId: Id | null
  merchantName: string | null
  merchantAddr: string | null
  merchantCellphone: string | null
}

/** Goods for a banquet that wait for their audit; approved, they become a feast order. */
export interface FeastReserveOrder extends OrderServers {
  id: Id
  orderStatus: number
  createTime: string
  /** The day on which the goods are to arrive. */
  arrivalTime: string
  /** The host. */
  realName: string
  cellphone: string
  userAddr: DeliveryAddress | null
  /** The chef, or one whose application still has to be approved. */
  cookInfo: ReserveCook | null
  cookerApply: ReserveCook | null
  cookerCellphone: string | null
  items: FeastReserveOrderItem[]
}

/** As lists carry it. */
export type ListedReserveOrder = Omit<FeastReserveOrder, 'items'>
