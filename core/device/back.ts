import {BackHandler} from 'react-native'

/**
 * Hears Android's Back, the newest listener first, until the returned function is called. Who
 * returns true has done something: nobody else hears of it, and the navigator doesn't go back.
 */
export function listenToBack(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle)
  return () => subscription.remove()
}

/** Phones have no other Back than that. */
export const leadBrowserBack = (_steps: () => number, _goBack: () => void) => () => {}
