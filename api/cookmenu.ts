/*
 * Publishes cook menus and lets readers page through, like and comment on them. Only `add` sends a
 * JSON body; the other calls, even those that delete or like, go through `get`.
 */
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import type {CookComment, Discussed, Published} from './cookbook'
import {get, postJson} from './operation'

export interface CookMenuForm {
  menuName: string
  menuDesc: string
  /**
   * The three requests that return menus also name this list in their second argument, so renaming
   * it means changing them too.
   */
  imgs: {imgUrl: string; imgDesc: string}[]
}

/**
 * The two halves share no field name, so neither narrows the other.
 */
export type CookMenu = CookMenuForm & Published

/** A menu's id is called `menuId`, but `cookMenuId` where its comments are listed. */
export const cookmenu = {
  add: postJson<CookMenuForm>('/cookmenu/add'),
  delete: get<{id: Id}>('/cookmenu/delete'),
  detail: get<{id: Id}, CookMenu & Discussed>('/cookmenu/detail', {imgs: [], comments: []}),
  getMyList: get<PageAsk, PageOf<CookMenu>>('/cookmenu/getMyList', {list: [{imgs: []}]}),
  /** Of everybody when `cookerId` is empty. */
  getList: get<PageAsk & {cookerId: Id}, PageOf<CookMenu>>('/cookmenu/getList', {
    list: [{imgs: []}],
  }),
  comment: get<{menuId: Id; comentContent: string}>('/cookmenu/comment'),
  commentPage: get<PageAsk & {cookMenuId: Id}, PageOf<CookComment>>('/cookmenu/commentPage', {
    list: [],
  }),
  like: get<{menuId: Id}>('/cookmenu/like'),
  notlike: get<{menuId: Id}>('/cookmenu/notlike'),
}
