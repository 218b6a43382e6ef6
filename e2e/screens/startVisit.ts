import type {Browser, Request} from '@playwright/test'
import {Code} from '@/core/reply'
import {tabNames} from '@/screens/routes'
import {sessions} from '@/server/accounts/records'
import type {Platform} from '@/server/platform'
import {openRoute, signIn} from '../walk'
import {faultsOf} from './faultsOf'
import type {Opening, Visitor} from './openings'

/** So long after the last answer, a screen has drawn what came. */
const pause = 150
/** How long a screen may look wrong once nothing loads any more. */
const patience = 8000
/** How long it may load at all. */
const longest = 60_000

export type Stop = Opening & {route: string}

export type Visit = Awaited<ReturnType<typeof startVisit>>

/** Starts the app for somebody who opens one screen after the other. */
export async function startVisit(browser: Browser, platform: Platform, visitor: Visitor) {
  const {world} = platform
  const page = await browser.newPage()
  page.setDefaultTimeout(patience)
  const tabBar = page.getByRole('tab', {name: '首页'})
  const login = visitor === '游客' ? undefined : visitor
  await signIn(page, world, login, `visit ${sessions(world).size}`)

  /** What has gone wrong, and nobody has been told yet. */
  const heard: string[] = []
  let underWay = 0
  let lastNews = 0
  const hearOf = async (request: Request) => {
    const fault = await faultOf(request, !login).catch(() => undefined)
    if (fault) heard.push(fault)
    underWay -= 1
    lastNews = Date.now()
  }
  page.on('request', () => (underWay += 1))
  page.on('requestfinished', hearOf)
  page.on('requestfailed', hearOf)
  page.on('pageerror', ({message}) => heard.push(`breaks: ${message}`))
  page.on('console', message => {
    const [text] = message.text().split('\n')
    // What could not be loaded is told above, by its name.
    if (message.type() !== 'error' || text.startsWith('Failed to load resource')) return
    heard.push(`logs an error: ${text}`)
  })

  async function quiet() {
    const start = Date.now()
    while (Date.now() - start < longest) {
      await page.waitForTimeout(50)
      if (underWay === 0 && Date.now() - Math.max(start, lastNews) > pause) return
    }
  }

  /** Waits until nothing loads any more, and tells what is wrong then. */
  async function settle(): Promise<string[]> {
    const start = Date.now()
    for (;;) {
      await quiet()
      const faults = await faultsOf(page)
      const isLasting = Date.now() - Math.max(start, lastNews) > patience
      const isEndless = Date.now() - start > longest
      if (faults.length === 0 || isLasting || isEndless) return [...faults, ...heard.splice(0)]
    }
  }

  /** Whether the next screen can be opened from here; else the app starts anew. */
  let isAtTabs = false
  async function start() {
    await page.goto('/', {timeout: longest})
    await tabBar.waitFor({timeout: longest})
    await quiet()
  }

  return {
    page,
    settle,
    /** Opens a screen and tells what is wrong with it. */
    async open({route, params, way, act}: Stop): Promise<string[]> {
      const faults: string[] = []
      try {
        if (!isAtTabs) await start()
        isAtTabs = false
        const record = typeof params === 'function' ? params(world) : params
        await (way ? way(page) : openRoute(page, route, record))
        if (!isTab(route)) await tabBar.waitFor({state: 'hidden'})
        faults.push(...(await settle()))
        if (!act) return faults
        await act(page)
        return [...faults, ...(await settle())]
      } catch (error) {
        return [...faults, `does not do what its line says: ${(error as Error).message}`]
      }
    },
    /** Leaves the screen as its user would, and tells whether that is possible. */
    async close({route, way, act, wayBack = '返回'}: Stop): Promise<string[]> {
      // Tabs have no way back; elsewhere another screen lies below, or a dialog above.
      if (isTab(route) || way || act) return []
      try {
        await page.getByRole('button', {name: wayBack, exact: true}).last().click()
        await tabBar.waitFor()
        isAtTabs = true
        return heard.splice(0)
      } catch {
        return ['has no way back']
      }
    },
  }
}

const isTab = (route: string) => tabNames.includes(route as never)

async function faultOf(request: Request, isGuest: boolean): Promise<string | undefined> {
  const {pathname} = new URL(request.url())
  const response = await request.response()
  if (!response) {
    // The app itself ends what it no longer needs.
    const isEnded = request.failure()?.errorText === 'net::ERR_ABORTED'
    return isEnded ? undefined : `can't load ${pathname}`
  }
  if (response.status() >= 400) return `gets ${response.status()} from ${pathname}`
  if (!pathname.startsWith('/api/')) return undefined
  const {code, msg} = (await response.json()) as {code?: number; msg?: string}
  // What another provider answers has no code.
  const isExpected =
    code === undefined || code === Code.ok || (isGuest && code === Code.notLoggedIn)
  return isExpected ? undefined : `is refused by ${pathname}: ${msg}`
}
