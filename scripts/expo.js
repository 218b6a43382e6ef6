// Runs Expo's command line without asking anything of the network or of the person.
const {spawnSync} = require('child_process')

const env = {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'}
const command = [require.resolve('expo/bin/cli'), ...process.argv.slice(2)]
// On Linux, what compiles the phones' bundles runs on x64 only: elsewhere they stay JavaScript.
if (process.platform === 'linux' && process.arch !== 'x64') command.push('--no-bytecode')
process.exit(spawnSync(process.execPath, command, {env, stdio: 'inherit'}).status ?? 1)
