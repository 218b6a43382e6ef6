import {account as api} from '@/api/account'
import {smsCodes} from '../accounts/records'
import {checkSms, sendSms} from '../accounts/sms'
import {amountOf, need, pageOf, refuse} from '../requests'
import {type Handler, signedIn} from '../service'
import {bookTrade, changeBalance, walletOf, withdrawal, WithdrawalStatus} from './records'

export const walletHandlers: Handler[] = [
  signedIn(api.amount, (_, {amount}) => ({amount})),
  signedIn(api.captcha, (_, {cellphone}, world) => sendSms(world, cellphone)),
  signedIn(api.detailList, (ask, account, world) => pageOf(walletOf(world, account).trades, ask)),
  signedIn(api.getBankInfo, (_, account, world) => {
    const {amount, cellphone} = account
    return {amount, cellphone, ...(walletOf(world, account).card ?? {bankAccType: null})}
  }),
  signedIn(api.updateBankInfo, (ask, account, world) => {
    checkSms(world, account.cellphone, ask)
    walletOf(world, account).card = {
      bankAccType: need(ask, 'bankAccType'),
      bankCode: need(ask, 'bankCode'),
      bankAccBank: need(ask, 'bankAccBank'),
      bankProvince: need(ask, 'bankProvince'),
      bankCity: need(ask, 'bankCity'),
      bankBranch: need(ask, 'bankBranch'),
      bankAccName: need(ask, 'bankAccName'),
      bankAccNo: need(ask, 'bankAccNo'),
    }
    smsCodes(world).delete(account.cellphone)
  }),
  signedIn(api.doFetch, (ask, account, world) => {
    const {card} = walletOf(world, account)
    checkSms(world, account.cellphone, ask)
    if (!card) throw refuse('请先绑定银行卡')
    const wrongAmount = '提现金额不正确'
    const tradeAmount = amountOf(ask, 'amount', wrongAmount)
    if (tradeAmount === 0) throw refuse(wrongAmount)
    if (tradeAmount > account.amount) throw refuse('可提现金额不足')

    smsCodes(world).delete(account.cellphone)
    changeBalance(account, -tradeAmount)
    bookTrade(world, account, {
      ...withdrawal,
      tradeAmount,
      tradeStatus: WithdrawalStatus.underReview,
    })
  }),
]
