import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

interface Picture {
  url: string
}

/** An agent that a supplier's people look after. */
export interface FactoryDealer {
  id: Id
  agentName: string
  /** The supplier's office that it belongs to. */
  subFactoryName: string
  createTime: string
  longitude: number
  latitude: number
  agent: {address: string; chargePerson: string; cellphone: string; telephone: string}
  businessImg: Picture | null
  doorImg: Picture | null
  displayImgs: Picture[]
}

/** An agent that can become a dealer. */
export interface DealerCandidate {
  id: Id
  agentName: string
  address: string
}

/** The dealers of a supplier's user. */
export const factoryUserAgent = {
  myAgentPage: post<PageAsk, PageOf<FactoryDealer>>('/factory/userAgent/myAgentPage', {
    list: [{displayImgs: []}],
  }),
  myAgentList: post<object, FactoryDealer[]>('/factory/userAgent/myAgentList', [{displayImgs: []}]),
  searchAgent: post<object, DealerCandidate[]>('/factory/userAgent/searchAgent', []),
  add: post<{agentId: Id}>('/factory/userAgent/add'),
  del: post<{id: Id}>('/factory/userAgent/del'),
  detail: post<{id: Id}, FactoryDealer>('/factory/userAgent/detail', {displayImgs: []}),
}
