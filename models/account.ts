import {account as api} from '@/api/account'
import {model, sendKeys, sendNothing} from './model'

/** The wallet: balance, ledger, withdrawals and the bank card that they go to. */
export const account = model({
  namespace: 'account',
  effects: {
    getAccountAmount: sendNothing(api.amount),
    getAccountCaptcha: sendNothing(api.captcha),
    getAccountList: sendKeys(api.detailList, {page: '', pageSize: ''}),
    getAccountDoFetch: sendKeys(api.doFetch, {amount: '', captcha: ''}),
    getBankInfo: sendNothing(api.getBankInfo),
    updateBankInfo: sendKeys(api.updateBankInfo, {
      bankAccBank: '',
      bankAccName: '',
      bankAccNo: '',
      bankAccType: '',
      bankBranch: '',
      bankCity: '',
      bankCode: '',
      bankProvince: '',
      captcha: '',
    }),
  },
})
