import type {Id} from '@/api/common'
import {
  profitShares as api,
  shareModels as modelApi,
  type ShareModelForm,
  ShareStatus,
  ShareType,
  shareTypeMap,
  type ShareValues,
} from '@/api/profitShares'
import {timeText} from '@/core/dates'
import {addUp} from '@/core/money'
import type {AgentWorker} from '../agents/records'
import {amountOf, find, need, numberOf, pageOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, takeOut, type World} from '../world'
import {
  checkShares,
  shareBy,
  shareModels,
  sharesOf,
  showListedShare,
  showModel,
  showShare,
} from './records'

/** One share of an order's profit, as long as nobody has been paid. */
function openDetail(world: World, {agent}: AgentWorker, ask: Wire<{detailId: Id}>) {
  const id = need(ask, 'detailId')
  const profit = sharesOf(world, agent).find(({details}) =>
    details.some(detail => detail.id === id),
  )
  if (!profit) throw refuse('分润项不存在')
  if (profit.shareStatus !== ShareStatus.toPay) throw refuse('当前状态不能修改分润')
  return {profit, detail: find(profit.details, id, '分润项')}
}

const modelsOf = (world: World, {agent}: AgentWorker) =>
  shareModels(world).filter(model => model.agent === agent)

const ownModel = (world: World, worker: AgentWorker, id: string) =>
  find(modelsOf(world, worker), id, '分润模板')

/** What has been left empty counts as 0. */
const valueOf = <Field extends string>(form: {readonly [Name in Field]?: object}, field: Field) =>
  textOf(form, field) ? amountOf(form, field, '请输入正确的分润') : 0

function readModel(form: Wire<ShareModelForm>) {
  const shareType = numberOf(form, 'shareType')
  if (!shareTypeMap[shareType]) throw refuse('分润类型不正确')
  const values: ShareValues<number> = {
    saleManValue: valueOf(form, 'saleManValue'),
    distributorManValue: valueOf(form, 'distributorManValue'),
    platinumMerchantValue: valueOf(form, 'platinumMerchantValue'),
    merchantValue: valueOf(form, 'merchantValue'),
    cookValue: valueOf(form, 'cookValue'),
    custValue: valueOf(form, 'custValue'),
  }
  const total = addUp(Object.values(values))
  if (shareType === ShareType.percent && total > 100) throw refuse('分润比例合计不能超过100%')
  return {shareModelName: need(form, 'shareModelName'), shareType, ...values}
}

export const profitShareHandlers: Handler[] = [
  signedInAs('agent', api.getProfitPage, (ask, {agent}, world) => {
    const {pages, list} = pageOf(sharesOf(world, agent), ask)
    return {pages, list: list.map(showListedShare)}
  }),
  signedInAs('agent', api.getDetail, (ask, {agent}, world) =>
    showShare(find(sharesOf(world, agent), need(ask, 'profitId'), '分润')),
  ),
  signedInAs('agent', api.update, (ask, worker, world) => {
    const profit = find(sharesOf(world, worker.agent), need(ask, 'id'), '分润')
    shareBy(world, profit, ownModel(world, worker, need(ask, 'shareModelId')))
  }),
  signedInAs('agent', api.updateDetail, (ask, worker, world) => {
    const {profit, detail} = openDetail(world, worker, ask)
    const amount = amountOf(ask, 'profitAmount', '请输入正确的分润金额')
    const others = profit.details.filter(each => each !== detail)
    checkShares(profit, [...others, {...detail, amount}])
    detail.amount = amount
  }),
  signedInAs('agent', api.delDetail, (ask, worker, world) => {
    const {profit, detail} = openDetail(world, worker, ask)
    takeOut(profit.details, [detail])
    if (profit.details.length > 0) return
    Object.assign(profit, {shareStatus: ShareStatus.toShare, shareModelName: null})
  }),

  signedInAs('agent', modelApi.getPage, (ask, worker, world) =>
    pageOf(modelsOf(world, worker).map(showModel), ask),
  ),
  signedInAs('agent', modelApi.add, (ask, {agent}, world) => {
    const id = newId()
    shareModels(world).push({id, agent, createTime: timeText(new Date()), ...readModel(ask)})
    return id
  }),
  signedInAs('agent', modelApi.update, (ask, worker, world) => {
    Object.assign(ownModel(world, worker, need(ask, 'id')), readModel(ask))
  }),
  signedInAs('agent', modelApi.del, (ask, worker, world) =>
    takeOut(shareModels(world), [ownModel(world, worker, need(ask, 'id'))]),
  ),
]
