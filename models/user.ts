import {auth, type LoginReply, type PasswordLoginAsk} from '@/api/auth'
import {user as api} from '@/api/user'
import {type Envelope, replyTo} from '@/core/reply'
import {
  answer,
  type Callback,
  model,
  type Resolving,
  sendFile,
  sendKeys,
  sendNothing,
  sendPayload,
} from './model'
import {loginState, signedOut, startLogin, startLogout, thisSession} from './session'

const logIn =
  <Ask>(send: (ask: Ask) => Promise<LoginReply>) =>
  async ({payload: {params, resolve}}: Resolving<Ask, Envelope<LoginReply>>) => {
    const signIn = startLogin()
    const enter = async () => {
      const login = await send(params)
      signIn(login)
      return login
    }
    return answer(resolve, enter())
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
    async loginWithState({
      payload: {username = '', password = '', resolve},
    }: {
      payload: Partial<PasswordLoginAsk> & {resolve?: (reply: Envelope<LoginReply>) => void}
    }) {
      return answer(resolve, auth.login({username, password}))
    },
    loginByWechatCode: sendKeys(auth.loginByWechatCode, {code: ''}),
    loginByPhoneNumberAuthCode: sendKeys(auth.loginByPhoneNumberAuthCode, {code: ''}),

    async checkLoginStatus(
      action: {payload: {token?: string}} & Callback<Envelope<LoginReply>>,
      save,
    ) {
      const {token = ''} = action.payload
      const isSame = thisSession()
      const check = async () => {
        const login = await auth.checkLoginStatus({token})
        if (isSame()) save(loginState(login))
        return login
      }
      return answer(action.callback, check())
    },
    /** The partner identities stay until the next login brings new ones. */
    async logout(_action: object) {
      const signOut = startLogout()
      // Who is refused isn't signed in any more.
      await replyTo(auth.logout())
      signOut()
    },

    bindWechatByCode: sendPayload(auth.bindWechatByCode),
    unBindWechat: sendNothing(auth.unBindWechat),
    cancellation: sendNothing(api.cancellation),
    updateNickName: sendKeys(api.updateNickName, {nickName: ''}),
    updateAvastar: sendFile(api.updateUserAvastar),
  },
})
