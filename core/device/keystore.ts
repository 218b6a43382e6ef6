import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'

/**
 * Texts kept in the phone's keystore. An iPhone's keystore outlives the app, so each entry has a
 * mark in the ordinary storage, which doesn't: an entry without its mark is a former
 * installation's, and is thrown away.
 */
export const keystore = {
  async getItem(key: string) {
    if (await AsyncStorage.getItem(key)) return SecureStore.getItemAsync(key)
    await SecureStore.deleteItemAsync(key)
    return null
  },
  async setItem(key: string, text: string) {
    await SecureStore.setItemAsync(key, text)
    await AsyncStorage.setItem(key, 'in the keystore')
  },
  async removeItem(key: string) {
    await SecureStore.deleteItemAsync(key)
    await AsyncStorage.removeItem(key)
  },
}
