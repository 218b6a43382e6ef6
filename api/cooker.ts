import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PlaceAsk, PointAsk} from './common'
import type {NearCook} from './home'
import {get, post} from './operation'

/** How far a user's application has come. */
export const CookerApplyStatus = {none: 0, inAudit: 1, approved: 2, rejected: 3} as const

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

export interface ChefProfile extends NearCook {
  cellphone: string
  /** 1 male, anything else female. */
  sex: number
  provinceName: string
  cityName: string
  districtName: string
}

export interface ChefDetail {
  cookInfo: ChefProfile
  /** The chef's account. */
  user: {id: Id}
}

/** A banquet that a chef has cooked for, as everybody may know of it. */
export interface CookedBanquet {
  id: Id
  addr: string
  createTime: string
}

/** Goods that a chef's orders have needed. */
export interface ChefProduct {
  id: Id
  imgUrl: string
  productName: string
  specification: string
}

/** How a chef presents himself. */
export interface ChefIntro {
  profile: string
  profileImgUrl: string
}

/** `cookerId` is the id of the chef's account. */
export const cooker = {
  apply: post<CookApplication>('/cooker/apply'),
  getApplyInfo: get<void, CookApplication>('/cooker/getApplyInfo'),
  nearCookList: get<PageAsk & PointAsk, PageOf<NearCook>>('/cooker/nearCookList', {list: []}),
  detail: get<{cookerId: Id}, ChefDetail>('/cooker/newDetail'),
  myDetail: get<void, ChefProfile>('/cooker/myDetail'),
  saveProfile: post<ChefIntro>('/cooker/saveProfile'),
  getFeastOrderList: post<PageAsk & {cookerId: Id}, PageOf<CookedBanquet>>(
    '/cooker/getFeastOrderList',
    {list: []},
  ),
  countFeastOrderProductList: post<PageAsk & {cookerId: Id}, PageOf<ChefProduct>>(
    '/cooker/countFeastOrderProductList',
    {list: []},
  ),
}
