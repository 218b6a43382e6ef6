import {emit} from '@/core/events'
import type {ScreenProps} from '../routes'

/** Goes back from a login page, signed in, to whoever sent the user there. */
export function leaveLogin({navigation, route}: ScreenProps<'Login' | 'LoginWithCaptcha'>) {
  navigation.goBack()
  emit('LoginSuccessEvent')
  route.params?.callback?.()
}
