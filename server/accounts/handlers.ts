import {auth as api, type GuardedSmsAsk, type LoginReply} from '@/api/auth'
import {user} from '@/api/user'
import {Code} from '@/core/reply'
import {joiningApplications} from '../joining/records'
import {leaveAllRoles, loginsOf} from '../partners'
import {pick} from '../pick'
import {posts} from '../posts/records'
import {need, phoneOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {keepPicture} from '../uploads/records'
import {newId, takeOut, type World} from '../world'
import {drawCaptcha} from './captcha'
import {checkClosable} from './checkClosable'
import {
  type Account,
  accountOf,
  accounts,
  captchas,
  openAccount,
  pendingIdentities,
  sessions,
} from './records'
import {checkSms, sendSms} from './sms'

/** A picture captcha serves once; who misread it may look again. */
function checkPicture(world: World, ask: Wire<GuardedSmsAsk>) {
  const key = textOf(ask, 'verKey')
  const code = captchas(world).get(key)
  if (!code) throw refuse('验证码不存在', Code.captchaGone)
  if (code.toLowerCase() !== textOf(ask, 'verCode').toLowerCase()) throw refuse('图片验证码错误')
  captchas(world).delete(key)
}

function newPassword(ask: Wire<{password: string}>): string {
  const password = textOf(ask, 'password')
  if (!password) throw refuse('密码不能为空')
  return password
}

function replyTo(world: World, account: Account, token: string): LoginReply {
  return {
    token,
    custUser: {
      ...pick(account, 'id', 'cellphone', 'username', 'roleId', 'amount', 'integralCount'),
      ...pick(account, 'nickName', 'wechatAvastar', 'wechatUnionId'),
    },
    otherLoginRes: loginsOf(world, account),
    cookerApplyStatus: account.cookerApplyStatus,
  }
}

function signIn(world: World, account: Account): LoginReply {
  const token = newId()
  sessions(world).set(token, account)
  return replyTo(world, account, token)
}

function endSessions(world: World, account: Account) {
  for (const [token, owner] of sessions(world)) {
    if (owner === account) sessions(world).delete(token)
  }
}

/** A known identity signs in; an unknown one waits until it is bound to a phone number. */
function signInByIdentity(world: World, ask: Wire<{code: string}>): LoginReply {
  const identity = need(ask, 'code')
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
    sendSms(world, need(ask, 'cellphone'))
  }),
  open(api.loginWithCaptcha, (ask, {world}) => {
    const cellphone = need(ask, 'username')
    checkSms(world, cellphone, ask)
    return signIn(world, openAccount(world, cellphone))
  }),
  open(api.login, (ask, {world}) => {
    const account = accountOf(world, textOf(ask, 'username'))
    if (!account?.password || account.password !== textOf(ask, 'password')) {
      throw refuse('用户名或密码错误')
    }
    return signIn(world, account)
  }),
  open(api.loginByWechatCode, (ask, {world}) => signInByIdentity(world, ask)),
  open(api.loginByPhoneNumberAuthCode, (ask, {world}) => signInByIdentity(world, ask)),
  open(api.checkLoginStatus, (ask, {world}) => {
    const token = textOf(ask, 'token')
    const account = sessions(world).get(token)
    if (!account) throw refuse('登录已过期', Code.notLoggedIn)
    return replyTo(world, account, token)
  }),
  open(api.logout, (_, {world, token}) => void sessions(world).delete(token)),

  signedIn(api.bindWechatByCode, (ask, account, world) => {
    const identity = need(ask, 'code')
    if (accounts(world).some(({wechatUnionId}) => wechatUnionId === identity)) {
      throw refuse('该微信已绑定其他账号')
    }
    account.wechatUnionId = identity
  }),
  signedIn(api.unBindWechat, (_, account) => void (account.wechatUnionId = null)),
  open(api.sendRegistSmsForWechat, (ask, {world}) => {
    const cellphone = need(ask, 'cellphone')
    checkPicture(world, ask)
    sendSms(world, cellphone)
    if (!accountOf(world, cellphone)) throw refuse('验证码已发送', Code.sentToNewPhone)
  }),
  open(api.bindWechatAndLogin, (ask, {world}) => {
    const cellphone = phoneOf(ask, 'cellphone')
    checkSms(world, cellphone, ask)
    const wechatInfoId = need(ask, 'wechatInfoId')
    const identity = pendingIdentities(world).get(wechatInfoId)
    if (!identity) throw refuse('微信登录已过期，请重新登录')
    const account = openAccount(world, cellphone, {password: textOf(ask, 'password')})
    account.wechatUnionId = identity
    pendingIdentities(world).delete(wechatInfoId)
    return signIn(world, account)
  }),

  open(api.sendRegistSms, (ask, {world}) => {
    const cellphone = need(ask, 'cellphone')
    if (accountOf(world, cellphone)) throw refuse('该手机号已注册')
    sendSms(world, cellphone)
  }),
  open(api.sendForgetSms, (ask, {world}) => {
    const cellphone = need(ask, 'cellphone')
    if (!accountOf(world, cellphone)) throw refuse('该手机号尚未注册')
    sendSms(world, cellphone)
  }),
  open(api.checkCaptcha, (ask, {world}) => checkSms(world, need(ask, 'cellphone'), ask)),
  open(api.registerWithSms, (ask, {world}) => {
    const cellphone = need(ask, 'cellphone')
    checkSms(world, cellphone, ask)
    if (accountOf(world, cellphone)) throw refuse('该手机号已注册')
    return signIn(world, openAccount(world, cellphone, {password: newPassword(ask)}))
  }),
  open(api.resetPassword, (ask, {world}) => {
    const cellphone = need(ask, 'cellphone')
    checkSms(world, cellphone, ask)
    const account = accountOf(world, cellphone)
    if (!account) throw refuse('该手机号尚未注册')
    account.password = newPassword(ask)
    // Somebody else may have known the old one.
    endSessions(world, account)
  }),

  signedIn(user.updateUserAvastar, async (ask, account, world) => {
    const picture = await keepPicture(world, ask)
    account.wechatAvastar = picture.imgUrl
    return picture
  }),
  signedIn(user.updateNickName, (ask, account) => {
    account.nickName = textOf(ask, 'nickName') || null
  }),
  signedIn(user.cancellation, (_, account, world) => {
    checkClosable(world, account)
    leaveAllRoles(world, account)
    const [joining, published] = [joiningApplications(world), posts(world)]
    takeOut(
      joining,
      joining.filter(({applicant}) => applicant === account),
    )
    takeOut(
      published,
      published.filter(({writer}) => writer === account),
    )
    // Recipes and comments stay for their readers, without a name or a face.
    Object.assign(account, {nickName: null, wechatAvastar: null})
    takeOut(accounts(world), [account])
    endSessions(world, account)
  }),
]
