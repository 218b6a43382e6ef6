const {testTimeout, setupFiles, ...base} = require('./jest.config')

/** Both systems' phones: they use the files in whose place a browser takes the `.web` twins. */
module.exports = {
  testTimeout,
  silent: true,
  projects: ['ios', 'android'].map(os => ({
    ...base,
    displayName: os,
    preset: `jest-expo/${os}`,
    testMatch: ['**/*.phone.tsx'],
    transformIgnorePatterns: [
      '/node_modules/(?!@?(react-native|react-navigation|expo|shopify/flash-list))',
      '/babel-preset/', // what transforms can't transform itself
    ],
    setupFiles: [...setupFiles, '@shopify/flash-list/jestSetup'],
  })),
}
