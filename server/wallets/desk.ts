import {money} from '@/core/money'
import {accounts} from '../accounts/records'
import type {DeskSection} from '../desk'
import {changeBalance, isUnderReview, walletOf, WithdrawalStatus} from './records'

/** The platform sends the money to the bank; what it refuses or can't send goes back. */
export const walletDesk: DeskSection = {
  title: '提现审核',
  items: world =>
    accounts(world).flatMap(account => {
      const {card, trades} = walletOf(world, account)
      return trades.filter(isUnderReview).map(trade => {
        const giveBack = (status: number) => {
          trade.tradeStatus = status
          changeBalance(account, trade.tradeAmount)
        }
        const sum = money(trade.tradeAmount)
        return {
          text: `${account.cellphone} 第${trade.tradeId}笔：${sum} 到${card?.bankAccBank} ${card?.bankAccNo}`,
          actions: {
            打款: () => void (trade.tradeStatus = WithdrawalStatus.paid),
            拒绝: () => giveBack(WithdrawalStatus.refused),
            失败: () => giveBack(WithdrawalStatus.failed),
          },
        }
      })
    }),
}
