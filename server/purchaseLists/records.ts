import type {ListSum, purchaseLists} from '@/api/purchaseLists'
import {timeText} from '@/core/dates'
import {cartTotal, lineTotal, totalOf} from '@/core/money'
import type {Account} from '../accounts/records'
import type {GatheredGoods} from '../carts/records'
import {offeredTo, profitOn} from '../goods/records'
import {partnerIn} from '../partners'
import {newId, share, type World} from '../world'

/** Those who gather goods for a banquet and earn by it. */
export type Gatherer = keyof typeof purchaseLists

interface ListLine extends GatheredGoods {
  owner: Account
  /** Who is a store and a cook has a list as either. */
  role: Gatherer
}

export const purchaseLines = share((): ListLine[] => [])

/** What can be ordered of a list: goods that are no longer offered to its owner wait unseen. */
export function purchaseListOf(world: World, role: Gatherer, account: Account) {
  const offered = offeredTo(world, partnerIn[role](world, account)!)
  return purchaseLines(world).filter(
    line => line.role === role && line.owner === account && offered.includes(line.product),
  )
}

/** Goods that a cook has kept for further banquets. */
export interface Template {
  id: string
  owner: Account
  templateName: string
  deskCount: number
  description: string
  createTime: string
  items: GatheredGoods[]
}

/** The newest first. */
export const templates = share((): Template[] => [])

export function addTemplate(
  world: World,
  template: Omit<Template, 'id' | 'createTime'>,
  time = new Date(),
) {
  templates(world).unshift({id: newId(), createTime: timeText(time), ...template})
}

const rates = {merchant: 'merchantGpmRate', cook: 'cookGpmRate'} as const

/** What somebody earns by a whole line. */
export const lineProfit = (role: Gatherer, line: GatheredGoods) =>
  lineTotal(line.count, profitOn(line, rates[role]))

export const sumOfList = (role: Gatherer, lines: GatheredGoods[]): ListSum => ({
  count: lines.length,
  totalAmount: cartTotal(lines.map(({count, unit}) => ({count, price: unit.price}))),
  totalOriginAmount: cartTotal(lines.map(({count, unit}) => ({count, price: unit.originPrice}))),
  totalProfitAmount: totalOf(
    lines.map(line => ({count: line.count, price: profitOn(line, rates[role])})),
  ),
})
