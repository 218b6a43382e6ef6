import {ShareStatus, ShareType} from '@/api/profitShares'
import {timeText} from '@/core/dates'
import {agents} from '../agents/records'
import {daysAgo} from '../daysAgo'
import {isOver} from '../feastOrders/records'
import {newId, type World} from '../world'
import {shareBy, shareModels, sharesOf} from './records'

const {fixed, percent} = ShareType

/** What salesman, distributor, gold store, platinum store, cook and member get. */
type Row = [name: string, type: number, values: number[]]

const rows: Row[] = [
  ['标准比例分润', percent, [2, 1, 5, 3, 3, 1]],
  ['厨师推荐订单', percent, [1, 1, 0, 0, 6, 0]],
  ['金牌店开单', percent, [0, 1, 8, 0, 2, 0]],
  ['小宴固定分润', fixed, [0, 20, 50, 30, 40, 12.5]],
  ['大宴固定分润', fixed, [100, 60, 260, 150, 200, 50]],
]

const {toShare, toPay, done, revoked} = ShareStatus

/** What was settled today has been paid at once; the next orders still wait for their shares. */
const statuses = [done, toShare, toPay, toShare, toPay, done, revoked, done, toPay]

export function sampleProfitShares(world: World) {
  const writtenAt = (age: number) => timeText(daysAgo(40 * age))
  for (const agent of agents(world)) {
    const models = rows.map(([shareModelName, shareType, values], index) => ({
      id: newId(),
      agent,
      shareModelName,
      shareType,
      saleManValue: values[0],
      distributorManValue: values[1],
      merchantValue: values[2],
      platinumMerchantValue: values[3],
      cookValue: values[4],
      custValue: values[5],
      createTime: writtenAt(rows.length - index),
    }))
    shareModels(world).push(...models)
    sharesOf(world, agent).forEach((profit, index) => {
      const status = statuses[index] ?? (isOver(profit.order) ? done : toPay)
      if (status === toShare) return
      shareBy(world, profit, models[index % models.length])
      profit.shareStatus = status
    })
  }
}
