import {banquet} from '@/models/banquet'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {stateOf} from '@/models/store'

/** The shops whose model holds what their bar shows of the cart. */
export type Shop = keyof typeof shops

const shops = {
  banquet: {save: run(banquet).save, sum: run(banquet).getsumFeastCart},
  groupBuy: {save: run(groupBuy).save, sum: run(groupBuy).getsumGroupCart},
}

const unread = {cartnums: undefined, cartamount: undefined, originalamount: undefined}
const empty = {cartnums: 0, cartamount: 0, originalamount: 0}

/** Which cart a shop's figures are about, and how often they have been asked for. */
const asked = {banquet: {cart: '', times: 0}, groupBuy: {cart: '', times: 0}}

/**
 * Reads anew what a shop shows of the cart; a guest's is empty. Nobody asked for it, so a failure
 * says nothing, but the shop offers to load it again.
 */
export async function loadCartSum(shop: Shop) {
  const {isLogin, custUser} = stateOf('user')
  const cart = JSON.stringify([isLogin && custUser.id, servicePlace()])
  // Each customer has a cart in each district: the figures of another cart must not show for this
  // one.
  if (cart !== asked[shop].cart) shops[shop].save(unread)
  const times = asked[shop].times + 1
  asked[shop] = {cart, times}
  // Whose session it is may not be known yet: the server knows.
  const isGuest = isLogin === false
  const figures = isGuest ? empty : await readCartSum(shop).catch(() => undefined)
  if (times !== asked[shop].times) return
  shops[shop].save({...figures, isCartSumLost: figures === undefined})
}

async function readCartSum(shop: Shop) {
  const {count, totalAmount, totalOriginAmount} = await shops[shop].sum(servicePlace())
  return {cartnums: count, cartamount: totalAmount, originalamount: totalOriginAmount}
}
