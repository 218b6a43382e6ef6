import {accept} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch, stateOf} from '@/models/store'

/** The shops whose model holds what their bar shows of the cart. */
export type Shop = 'banquet' | 'groupBuy'

const requests = {
  banquet: 'banquet/getsumFeastCart',
  groupBuy: 'groupBuy/getsumGroupCart',
} as const

const newest = {banquet: 0, groupBuy: 0}

/**
 * Reads anew what a shop shows of the cart; a guest's is empty. Nobody asked for it, so a failure
 * says nothing, but the shop offers to load it again.
 */
export async function loadCartSum(shop: Shop) {
  const turn = (newest[shop] += 1)
  const isLogin = stateOf('user').isLogin
  const figures = isLogin ? await readCartSum(shop).catch(() => undefined) : emptyCart
  if (turn !== newest[shop]) return
  const payload = figures ? {...figures, isCartSumLost: false} : {isCartSumLost: true}
  dispatch({type: `${shop}/save`, payload})
}

const emptyCart = {cartnums: 0, cartamount: 0, originalamount: 0}

async function readCartSum(shop: Shop) {
  const reply = await dispatch({type: requests[shop], payload: servicePlace()})
  const {count, totalAmount, totalOriginAmount} = accept(reply)
  return {cartnums: count, cartamount: totalAmount, originalamount: totalOriginAmount}
}
