import {OrderStatus, paidDepositOf} from '@/core/codes'
import {inHundredths} from '@/core/money'
import type {Account} from '../accounts/records'
import type {Due} from '../payments/records'
import {find} from '../requests'
import {giveMoney, notePayment} from '../wallets/records'
import type {World} from '../world'
import {feastOrdersOf} from './parties'
import {followGoods, isSettled, type KeptFeastOrder, move, settledAmountOf} from './records'

/** The deposit of a customer's order that waits for it. */
export function depositOf(world: World, payer: Account, orderId: string): Due {
  const order = find(feastOrdersOf(world, 'cust', payer), orderId, '订单')
  const amount = order.depositAmount ?? 0
  return {
    amount,
    // Goods may have been taken off or added while somebody was paying.
    isOpen: () => order.orderStatus === OrderStatus.unpaid && order.depositAmount === amount,
    onPaid() {
      notePayment(world, payer, amount, '宴席订单支付')
      move(order, OrderStatus.toShip)
      followGoods(order)
    },
  }
}

/** Settles an order with its family. `status` says whether the rest has been collected, too. */
export function settleOrder(world: World, order: KeptFeastOrder, status: number) {
  // A deposit that was never paid is collected with the rest.
  order.depositAmount = paidDepositOf(order)
  move(order, status)
  returnSurplus(world, order)
}

/**
 * What a family has paid ahead for more than it keeps goes back to it. Whoever signs for goods
 * calls this, too: an order may be settled before they come, and they may be fewer.
 */
export function returnSurplus(world: World, order: KeptFeastOrder) {
  if (!isSettled(order)) return
  const surplus = inHundredths(paidDepositOf(order) - settledAmountOf(order))
  if (surplus <= 0) return
  order.depositAmount = settledAmountOf(order)
  giveMoney(world, order.owner, surplus, '宴席订单退款')
}
