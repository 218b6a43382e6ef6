import {type Browser, chromium, type Page} from '@playwright/test'
import {spawnSync} from 'node:child_process'
import {readdirSync, readFileSync, statSync} from 'node:fs'
import path from 'node:path'
import {gzipSync} from 'node:zlib'
import {startPlatform} from '@/server/platform'

const starts = 15
const slowdown = 4

/** Builds the browser app around another root component than the app's own. */
function build(name: string, root?: string): string {
  const folder = `dist-bench/${name}`
  const env = {...process.env, APP_ROOT: root ? path.resolve(root) : ''}
  const command = ['scripts/expo.js', 'export', '-p', 'web', '--output-dir', folder]
  const {status, stderr} = spawnSync(process.execPath, command, {env, encoding: 'utf8'})
  if (status !== 0) throw new Error(stderr)
  return folder
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!

async function openSlowly(browser: Browser, url: string): Promise<Page> {
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true})
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: slowdown})
  await devtools.send('Page.enable')
  await devtools.send('Page.setLifecycleEventsEnabled', {enabled: true})
  const hasPicture = new Promise<void>(resolve =>
    devtools.on('Page.lifecycleEvent', ({name}) => name === 'firstContentfulPaint' && resolve()),
  )
  await page.goto(url)
  await hasPicture
  return page
}

/** Milliseconds until something shows. Whoever asks the page before that makes it later. */
async function firstPicture(browser: Browser, url: string): Promise<number> {
  const page = await openSlowly(browser, url)
  const time = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
  )
  await page.context().close()
  return time
}

/** Scrolls for three seconds: the rows that were mounted at most, and the slow frames. */
async function scroll(browser: Browser, url: string, list: 'full' | 'catalogue' | 'empty') {
  const page = await openSlowly(browser, url)
  await page.getByText(list).click()
  const longList = await page.waitForFunction(() =>
    [...document.querySelectorAll('*')].find(
      part =>
        part.scrollHeight > 2 * part.clientHeight && getComputedStyle(part).overflowY === 'auto',
    ),
  )
  const result = await longList.evaluate(async list => {
    const scroller = list!
    const frames: number[] = []
    let rows = 0
    let last = performance.now()
    for (const end = last + 3000; last < end; ) {
      scroller.scrollTop += 40
      const now = await new Promise<number>(resolve => requestAnimationFrame(resolve))
      frames.push(now - last)
      last = now
      rows = Math.max(rows, document.querySelectorAll('[data-testid=row]').length)
    }
    frames.sort((a, b) => a - b)
    return {rows, frame: frames[Math.floor(frames.length * 0.95)]!}
  })
  await page.context().close()
  return result
}

function filesIn(folder: string): string[] {
  return readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .map(file => path.join(folder, file))
    .filter(file => statSync(file).isFile())
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`

async function bench() {
  const folders = {
    app: build('app'),
    empty: build('empty', 'scripts/bench/Empty.tsx'),
    eager: build('eager', 'scripts/bench/Eager.tsx'),
    lists: build('lists', 'scripts/bench/Lists.tsx'),
  }
  const {default: config} = await import('../playwright.config.mjs')
  const browser = await chromium.launch(config.use!.launchOptions)

  const times = {app: [] as number[], empty: [] as number[], eager: [] as number[]}
  const platforms = await Promise.all(
    Object.entries(folders).map(async ([name, appFolder]) => {
      const platform = await startPlatform({appFolder})
      return [name, platform] as const
    }),
  )
  const urls = Object.fromEntries(platforms.map(([name, {url}]) => [name, url]))
  // In turns, so that whatever else the machine does falls on all alike.
  for (let i = 0; i < starts; i++) {
    for (const name of ['app', 'empty', 'eager'] as const) {
      times[name].push(await firstPicture(browser, urls[name]!))
    }
  }
  const [app, empty, eager] = [median(times.app), median(times.empty), median(times.eager)]
  console.log(`first picture: ${(app / empty).toFixed(2)} × an empty app (${app.toFixed(0)} ms)`)
  console.log(`  with all screens loaded at start: ${(eager / empty).toFixed(2)} ×`)

  const full = await scroll(browser, urls.lists!, 'full')
  const catalogue = await scroll(browser, urls.lists!, 'catalogue')
  const bare = await scroll(browser, urls.lists!, 'empty')
  for (const [name, {rows, frame}] of Object.entries({
    'list of 2000 rows': full,
    'catalogue of 500 products': catalogue,
  })) {
    console.log(`${name}: ${rows} rows mounted at most`)
    console.log(
      `  frame time, 95th percentile: ${(frame / bare.frame).toFixed(2)} × an empty scroll`,
    )
  }

  await browser.close()
  await Promise.all(platforms.map(([, {stop}]) => stop()))

  const script = filesIn(folders.app).find(file => file.endsWith('.js'))!
  const zipped = gzipSync(readFileSync(script)).length
  console.log(`browser bundle: ${megabytes(statSync(script).size)}, ${megabytes(zipped)} zipped`)
  spawnSync('npm run bundles', {shell: true, stdio: 'ignore'})
  for (const file of filesIn('dist-phones').filter(name => name.endsWith('.hbc'))) {
    console.log(
      `${file.includes('android') ? 'Android' : 'iOS'} bundle: ${megabytes(statSync(file).size)}`,
    )
  }
}

void bench()
