import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PointAsk} from './common'
import {post} from './operation'

export const postStatus = {draft: 10, inAudit: 20, approved: 30, rejected: 40} as const

/** A local service post as its writer fills it in. */
export interface ServicePostForm {
  /** Missing in a new post. */
  id?: Id
  title: string
  description: string
  /** The JSON text of the list of picture addresses. */
  imgUrl: string
  categoryId: Id
  /** Above 0 a price, 0 free, below 0 a matter of talk; the lower end where `priceEnd` is set. */
  price: number
  priceEnd: number | null
  unitName: string
  linkMan: string
  mobile: string
  idcardNo: string
  address: string
  cityName: string
  districtName: string
  latitude: number
  longitude: number
}

export interface ServicePost extends ServicePostForm {
  id: Id
  categoryName: string
  parentCategoryId: Id
  parentCategoryName: string
  /** A `postStatus`. */
  status: number
  userId: string
  nickName: string | null
  wechatAvastar: string | null
  /** The service telephone of the platform's agent. */
  agentServiceTel: string
  /** 1 when deleted by the writer or by the platform. */
  deleteFlag: number
  sysDeleteFlag: number
}

export interface ServicePostCategory {
  id: Id
  name: string
  subCategoryList?: {id: Id; name: string}[] | null
}

export const publishInfo = {
  getPage: post<PageAsk & PointAsk, PageOf<ServicePost>>('/publishInfo/getPage', {list: []}),
  getMyInfoPage: post<PageAsk & PointAsk, PageOf<ServicePost>>('/publishInfo/getMyInfoPage', {
    list: [],
  }),
  getInfoDetail: post<{infoId: Id}, ServicePost>('/publishInfo/getInfoDetail'),
  categories: post<void, ServicePostCategory[]>('/publishInfo/getCustPublishInfoCategory', []),
  add: post<ServicePostForm, {id: Id}>('/publishInfo/add'),
  update: post<ServicePostForm>('/publishInfo/update'),
  submit: post<ServicePostForm, {id: Id}>('/publishInfo/submit'),
  revoke: post<{id: Id}>('/publishInfo/revoke'),
  del: post<{id: Id}>('/publishInfo/del'),
}
