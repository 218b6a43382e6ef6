import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import {Linking, PermissionsAndroid, Platform} from 'react-native'

export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'
export type Permission = 'camera' | 'photos' | 'location' | 'storage'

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

const {WRITE_EXTERNAL_STORAGE} = PermissionsAndroid.PERMISSIONS
const storageAnswers = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
} as const

export async function check(permission: Permission): Promise<PermissionAnswer> {
  if (permission !== 'storage') return read(await services[permission][0]())
  return (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) ? 'granted' : 'denied'
}

export async function request(permission: Permission): Promise<PermissionAnswer> {
  if (permission !== 'storage') return read(await services[permission][1]())
  return storageAnswers[await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE)]
}

/** Apps on Android 13 and later have no storage-writing permission: nobody can grant it. */
export const hasStoragePermission = Platform.OS === 'android' && Platform.Version < 33

export const openAppSettings = () => void Linking.openSettings()
