import type {addOnCart} from '@/api/addOnCart'
import type {GatheredGoods} from '../carts/records'
import type {KeptFeastOrder} from '../feastOrders/records'
import {orderedGoods} from '../goods/records'
import {share} from '../world'

export type Role = keyof typeof addOnCart

/** Goods gathered to be added to a feast order. Each role has a cart of its own for each order. */
export interface AddOnLine extends GatheredGoods {
  role: Role
  order: KeptFeastOrder
  salesType: number
}

export const addOnLines = share((): AddOnLine[] => [])

export const showAddOn = ({id, remark, count, salesType, ...sold}: AddOnLine) => ({
  ...orderedGoods(sold, count, salesType),
  id,
  remark,
})
