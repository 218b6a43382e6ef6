import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {PickedPlace} from './addr'
import type {Id, PointAsk} from './common'
import {post} from './operation'
import type {VisitItem, Visited} from './visits'

/** A store as an agent's people see it. */
export interface NearbyMerchant extends Visited {
  id: Id
  merchantName: string
  merchantImgUrl: string
  merchantRank: number
  cellphone: string
  address: string
  latitude: number
  longitude: number
  /** In metres. */
  distance: number
  /** Above 0: the agent has the store as a customer. */
  isMyUser: number
  /** The salesman who looks after it; empty while nobody does. */
  agentWorkerName: string
}

/** Asks for a store to become a gold one, or an ordinary one again. */
export interface MerchantGradeApply {
  id: Id
  merchantName: string
  merchantImgUrl: string
  merchantRank: number
  merchantCellphone: string
  merchantAddress: string
  operateType: number
  checkStatus: number
  createTime: string
  remark: string
  rejectReason: string | null
  /** Who asked. */
  agentUserName: string
}

export const OperateType = {up: 10, down: 20} as const

export const operateTypeMap: Texts<typeof OperateType> = {
  10: '升级金牌',
  20: '降级普通',
}

export const CheckStatus = {inAudit: 10, approved: 20, rejected: 30} as const

export const checkStatusMap: Texts<typeof CheckStatus> = {
  10: '待审核',
  20: '审核通过',
  30: '审核退回',
}

/** An application with the map that it is judged by. */
export interface MerchantGradeApplyDetail extends MerchantGradeApply {
  latitude: number
  longitude: number
  /** The gold stores around, which should not be too close. */
  merchants: NearbyMerchant[]
}

export interface MerchantDetail extends NearbyMerchant {
  agentUserMerchantLogs: MerchantGradeApply[]
  vistItems: VisitItem[]
}

/** A store that the agent has as a customer. */
export interface StoreCustomer {
  merchantId: Id
  merchantName: string
  merchantImgUrl: string
  merchantRank: number
  merchantCellphone: string
  merchantAddress: string
  /** Since when. */
  createTime: string
  /** The salesman who looks after it; empty while nobody does. */
  agentUserName: string
}

interface StoreFilter {
  merchantName: string
  /** Empty: of every rank. */
  merchantRank: string
}

type Row = string | number

/** A store that joins. The server gets the whole form, with what its pickers and photos remember. */
export interface StoreRegistration extends Partial<PickedPlace> {
  merchantName: string
  poi: string
  address: string
  hasSelectLocation: boolean
  /** What each picker shows, and what that means. */
  curMerchantTypeData?: Row[]
  merchantType: string
  currServRadius?: Row[]
  /** In metres. */
  serviceRadius?: string
  currCertiType?: Row[]
  certificateType?: string
  certificateCode?: string
  telephone: string
  legalPersonName: string
  cellphone: string
  merchantImg: string
  hashmerchantImg: boolean
  businessImg: string
  hashbusinessImg: boolean
  merchantId: ''
  legalPerson: ''
  /** 2: a new store. */
  type: 2
}

interface MerchantAsk {
  merchantId: Id
}

type GradeAsk = MerchantAsk & {remark: string}

export const merchantManage = {
  /** Nearest first. */
  getMerchantByLntLatPage: post<StoreFilter & PointAsk & PageAsk, PageOf<NearbyMerchant>>(
    '/agent/merchantManage/getMerchantByLntLatPage',
    {list: []},
  ),
  getMerchantByLntLat: post<StoreFilter & PointAsk, NearbyMerchant[]>(
    '/agent/merchantManage/getMerchantByLntLat',
    [],
  ),
  getMerchantDetail: post<MerchantAsk & PointAsk, MerchantDetail>(
    '/agent/merchantManage/getMerchantDetail',
    {agentUserMerchantLogs: [], vistItems: []},
  ),
  apply: post<StoreRegistration>('/agent/merchantManage/apply'),
}

export const userMerchant = {
  add: post<MerchantAsk>('/agent/userMerchant/add'),
  /** Puts a salesman in charge. */
  distribute: post<MerchantAsk & {userId: Id}>('/agent/userMerchant/distribute'),
  getAgentUserMerchantPage: post<
    {merchantName: string; agentUserName: string} & PageAsk,
    PageOf<StoreCustomer>
  >('/agent/userMerchant/getAgentUserMerchantPage', {list: []}),
  del: post<MerchantAsk>('/agent/userMerchant/del'),
}

export const userMerchantLog = {
  /** Applies for gold. */
  add: post<GradeAsk>('/agent/userMerchantLog/add'),
  /** Applies for the end of gold. */
  cancel: post<GradeAsk>('/agent/userMerchantLog/cancel'),
  getAgentUserMerchantLogPage: post<{merchantName: string} & PageAsk, PageOf<MerchantGradeApply>>(
    '/agent/userMerchantLog/getAgentUserMerchantLogPage',
    {list: []},
  ),
  getAgentUserMerchantLog: post<{logId: Id}, MerchantGradeApplyDetail>(
    '/agent/userMerchantLog/getAgentUserMerchantLog',
    {merchants: []},
  ),
  approve: post<{logId: Id}>('/agent/userMerchantLog/approve'),
  reject: post<{logId: Id; rejectReason: string}>('/agent/userMerchantLog/reject'),
}
