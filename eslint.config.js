const {defineConfig} = require('eslint/config')
const expo = require('eslint-config-expo/flat')

const deadInBrowsers = {
  group: ['react-native'],
  importNames: ['Alert', 'Button', 'Modal', 'RefreshControl', 'Switch'],
  message: 'Use core/dialogs and components/: these do nothing in a browser or look foreign.',
}
const neighbours = {
  regex: '^\\.\\./(?!(\\.\\./)*routes$)',
  message: 'No screen folder imports another: what two of them need moves to parts/.',
}

/** Imports go one way, app → screens → parts → components → core: what a folder may not import. */
const closed = {
  core: ['api', 'models', 'components', 'parts', 'screens', 'app', 'server'],
  api: ['models', 'components', 'parts', 'screens', 'app', 'server'],
  models: ['components', 'parts', 'screens', 'app', 'server'],
  components: ['api', 'models', 'parts', 'screens', 'app', 'server'],
  parts: ['screens', 'app', 'server'],
  screens: ['screens', 'app', 'server'],
  app: ['server'],
  server: ['models', 'components', 'parts', 'screens', 'app', 'core/device'],
}
const more = {parts: [deadInBrowsers], screens: [deadInBrowsers, neighbours]}

const oneWay = Object.entries(closed).map(([folder, others]) => {
  const regex = `^(@|\\.\\.(/\\.\\.)*)/(${others.join('|')})(/|$)`
  const patterns = [
    {regex, message: 'Imports go one way: see the README.'},
    ...(more[folder] ?? []),
  ]
  return {
    files: [`${folder}/**`],
    rules: {'no-restricted-imports': ['error', {patterns}]},
  }
})

module.exports = defineConfig([
  {ignores: ['dist-*/**', 'android/**', 'ios/**', 'test-results/**']},
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-require-imports': 'off', // screens and assets are required lazily
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      'react-hooks/set-state-in-effect': 'off', // screens load their data when they open
      'import/no-named-as-default-member': 'off',
      eqeqeq: ['error', 'always', {null: 'ignore'}],
    },
  },
  {
    files: ['*.js', 'scripts/**', 'server/**'],
    languageOptions: {globals: {__dirname: 'readonly', jest: 'readonly'}},
  },
  // A walk's fixtures hand their value to a function called `use`, and some need no other fixture.
  {files: ['e2e/**'], rules: {'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off'}},
  ...oneWay,
])
