import type {Id} from '@/api/common'
import {heepay as api, type PaidOrder, payTypes} from '@/api/heepay'
import {newId} from './accounts'
import {depositOf} from './orders'
import {type Handler, need, numberOf, refuse, signedIn} from './service'
import type {Account, World} from './world'

/** An order's sum that can be paid online, and what follows once it has been. */
interface Due {
  amount: number
  onPaid: () => void
}

export interface Payment extends Due {
  id: string
  payer: Account
  orderType: PaidOrder
  orderId: string
  isPaid: boolean
}

/** What is due, by the kind of order. */
const dues: Partial<
  Record<PaidOrder, (world: World, payer: Account, orderId: Id | undefined) => Due>
> = {
  feast: depositOf,
}

export const heepay: Handler[] = [
  signedIn(api.pay, ({orderId, payType, orderType}, payer, world) => {
    const dueOf = dues[need(orderType, 'orderType')]
    if (!dueOf) throw refuse('参数不正确：orderType')
    if (!Object.values(payTypes).includes(numberOf(payType, 'payType') as never)) {
      throw refuse('参数不正确：payType')
    }
    const due = dueOf(world, payer, orderId)
    const id = newId()
    world.payments.push({
      ...due,
      id,
      payer,
      orderType: orderType!,
      orderId: String(orderId),
      isPaid: false,
    })
    return {tokenId: id, payType, amount: due.amount, notifyUrl: `/payments/${id}`}
  }),
  signedIn(api.queryPayResult, (ask, payer, {payments}) => {
    const orderType = need(ask.orderType, 'orderType')
    const orderId = String(need(ask.orderId, 'orderId'))
    const paid = payments.filter(payment => payment.isPaid && payment.payer === payer)
    if (!paid.some(payment => payment.orderType === orderType && payment.orderId === orderId))
      throw refuse('暂未收到付款，请稍后查看订单')
  }),
]

/** The payment service reports here what has been paid. False when nobody asked for it. */
export function confirmPayment({payments}: World, id: string): boolean {
  const payment = payments.find(candidate => candidate.id === id)
  if (payment && !payment.isPaid) {
    payment.isPaid = true
    payment.onPaid()
  }
  return payment !== undefined
}
