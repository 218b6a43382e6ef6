import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as Device from 'expo-device'

const app = Constants.expoConfig

export const appVersion = Application.nativeApplicationVersion ?? app?.version ?? ''
export const buildId = Application.nativeBuildVersion ?? app?.ios?.buildNumber ?? ''
export const isTablet = Device.deviceType === Device.DeviceType.TABLET
