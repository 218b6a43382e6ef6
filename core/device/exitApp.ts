import {NativeModules, BackHandler} from 'react-native'
import {isAndroid} from '../platform'
import {phone} from './phone'

/** Ends the app. Only Android lets an app end itself; an iPhone needs our native part for it. */
export function exitApp() {
  phone.note('system', 'exitApp')
  if (isAndroid) BackHandler.exitApp()
  else NativeModules.ExitApp?.exit()
}
