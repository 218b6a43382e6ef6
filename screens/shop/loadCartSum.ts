import {accept} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch, stateOf} from '@/models/store'

let newest = 0

/**
 * Reads anew what the banquet tab shows of the cart; a guest's is empty. Nobody asked for it, so a
 * failure says nothing, but the tab offers to load it again.
 */
export async function loadCartSum() {
  const turn = (newest += 1)
  const isLogin = stateOf('user').isLogin
  const figures = isLogin ? await readCartSum().catch(() => undefined) : emptyCart
  if (turn !== newest) return
  const payload = figures ? {...figures, isCartSumLost: false} : {isCartSumLost: true}
  dispatch({type: 'banquet/save', payload})
}

const emptyCart = {cartnums: 0, cartamount: 0, originalamount: 0}

async function readCartSum() {
  const reply = await dispatch({type: 'banquet/getsumFeastCart', payload: servicePlace()})
  const {count, totalAmount, totalOriginAmount} = accept(reply)
  return {cartnums: count, cartamount: totalAmount, originalamount: totalOriginAmount}
}
