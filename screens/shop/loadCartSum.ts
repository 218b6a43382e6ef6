import {Code} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'

/** Reads anew what the banquet tab shows of the cart. Nobody asked for it, so failures are silent. */
export const loadCartSum = () =>
  void dispatch({
    type: 'banquet/getsumFeastCart',
    payload: servicePlace(),
    callback({code, data}) {
      if (code === Code.ok) showCartSum(data.count, data.totalAmount, data.totalOriginAmount)
    },
  })

export const showCartSum = (cartnums: number, cartamount: number, originalamount: number) =>
  dispatch({type: 'banquet/save', payload: {cartnums, cartamount, originalamount}})
