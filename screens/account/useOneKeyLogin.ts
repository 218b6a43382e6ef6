import {useEffect, useEffectEvent, useId} from 'react'
import {type AuthResult, RNPhoneNumberAuth} from '@/core/device/phoneNumberAuth'
import {run} from '@/models/run'
import {user} from '@/models/user'
import {useIdentityLogin} from './useIdentityLogin'

interface OneKeyEndings {
  onLogin: () => void
  onWechat: () => void
  /** The user wants to log in another way, or must, since this one failed. */
  onOtherWay?: () => void
}

/** The page reports to every screen that listens; only the one that opened it last acts on it. */
let opener: string | undefined

/** The login page for the phone's own number; returns what opens it. */
export function useOneKeyLogin({onLogin, onWechat, onOtherWay}: OneKeyEndings) {
  const id = useId()
  const logIn = useIdentityLogin(run(user).loginByPhoneNumberAuthCode, onLogin)

  const end = useEffectEvent(({code, token = ''}: AuthResult) => {
    if (opener !== id) return
    switch (code) {
      case '600000': // The number has its token.
        closePage()
        return void logIn(token)
      case '700000': // The user cancelled.
        return closePage()
      case '700001': // The user wants another way.
        closePage()
        return onOtherWay?.()
      case '600001': // The page came up.
      case '600007': // There is no SIM card.
      case '700002': // The login button was tapped,
      case '700003': // or the tick of the agreement.
        return
      default:
        onOtherWay?.()
    }
  })
  const click = useEffectEvent((control: string) => {
    if (opener !== id || control !== 'WechatLoginBtnClick') return
    closePage()
    onWechat()
  })

  useEffect(() => {
    const subscriptions = [
      RNPhoneNumberAuth.addPhoneNumberAuthListener(result => end(result)),
      RNPhoneNumberAuth.addUiClickListener(({code}) => click(code)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])

  return (isWechatInstalled: boolean) => {
    opener = id
    RNPhoneNumberAuth.getLoginToken(isWechatInstalled)
  }
}

function closePage() {
  RNPhoneNumberAuth.hideLoginLoading()
  RNPhoneNumberAuth.quitLoginPage()
}
