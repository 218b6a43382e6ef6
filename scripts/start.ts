import {spawn} from 'node:child_process'
import {createServer} from 'node:net'
import {networkInterfaces} from 'node:os'
import {version} from 'expo/package.json'
import {samplePhones, sampleSmsCode} from '@/server/accounts/samples'

/** Starts the local server and the app with hot reloading: both stop together. */
async function start() {
  const [appPort, platformPort] = [await freePort(8081), await freePort(8090, '127.0.0.1')]
  const env = {
    ...process.env,
    PLATFORM_PORT: String(platformPort),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  }
  const options = {env, stdio: 'inherit'} as const
  const node = process.execPath
  const tsx = require.resolve('tsx/cli')
  const expo = require.resolve('expo/bin/cli')
  const children = [
    spawn(node, [tsx, 'watch', '--clear-screen=false', 'server/main.ts'], options),
    spawn(node, [expo, 'start', '--port', String(appPort)], options),
  ]
  const stop = () => children.forEach(child => child.kill())
  for (const child of children) child.on('exit', stop)
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop)

  const accounts = Object.entries(samplePhones).map(([role, phone]) => `  ${phone}  ${role}`)
  console.log(`
筵络通

  应用      http://localhost:${appPort}
  平台后台  http://localhost:${appPort}/desk

示例账号（点“获取短信验证码”后，验证码都是 ${sampleSmsCode}；每个浏览器标签页可各登录一个）
${accounts.join('\n')}

手机上打开：手机与电脑连同一网络，用 Expo Go 打开 exp://${lanAddress()}:${appPort}
  须用支持 SDK ${parseInt(version)} 的 Expo Go：https://expo.dev/go（应用商店里的版本可能不同）
`)
}

/** Windows and macOS count a port as free that is taken for another address: ask for the server's. */
function freePort(wanted: number, host?: string): Promise<number> {
  return new Promise(resolve => {
    const probe = createServer()
    probe.once('error', () => resolve(freePort(wanted + 1, host)))
    probe.listen(wanted, host, () => probe.close(() => resolve(wanted)))
  })
}

function lanAddress(): string {
  const addresses = Object.values(networkInterfaces()).flat()
  return addresses.find(net => net?.family === 'IPv4' && !net.internal)?.address ?? 'localhost'
}

void start()
