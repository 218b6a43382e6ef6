import type {CustUser, PartnerLogins} from '@/api/auth'
import {sampleAccounts} from './accounts'
import type {AddOnLine} from './addOnCart'
import {sampleAddresses} from './addresses'
import {sampleRecipes} from './cookbooks'
import {sampleMenus} from './cookMenus'
import {sampleCooks} from './cooks'
import type {CartLine} from './feast'
import type {Payment} from './heepay'
import type {Build} from './home'
import {samplePosts} from './posts'
import {sampleFeastOrders} from './sampleOrders'
import {sampleReserveOrders} from './sampleReserveOrders'
import {sampleWallets} from './wallets'

export interface Account extends CustUser {
  password: string
  partners: PartnerLogins
  /** 0 no chef application, 1 under review, 2 approved, 3 refused. */
  cookerApplyStatus: number
}

/** All that one platform knows. It lives in memory and starts with the same sample data each time. */
export function createWorld() {
  const accounts = sampleAccounts()
  const cooks = sampleCooks(accounts)
  const writers = cooks.map(cook => cook.account)
  return {
    accounts,
    /** Who is signed in, by session token. */
    sessions: new Map<string, Account>(),
    /** What stands in each picture captcha, by key. */
    captchas: new Map<string, string>(),
    /** The SMS code that was sent last to each phone. */
    smsCodes: new Map<string, string>(),
    /** WeChat identities that wait for a phone number, by `wechatInfoId`. */
    pendingIdentities: new Map<string, string>(),
    posts: samplePosts(accounts),
    cooks,
    cookbooks: sampleRecipes(writers),
    cookMenus: sampleMenus(writers),
    /** The newest build of the Android app. */
    newestBuild: undefined as Build | undefined,
    addresses: sampleAddresses(accounts),
    wallets: sampleWallets(accounts),
    feastCart: [] as CartLine[],
    reserveOrders: sampleReserveOrders(accounts, cooks),
    feastOrders: sampleFeastOrders(accounts, cooks),
    addOnLines: [] as AddOnLine[],
    payments: [] as Payment[],
    uploads: new Map<string, {type: string; body: Uint8Array}>(),
  }
}

export type World = ReturnType<typeof createWorld>
