import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PointAsk} from './common'
import type {CookApplication} from './cooker'
import {post} from './operation'
import type {CookerApply} from './reserveOrders'
import type {VisitItem, Visited} from './visits'

/** A cook as an agent's people see one. */
export interface NearbyCook extends Visited {
  /** The cook's own; `userId` is the account's. */
  id: Id
  userId: Id
  realName: string
  profileImgUrl: string
  cellphone: string
  cityName: string
  districtName: string
  /** The place that was picked on the map, if one was. */
  poi: string
  address: string
  latitude: number
  longitude: number
  /** In metres. */
  distance: number
}

export interface CookDetail extends NearbyCook {
  vistItems: VisitItem[]
}

export const cookManage = {
  /** Nearest first. */
  getCookByLntLatPage: post<{realName: string} & PointAsk & PageAsk, PageOf<NearbyCook>>(
    '/agent/cookManage/getCookByLntLatPage',
    {list: []},
  ),
  /** The cook's name goes out under the store's key. */
  getCookByLntLat: post<{merchantName: string} & PointAsk, NearbyCook[]>(
    '/agent/cookManage/getCookByLntLat',
    [],
  ),
  getCookDetail: post<{infoId: Id} & PointAsk, CookDetail>('/agent/cookManage/getCookDetail', {
    vistItems: [],
  }),
  addCookApply: post<CookApplication & {cookerCellphone: string}, CookerApply>(
    '/agent/cookManage/addCookApply',
  ),
}
