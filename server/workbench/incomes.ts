import type {Id} from '@/api/common'
import {ShareStatus} from '@/api/profitShares'
import type {Income} from '@/api/workbench'
import {UserType} from '@/core/codes'
import type {Account} from '../accounts/records'
import {agents} from '../agents/records'
import {showOrder} from '../feastOrders/records'
import {partnerIn} from '../partners'
import {receiversOf, sharesOf} from '../profitShares/records'
import {purchasesOf} from '../purchases/records'
import {settleAmountOf} from '../purchases/returns'
import {refuse} from '../requests'
import type {World} from '../world'

interface Earning {
  income: Income
  /** What the order behind it came to. */
  orderAmount: number
}

/** By which id somebody gets each kind of share in a role; missing where he doesn't hold it. */
type OwnIds = Partial<Record<number, Id>>

const ownIds: Partial<Record<number, (world: World, account: Account) => OwnIds | undefined>> = {
  [UserType.member]: (_, {id, roleId}) => (roleId === 2 ? {60: id} : undefined),
  [UserType.chef]: (world, account) => partnerIn.cook(world, account) && {50: account.id},
  [UserType.merchant](world, account) {
    const store = partnerIn.merchant(world, account)
    return store && {30: store.id, 40: store.id}
  },
  [UserType.agent](world, account) {
    const worker = partnerIn.agent(world, account)
    return worker && {10: worker.userId, 20: worker.userId}
  },
}

/** The shares that have been paid to somebody. */
function sharesFor(world: World, own: OwnIds): Earning[] {
  const paid = agents(world)
    .flatMap(agent => sharesOf(world, agent))
    .filter(({shareStatus}) => shareStatus === ShareStatus.done)
  return paid.flatMap(({order, details}) => {
    const receivers = receiversOf(world, order)
    const {realName, updateTime: creatTime, addr: address} = order
    return details
      .filter(({userType}) => own[userType] && own[userType] === receivers[userType])
      .map(({amount}) => ({
        income: {realName, amount, creatTime, address},
        orderAmount: showOrder(world, order).amount,
      }))
  })
}

/** A supplier gets what agents pay for the goods that they have taken over, and kept. */
function salesOf(world: World, account: Account): Earning[] | undefined {
  const worker = partnerIn.factory(world, account)
  return (
    worker &&
    purchasesOf(world, worker).map(order => {
      const {agentName: realName, address} = order.supplier.agent
      const amount = settleAmountOf(order) ?? 0
      return {
        income: {realName, amount, creatTime: order.signTime ?? '', address},
        orderAmount: amount,
      }
    })
  )
}

/** What somebody has earned in a role, the newest first. */
export function incomesOf(world: World, account: Account, role: number) {
  const own = ownIds[role]?.(world, account)
  const earnings =
    role === UserType.factory ? salesOf(world, account) : own && sharesFor(world, own)
  if (!earnings) throw refuse('没有权限')
  return earnings
    .filter(({income}) => income.amount > 0)
    .sort((a, b) => b.income.creatTime.localeCompare(a.income.creatTime))
}
