import {ShareStatus} from '@/api/profitShares'
import type {Income} from '@/api/workbench'
import {OrderStatus, UserType} from '@/core/codes'
import {inHundredths, totalOf} from '@/core/money'
import type {Account} from '../accounts/records'
import {agents} from '../agents/records'
import {feastOrders, type KeptFeastOrder, showOrder} from '../feastOrders/records'
import {supplierOf} from '../goods/records'
import {leads} from '../leads/records'
import {partnerIn} from '../partners'
import {sharesOf} from '../profitShares/records'
import {refuse} from '../requests'
import type {World} from '../world'

interface Earning {
  order: KeptFeastOrder
  amount: number
}

/** Whether a share of an order's profit, by whose it is, belongs to somebody in his role. */
type IsHis = (order: KeptFeastOrder, shareUserType: number) => boolean

const claims: Partial<Record<number, (world: World, account: Account) => IsHis | undefined>> = {
  /** Members have told the platform of banquets to come. */
  [UserType.member](world, account) {
    const hosts = leads(world).filter(({owner}) => owner === account)
    const hasTold = ({cellphone}: KeptFeastOrder) =>
      hosts.some(({masterCellphone}) => masterCellphone === cellphone)
    return account.roleId === 2 ? (order, type) => type === 60 && hasTold(order) : undefined
  },
  [UserType.chef]: (world, account) =>
    partnerIn.cook(world, account) &&
    (({cookerId}, type) => type === 50 && cookerId === account.id),
  [UserType.merchant](world, account) {
    const store = partnerIn.merchant(world, account)
    return (
      store &&
      (({merchantId, platinumMerchantId}, type) =>
        (type === 30 && merchantId === store.id) ||
        (type === 40 && platinumMerchantId === store.id))
    )
  },
  [UserType.agent](world, account) {
    const worker = partnerIn.agent(world, account)
    return (
      worker &&
      (({handlePerson, distributorName}, type) =>
        (type === 10 && handlePerson === worker.userId) ||
        (type === 20 && distributorName === worker.userId))
    )
  },
}

/** The shares that have been paid to somebody. */
function sharesFor(world: World, isHis: IsHis): Earning[] {
  const paid = agents(world)
    .flatMap(agent => sharesOf(world, agent))
    .filter(({shareStatus}) => shareStatus === ShareStatus.done)
  return paid.flatMap(({order, details}) =>
    details.filter(({userType}) => isHis(order, userType)).map(({amount}) => ({order, amount})),
  )
}

/** A supplier gets what his goods have cost. */
function salesOf(world: World, account: Account): Earning[] | undefined {
  const factory = partnerIn.factory(world, account)?.factory
  if (!factory) return undefined
  const settled = feastOrders(world).filter(({orderStatus}) => orderStatus === OrderStatus.done)
  return settled.map(order => {
    const lines = showOrder(world, order).orderItems
    const own = lines.filter(
      ({feastProductId}) => supplierOf(world, feastProductId).factoryId === factory.id,
    )
    return {order, amount: totalOf(own)}
  })
}

/** What somebody has earned in a role, the newest first. */
export function incomesOf(world: World, account: Account, role: number) {
  const isHis = claims[role]?.(world, account)
  const earnings =
    role === UserType.factory ? salesOf(world, account) : isHis && sharesFor(world, isHis)
  if (!earnings) throw refuse('没有权限')
  return earnings
    .filter(({amount}) => amount > 0)
    .sort((a, b) => b.order.updateTime.localeCompare(a.order.updateTime))
    .map(({order, amount}) => {
      const {realName, updateTime: creatTime, addr: address} = order
      const income: Income = {realName, amount, creatTime, address}
      return {income, orderAmount: showOrder(world, order).amount}
    })
}

export const sumOf = (amounts: number[]) =>
  inHundredths(amounts.reduce((sum, amount) => sum + amount, 0))
