import AsyncStorage from '@react-native-async-storage/async-storage'

/** A browser has no keystore: its local storage serves. */
export const keystore = AsyncStorage
