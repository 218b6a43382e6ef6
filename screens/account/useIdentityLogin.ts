import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {LoginReply, PendingIdentity} from '@/api/auth'
import {useAction} from '@/components/useAction'
import {accept, Code} from '@/core/reply'
import {startLogin} from '@/models/session'
import {dispatch} from '@/models/store'
import type {Routes} from '../routes'

/**
 * The login with a code that stands for a WeChat account or for the phone's own number. An identity
 * that the server meets for the first time is kept and bound to a phone number on the next page.
 */
export function useIdentityLogin(
  type: 'user/loginByWechatCode' | 'user/loginByPhoneNumberAuthCode',
  onLogin: (login: LoginReply) => void,
) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()

  return useAction(
    async (code: string) => {
      const signIn = startLogin()
      const reply = await dispatch({type, payload: {code}})
      if (reply.code === Code.unbound) {
        const {wechatInfoId} = reply.data as PendingIdentity
        dispatch({type: 'user/saveUserInfo', payload: {wechatInfoId}})
        return navigate('BindWechat')
      }
      const login = accept(reply) as LoginReply
      if (signIn(login)) onLogin(login)
    },
    {refused: false},
  )
}
