import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

export const ShareStatus = {revoked: -10, toShare: 10, toPay: 20, done: 30} as const

export const shareStatusMap: Texts<typeof ShareStatus> = {
  [-10]: '已撤销',
  10: '待分润',
  20: '待支付',
  30: '分润完成',
}

/** Who gets a share. */
export const shareUserType: Texts = {
  10: '业务员',
  20: '配送经理',
  30: '金牌门店',
  40: '白金门店',
  50: '厨师',
  60: '会员',
}

/** What a settled order leaves for those who brought it about. */
export interface ListedProfitShare {
  id: Id
  /** The host. */
  custRealName: string
  custAddr: string
  feastOrderNo: string
  orderAmount: number
  shareStatus: number
}

export interface FeastShareProfit extends ListedProfitShare {
  createTime: string
  /** 0 until somebody has a share. */
  shareAmount: number
  /** The template that the shares were made from. */
  shareModelName: string | null
  details: {id: Id; userType: number; amount: number}[]
}

/** A template gives everybody a fixed amount or a part of the order. */
export const ShareType = {fixed: 10, percent: 20} as const

export const shareTypeMap: Texts<typeof ShareType> = {10: '固定金额', 20: '按金额比例'}
export const shareTypeUnitMap: Texts<typeof ShareType> = {10: '元', 20: '%'}

/** What a template gives to whom; typed values travel as texts. */
export interface ShareValues<Value> {
  saleManValue: Value
  distributorManValue: Value
  platinumMerchantValue: Value
  merchantValue: Value
  cookValue: Value
  custValue: Value
}

interface ShareModelName {
  shareModelName: string
  shareType: number
}

/** What every new profit share is made from. */
export interface FeastShareProfitModel extends ShareModelName, ShareValues<number> {
  id: Id
  createTime: string
}

export type ShareModelForm = ShareModelName & ShareValues<number | string>

export const profitShares = {
  getProfitPage: post<PageAsk, PageOf<ListedProfitShare>>('/agent/feastShareProfit/getProfitPage', {
    list: [],
  }),
  getDetail: post<{profitId: Id}, FeastShareProfit>('/agent/feastShareProfit/getDetail', {
    details: [],
  }),
  /** Makes the shares from a template. */
  update: post<{id: Id; shareModelId: Id}>('/agent/feastShareProfit/update'),
  updateDetail: post<{detailId: Id; profitAmount: string}>('/agent/feastShareProfit/updateDetail'),
  delDetail: post<{detailId: Id}>('/agent/feastShareProfit/del'),
}

export const shareModels = {
  getPage: post<PageAsk, PageOf<FeastShareProfitModel>>(
    '/agent/feastShareProfitModel/getProfitModelPage',
    {list: []},
  ),
  /** Answers with the new template's id. */
  add: post<ShareModelForm, Id>('/agent/feastShareProfitModel/add'),
  update: post<ShareModelForm & {id: Id}>('/agent/feastShareProfitModel/update'),
  del: post<{id: Id}>('/agent/feastShareProfitModel/del'),
}
