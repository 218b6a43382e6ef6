import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as Device from 'expo-device'

const app = Constants.expoConfig

export const appVersion = Application.nativeApplicationVersion ?? app?.version ?? ''
/** Browsers aren't told of the phones' build numbers. */
export const buildId: string = Application.nativeBuildVersion ?? app?.extra?.buildId ?? ''
export const isTablet = Device.deviceType === Device.DeviceType.TABLET
/** The maker's name in small letters: some phones need the user's help where others don't. */
export const brand = (Device.brand ?? Device.manufacturer ?? '').toLowerCase()
