import type {Id} from './common'
import {post} from './operation'

export const payTypes = {wechat: 30, alipay: 22} as const
export type PayType = (typeof payTypes)[keyof typeof payTypes]

/** What is paid for: the deposit of a feast order or a group-buy order. */
export type PaidOrder = 'feast' | 'groupbuy'

export const heepay = {
  /** The reply's data is a payment order that only the payment service reads. */
  pay: post<{orderId?: Id; payType?: PayType; orderType: PaidOrder}, unknown>('/heepay/pay'),
  queryPayResult: post<{orderId: Id; orderType: PaidOrder}>('/heepay/queryPayResult'),
}
