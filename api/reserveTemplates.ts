import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post, postJson} from './operation'
import type {ListSum, SettleAsk} from './purchaseLists'

/** A template as lists carry it. */
export interface ListedTemplate {
  id: Id
  templateName: string
  createTime: string
}

export interface TemplateItem {
  /** Requests send it as `itemId`. */
  id: Id
  feastProductName: string
  feastProductUnitName: string
  imgUrl: string
  specification: string
  /** For one unit. */
  price: number
  count: number
  remark: string | null
  /** On the whole item. */
  cookProfit: number
  /** 20; 10 once the product can no longer be ordered. */
  productStatus: number
}

export interface CookReserveTemplate extends ListedTemplate {
  /** How many tables it is for. */
  deskCount: number
  description: string
  templateItems: TemplateItem[]
}

export type TemplateHead = Pick<CookReserveTemplate, 'templateName' | 'description' | 'deskCount'>

type TemplateAsk = {templateId: Id}

const path = (name: string) => `/cook/reserveTemplate/${name}`

/** A cook's lists of goods that have proved good, ready for the next banquet. */
export const reserveTemplates = {
  getMyPage: post<PageAsk, PageOf<ListedTemplate>>(path('getMyPage'), {list: []}),
  getDetail: post<TemplateAsk, CookReserveTemplate>(path('getDetail'), {templateItems: []}),
  add: post<TemplateHead>(path('add')),
  update: post<TemplateHead & {id: Id}>(path('update')),
  /** Its items are the lines of the cook's purchase list. */
  createByFeastCart: post<TemplateHead>(path('createByFeastCart')),
  del: post<TemplateAsk>(path('del')),

  addItem: post<TemplateAsk & {count: number; feastProductId: Id; feastProductUnitId: Id}>(
    path('addItem'),
  ),
  delItem: post<{itemId: Id}>(path('delItem')),
  modifyReserveTemplate: post<{itemId: Id; count: number}>(path('modifyReserveTemplate')),
  modifyReserveTemplateRemark: post<{itemId: Id; remark: string}>(
    path('modifyReserveTemplateRemark'),
  ),
  sumReserveTemplate: post<TemplateAsk, ListSum>(path('sumReserveTemplate')),

  /** The template stays as it is. */
  createReserveOrder: postJson<TemplateAsk & SettleAsk>(path('createReserveOrder')),
}
