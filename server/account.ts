import {account as api} from '@/api/account'
import {timeText} from '@/core/dates'
import {money} from '@/core/money'
import {checkSms, sendSms} from './auth'
import type {DeskSection} from './desk'
import {type Handler, need, pageOf, refuse, signedIn} from './service'
import {type Wallet, withdrawal, WithdrawalStatus} from './wallets'
import type {Account, World} from './world'

function walletOf({wallets}: World, {id}: Account): Wallet {
  const wallet = wallets.get(id) ?? {trades: []}
  wallets.set(id, wallet)
  return wallet
}

function changeBalance(account: Account, change: number) {
  account.amount = Number((account.amount + change).toFixed(2))
}

export const account: Handler[] = [
  signedIn(api.amount, (_, {amount}) => ({amount})),
  signedIn(api.captcha, (_, {cellphone}, world) => sendSms(world, cellphone)),
  signedIn(api.detailList, (ask, account, world) => pageOf(walletOf(world, account).trades, ask)),
  signedIn(api.getBankInfo, (_, account, world) => {
    const {amount, cellphone} = account
    return {amount, cellphone, ...(walletOf(world, account).card ?? {bankAccType: null})}
  }),
  signedIn(api.updateBankInfo, ({captcha, ...ask}, account, world) => {
    checkSms(world, account.cellphone, captcha)
    walletOf(world, account).card = {
      bankAccType: need(ask.bankAccType, 'bankAccType'),
      bankCode: need(ask.bankCode, 'bankCode'),
      bankAccBank: need(ask.bankAccBank, 'bankAccBank'),
      bankProvince: need(ask.bankProvince, 'bankProvince'),
      bankCity: need(ask.bankCity, 'bankCity'),
      bankBranch: need(ask.bankBranch, 'bankBranch'),
      bankAccName: need(ask.bankAccName, 'bankAccName'),
      bankAccNo: need(ask.bankAccNo, 'bankAccNo'),
    }
    world.smsCodes.delete(account.cellphone)
  }),
  signedIn(api.doFetch, ({amount, captcha}, account, world) => {
    const {card, trades} = walletOf(world, account)
    const tradeAmount = Number(need(amount, 'amount'))
    checkSms(world, account.cellphone, captcha)
    if (!card) throw refuse('请先绑定银行卡')
    if (!/^\d+(\.\d\d?)?$/.test(amount!) || tradeAmount === 0) throw refuse('提现金额不正确')
    if (tradeAmount > account.amount) throw refuse('可提现金额不足')

    world.smsCodes.delete(account.cellphone)
    changeBalance(account, -tradeAmount)
    trades.unshift({
      ...withdrawal,
      tradeId: trades.length + 1,
      tradeTime: timeText(new Date()),
      tradeAmount,
      tradeStatus: WithdrawalStatus.underReview,
    })
  }),
]

/** The platform sends the money to the bank; what it refuses or can't send goes back. */
export const withdrawals: DeskSection = {
  title: '提现审核',
  items: world =>
    world.accounts.flatMap(account => {
      const {card, trades} = walletOf(world, account)
      const waiting = trades.filter(
        ({tradeType, tradeStatus}) =>
          tradeType === withdrawal.tradeType && tradeStatus === WithdrawalStatus.underReview,
      )
      return waiting.map(trade => {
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
