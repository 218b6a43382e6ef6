import type {PageAsk} from '@/core/reply'
import type {Id} from './common'
import type {Author} from './cookbook'
import {get, postJson} from './operation'

export interface CookMenuForm {
  menuName: string
  menuDesc: string
  imgs: {imgUrl: string; imgDesc: string}[]
}

export interface CookMenu extends CookMenuForm {
  id: Id
  user: Author
  likeCount: number
  commentCount: number
}

/** A menu's id is called `menuId`, but `cookMenuId` where its comments are listed. */
export const cookmenu = {
  add: postJson<CookMenuForm>('/cookmenu/add'),
  delete: get<{id: Id}>('/cookmenu/delete'),
  detail: get<{id: Id}>('/cookmenu/detail'),
  getMyList: get<PageAsk>('/cookmenu/getMyList'),
  getList: get<PageAsk & {cookerId: Id}>('/cookmenu/getList'),
  comment: get<{menuId: Id; comentContent: string}>('/cookmenu/comment'),
  commentPage: get<PageAsk & {cookMenuId: Id}>('/cookmenu/commentPage'),
  like: get<{menuId: Id}>('/cookmenu/like'),
  notlike: get<{menuId: Id}>('/cookmenu/notlike'),
}
