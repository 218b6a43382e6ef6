const fs = require('fs')
const path = require('path')
const {defineConfig} = require('eslint/config')
const expo = require('eslint-config-expo/flat')

/** What each folder may not import: imports go one way, app → screens → parts → components → core. */
const closed = {
  core: ['api', 'models', 'components', 'parts', 'screens', 'app', 'server'],
  api: ['models', 'components', 'parts', 'screens', 'app', 'server'],
  models: ['components', 'parts', 'screens', 'app', 'server'],
  components: ['api', 'models', 'parts', 'screens', 'app', 'server'],
  parts: ['screens', 'app', 'server'],
  screens: ['app', 'server'],
  app: ['server'],
  server: ['models', 'components', 'parts', 'screens', 'app', 'core/device'],
}

const restrict = (folder, others, more = []) => {
  const group = others.flatMap(other => [`@/${other}`, `@/${other}/**`])
  const oneWay = {group, message: 'Imports go one way: see the README.'}
  return {
    files: [`${folder}/**`],
    rules: {'no-restricted-imports': ['error', {patterns: [oneWay, ...more]}]},
  }
}

/** Every folder that holds screens: "account", "agent/reserve", … */
const screenFolders = fs
  .readdirSync('screens', {withFileTypes: true, recursive: true})
  .filter(entry => entry.isFile() && entry.name.endsWith('.tsx'))
  .map(entry => path.relative('screens', entry.parentPath))
const areas = [...new Set(screenFolders)].filter(Boolean)

const toolkit = {
  group: ['@ant-design/react-native', '@ant-design/react-native/**'],
  message: 'Screens use the widgets of components/ and the dialogs of core/.',
}
const deadInBrowsers = {
  group: ['react-native'],
  importNames: ['Alert', 'RefreshControl', 'Button', 'Switch'],
  message: 'Use core/dialogs and components/: these do nothing in a browser or look foreign.',
}

module.exports = defineConfig([
  {ignores: ['dist-*/**', 'android/**', 'ios/**', 'test-results/**']},
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-require-imports': 'off', // screens and assets are required lazily
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_'},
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
  ...Object.entries(closed).map(([folder, others]) => restrict(folder, others)),
  ...areas.map(area =>
    restrict(
      `screens/${area}`,
      [
        ...closed.screens,
        ...areas.filter(other => other !== area).map(other => `screens/${other}`),
      ],
      [toolkit, deadInBrowsers],
    ),
  ),
])
