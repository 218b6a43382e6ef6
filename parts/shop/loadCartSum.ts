import {accept} from '@/core/reply'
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
  shops[shop].save({...figures, isCartSumLost: figures === undefined})
}

const emptyCart = {cartnums: 0, cartamount: 0, originalamount: 0}

async function readCartSum(shop: Shop) {
  const reply = await shops[shop].sum(servicePlace())
  const {count, totalAmount, totalOriginAmount} = accept(reply)
  return {cartnums: count, cartamount: totalAmount, originalamount: totalOriginAmount}
}
