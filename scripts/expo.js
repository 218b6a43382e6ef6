// Runs Expo's command line without asking anything of the network or of the person.
const {spawnSync} = require('child_process')

const env = {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'}
const command = [require.resolve('expo/bin/cli'), ...process.argv.slice(2)]
process.exit(spawnSync(process.execPath, command, {env, stdio: 'inherit'}).status ?? 1)
