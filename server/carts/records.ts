import type {Id} from '@/api/common'
import type {FeastCartItem} from '@/api/feast'
import type {Account} from '../accounts/records'
import {isCombo, isOnSale, type Product, showCombo, type Sold, soldAs} from '../goods/records'
import {checkQuantity, find, idsOf, quantityOf, type Wire} from '../requests'
import {newId, share, type World} from '../world'

/** Goods that somebody gathers before they are ordered. They cost what they cost today. */
export interface GatheredGoods extends Sold {
  id: string
  count: number
  remark: string | null
}

/** What a customer has put into the cart of a district. */
export interface CartLine extends GatheredGoods {
  owner: Account
}

export const feastCart = share((): CartLine[] => [])

interface AddAsk {
  count: number
  feastProductId: Id
  feastProductUnitId?: Id
}

/** The same goods lie in one line, whose quantity grows; for others there is a new one to keep. */
export function gather(
  goods: Product[],
  known: GatheredGoods[],
  ask: Wire<AddAsk>,
  keep: (line: GatheredGoods) => void,
) {
  const count = quantityOf(ask, 'count')
  const sold = soldAs(goods, ask)
  const line = known.find(({unit}) => unit === sold.unit)
  if (line) line.count = checkQuantity(line.count + count)
  else keep({id: newId(), count, remark: null, ...sold})
}

export function showCartLine({id, product, unit, count, remark}: CartLine): FeastCartItem {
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
