import type {Id} from './common'
import {post} from './operation'

export interface CustUser {
  id: string
  nickName: string | null
  cellphone: string
  username: string
  /** The avatar's address. */
  wechatAvastar: string | null
  /** Set while a WeChat identity is bound. */
  wechatUnionId: string | null
  /** One more than the role number: 1 customer, 2 member, 3 chef. */
  roleId: number
  amount: number
  integralCount: number
}

export interface UserLevel {
  id: number
  name: string
}

export interface MerchantUser {
  merchantId: Id
  merchantName: string
  /** 1 铜牌, 2 银牌, 3 金牌, 4 白金. */
  merchantRank: number
  merchantImgUrl: string
  username: string
  address: string
}

export interface AgentUser {
  id: Id
  agentName: string
  realName: string
  userLevel: UserLevel
}

export interface FactoryUser {
  realName: string
  factory: {id: Id; factoryName: string}
  userLevel: UserLevel
}

/** The partner roles of an account: a status of 1 says that it holds the role. */
export interface PartnerLogins {
  mcUserStatus: number
  mcUser?: MerchantUser
  /** A cookie is the session at that partner's own web server. */
  mcCookie?: string
  agUserStatus: number
  agUser?: AgentUser
  agCookie?: string
  factoryUserStatus: number
  fatoryUser?: FactoryUser
  fatoryCookie?: string
}

export interface LoginReply {
  token: string
  custUser: CustUser
  otherLoginRes: PartnerLogins
  /** 0 no chef application, 1 under review, 2 approved, anything else refused. */
  cookerApplyStatus: number
}

/** What comes with `Code.unbound`: the identity that waits to be bound to a phone number. */
export interface PendingIdentity {
  wechatInfoId: string
}

export interface PictureCaptcha {
  key: string
  /** The picture as base64 text. */
  image: string
}

/** An SMS code is only sent to who has read the picture captcha. */
export interface GuardedSmsAsk {
  cellphone: string
  verKey: string
  verCode: string
}

export interface PasswordLoginAsk {
  username: string
  password: string
}

interface SmsProof {
  cellphone: string
  captcha: string
}

export const auth = {
  captcha: post<void, PictureCaptcha>('/auth/captcha'),
  sendLoginSms: post<GuardedSmsAsk>('/auth/sendLoginSms'),
  loginWithCaptcha: post<{username: string; captcha: string}, LoginReply>('/auth/loginWithCaptcha'),
  login: post<PasswordLoginAsk, LoginReply>('/auth/login'),
  loginByWechatCode: post<{code: string}, LoginReply | PendingIdentity>('/auth/loginByWechatCode'),
  loginByPhoneNumberAuthCode: post<{code: string}, LoginReply | PendingIdentity>(
    '/auth/loginByPhoneNumberAuthCode',
  ),
  checkLoginStatus: post<{token: string}, LoginReply>('/auth/checkLoginStatus'),
  logout: post('/auth/logout'),

  bindWechatByCode: post<{code: string}>('/auth/bindWechatByCode'),
  unBindWechat: post('/auth/unBindWechat'),
  sendRegistSmsForWechat: post<GuardedSmsAsk>('/auth/sendRegistSmsForWechat'),
  /** The password is that of a new account; a phone that has one sends none. */
  bindWechatAndLogin: post<SmsProof & PendingIdentity & {password?: string}, LoginReply>(
    '/auth/bindWechatAndLogin',
  ),

  sendRegistSms: post<{cellphone: string}>('/auth/sendRegistSms'),
  sendForgetSms: post<{cellphone: string}>('/auth/sendForgetSms'),
  checkCaptcha: post<SmsProof>('/auth/checkCaptcha'),
  registerWithSms: post<SmsProof & {password: string}, LoginReply>('/auth/registerWithSms'),
  resetPassword: post<SmsProof & {password: string}>('/auth/resetPassword'),
}
