import type {Id, PlaceAsk} from '@/api/common'
import {feast as api} from '@/api/feast'
import {cartTotal} from '@/core/money'
import {type Account, sessions} from '../accounts/records'
import {products} from '../goods/records'
import {find, need, placeOf, quantityOf, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {takeOut, type World} from '../world'
import {feastCart, gather, linesOf, pickedLines, showCartLine} from './records'

/** A cart of a district; a guest's is an empty one. */
function cartAt(world: World, owner: Account | undefined, ask: Wire<PlaceAsk>) {
  const {cityName, districtName} = placeOf(ask)
  const lines = owner ? linesOf(world, owner) : []
  return lines.filter(
    ({product: {agent}}) => agent.cityName === cityName && agent.districtName === districtName,
  )
}

const lineOf = (world: World, owner: Account, ask: Wire<{cartId: Id}>) =>
  find(linesOf(world, owner), need(ask, 'cartId'), '购物车商品')

export const cartHandlers: Handler[] = [
  signedIn(api.addFeastCart, (ask, account, world) =>
    gather(products(world), linesOf(world, account), ask, line =>
      feastCart(world).push({owner: account, ...line}),
    ),
  ),
  signedIn(api.getFeastCartList, (ask, account, world) => ({
    cartList: cartAt(world, account, ask).map(showCartLine),
  })),
  open(api.sumFeastCart, (ask, {world, token}) => {
    const lines = cartAt(world, sessions(world).get(token), ask)
    return {
      count: lines.length,
      totalAmount: cartTotal(lines.map(showCartLine)),
      totalOriginAmount: cartTotal(
        lines.map(({count, unit}) => ({count, price: unit.originPrice})),
      ),
    }
  }),
  signedIn(api.modifyFeastCart, (ask, account, world) => {
    lineOf(world, account, ask).count = quantityOf(ask, 'count')
  }),
  signedIn(api.modifyFeastCartRemark, (ask, account, world) => {
    lineOf(world, account, ask).remark = textOf(ask, 'remark')
  }),
  signedIn(api.delFeastCart, (ask, account, world) =>
    takeOut(feastCart(world), pickedLines(world, account, ask)),
  ),
]
