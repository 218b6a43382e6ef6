import {heepay as api, payTypes} from '@/api/heepay'
import type {Account} from '../accounts/records'
import {depositOf} from '../feastOrders/settling'
import {groupOrderDue} from '../groupBuys/records'
import {need, refuse} from '../requests'
import {type Handler, signedIn} from '../service'
import {newId, type World} from '../world'
import {type Due, payments} from './records'

/** What is due for an order, by the kind of order. */
const dues = new Map<string, (world: World, payer: Account, orderId: string) => Due>([
  ['feast', depositOf],
  ['groupbuy', groupOrderDue],
])

const knownTypes = Object.values(payTypes).map(String)

export const paymentHandlers: Handler[] = [
  signedIn(api.pay, (ask, payer, world) => {
    const orderType = need(ask, 'orderType')
    const payType = need(ask, 'payType')
    const dueOf = dues.get(orderType)
    if (!dueOf) throw refuse('参数不正确：orderType')
    if (!knownTypes.includes(payType)) throw refuse('参数不正确：payType')
    const orderId = need(ask, 'orderId')
    const due = dueOf(world, payer, orderId)
    if (!due.isOpen()) throw refuse('订单不需要支付')
    const id = newId()
    payments(world).push({...due, id, payer, orderType, orderId, isPaid: false})
    return {tokenId: id, payType, amount: due.amount, notifyUrl: `/payments/${id}`}
  }),
  signedIn(api.queryPayResult, (ask, payer, world) => {
    const [orderType, orderId] = [need(ask, 'orderType'), need(ask, 'orderId')]
    const isPaid = payments(world).some(
      payment =>
        payment.isPaid &&
        payment.payer === payer &&
        payment.orderType === orderType &&
        payment.orderId === orderId,
    )
    if (!isPaid) throw refuse('暂未收到付款，请稍后查看订单')
  }),
]
