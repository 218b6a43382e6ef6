import type {Id} from '@/api/common'
import {type ListSum, purchaseLists} from '@/api/purchaseLists'
import {reserveTemplates, type TemplateItem} from '@/api/reserveTemplates'
import type {LineFace} from '@/parts/goods/useLineEditor'

/** A line of gathered goods, whoever has gathered them. */
export interface GatheredLine extends LineFace {
  /** What the user pays for one unit, or has the host pay. */
  price: number
  /** What he earns by the whole line; a platinum store buys for itself and earns nothing. */
  profit?: number
}

/** Goods for a banquet that are not ordered yet, and what they come to. */
export interface Gathered {
  /** An empty entry keeps its place in the list. */
  lines: (GatheredLine | null)[]
  sum: ListSum
}

interface ListRequests<Line> {
  getFeastCartList: () => Promise<{cartList: (Line | null)[]}>
  sumFeastCart: () => Promise<ListSum>
}

async function load<Line>(
  {getFeastCartList, sumFeastCart}: ListRequests<Line>,
  show: (line: Line) => GatheredLine,
): Promise<Gathered> {
  const [{cartList}, sum] = await Promise.all([getFeastCartList(), sumFeastCart()])
  return {lines: cartList.map(line => line && show(line)), sum}
}

export const loadStoreList = (isPlatinum: boolean) =>
  load(purchaseLists.merchant, line =>
    isPlatinum ? {...line, price: line.merchantPrice} : {...line, profit: line.merchantProfit},
  )

export const loadCookList = () =>
  load(purchaseLists.cook, line => ({...line, profit: line.cookProfit}))

export const showItem = (item: TemplateItem): GatheredLine => ({
  ...item,
  name: item.feastProductName,
  unitName: item.feastProductUnitName,
  profit: item.cookProfit,
})

/** A template and what its goods come to. */
export async function loadTemplate(templateId: Id) {
  const [template, sum] = await Promise.all([
    reserveTemplates.getDetail({templateId}),
    reserveTemplates.sumReserveTemplate({templateId}),
  ])
  return {template, sum}
}
