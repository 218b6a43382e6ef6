import type {addOnCart} from '@/api/addOnCart'
import type {GatheredGoods} from '../carts/records'
import type {KeptFeastOrder} from '../feastOrders/records'
import {pricedGoods} from '../goods/records'
import {pick} from '../pick'
import {share} from '../world'

export type AddingRole = keyof typeof addOnCart

/** Goods gathered to be added to a feast order. Each role has a cart of its own for each order. */
export interface AddOnLine extends GatheredGoods {
  role: AddingRole
  order: KeptFeastOrder
  salesType: number
}

export const addOnLines = share((): AddOnLine[] => [])

export const showAddOn = (line: AddOnLine) => ({
  ...pricedGoods(line, line.count, line.salesType),
  ...pick(line, 'id', 'remark'),
})
