import {paidDepositOf} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {giveMoney} from '../wallets/records'
import type {World} from '../world'
import {isSettled, type KeptFeastOrder, move, settledAmountOf} from './records'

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
