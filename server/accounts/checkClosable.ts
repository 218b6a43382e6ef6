import {GroupOrderStatus} from '@/core/codes'
import {isToRefund} from '../feastOrders/cancelling'
import {feastOrdersOf} from '../feastOrders/parties'
import {isOver} from '../feastOrders/records'
import {groupOrdersOf} from '../groupBuys/records'
import {hasShareToCome} from '../profitShares/records'
import {refuse} from '../requests'
import {isUnderReview, walletOf} from '../wallets/records'
import type {World} from '../world'
import type {Account} from './records'

const openGroupOrders: number[] = [GroupOrderStatus.unpaid, GroupOrderStatus.toFetch]

/** Nobody gets back into a closed account: money that is there or still to come would be lost. */
export function checkClosable(world: World, account: Account) {
  const orders = feastOrdersOf(world, 'cust', account)
  const groupOrders = groupOrdersOf(world, account)
  const hindrances = {
    钱包还有余额: account.amount > 0,
    还有提现在审核中: walletOf(world, account).trades.some(isUnderReview),
    还有订单等待退款: orders.some(order => isToRefund(world, order)),
    还有未完成的订单:
      !orders.every(isOver) ||
      groupOrders.some(({orderStatus}) => openGroupOrders.includes(orderStatus)),
    还有分润未到账: hasShareToCome(world, account),
  }
  const found = Object.entries(hindrances).find(([, isThere]) => isThere)
  if (found) throw refuse(`${found[0]}，暂时不能注销账户`)
}
