import type {FeastOrder} from '@/api/feastOrders'
import type {Income} from '@/api/workbench'
import {OrderStatus, UserType} from '@/core/codes'
import {totalOf} from '@/core/money'
import type {Account} from '../accounts/records'
import {feastOrders, type KeptFeastOrder, ordersOf, showOrder} from '../feastOrders/records'
import {supplierOf} from '../goods/records'
import {leads} from '../leads/records'
import {partnerIn} from '../partners'
import {refuse} from '../requests'
import type {World} from '../world'

/** By which orders somebody earns in a role, and what by each. */
interface Source {
  orders: KeptFeastOrder[]
  earned: (order: FeastOrder) => number
}

const shareIn =
  (percent: number) =>
  ({amount}: FeastOrder) =>
    Number(((amount * percent) / 100).toFixed(2))

const serving =
  (role: 'cook' | 'merchant' | 'agent', percent: number) =>
  (world: World, account: Account): Source | undefined => {
    const partner = partnerIn[role](world, account)
    return partner && {orders: ordersOf(world, role, partner), earned: shareIn(percent)}
  }

const sources: Record<number, (world: World, account: Account) => Source | undefined> = {
  /** Members have told the platform of banquets to come. */
  [UserType.member](world, account) {
    const hosts = leads(world).filter(({owner}) => owner === account)
    const orders = feastOrders(world).filter(({cellphone}) =>
      hosts.some(({masterCellphone}) => masterCellphone === cellphone),
    )
    return account.roleId === 2 ? {orders, earned: shareIn(3)} : undefined
  },
  [UserType.chef]: serving('cook', 3),
  [UserType.merchant]: serving('merchant', 5),
  [UserType.agent]: serving('agent', 8),
  /** Suppliers get what their goods have cost. */
  [UserType.factory](world, account) {
    const factory = partnerIn.factory(world, account)?.factory
    const earned = ({orderItems}: FeastOrder) =>
      totalOf(
        orderItems.filter(line => supplierOf(world, line.feastProductId).factoryId === factory?.id),
      )
    return factory && {orders: feastOrders(world), earned}
  },
}

const earning: number[] = [OrderStatus.signed, OrderStatus.done, OrderStatus.settled]

/** What somebody has earned in a role, each time when an order had reached its family; newest first. */
export function incomesOf(world: World, account: Account, userType: number) {
  const source = sources[userType]?.(world, account)
  if (!source) throw refuse('没有权限')
  return source.orders
    .filter(({orderStatus}) => earning.includes(orderStatus))
    .map(order => showOrder(world, order))
    .map(order => ({
      orderAmount: order.amount,
      income: {
        realName: order.realName,
        amount: source.earned(order),
        creatTime: order.updateTime,
        address: order.addr,
      } satisfies Income,
    }))
    .filter(({income}) => income.amount > 0)
    .sort((a, b) => b.income.creatTime.localeCompare(a.income.creatTime))
}

export const sumOf = (amounts: number[]) =>
  Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2))
