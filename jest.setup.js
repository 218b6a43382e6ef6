jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

// As in the app's bundles: nothing here uses it.
jest.mock('react-native-reanimated', () => ({}))
