import {auth as api, type LoginReply} from '@/api/auth'
import {user} from '@/api/user'
import {Code} from '@/core/reply'
import {need, refuse, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {keepPicture} from '../uploads/records'
import {newId, takeOut, type World} from '../world'
import {drawCaptcha} from './captcha'
import {
  type Account,
  accountOf,
  accounts,
  captchas,
  newAccount,
  pendingIdentities,
  sessions,
} from './records'
import {checkSms, sendSms} from './sms'

interface GuardedSms {
  cellphone: string
  verKey: string
  verCode: string
}

/** A picture captcha serves once; who misread it may look again. */
function checkPicture(world: World, {verKey, verCode}: Wire<GuardedSms>) {
  const code = captchas(world).get(need(verKey, 'verKey'))
  if (!code) throw refuse('验证码不存在', Code.captchaGone)
  if (code.toLowerCase() !== verCode?.toLowerCase()) throw refuse('图片验证码错误')
  captchas(world).delete(verKey!)
}

function newPassword(password: string | undefined): string {
  if (!password) throw refuse('密码不能为空')
  return password
}

function register(world: World, cellphone: string, more?: Partial<Account>): Account {
  const account = newAccount(cellphone, more)
  accounts(world).push(account)
  return account
}

function replyTo(account: Account, token: string): LoginReply {
  const {password: _, partners: otherLoginRes, cookerApplyStatus, ...custUser} = account
  return {token, custUser, otherLoginRes, cookerApplyStatus}
}

function signIn(world: World, account: Account): LoginReply {
  const token = newId()
  sessions(world).set(token, account)
  return replyTo(account, token)
}

/** A known identity signs in; an unknown one waits until it is bound to a phone number. */
function signInByIdentity(world: World, identity: string): LoginReply {
  const known = accounts(world).find(
    ({wechatUnionId, cellphone}) => wechatUnionId === identity || cellphone === identity,
  )
  if (known) return signIn(world, known)
  const wechatInfoId = newId()
  pendingIdentities(world).set(wechatInfoId, identity)
  throw refuse('请绑定手机号', Code.unbound, {wechatInfoId})
}

export const accountHandlers: Handler[] = [
  open(api.captcha, async (_, {world}) => {
    const key = newId()
    const {code, image} = await drawCaptcha()
    captchas(world).set(key, code)
    return {key, image}
  }),
  open(api.sendLoginSms, (ask, {world}) => {
    checkPicture(world, ask)
    sendSms(world, ask.cellphone)
  }),
  open(api.loginWithCaptcha, ({username, captcha}, {world}) => {
    checkSms(world, username, captcha)
    return signIn(world, accountOf(world, username) ?? register(world, username!))
  }),
  open(api.login, ({username, password}, {world}) => {
    const account = accountOf(world, username)
    if (!account?.password || account.password !== password) throw refuse('用户名或密码错误')
    return signIn(world, account)
  }),
  open(api.loginByWechatCode, ({code}, {world}) => signInByIdentity(world, need(code, 'code'))),
  open(api.loginByPhoneNumberAuthCode, ({code}, {world}) =>
    signInByIdentity(world, need(code, 'code')),
  ),
  open(api.checkLoginStatus, ({token = ''}, {world}) => {
    const account = sessions(world).get(token)
    if (!account) throw refuse('登录已过期', Code.notLoggedIn)
    return replyTo(account, token)
  }),
  open(api.logout, (_, {world, token}) => void sessions(world).delete(token)),

  signedIn(api.bindWechatByCode, ({code}, account, world) => {
    const identity = need(code, 'code')
    if (accounts(world).some(({wechatUnionId}) => wechatUnionId === identity)) {
      throw refuse('该微信已绑定其他账号')
    }
    account.wechatUnionId = identity
  }),
  signedIn(api.unBindWechat, (_, account) => void (account.wechatUnionId = null)),
  open(api.sendRegistSmsForWechat, (ask, {world}) => {
    checkPicture(world, ask)
    sendSms(world, ask.cellphone)
    if (!accountOf(world, ask.cellphone)) throw refuse('验证码已发送', Code.sentToNewPhone)
  }),
  open(api.bindWechatAndLogin, ({cellphone, captcha, wechatInfoId, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    const identity = pendingIdentities(world).get(need(wechatInfoId, 'wechatInfoId'))
    if (!identity) throw refuse('微信登录已过期，请重新登录')
    const account = accountOf(world, cellphone) ?? register(world, cellphone!, {password})
    account.wechatUnionId = identity
    pendingIdentities(world).delete(wechatInfoId!)
    return signIn(world, account)
  }),

  open(api.sendRegistSms, ({cellphone}, {world}) => {
    if (accountOf(world, cellphone)) throw refuse('该手机号已注册')
    sendSms(world, cellphone)
  }),
  open(api.sendForgetSms, ({cellphone}, {world}) => {
    if (!accountOf(world, cellphone)) throw refuse('该手机号尚未注册')
    sendSms(world, cellphone)
  }),
  open(api.checkCaptcha, ({cellphone, captcha}, {world}) => checkSms(world, cellphone, captcha)),
  open(api.registerWithSms, ({cellphone, captcha, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    if (accountOf(world, cellphone)) throw refuse('该手机号已注册')
    return signIn(world, register(world, cellphone!, {password: newPassword(password)}))
  }),
  open(api.resetPassword, ({cellphone, captcha, password}, {world}) => {
    checkSms(world, cellphone, captcha)
    const account = accountOf(world, cellphone)
    if (!account) throw refuse('该手机号尚未注册')
    account.password = newPassword(password)
  }),

  signedIn(user.updateUserAvastar, async ({file}, account, world) => {
    const picture = await keepPicture(world, file)
    account.wechatAvastar = picture.imgUrl
    return picture
  }),
  signedIn(user.updateNickName, ({nickName}, account) => {
    account.nickName = nickName || null
  }),
  signedIn(user.cancellation, (_, account, world) => {
    takeOut(accounts(world), [account])
    for (const [token, owner] of sessions(world)) {
      if (owner === account) sessions(world).delete(token)
    }
  }),
]
