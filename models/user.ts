import {auth, type LoginReply, type PasswordLoginAsk} from '@/api/auth'
import {user as api} from '@/api/user'
import {Code, type Envelope} from '@/core/reply'
import {
  callBack,
  type Callback,
  model,
  type Resolving,
  resolveWith,
  sendFile,
  sendKeys,
  sendNothing,
  sendPayload,
} from './model'
import {loginState, signedOut, startLogin, startLogout, thisSession} from './session'

const logIn =
  <Ask>(send: (ask: Ask) => Promise<Envelope<LoginReply>>) =>
  async (action: Resolving<Ask, Envelope<LoginReply>>) => {
    const signIn = startLogin()
    const reply = await send(action.payload.params)
    if (reply.code === Code.ok) signIn(reply.data)
    return resolveWith(action, reply)
  }

/** The login session: who is signed in, and which partner roles the account holds. */
export const user = model({
  namespace: 'user',
  state: {
    ...signedOut,
    /** Missing until it is known whether somebody is: the server may still have to say so. */
    isLogin: undefined as boolean | undefined,
    latitude: '',
    longitude: '',
    /** The WeChat identity that waits to be bound to a phone number. */
    wechatInfoId: '',
    otherLoginRes: {
      mcUserStatus: 0,
      agUserStatus: 0,
      factoryUserStatus: 0,
    } as LoginReply['otherLoginRes'],
  },
  reducers: ['saveUserInfo', 'saveLocationReducer'],
  effects: {
    loadCaptcha: sendNothing(auth.captcha),
    sendLoginSms: sendPayload(auth.sendLoginSms),
    loginWithCaptcha: logIn(auth.loginWithCaptcha),
    loginWithPromise: logIn(({username, password}: PasswordLoginAsk) =>
      auth.login({username, password}),
    ),
    loginWithCallback: sendKeys(auth.login, {username: '', password: ''}),
    async loginWithState(action: {
      payload: Partial<PasswordLoginAsk> & {resolve?: (reply: Envelope<LoginReply>) => void}
    }) {
      const {username = '', password = ''} = action.payload
      return resolveWith(action, await auth.login({username, password}))
    },
    loginByWechatCode: sendKeys(auth.loginByWechatCode, {code: ''}),
    loginByPhoneNumberAuthCode: sendKeys(auth.loginByPhoneNumberAuthCode, {code: ''}),

    async checkLoginStatus(
      action: {payload: {token?: string}} & Callback<Envelope<LoginReply>>,
      save,
    ) {
      const {token = ''} = action.payload
      const isSame = thisSession()
      const reply = await auth.checkLoginStatus({token})
      if (reply.code === Code.ok && isSame()) save(loginState(reply.data))
      return callBack(action, reply)
    },
    /** The partner identities stay until the next login brings new ones. */
    async logout(_action: object) {
      const signOut = startLogout()
      await auth.logout()
      signOut()
    },

    bindWechatByCode: sendPayload(auth.bindWechatByCode),
    unBindWechat: sendNothing(auth.unBindWechat),
    cancellation: sendNothing(api.cancellation),
    updateNickName: sendKeys(api.updateNickName, {nickName: ''}),
    updateAvastar: sendFile(api.updateUserAvastar),
  },
})
