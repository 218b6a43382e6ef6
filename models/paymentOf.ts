import type {Id} from '@/api/common'
import {heepay, type PaidOrder, type PayType} from '@/api/heepay'
import type {Envelope} from '@/core/reply'
import {answer, type Callback} from './model'

/** The online payment of an order; the model, not its caller, says what kind of order it is. */
export const paymentOf = (orderType: PaidOrder) => ({
  async pay(action: {payload: {orderId?: Id; payType?: PayType}} & Callback<Envelope>) {
    const {orderId, payType} = action.payload
    return answer(action.callback, heepay.pay({orderId, payType, orderType}))
  },
  async getPayResult(action: {payload: {orderId?: Id}} & Callback<Envelope>) {
    const {orderId = ''} = action.payload
    return answer(action.callback, heepay.queryPayResult({orderId, orderType}))
  },
})
