import type {LoginReply, PartnerLogins} from '@/api/auth'
import {openPartnerPage, RNOldappInterface} from '@/core/device/RNOldappInterface'
import {settings} from '@/core/settings'
import {stateOf} from '@/models/store'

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

/** Lets the older native part act as the partner that the account is, there on the role's web server. */
export function handOver(role: PartnerRole, logins: PartnerLogins, path: string = ways[role].path) {
  const {save, user, cookie} = ways[role]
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

/** Opens a page of the agent's web server as the worker who is signed in. */
export function openAgentPage(path: string) {
  handOver('agent', stateOf('user').otherLoginRes, path)
  openPartnerPage(settings.partnerWeb.agent + path)
}
