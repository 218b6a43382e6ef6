import type {Id, PlaceAsk} from '@/api/common'
import type {FeastCartItem} from '@/api/feast'
import type {Account} from '../accounts/records'
import {find, idsOf, type Wire} from '../requests'
import {share, type World} from '../world'

/** What a customer has put into the cart of a district. */
export interface CartLine extends FeastCartItem, PlaceAsk {
  owner: Account
  feastProductId: Id
  /** A combo has none. */
  feastProductUnitId?: Id
  originPrice: number
  /** Combos come before all categories. */
  categoryCode: number
}

export const feastCart = share((): CartLine[] => [])

export const showLine = ({owner: _, ...line}: CartLine): FeastCartItem => line

export const linesOf = (world: World, owner: Account) =>
  feastCart(world).filter(line => line.owner === owner)

/** The lines that a customer has ticked. */
export const pickedLines = (
  world: World,
  owner: Account,
  ask: Wire<{feastCartIdList: Id[]}>,
): CartLine[] =>
  idsOf(ask, 'feastCartIdList').map(id => find(linesOf(world, owner), id, '购物车商品'))
