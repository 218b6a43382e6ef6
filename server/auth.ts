import {auth as api, type LoginReply} from '@/api/auth'
import {Code} from '@/core/reply'
import {isPhone} from '@/core/texts'
import {newAccount, newId, sampleSmsCode} from './accounts'
import {drawCaptcha} from './captcha'
import {type Handler, need, open, refuse, signedIn, type Wire} from './service'
import type {Account, World} from './world'

interface GuardedSms {
  cellphone: string
  verKey: string
  verCode: string
}

const ofPhone = ({accounts}: World, cellphone: string | undefined) =>
  accounts.find(account => account.cellphone === cellphone)

export function sendSms(world: World, cellphone: string | undefined) {
  if (!isPhone(need(cellphone, 'cellphone'))) throw refuse('手机号格式错误')
  world.smsCodes.set(cellphone!, sampleSmsCode)
}

/** A picture captcha serves once; who misread it may look again. */
function checkPicture(world: World, {verKey, verCode}: Wire<GuardedSms>) {
  const code = world.captchas.get(need(verKey, 'verKey'))
  if (!code) throw refuse('验证码不存在', Code.captchaGone)
  if (code.toLowerCase() !== verCode?.toLowerCase()) throw refuse('图片验证码错误')
  world.captchas.delete(verKey!)
}

/** The code stays good: the next step of a registration sends it again. */
export function checkSms(world: World, cellphone: string | undefined, captcha: string | undefined) {
  if (!captcha || world.smsCodes.get(cellphone ?? '') !== captcha) throw refuse('短信验证码错误')
}

function newPassword(password: string | undefined): string {
  if (!password) throw refuse('密码不能为空')
  return password
}

function register(world: World, cellphone: string, more?: Partial<Account>): Account {
  const account = newAccount(cellphone, more)
  world.accounts.push(account)
  return account
}

function replyTo(account: Account, token: string): LoginReply {
  const {password: _, partners: otherLoginRes, cookerApplyStatus, ...custUser} = account
  return {token, custUser, otherLoginRes, cookerApplyStatus}
}

function signIn(world: World, account: Account): LoginReply {
  const token = newId()
  world.sessions.set(token, account)
  return replyTo(account, token)
}

/** A known identity signs in; an unknown one waits until it is bound to a phone number. */
function signInByIdentity(world: World, identity: string): LoginReply {
  const known = world.accounts.find(
    ({wechatUnionId, cellphone}) => wechatUnionId === identity || cellphone === identity,
  )
  if (known) return signIn(world, known)
  const wechatInfoId = newId()
  world.pendingIdentities.set(wechatInfoId, identity)
  throw refuse('请绑定手机号', Code.unbound, {wechatInfoId})
}

export const auth: Handler[] = [
  open(api.captcha, async (_, {world}) => {
    const key = newId()
    const {code, image} = await drawCaptcha()
    world.captchas.set(key, code)
    return {key, image}
  }),
  open(api.sendLoginSms, (ask, {world}) => {
    checkPicture(world, ask)
    sendSms(world, ask.cellphone)
  }),
  open(api.loginWithCaptcha, ({username, captcha}, {world}) => {
    checkSms(world, username, captcha)
    return signIn(world, ofPhone(world, username) ?? register(world, username!))
  }),
  open(api.login, ({username, password}, {world}) => {
    const account = ofPhone(world, username)
    if (!account?.password || account.password !== password) throw refuse('用户名或密码错误')
    return signIn(world, account)
  }),
  open(api.loginByWechatCode, ({code}, {world}) => signInByIdentity(world, need(code, 'code'))),
  open(api.loginByPhoneNumberAuthCode, ({code}, {world}) =>
    signInByIdentity(world, need(code, 'code')),
  ),
  open(api.checkLoginStatus, ({token = ''}, {world}) => {
    const account = world.sessions.get(token)
    if (!account) throw refuse('登录已过期', Code.notLoggedIn)
    return replyTo(account, token)
  }),
  open(api.logout, (_, {world, token}) => void world.sessions.delete(token)),

  signedIn(api.bindWechatByCode, ({code}, account, {accounts}) => {
    const identity = need(code, 'code')
    if (accounts.some(({wechatUnionId}) => wechatUnionId === identity)) {
      throw refuse('该微信已绑定其他账号')
    }
    account.wechatUnionId = identity
  }),
  signedIn(api.unBindWechat, (_, account) => void (account.wechatUnionId = null)),
  open(api.sendRegistSmsForWechat, (ask, {world}) => {
    checkPicture(world, ask)
    sendSms(world, ask.cellphone)
    if (!ofPhone(world, ask.cellphone)) throw refuse('验证码已发送', Code.sentToNewPhone)
  }),
  open(api.bindWechatAndLogin, ({cellphone, captcha, wechatInfoId, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    const identity = world.pendingIdentities.get(need(wechatInfoId, 'wechatInfoId'))
    if (!identity) throw refuse('微信登录已过期，请重新登录')
    const account = ofPhone(world, cellphone) ?? register(world, cellphone!, {password})
    account.wechatUnionId = identity
    world.pendingIdentities.delete(wechatInfoId!)
    return signIn(world, account)
  }),

  open(api.sendRegistSms, ({cellphone}, {world}) => {
    if (ofPhone(world, cellphone)) throw refuse('该手机号已注册')
    sendSms(world, cellphone)
  }),
  open(api.sendForgetSms, ({cellphone}, {world}) => {
    if (!ofPhone(world, cellphone)) throw refuse('该手机号尚未注册')
    sendSms(world, cellphone)
  }),
  open(api.checkCaptcha, ({cellphone, captcha}, {world}) => checkSms(world, cellphone, captcha)),
  open(api.registerWithSms, ({cellphone, captcha, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    if (ofPhone(world, cellphone)) throw refuse('该手机号已注册')
    return signIn(world, register(world, cellphone!, {password: newPassword(password)}))
  }),
  open(api.resetPassword, ({cellphone, captcha, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    const account = ofPhone(world, cellphone)
    if (!account) throw refuse('该手机号尚未注册')
    account.password = newPassword(password)
  }),
]
