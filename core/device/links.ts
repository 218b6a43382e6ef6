import {Linking} from 'react-native'

/** Whether the phone has an app for an address, be it a browser, a map or the dialler. */
export const canOpen = (url: string) => Linking.canOpenURL(url)
export const openLink = (url: string) => Linking.openURL(url)
export const dial = (number: string) => void Linking.openURL(`tel:${number}`).catch(() => {})
