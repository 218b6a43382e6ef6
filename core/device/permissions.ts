import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import {
  Linking,
  type Permission as AndroidPermission,
  PermissionsAndroid,
  Platform,
} from 'react-native'
import type {PermissionAnswer} from './phone'

export type Permission = 'camera' | 'photos' | 'location' | 'storage' | 'notifications'

interface ExpoAnswer {
  granted: boolean
  canAskAgain: boolean
  accessPrivileges?: 'all' | 'limited' | 'none'
}

const read = ({granted, canAskAgain, accessPrivileges}: ExpoAnswer): PermissionAnswer => {
  if (accessPrivileges === 'limited') return 'limited'
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'
}

const services = {
  camera: [ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync],
  photos: [
    ImagePicker.getMediaLibraryPermissionsAsync,
    ImagePicker.requestMediaLibraryPermissionsAsync,
  ],
  location: [Location.getForegroundPermissionsAsync, Location.requestForegroundPermissionsAsync],
} as const

/** The two that only Android asks for, by the system's own names. */
const androidNames = {
  storage: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE,
  notifications: PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS,
} satisfies Record<string, AndroidPermission>

const androidAnswers = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
} as const

export async function check(permission: Permission): Promise<PermissionAnswer> {
  if (permission in services) return read(await services[permission as keyof typeof services][0]())
  if (Platform.OS !== 'android') return 'unavailable'
  const name = androidNames[permission as keyof typeof androidNames]
  return (await PermissionsAndroid.check(name)) ? 'granted' : 'denied'
}

export async function request(permission: Permission): Promise<PermissionAnswer> {
  if (permission in services) return read(await services[permission as keyof typeof services][1]())
  if (Platform.OS !== 'android') return 'unavailable'
  const name = androidNames[permission as keyof typeof androidNames]
  return androidAnswers[await PermissionsAndroid.request(name)]
}

/** Apps on Android 13 and later have no storage-writing permission: nobody can grant it. */
export const hasStoragePermission = Platform.OS === 'android' && Platform.Version < 33

export const openAppSettings = () => void Linking.openSettings()
