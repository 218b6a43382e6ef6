import type {PageAsk} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

/** The dealers of a supplier's user: the agents that he looks after. */
export const factoryUserAgent = {
  myAgentPage: post<PageAsk>('/factory/userAgent/myAgentPage'),
  myAgentList: post<object>('/factory/userAgent/myAgentList'),
  searchAgent: post<object>('/factory/userAgent/searchAgent'),
  add: post<{agentId: Id}>('/factory/userAgent/add'),
  del: post<{id: Id}>('/factory/userAgent/del'),
  detail: post<{id: Id}>('/factory/userAgent/detail'),
}
