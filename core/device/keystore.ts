import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'

/**
 * What has been read or written since the app started. Some Android phones' keystores fail at times or
 * for good, and an iPhone's is closed while the phone is locked: a session outlasts that.
 */
const known = new Map<string, string | null>()

/**
 * An iPhone's keystore outlives the app, so each entry has a mark in the ordinary storage, which
 * doesn't: an entry without its mark is a former installation's, and is thrown away.
 */
async function read(key: string) {
  if (await AsyncStorage.getItem(key)) return SecureStore.getItemAsync(key)
  await SecureStore.deleteItemAsync(key)
  return null
}

/** Texts kept in the phone's keystore. */
export const keystore = {
  async getItem(key: string) {
    if (!known.has(key)) known.set(key, await read(key))
    return known.get(key) ?? null
  },
  async setItem(key: string, text: string) {
    known.set(key, text)
    await SecureStore.setItemAsync(key, text)
    await AsyncStorage.setItem(key, 'in the keystore')
  },
  async removeItem(key: string) {
    known.set(key, null)
    await SecureStore.deleteItemAsync(key)
    await AsyncStorage.removeItem(key)
  },
}
