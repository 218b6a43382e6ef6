import type {Id} from '@/api/common'
import {heepay as api, type PaidOrder, payTypes} from '@/api/heepay'
import type {Account} from '../accounts/records'
import {depositOf} from '../feastOrders/records'
import {need, numberOf, refuse} from '../requests'
import {type Handler, signedIn} from '../service'
import {newId, type World} from '../world'
import {type Due, payments} from './records'

/** What is due, by the kind of order. */
const dues: Partial<
  Record<PaidOrder, (world: World, payer: Account, orderId: Id | undefined) => Due>
> = {
  feast: depositOf,
}

export const paymentHandlers: Handler[] = [
  signedIn(api.pay, ({orderId, payType, orderType}, payer, world) => {
    const dueOf = dues[need(orderType, 'orderType')]
    if (!dueOf) throw refuse('参数不正确：orderType')
    if (!Object.values(payTypes).includes(numberOf(payType, 'payType') as never)) {
      throw refuse('参数不正确：payType')
    }
    const due = dueOf(world, payer, orderId)
    const id = newId()
    payments(world).push({
      ...due,
      id,
      payer,
      orderType: orderType!,
      orderId: String(orderId),
      isPaid: false,
    })
    return {tokenId: id, payType, amount: due.amount, notifyUrl: `/payments/${id}`}
  }),
  signedIn(api.queryPayResult, (ask, payer, world) => {
    const orderType = need(ask.orderType, 'orderType')
    const orderId = String(need(ask.orderId, 'orderId'))
    const paid = payments(world).filter(payment => payment.isPaid && payment.payer === payer)
    if (!paid.some(payment => payment.orderType === orderType && payment.orderId === orderId))
      throw refuse('暂未收到付款，请稍后查看订单')
  }),
]
