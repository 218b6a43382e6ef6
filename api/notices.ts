import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

/** For whom a notice is. */
export const NoticeType = {store: 10, cook: 20} as const

export const noticeTypeMap: Texts<typeof NoticeType> = {10: '门店', 20: '厨师'}

export const NoticeStatus = {draft: 10, published: 20, revoked: 30} as const

export const noticeStatusMap: Texts<typeof NoticeStatus> = {
  10: '草稿',
  20: '已发布',
  30: '已撤回',
}

/** What an agent has to tell its stores or its cooks. */
export interface AgentNotice {
  id: Id
  title: string
  content: string
  noticeType: number
  noticeStatus: number
  createUserName: string
  publishTime: string | null
  cancelTime: string | null
}

export type NoticeForm = Pick<AgentNotice, 'title' | 'content' | 'noticeType'>

const reading = (path: string) => ({
  getMyAgentNoticePage: post<PageAsk, PageOf<AgentNotice>>(`${path}/getMyAgentNoticePage`, {
    list: [],
  }),
  getDetail: post<{noticeId: Id}, AgentNotice>(`${path}/getDetail`),
})

export const notices = {
  agent: {
    /** The status as a text, empty for all of them. */
    getAgentNoticePage: post<PageAsk & {noticeStatus: string; title: string}, PageOf<AgentNotice>>(
      '/agent/notice/getAgentNoticePage',
      {list: []},
    ),
    getDetail: post<{noticeId: Id}, AgentNotice>('/agent/notice/getDetail'),
    /** Answers with the new notice's id. */
    add: post<NoticeForm, Id>('/agent/notice/add'),
    update: post<NoticeForm & {id: Id}>('/agent/notice/update'),
    /** Without an id it makes the notice, too. */
    publish: post<NoticeForm & {id?: Id}>('/agent/notice/publish'),
    revoke: post<{id: Id}>('/agent/notice/revoke'),
    del: post<{id: Id}>('/agent/notice/del'),
  },
  cook: reading('/agentNotice'),
  merchant: reading('/merchant/agentNotice'),
}
