import {chromium, defineConfig} from '@playwright/test'
import {spawnSync} from 'node:child_process'
import {existsSync, mkdirSync, writeFileSync} from 'node:fs'
import path from 'node:path'

const cache = path.resolve('node_modules/.cache/browser')
mkdirSync(cache, {recursive: true})

// The platform runs beside the walks: its days are those of the phones, at every hour.
process.env.TZ = 'Asia/Shanghai'
process.env.FONTCONFIG_FILE = fontConfig()
// Found once: the workers know it from here.
process.env.CHROMIUM ||= await findBrowser()

/** The browser that npm brought. It runs on most Linux machines; others download Playwright's once. */
async function findBrowser(): Promise<string> {
  if (process.platform === 'linux' && process.arch === 'x64') return unpackBrowser()
  const browser = chromium.executablePath()
  if (!existsSync(browser)) {
    spawnSync('npx playwright install --no-shell chromium', {shell: true, stdio: 'inherit'})
  }
  return browser
}

async function unpackBrowser(): Promise<string> {
  const {TMPDIR = '/tmp'} = process.env
  const {default: packed} = await import('@sparticuz/chromium')
  process.env.TMPDIR = cache
  // Its libraries, too, which it unpacks for this one cloud only: a bare machine lacks them.
  process.env.AWS_LAMBDA_JS_RUNTIME = 'nodejs20.x'
  const browser = await packed.executablePath()
  process.env.TMPDIR = TMPDIR
  if (spawnSync(browser, ['--version']).status !== 0) {
    process.env.LD_LIBRARY_PATH = path.join(cache, 'al2023/lib')
  }
  return browser
}

/** Chinese letters for a machine that has none. */
function fontConfig(): string {
  const file = path.join(cache, 'fonts.conf')
  if (existsSync(file)) return file
  const fonts = path.resolve('node_modules/@expo-google-fonts/noto-sans-sc')
  writeFileSync(
    file,
    `<?xml version="1.0"?><!DOCTYPE fontconfig SYSTEM "fonts.dtd"><fontconfig>
      <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
      <dir>${fonts}/400Regular</dir><dir>${fonts}/700Bold</dir>
      <cachedir prefix="xdg">fontconfig</cachedir>
    </fontconfig>`,
  )
  return file
}

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A busy machine is slow, not wrong.
  timeout: 90_000,
  retries: 2,
  expect: {timeout: 15_000},
  use: {
    viewport: {width: Number(process.env.WIDTH ?? 375), height: 812},
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        // A build for another server must not order there.
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1',
      ],
    },
  },
})
