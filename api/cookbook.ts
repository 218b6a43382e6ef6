import type {Lists} from '@/core/lists'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {get, postJson} from './operation'

/** Who wrote a cookbook, a cook menu or a comment. */
export interface Author {
  nickName: string | null
  wechatAvastar: string | null
}

/** What the platform knows of a cookbook or a cook menu besides what its author wrote. */
export interface Published {
  id: Id
  createTime: string
  user: Author
  likeCount: number
  commentCount: number
}

export interface CookComment {
  id: Id
  user: Author
  comentContent: string
}

/** What the reader of a cookbook or a cook menu gets to see more. */
export interface Discussed {
  /** The reader likes it. */
  like: boolean
  /** The newest ones. */
  comments: CookComment[]
}

export interface CookBookForm {
  bookName: string
  /** The cover's address. */
  imgUrl: string
  profile: string
  remark: string
  steps: {stepDesc: string; stepImg: string}[]
  substances: {substanceCount: string; substanceName: string}[]
}

export type CookBook = CookBookForm & Published

export const cookBookLists: Lists<CookBook> = {steps: [], substances: []}

export const cookbook = {
  add: postJson<CookBookForm>('/cookbook/add'),
  delete: get<{id: Id}>('/cookbook/delete'),
  detail: get<{id: Id}, CookBook & Discussed>('/cookbook/detail', {...cookBookLists, comments: []}),
  getMyList: get<PageAsk, PageOf<CookBook>>('/cookbook/getMyList', {list: [cookBookLists]}),
  /** Of everybody when `cookerId` is empty. */
  getList: get<PageAsk & {cookerId: Id}, PageOf<CookBook>>('/cookbook/getList', {
    list: [cookBookLists],
  }),
  comment: get<{cookBookId: Id; comentContent: string}>('/cookbook/comment'),
  commentPage: get<PageAsk & {cookBookId: Id}, PageOf<CookComment>>('/cookbook/commentPage', {
    list: [],
  }),
  like: get<{cookBookId: Id}>('/cookbook/like'),
  notlike: get<{cookBookId: Id}>('/cookbook/notlike'),
}
