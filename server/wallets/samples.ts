import type {AccountTrade, BankCard} from '@/api/account'
import {addDays, timeText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {atWork} from '../daysAgo'
import type {World} from '../world'
import {income, payment, walletOf, withdrawal, WithdrawalStatus} from './records'

const sampleCard: BankCard = {
  bankAccType: '0',
  bankCode: '1',
  bankAccBank: '中国工商银行',
  bankProvince: '湖南省',
  bankCity: '衡阳市',
  bankBranch: '衡南支行',
  bankAccName: '刘大勇',
  bankAccNo: '6222001900100000028',
}

type Deed = Omit<AccountTrade, 'tradeId' | 'tradeTime'>

const moved =
  (tradeTypeName: string, kind: typeof income) =>
  (tradeAmount: number): Deed => ({...kind, tradeTypeName, tradeAmount})

const rewarded = moved('推荐奖励', income)
const refunded = moved('宴席订单退款', income)
const bought = moved('团购订单支付', payment)

/** What happens in a sample ledger, over and over, with other amounts. */
const deeds: Record<'customer' | 'cook', Deed[]> = {
  customer: [
    rewarded(66),
    bought(128.8),
    refunded(356.5),
    bought(52.8),
    rewarded(88),
    moved('宴席订单支付', payment)(281.3),
  ],
  cook: [
    rewarded(66),
    bought(128.8),
    refunded(356.5),
    {...withdrawal, tradeAmount: 200, tradeStatus: WithdrawalStatus.paid},
    rewarded(88),
    {...withdrawal, tradeAmount: 1000, tradeStatus: WithdrawalStatus.refused},
    moved('宴席服务收入', income)(260),
  ],
}

function sampleTrades(count: number, who: keyof typeof deeds): AccountTrade[] {
  return Array.from({length: count}, (_, index) => {
    const time = atWork(addDays(new Date(), -3 * index - 1), index)
    const deed = deeds[who][index % deeds[who].length]
    const more = deed.tradeType === withdrawal.tradeType ? 100 : 13.6
    const round = (5 * Math.floor(index / deeds[who].length)) % 7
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
    trades: sampleTrades(68, 'customer'),
  })
  Object.assign(walletOf(world, accountOf(world, samplePhones.厨师)!), {
    trades: sampleTrades(12, 'cook'),
    card: sampleCard,
  })
}
