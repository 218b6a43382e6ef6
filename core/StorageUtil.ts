import AsyncStorage from '@react-native-async-storage/async-storage'
import {keystore} from './device/keystore'

type Key =
  | 'token'
  | 'agreeUserLicenseV6100'
  | 'isRejectLocationReq'
  | 'NotificatonSwitch'
  | 'histortlist'

const shelf = (key: Key) => (key === 'token' ? keystore : AsyncStorage)

let last: Promise<unknown> = Promise.resolve()

/**
 * Runs a storage operation after all that were started before it, so that a request sent right
 * after a login has begun to write "token" already reads the new one.
 */
function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const result = last.then(operation)
  last = result.catch(() => {})
  return result
}

const read = (key: Key) => shelf(key).getItem(key)
const write = (key: Key, text: string) => shelf(key).setItem(key, text)

async function readJson(key: Key): Promise<unknown> {
  try {
    return JSON.parse((await read(key)) || 'null')
  } catch {
    return null
  }
}

/** What must survive a restart. Reads never fail: what can't be read is absent. */
export const StorageUtil = {
  get: (key: Key) => inTurn(() => readJson(key)),
  getString: (key: Key) => inTurn(() => read(key).catch(() => null)),
  save: (key: Key, value: unknown) => inTurn(() => write(key, JSON.stringify(value))),
  saveString: (key: Key, text: string) => inTurn(() => write(key, text)),
  saveStringWithCallback: (key: Key, text: string, callback: () => void) =>
    inTurn(() => write(key, text)).then(callback),
  /** Lays a record's fields over the stored ones; a text replaces what is there. */
  update: (key: Key, value: string | object) =>
    inTurn(async () => {
      const next =
        typeof value === 'string' ? value : {...((await readJson(key)) as object), ...value}
      await write(key, JSON.stringify(next))
    }),
  /** Removes the key; given a text, only while that is what it holds. */
  delete: (key: Key, text?: string) =>
    inTurn(async () => {
      if (text === undefined || (await read(key)) === text) await shelf(key).removeItem(key)
    }),
  clear: () =>
    inTurn(async () => {
      await keystore.removeItem('token')
      await AsyncStorage.clear()
    }),
}
