import type {Id} from '@/api/common'
import type {Account} from '../accounts/records'
import {checkQuantity, find, need, numberOf, refuse, type Wire} from '../requests'
import {newId, share, takeOut, type World} from '../world'

/** So many whole units of a product; they cost what they cost today. */
export interface ProductLine<Product> {
  id: string
  owner: Account
  product: Product
  count: number
}

function wholeCountOf(ask: Wire<{count: number}>) {
  const count = checkQuantity(numberOf(ask, 'count'))
  if (!Number.isInteger(count)) throw refuse('数量必须为整数')
  return count
}

/** What each customer has put into a cart of one kind. */
export function productCart<Product>() {
  const lines = share((): ProductLine<Product>[] => [])
  const linesOf = (world: World, owner: Account) =>
    lines(world).filter(line => line.owner === owner)
  return {
    linesOf,
    /** The same product lies in one line, whose quantity grows. */
    add(world: World, owner: Account, product: Product, ask: Wire<{count: number}>) {
      const count = wholeCountOf(ask)
      const line = linesOf(world, owner).find(each => each.product === product)
      if (line) line.count = checkQuantity(line.count + count)
      else lines(world).push({id: newId(), owner, product, count})
    },
    setCount(world: World, owner: Account, ask: Wire<{cartId: Id; count: number}>) {
      const line = find(linesOf(world, owner), need(ask, 'cartId'), '购物车商品')
      line.count = wholeCountOf(ask)
    },
    /** The lines that a customer has ticked. */
    pick: (world: World, owner: Account, ids: string[]) =>
      ids.map(id => find(linesOf(world, owner), id, '购物车商品')),
    drop: (world: World, gone: ProductLine<Product>[]) => takeOut(lines(world), gone),
  }
}
