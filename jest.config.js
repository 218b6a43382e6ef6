const preset = require('jest-expo/ios/jest-preset')

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '/dist-'],
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  // The toolkit ships untranslated modules, too.
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', '(?!(@bang88|@ant-design|'),
  ),
}
