import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {LoginReply} from '@/api/auth'
import {hasWeChat} from '@/core/device/wechat'
import {emit} from '@/core/events'
import {run} from '@/models/run'
import {user} from '@/models/user'
import type {Routes} from '../routes'
import {askWeChat} from './askWeChat'
import {useIdentityLogin} from './useIdentityLogin'

/** The login with WeChat; it ends on the home tab. */
export function useWechatLogin(onLogin?: (login: LoginReply) => void) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()
  const logIn = useIdentityLogin(run(user).loginByWechatCode, login => {
    navigate('HomeTab')
    emit('LoginSuccessEvent')
    onLogin?.(login)
  })

  return async () => {
    if (!(await hasWeChat())) return
    const code = await askWeChat()
    if (code) await logIn(code)
  }
}
