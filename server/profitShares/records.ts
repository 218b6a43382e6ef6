import type {Id} from '@/api/common'
import {
  type FeastShareProfit,
  type FeastShareProfitModel,
  type ListedProfitShare,
  ShareStatus,
  ShareType,
  type ShareValues,
} from '@/api/profitShares'
import {OrderStatus, paidDepositOf} from '@/core/codes'
import {addUp, inHundredths} from '@/core/money'
import {type Account, accounts} from '../accounts/records'
import {type Agent, agentWorkers} from '../agents/records'
import {
  amountOfOrder,
  feastOrders,
  isOver,
  type KeptFeastOrder,
  settledAmountOf,
} from '../feastOrders/records'
import {leads} from '../leads/records'
import {pick} from '../pick'
import {refuse} from '../requests'
import {stores} from '../stores/records'
import {giveMoney} from '../wallets/records'
import {newId, share, type World} from '../world'

/** What is known of an order's profit beyond the order itself. */
export interface KeptShare extends Pick<FeastShareProfit, 'id' | 'shareStatus' | 'shareModelName'> {
  order: KeptFeastOrder
  /** Each part belongs to who has earned it, whatever becomes of him and of the order. */
  details: (FeastShareProfit['details'][number] & {receiver: Account})[]
}

const profitShares = share((): KeptShare[] => [])

/** The profit of an order, which is there to be shared as soon as the order is settled. */
export function shareOf(world: World, order: KeptFeastOrder): KeptShare {
  const known = profitShares(world).find(profit => profit.order === order)
  if (known) return known
  const profit = {
    id: 6001 + profitShares(world).length,
    order,
    shareStatus: ShareStatus.toShare,
    shareModelName: null,
    details: [],
  }
  profitShares(world).push(profit)
  return profit
}

const settled: number[] = [OrderStatus.done, OrderStatus.settled]

/** The newest first. */
export const sharesOf = (world: World, agent: Agent): KeptShare[] =>
  feastOrders(world)
    .filter(({agentId, orderStatus}) => agentId === agent.id && settled.includes(orderStatus))
    .sort((a, b) => b.updateTime.localeCompare(a.updateTime))
    .map(order => shareOf(world, order))

export interface KeptModel extends FeastShareProfitModel {
  agent: Agent
}

export const shareModels = share((): KeptModel[] => [])

/** Whose share each value of a template is. */
const userTypes: Record<keyof ShareValues<number>, number> = {
  saleManValue: 10,
  distributorManValue: 20,
  merchantValue: 30,
  platinumMerchantValue: 40,
  cookValue: 50,
  custValue: 60,
}

/** Whoever was the first to tell the platform of a banquet, before it was ordered. */
const memberOf = (world: World, {cellphone, orderedTime}: KeptFeastOrder) =>
  leads(world).find(
    lead =>
      lead.masterCellphone === cellphone &&
      lead.createTime <= orderedTime &&
      // An earlier banquet of the same family is another one.
      lead.holdDate >= orderedTime.slice(0, 10) &&
      lead.owner.roleId === 2,
  )?.owner

/** Who gets each kind of share of an order, if it has somebody for it. */
function receiversOf(world: World, order: KeptFeastOrder): Partial<Record<number, Account>> {
  const person = (id: Id | null | undefined) => accounts(world).find(account => account.id === id)
  // Who has left since has still done his part.
  const worker = (id: Id | null) =>
    person(agentWorkers(world).find(({userId}) => userId === id)?.account.id)
  const keeper = (id: Id | null) => stores(world).find(store => store.id === id)?.account
  return {
    10: worker(order.handlePerson),
    20: worker(order.distributorName),
    30: keeper(order.merchantId),
    40: keeper(order.platinumMerchantId),
    50: person(order.cookerId),
    60: memberOf(world, order),
  }
}

/** Somebody has earned a share that is still to be paid. */
export const hasShareToCome = (world: World, account: Account) =>
  profitShares(world).some(
    ({shareStatus, details}) =>
      shareStatus === ShareStatus.toPay && details.some(({receiver}) => receiver === account),
  )

/** Pays everybody his share, once it is certain what the order has brought. */
export function payShares(world: World, profit: KeptShare) {
  if (!isOver(profit.order)) throw refuse('订单的款项或商品还未到齐，不能支付分润')
  checkShares(profit, profit.details)
  for (const {receiver, amount} of profit.details) {
    giveMoney(world, receiver, amount, '宴席订单分润')
  }
  profit.shareStatus = ShareStatus.done
}

type Shares = KeptShare['details']

const totalOf = (details: Shares) => addUp(details.map(({amount}) => amount))

/** An order can't leave more than it has brought, or is to bring once that has been collected. */
export function checkShares({order}: KeptShare, details: Shares) {
  const total = totalOf(details)
  if (total > settledAmountOf(order)) throw refuse('分润总额不能超过结算金额')
  const {realAmount} = order
  if (realAmount !== null && total > addUp([paidDepositOf(order), realAmount])) {
    throw refuse('分润总额不能超过已收金额')
  }
}

/** Gives all who have served an order what a template says. */
export function shareBy(world: World, profit: KeptShare, model: KeptModel) {
  if (profit.shareStatus !== ShareStatus.toShare) throw refuse('请删除全部分润项')
  const orderAmount = amountOfOrder(profit.order)
  // Parts are rounded down: halves of 0.01 don't come to 0.02.
  const partOf = (value: number) =>
    model.shareType === ShareType.fixed
      ? value
      : Math.floor(inHundredths(orderAmount * value)) / 100
  const receivers = receiversOf(world, profit.order)
  const details = Object.entries(userTypes).flatMap(([field, userType]) => {
    const receiver = receivers[userType]
    const amount = partOf(model[field as keyof typeof userTypes])
    return receiver && amount > 0 ? {id: newId(), userType, amount, receiver} : []
  })
  if (details.length === 0) throw refuse('该模板没有本订单的分润金额')
  checkShares(profit, details)
  const {shareModelName} = model
  Object.assign(profit, {details, shareModelName, shareStatus: ShareStatus.toPay})
}

export const showListedShare = ({id, order, shareStatus}: KeptShare): ListedProfitShare => ({
  id,
  custRealName: order.realName,
  custAddr: order.districtName + order.addr,
  feastOrderNo: order.orderNo,
  orderAmount: amountOfOrder(order),
  shareStatus,
})

export const showShare = (profit: KeptShare): FeastShareProfit => ({
  ...showListedShare(profit),
  createTime: profit.order.updateTime,
  shareAmount: totalOf(profit.details),
  shareModelName: profit.shareModelName,
  details: profit.details.map(detail => pick(detail, 'id', 'userType', 'amount')),
})

export const showModel = (model: KeptModel): FeastShareProfitModel => ({
  ...pick(model, 'id', 'createTime', 'shareModelName', 'shareType'),
  ...pick(model, 'saleManValue', 'distributorManValue', 'platinumMerchantValue'),
  ...pick(model, 'merchantValue', 'cookValue', 'custValue'),
})
