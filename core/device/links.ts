import {Linking} from 'react-native'

/**
 * Opens an address in the app that it belongs to, be it a browser or a map; false when the phone
 * has none. Trying is the only way to know: Android no longer tells which apps there are.
 */
export const openLink = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  )

export const dial = (number: string) => void openLink(`tel:${number}`)
