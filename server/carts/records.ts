import type {Id} from '@/api/common'
import type {FeastCartItem} from '@/api/feast'
import type {Account} from '../accounts/records'
import {isCombo, isOnSale, showCombo, type Sold} from '../goods/records'
import {find, idsOf, type Wire} from '../requests'
import {share, type World} from '../world'

/** What a customer has put into the cart of a district. It costs what it costs today. */
export interface CartLine extends Sold {
  id: string
  owner: Account
  count: number
  remark: string | null
}

export const feastCart = share((): CartLine[] => [])

export function showLine({id, product, unit, count, remark}: CartLine): FeastCartItem {
  const {productType, name, imgUrl, specification} = product
  const {comboName, items: comboItems} = showCombo(product)
  return {
    id,
    productType,
    ...(isCombo(product) ? {comboName, comboItems} : {name, imgUrl}),
    specification,
    unitName: unit.unitName,
    price: unit.price,
    count,
    remark,
  }
}

/** What a customer can order of it: goods that are no longer sold wait unseen. */
export const linesOf = (world: World, owner: Account) =>
  feastCart(world).filter(line => line.owner === owner && isOnSale(line.product))

/** The lines that a customer has ticked. */
export const pickedLines = (
  world: World,
  owner: Account,
  ask: Wire<{feastCartIdList: Id[]}>,
): CartLine[] =>
  idsOf(ask, 'feastCartIdList').map(id => find(linesOf(world, owner), id, '购物车商品'))
