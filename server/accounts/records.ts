import type {CustUser} from '@/api/auth'
import {newId, share, type World} from '../world'

export interface Account extends CustUser {
  password: string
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
  cookerApplyStatus: 0,
  ...more,
})

export const accountOf = (world: World, cellphone: string) =>
  accounts(world).find(account => account.cellphone === cellphone)

/** The account of a phone number; where there is none, it is opened. */
export function openAccount(world: World, cellphone: string, more?: Partial<Account>): Account {
  const known = accountOf(world, cellphone)
  if (known) return known
  const account = newAccount(cellphone, more)
  accounts(world).push(account)
  return account
}
