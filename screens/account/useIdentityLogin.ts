import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {LoginReply, PendingIdentity} from '@/api/auth'
import {useAction} from '@/components/useAction'
import {accept, Code, replyTo} from '@/core/reply'
import {run} from '@/models/run'
import {startLogin} from '@/models/session'
import {user} from '@/models/user'
import type {Routes} from '../routes'

/**
 * The login with a code that stands for a WeChat account or for the phone's own number. An identity
 * that the server meets for the first time is kept and bound to a phone number on the next page.
 */
export function useIdentityLogin(
  send: (ask: {code: string}) => Promise<LoginReply | PendingIdentity>,
  onLogin: (login: LoginReply) => void,
) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()

  return useAction(async (code: string) => {
    const signIn = startLogin()
    const reply = await replyTo(send({code}))
    if (reply.code === Code.unbound) {
      const {wechatInfoId} = reply.data as PendingIdentity
      run(user).saveUserInfo({wechatInfoId})
      return navigate('BindWechat')
    }
    const login = accept(reply) as LoginReply
    if (signIn(login)) onLogin(login)
  })
}
