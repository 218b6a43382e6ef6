import {defineConfig} from '@playwright/test'
import {existsSync, mkdirSync, writeFileSync} from 'node:fs'
import path from 'node:path'

// The platform runs beside the walks: its days are those of the phones, at every hour.
process.env.TZ = 'Asia/Shanghai'

/** The browser of `CHROMIUM`, else the one that npm brought, with its own Chinese font. */
async function findBrowser(): Promise<string> {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  process.env.FONTCONFIG_FILE = fontConfig()
  const {default: chromium} = await import('@sparticuz/chromium')
  return chromium.executablePath()
}

function fontConfig(): string {
  const file = path.resolve('node_modules/.cache/fonts.conf')
  if (existsSync(file)) return file
  const fonts = path.resolve('node_modules/@expo-google-fonts/noto-sans-sc')
  mkdirSync(path.dirname(file), {recursive: true})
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
      executablePath: await findBrowser(),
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
