import {BackHandler} from 'react-native'
import {handleBack} from '../back'

/** Listens to Android's Back. The system asks the newest listener first. */
export function hearBackKey(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handleBack)
  return () => subscription.remove()
}

/** Phones have no other Back than that. */
export const leadBrowserBack = (_steps: () => number, _goBack: () => void) => () => {}
