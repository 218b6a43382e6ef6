import type {addOnCart} from '@/api/addOnCart'
import type {KeptFeastOrder} from '../feastOrders/records'
import type {OrderedGoods} from '../goods/records'
import {share} from '../world'

export type Role = keyof typeof addOnCart

/** Goods gathered to be added to a feast order. Each role has a cart of its own for each order. */
export interface AddOnLine extends OrderedGoods {
  id: string
  role: Role
  order: KeptFeastOrder
  salesType: number
}

export const addOnLines = share((): AddOnLine[] => [])
