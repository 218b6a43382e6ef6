import {Platform} from 'react-native'

export type Os = 'ios' | 'android'

/** The phone that the app believes to run on: never "web", a browser plays one of the two. */
export const os = Platform.OS as Os
export const isAndroid = os === 'android'

/** Only a browser can play the other one. */
export function changeOs(_next: Os) {}
