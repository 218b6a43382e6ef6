import type {AccountTrade, BankCard} from '@/api/account'
import {addDays, timeText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {walletOf, withdrawal, WithdrawalStatus} from './records'

const sampleCard: BankCard = {
  bankAccType: '0',
  bankCode: '1',
  bankAccBank: '中国工商银行',
  bankProvince: '湖南省',
  bankCity: '衡阳市',
  bankBranch: '衡南支行',
  bankAccName: '刘长福',
  bankAccNo: '6222001900100000028',
}

/** What happens in a sample ledger, over and over, with other amounts. */
const sampleDeeds: Omit<AccountTrade, 'tradeId' | 'tradeTime'>[] = [
  {tradeTypeName: '推荐奖励', tradeType: 50, ioType: 0, tradeAmount: 66, tradeStatus: 30},
  {tradeTypeName: '团购订单支付', tradeType: 40, ioType: 1, tradeAmount: 128.8, tradeStatus: 30},
  {tradeTypeName: '宴席订单退款', tradeType: 20, ioType: 0, tradeAmount: 356.5, tradeStatus: 30},
  {...withdrawal, tradeAmount: 200, tradeStatus: WithdrawalStatus.paid},
  {tradeTypeName: '推荐奖励', tradeType: 50, ioType: 0, tradeAmount: 88, tradeStatus: 30},
  {...withdrawal, tradeAmount: 1000, tradeStatus: WithdrawalStatus.refused},
  {tradeTypeName: '宴席服务收入', tradeType: 50, ioType: 0, tradeAmount: 260, tradeStatus: 30},
]

function sampleTrades(count: number, deeds = sampleDeeds): AccountTrade[] {
  return Array.from({length: count}, (_, index) => {
    const time = addDays(new Date(), -3 * index - 1)
    time.setHours(8 + ((index * 5) % 12), (index * 17) % 60, (index * 29) % 60)
    const deed = deeds[index % deeds.length]
    const more = deed.tradeType === withdrawal.tradeType ? 100 : 13.6
    const round = Math.floor(index / deeds.length) % 6
    return {
      ...deed,
      tradeAmount: inHundredths(deed.tradeAmount + more * round),
      tradeId: count - index,
      tradeTime: timeText(time),
    }
  })
}

/** The customer has yet to bind a card, to which money could go out; the cook has one. */
export function sampleWallets(world: World) {
  Object.assign(walletOf(world, accountOf(world, samplePhones.顾客)!), {
    trades: sampleTrades(
      68,
      sampleDeeds.filter(({tradeType}) => tradeType !== withdrawal.tradeType),
    ),
  })
  Object.assign(walletOf(world, accountOf(world, samplePhones.厨师)!), {
    trades: sampleTrades(12),
    card: sampleCard,
  })
}
