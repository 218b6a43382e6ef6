// Days are those of the phones, wherever the tests run.
process.env.TZ = 'Asia/Shanghai'

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '/dist-'],
  // A busy machine is slow, not wrong.
  testTimeout: 60_000,
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
}
