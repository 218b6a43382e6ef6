import * as SecureStore from 'expo-secure-store'
import {keystore} from './keystore'

jest.unmock('./keystore')
jest.mock('expo-secure-store')

test('a phone whose keystore fails keeps its session until the app ends', async () => {
  jest.mocked(SecureStore.setItemAsync).mockRejectedValue(new Error('no key'))
  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('no key'))
  await expect(keystore.setItem('token', 'abc')).rejects.toThrow()
  expect(await keystore.getItem('token')).toBe('abc')
  await keystore.removeItem('token')
  expect(await keystore.getItem('token')).toBeNull()
})
