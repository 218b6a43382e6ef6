jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('./core/device/keystore', () => ({
  keystore: require('@react-native-async-storage/async-storage'),
}))

// A message fades after two seconds: once its tests are over, nobody waits for that.
const begin = global.setTimeout
global.setTimeout = (...args) => {
  const timer = begin(...args)
  timer.unref?.()
  return timer
}
