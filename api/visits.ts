import type {Id, PointAsk, StoredImage} from './common'
import {post, postJson} from './operation'

/** Whom the agent's people visit. */
export const CustomerType = {store: 10, cook: 20} as const

/** Whether somebody has been visited. */
export const VisitState = {open: 10, visited: 30} as const

/** What each photo of a visit shows. */
export const VisitPhotoType = {store: 10, display: 20, scene: 30} as const

export interface VisitPhoto extends StoredImage {
  imgType: number
}

/** One visit as a customer's page lists it. */
export interface VisitItem {
  id: Id
  /** Who came. */
  agentUserName: string
  beginTime: string
  /** Both are missing until the visit is finished. */
  endTime: string | null
  vistInfo: string | null
}

export interface VisitRecord extends VisitItem {
  imgs: VisitPhoto[]
}

/** How far a customer's visit has come. */
export interface Visited {
  isVist: number
  /** The present visit's. */
  vistItemId: Id
}

/** A store or a cook to visit. */
export interface VisitCustomer {
  id: Id
  userType: number
  name: string
  imgUrl: string
  cellphone: string
  address: string
  vistItemId: Id
}

/** A row of the customers around a point. */
export interface NearbyCustomer extends VisitCustomer, Visited {
  latitude: number
  longitude: number
  /** Known of stores only. */
  merchantRank?: number
  isMyUser?: number
  agentWorkerName?: string
}

export interface FinishedVisit extends PointAsk {
  agentUserMcId: Id
  /** The server spells it so. */
  adress: string
  vistInfo: string
  vistType: number
  imgs: VisitPhoto[]
}

export const visits = {
  /** All at once, nearest first. */
  getAgentVistMerchantCookerList: post<PointAsk & {realName: string}, NearbyCustomer[]>(
    '/agent/vist/getAgentVistMerchantCookerList',
    [],
  ),
  getCurrentAgentVistDetail: post<
    {agentUserMcId: Id},
    {isVist: boolean; vistItem: VisitRecord | null}
  >('/agent/vist/getCurrentAgentVistDetail', {vistItem: {imgs: []}}),
  /** Begins a visit. A cook is named by the user id here. */
  vist: post<{agentUserMcId: Id; vistType: number}, {vistItemId: Id}>('/agent/vist/vist'),
  /** Records a visit, also one that nobody has begun. */
  vistV2: postJson<FinishedVisit>('/agent/vist/vist/v2'),
}
