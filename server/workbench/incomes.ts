import {ShareStatus} from '@/api/profitShares'
import type {Income} from '@/api/workbench'
import {type For, UserType} from '@/core/codes'
import {addUp} from '@/core/money'
import type {Account} from '../accounts/records'
import {agents} from '../agents/records'
import {amountOfOrder} from '../feastOrders/records'
import {partnerIn} from '../partners'
import {sharesOf} from '../profitShares/records'
import {purchasesOf} from '../purchases/records'
import {netAmountOf} from '../purchases/returns'
import {refuse} from '../requests'
import type {World} from '../world'

interface Earning {
  income: Income
  /** What the order behind it came to. */
  orderAmount: number
}

interface Earner {
  isIt: (world: World, account: Account) => unknown
  /** The kinds of shares that he gets. */
  shares: number[]
}

const earners: For<Omit<typeof UserType, 'customer' | 'factory'>, Earner> = {
  [UserType.member]: {isIt: (_, {roleId}) => roleId === 2, shares: [60]},
  [UserType.chef]: {isIt: partnerIn.cook, shares: [50]},
  [UserType.merchant]: {isIt: partnerIn.merchant, shares: [30, 40]},
  [UserType.agent]: {isIt: partnerIn.agent, shares: [10, 20]},
}

/** The shares that have been paid to somebody in a role, if he holds it. */
function sharesFor(world: World, account: Account, role: number): Earning[] | undefined {
  const earner = earners[role]
  if (!earner?.isIt(world, account)) return undefined
  const paid = agents(world)
    .flatMap(agent => sharesOf(world, agent))
    .filter(({shareStatus}) => shareStatus === ShareStatus.done)
  return paid.map(({order, details}) => {
    const {realName, updateTime: creatTime, addr: address} = order
    // Who has both sold and delivered an order has two shares of it.
    const own = details.filter(
      ({userType, receiver}) => earner.shares.includes(userType) && receiver === account,
    )
    return {
      income: {realName, amount: addUp(own.map(({amount}) => amount)), creatTime, address},
      orderAmount: amountOfOrder(order),
    }
  })
}

/** A supplier gets what agents pay for the goods that they have taken over, and kept. */
function salesOf(world: World, account: Account): Earning[] | undefined {
  const worker = partnerIn.factory(world, account)
  return (
    worker &&
    purchasesOf(world, worker).map(order => {
      const {agentName: realName, address} = order.supplier.agent
      const amount = netAmountOf(order) ?? 0
      return {
        income: {realName, amount, creatTime: order.signTime ?? '', address},
        orderAmount: amount,
      }
    })
  )
}

/** What somebody has earned in a role, the newest first. */
export function incomesOf(world: World, account: Account, role: number) {
  const earnings =
    role === UserType.factory ? salesOf(world, account) : sharesFor(world, account, role)
  if (!earnings) throw refuse('没有权限')
  return earnings
    .filter(({income}) => income.amount > 0)
    .sort((a, b) => b.income.creatTime.localeCompare(a.income.creatTime))
}
