import type {Id, PlaceAsk, PointAsk} from './common'
import {post} from './operation'

/** A gold store, the banquet service point of its surroundings. */
export interface GoldStore {
  id: Id
  merchantName: string
  merchantImgUrl: string
  address: string
  latitude: number
  longitude: number
  /** In metres. */
  distance: number
}

export const merchant = {
  /** Nearest first. */
  getNearestVipMerchant: post<PlaceAsk & PointAsk, GoldStore[]>(
    '/merchant/getNearestVipMerchant',
    [],
  ),
}
