import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {get, post} from './operation'

export interface BankCard {
  /** "0" a person's account, "1" a company's. */
  bankAccType: string
  bankCode: string
  bankAccBank: string
  bankProvince: string
  bankCity: string
  bankBranch: string
  bankAccName: string
  bankAccNo: string
}

/** While no card is bound, `bankAccType` and its companions are null or absent. */
export type BankCardInfo = {[Key in keyof BankCard]?: BankCard[Key] | null} & {
  /** What can be withdrawn. */
  amount: number
  cellphone: string
}

export interface AccountTrade {
  tradeId: Id
  tradeTypeName: string
  tradeTime: string
  /** 0 money in, anything else money out. */
  ioType: number
  tradeAmount: number
  /** 30 a withdrawal, 40 a payment, 50 an income; others exist. */
  tradeType: number
  tradeStatus: number
}

export const account = {
  amount: get<void, {amount: number}>('/account/amount'),
  captcha: get('/account/captcha'),
  detailList: get<PageAsk, PageOf<AccountTrade>>('/account/detailList', {list: []}),
  doFetch: post<{amount: string; captcha: string}>('/account/doFetch'),
  getBankInfo: get<void, BankCardInfo>('/account/getBankInfo'),
  updateBankInfo: post<BankCard & {captcha: string}>('/account/updateBankInfo'),
}
