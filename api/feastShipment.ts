import type {Id} from './common'
import {post} from './operation'

/** The goods of a sub-order on their way to who signs for them. */
export const feastShipment = {
  /** One shipment, whatever the path says. */
  detail: post<{logId: Id}>('/agent/feastShipment/getFeastShipmentList'),
  locking: post<{id: Id; signNum: number}>('/agent/feastShipment/locking'),
  unlock: post<{id: Id}>('/agent/feastShipment/unlock'),
  updateSignNum: post<{id: Id; signNum: number}>('/agent/feastShipment/updateSignNum'),
  sign: post<{shipmentId: Id}>('/agent/feastShipment/sign'),
}
