module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '/dist-'],
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
}
