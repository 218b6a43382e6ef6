import type {Id} from './common'
import type {OrderHost, OrderStaff} from './feastOrders'
import {post} from './operation'
import type {BilledGoods} from './takeBills'

export interface FeastShipmentItem extends BilledGoods {
  shipmentNum: number | null
  signNum: number | null
  /** 1: the signed quantity is settled. */
  checkFlag: number
}

/** The goods of a sub-order on their way to who signs for them. */
export interface FeastShipment extends OrderHost, OrderStaff {
  id: Id
  /** When the order was opened. */
  createTime: string
  /** The type of the sub-order. */
  operateType: number
  /** The agent's worker who signs. */
  shipmentUserId: Id | null
  /** 10: on its way, 20: signed for. */
  shipmentStatus: number
  signTime: string | null
  items: FeastShipmentItem[]
}

export const shipments = {
  /** The one of a sub-order, whatever the path says. */
  detail: post<{logId: Id}, FeastShipment>('/agent/feastShipment/getFeastShipmentList', {
    items: [],
  }),
  locking: post<{id: Id; signNum: number}>('/agent/feastShipment/locking'),
  unlock: post<{id: Id}>('/agent/feastShipment/unlock'),
  updateSignNum: post<{id: Id; signNum: number}>('/agent/feastShipment/updateSignNum'),
  sign: post<{shipmentId: Id}>('/agent/feastShipment/sign'),
}
