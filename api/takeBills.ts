import type {PageOf} from '@/core/reply'
import type {DaysAsk, Id} from './common'
import {post, postJson} from './operation'

/** A line of goods on any kind of bill. */
export interface BilledGoods {
  id: Id
  prodImgUrl: string
  productName: string
  specification: string
  productUnitName: string
  remark: string | null
}

export interface FeastTakeBillItem extends BilledGoods {
  count: number
  /** What the supplier has sent. */
  realCount: number | null
  /** What has been signed for. */
  signCount: number | null
  /** 1: the signed quantity is settled. */
  checkFlag: number
}

/** The part of a sub-order's goods that comes from one supplier. */
export interface FeastTakeBill {
  id: Id
  supplierName: string
  supplierRealName: string
  supplierCellphone: string
  supplierAddress: string
  takeStatus: number
  /** The agent's own warehouse, if the goods come from there. */
  repositoryId: Id | null
  distributionWay: number
  distributionPoi: string
  distributionAddress: string
  distributionLongitude: number
  distributionLatitude: number
  /** When the goods are to be taken. */
  arrivalTime: string | null
  items: FeastTakeBillItem[]
}

/** How and where the goods of a bill change hands. */
export type HandOver = Pick<
  FeastTakeBill,
  | 'distributionWay'
  | 'distributionPoi'
  | 'distributionAddress'
  | 'distributionLongitude'
  | 'distributionLatitude'
>

/** What the take bills of some days call for of one product. */
export interface TakeBillProductStat {
  feastProductId: Id
  productName: string
  supplierName: string
  categoryName: string
  count: number
  productUnitName: string
  orderLogItemAmount: number
  /** In how many orders it is. */
  orderLogCount: number
  /** What the agent has of it in stock, and its worth. */
  agentRepositoryProductCount: number
  agentRepositoryProductAmount: number
}

/** A line of a take bill with the order that it is for. People are names here. */
export interface TakeBillItemStat {
  id: Id
  productName: string
  supplierName: string
  orderNo: string
  realName: string
  feastOrderHandlePersonName: string | null
  feastOrderDistributorName: string | null
  feastOrderQualityInspector: string | null
  count: number
  productUnitName: string
  agentRepositoryProductPrice: number
  orderLogItemAmount: number
  takeStatus: number
  checkFlag: number
}

/** What an agent takes from one supplier for a sub-order; each of its lines is signed for. */
export const takeBills = {
  previewList: post<{logId: Id}, FeastTakeBill[]>(
    '/agent/feastTakeBill/getPreviewFeastTakeBillList',
    [{items: []}],
  ),
  /** `pickUpTime` as "YYYY-MM-DD HH:mm:ss". */
  submit: post<{feastTakeBillId: Id; pickUpTime: string}>('/agent/feastTakeBill/submitTakeBill'),
  /** The reply's data is the bare id of the new purchase order. */
  createAgentReserveOrder: post<{takeBillId: Id}, Id>(
    '/agent/feastTakeBill/createAgentReserveOrder',
  ),
  /** Asks the agent's own warehouse for the goods of a bill. */
  createAllocaiton: postJson<{id: Id; items: {id: Id; count: number}[]}>(
    '/agent/feastTakeBill/createAllocaiton',
  ),
  /** Without a quantity the one that has been counted holds. */
  locking: post<{id: Id; signCount?: number}>('/agent/feastTakeBill/locking'),
  unlock: post<{id: Id}>('/agent/feastTakeBill/unlock'),
  updateSignNum: post<{id: Id; signCount: number}>('/agent/feastTakeBill/updateSignNum'),
  sign: post<{takeBillId: Id}>('/agent/feastTakeBill/sign'),
  sumCustFeastTakeBillPageList: post<DaysAsk, PageOf<TakeBillProductStat>>(
    '/agent/feastTakeBill/sumCustFeastTakeBillPageList',
    {list: []},
  ),
  sumCustFeastTakeBillItemPageList: post<DaysAsk & {feastProductId: Id}, PageOf<TakeBillItemStat>>(
    '/agent/feastTakeBill/sumCustFeastTakeBillItemPageList',
    {list: []},
  ),
}
