import type {LoginReply, PartnerLogins} from '@/api/auth'
import {RNOldappInterface} from '@/core/device/RNOldappInterface'
import {settings} from '@/core/settings'

/** How the older native part takes over each role, and where its web session was opened. */
const ways = {
  merchant: {
    save: 'merchantSave',
    user: 'mcUser',
    cookie: 'mcCookie',
    path: '/mc/1/user/login.json',
  },
  agent: {save: 'agentSave', user: 'agUser', cookie: 'agCookie', path: '/appLogin.json'},
  factory: {
    save: 'factorySave',
    user: 'fatoryUser',
    cookie: 'fatoryCookie',
    path: '/appLogin.json',
  },
} as const

export type PartnerRole = keyof typeof ways

/** Lets the older native part act as the partner that the account is. */
export function handOver(role: PartnerRole, logins: PartnerLogins) {
  const {save, user, cookie, path} = ways[role]
  RNOldappInterface[save](JSON.stringify(logins[user]))
  RNOldappInterface.saveSession({
    JSESSIONID: logins[cookie] ?? '',
    url: settings.partnerWeb[role] + path,
  })
}

/** What follows a login with WeChat, if the account is a store's. */
export function handOverMerchant({otherLoginRes}: Pick<LoginReply, 'otherLoginRes'>) {
  if (otherLoginRes?.mcUserStatus === 1) handOver('merchant', otherLoginRes)
}
