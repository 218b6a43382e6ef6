import type {PageAsk} from '@/core/reply'
import type {Id, PlaceAsk, PointAsk} from './common'
import {get, post} from './operation'

export interface CookApplication extends PlaceAsk, PointAsk {
  /** 1 to become a chef, anything else a member. */
  applyType: number
  realName: string
  address: string
  poi: string
  /** The ID card's number and photo. */
  certificateCode: string
  certificateImgUrl: string
  profileImgUrl: string
}

export const cooker = {
  apply: post<CookApplication>('/cooker/apply'),
  getApplyInfo: get('/cooker/getApplyInfo'),
  nearCookList: get<PageAsk & PointAsk>('/cooker/nearCookList'),
  detail: get<{cookerId: Id}>('/cooker/newDetail'),
  myDetail: get('/cooker/myDetail'),
  saveProfile: post<{profile: string; profileImgUrl: string}>('/cooker/saveProfile'),
  getFeastOrderList: post<PageAsk & {cookerId: Id}>('/cooker/getFeastOrderList'),
  countFeastOrderProductList: post<PageAsk & {cookerId: Id}>('/cooker/countFeastOrderProductList'),
}
