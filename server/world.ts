import type {CustUser, PartnerLogins} from '@/api/auth'
import {sampleAccounts} from './accounts'

export interface Account extends CustUser {
  password: string
  partners: PartnerLogins
  /** 0 no chef application, 1 under review, 2 approved, 3 refused. */
  cookerApplyStatus: number
}

/** All that one platform knows. It lives in memory and starts with the same sample data each time. */
export function createWorld() {
  return {
    accounts: sampleAccounts(),
    /** Who is signed in, by session token. */
    sessions: new Map<string, Account>(),
    /** What stands in each picture captcha, by key. */
    captchas: new Map<string, string>(),
    /** The SMS code that was sent last to each phone. */
    smsCodes: new Map<string, string>(),
    /** WeChat identities that wait for a phone number, by `wechatInfoId`. */
    pendingIdentities: new Map<string, string>(),
    uploads: new Map<string, {type: string; body: Uint8Array}>(),
  }
}

export type World = ReturnType<typeof createWorld>
