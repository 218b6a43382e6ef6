import {auth, type CustUser, type LoginReply, type PasswordLoginAsk} from '@/api/auth'
import {user as api} from '@/api/user'
import {Code, type Envelope} from '@/core/reply'
import {StorageUtil} from '@/core/StorageUtil'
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
import {merge} from './states'

const signedOut = {
  isLogin: false,
  custUser: {} as Partial<CustUser>,
  token: '',
  /** 0 no chef application, 1 under review, 2 approved, anything else refused. */
  cookerApplyStatus: 0,
}

/**
 * What every road to a login ends with. The token is still being written when this returns, but
 * whatever is sent from now on carries it.
 */
export function signIn(login: LoginReply) {
  merge('user', {...login, isLogin: true})
  // They belong to whoever was signed in before.
  merge('addr', {addrList: []})
  void StorageUtil.saveString('token', login.token)
}

const logIn =
  <Ask>(send: (ask: Ask) => Promise<Envelope<LoginReply>>) =>
  async (action: Resolving<Ask, Envelope<LoginReply>>) => {
    const reply = await send(action.payload.params)
    if (reply.code === Code.ok) signIn(reply.data)
    return resolveWith(action, reply)
  }

/** The login session: who is signed in, and which partner roles the account holds. */
export const user = model({
  namespace: 'user',
  state: {
    ...signedOut,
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
      const reply = await auth.checkLoginStatus({token})
      if (reply.code === Code.ok) save({...reply.data, isLogin: true})
      // A login may have put another token in its place meanwhile.
      else await StorageUtil.delete('token', token)
      return callBack(action, reply)
    },
    /** The partner identities stay until the next login brings new ones. */
    async logout(_action: object, save) {
      await auth.logout()
      void StorageUtil.delete('token')
      save(signedOut)
    },

    bindWechatByCode: sendPayload(auth.bindWechatByCode),
    unBindWechat: sendNothing(auth.unBindWechat),
    cancellation: sendNothing(api.cancellation),
    updateNickName: sendKeys(api.updateNickName, {nickName: ''}),
    updateAvastar: sendFile(api.updateUserAvastar),
  },
})
