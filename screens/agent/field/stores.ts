import type {NearbyMerchant} from '@/api/merchantManage'
import type {Fact} from '@/components/Facts'
import {MerchantRank, merchantRankMap} from '@/core/codes'

export const isGold = ({merchantRank = 0}: {merchantRank?: number}) =>
  Number(merchantRank) >= MerchantRank.gold

/** Filters take every rank or one. */
export const merchantRankArr = [
  {label: '全部', value: ''},
  ...Object.values(MerchantRank).map(rank => ({
    label: merchantRankMap[rank]!,
    value: String(rank),
  })),
]

type Care = Partial<Pick<NearbyMerchant, 'isMyUser' | 'agentWorkerName'>>

/** Who looks after a store. */
export const salesmanText = ({isMyUser = 0, agentWorkerName}: Care) =>
  isMyUser > 0 ? agentWorkerName || '暂未分配' : '非门店客户'

/** What lists and markers say of a store below its name. */
export const storeFacts = (
  store: Care & Partial<Pick<NearbyMerchant, 'merchantRank' | 'cellphone' | 'address'>>,
): Fact[] => [
  ['级别：', merchantRankMap[store.merchantRank ?? '']],
  ['电话：', store.cellphone],
  ['地址：', store.address],
  ['业务员：', salesmanText(store)],
]
