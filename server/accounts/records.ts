import type {CustUser, PartnerLogins} from '@/api/auth'
import {newId, share, type World} from '../world'

export interface Account extends CustUser {
  password: string
  partners: PartnerLogins
  /** 0 no chef application, 1 under review, 2 approved, 3 refused. */
  cookerApplyStatus: number
}

export const accounts = share((): Account[] => [])

/** Who is signed in, by session token. */
export const sessions = share(() => new Map<string, Account>())

/** What stands in each picture captcha, by key. */
export const captchas = share(() => new Map<string, string>())

/** The SMS code that was sent last to each phone. */
export const smsCodes = share(() => new Map<string, string>())

/** WeChat identities that wait for a phone number, by `wechatInfoId`. */
export const pendingIdentities = share(() => new Map<string, string>())

export const noPartner: PartnerLogins = {mcUserStatus: 0, agUserStatus: 0, factoryUserStatus: 0}

/** An account as a first login creates it. */
export const newAccount = (cellphone: string, more: Partial<Account> = {}): Account => ({
  id: newId(),
  cellphone,
  username: cellphone,
  password: '',
  nickName: null,
  wechatAvastar: null,
  wechatUnionId: null,
  roleId: 1,
  amount: 0,
  integralCount: 0,
  partners: noPartner,
  cookerApplyStatus: 0,
  ...more,
})

export const accountOf = (world: World, cellphone: string | undefined) =>
  accounts(world).find(account => account.cellphone === cellphone)
