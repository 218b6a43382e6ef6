import type {Id, PlaceAsk} from '@/api/common'
import type {FeastCartItem} from '@/api/feast'
import {cartTotal} from '@/core/money'
import type {Account} from '../accounts/records'
import {find, need, numberOf, refuse} from '../requests'
import {share, type World} from '../world'

/** What a customer has put into the cart of a district. */
export interface CartLine extends FeastCartItem, PlaceAsk {
  owner: Account
  feastProductId: Id
  /** A combo has none. */
  feastProductUnitId?: Id
  originPrice: number
}

export const feastCart = share((): CartLine[] => [])

export const showLine = ({owner: _, ...line}: CartLine): FeastCartItem => line

export const ownLine = (world: World, owner: Account, id: Id | undefined) =>
  find(
    feastCart(world).filter(line => line.owner === owner),
    need(id, 'cartId'),
    '购物车商品',
  )

/** The lines that a customer has ticked. */
export const pickedLines = (world: World, owner: Account, ids: string[] | undefined) =>
  need(ids, 'feastCartIdList').map(id => ownLine(world, owner, id))

export const total = (lines: CartLine[], price: 'price' | 'originPrice') =>
  cartTotal(lines.map(line => ({count: line.count, price: line[price]})))

export function quantity(text: string | undefined): number {
  const count = numberOf(text, 'count')
  if (count <= 0) throw refuse('数量必须大于0')
  return count
}
