import type {PageAsk} from '@/core/reply'
import type {Id} from './common'
import {get, postJson} from './operation'

/** Who wrote a cookbook or a cook menu. */
export interface Author {
  nickName: string | null
  wechatAvastar: string | null
}

export interface CookBookForm {
  bookName: string
  /** The cover's address. */
  imgUrl: string
  profile: string
  remark: string
  steps: {stepDesc: string; stepImg: string}[]
  substances: {substanceName: string; substanceCount: string}[]
}

export interface CookBook extends CookBookForm {
  id: Id
  createTime: string
  user: Author
  likeCount: number
  commentCount: number
}

export const cookbook = {
  add: postJson<CookBookForm>('/cookbook/add'),
  delete: get<{id: Id}>('/cookbook/delete'),
  detail: get<{id: Id}>('/cookbook/detail'),
  getMyList: get<PageAsk>('/cookbook/getMyList'),
  getList: get<PageAsk & {cookerId: Id}>('/cookbook/getList'),
  comment: get<{cookBookId: Id; comentContent: string}>('/cookbook/comment'),
  commentPage: get<PageAsk & {cookBookId: Id}>('/cookbook/commentPage'),
  like: get<{cookBookId: Id}>('/cookbook/like'),
  notlike: get<{cookBookId: Id}>('/cookbook/notlike'),
}
