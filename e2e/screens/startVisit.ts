import type {Browser, Request} from '@playwright/test'
import {Code} from '@/core/reply'
import {tabNames} from '@/screens/routes'
import {sessions} from '@/server/accounts/records'
import type {Platform} from '@/server/platform'
import {openRoute, signIn} from '../walk'
import {faultsOf} from './faultsOf'
import type {Opening, Visitor} from './openings'

/** How long a screen may look wrong once nothing loads any more. */
const patience = 8000
/** How long it may load at all. */
const longest = 60_000

export type Visit = Awaited<ReturnType<typeof startVisit>>

/** Starts the app for somebody who opens one screen after the other. */
export async function startVisit(browser: Browser, platform: Platform, visitor: Visitor) {
  const {world} = platform
  const page = await browser.newPage()
  const tabBar = page.getByRole('tab', {name: '首页'})
  const login = visitor === '游客' ? undefined : visitor
  await signIn(page, world, login, `visit ${sessions(world).size}`)

  /** What has gone wrong since the last screen was opened. */
  let heard: string[] = []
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
    if (message.type() === 'error') heard.push(`logs an error: ${message.text()}`)
  })

  async function start() {
    await page.goto('/')
    await tabBar.waitFor()
  }

  /** Waits until nothing loads any more; what is wrong then, or still wrong after a long while. */
  async function settle(): Promise<string[]> {
    const start = Date.now()
    for (;;) {
      const faults = await faultsOf(page)
      const calm = Date.now() - Math.max(start, lastNews)
      const isSettled = underWay === 0 && calm > (faults.length > 0 ? patience : 150)
      if (isSettled || Date.now() - start > longest) return faults
      await page.waitForTimeout(50)
    }
  }

  await start()
  return {
    page,
    settle,
    /** Opens a screen and tells what is wrong with it. */
    async open({route, params, way, then}: Opening & {route: string}): Promise<string[]> {
      heard = []
      const record = typeof params === 'function' ? params(world) : params
      await (way ? way(page) : openRoute(page, route, record))
      if (!tabNames.includes(route as never)) await tabBar.waitFor({state: 'hidden'})
      const faults = await settle()
      if (then) {
        await then(page)
        faults.push(...(await settle()))
      }
      return [...new Set([...faults, ...heard])]
    },
    /** Leaves the screen as its user would, and tells whether that is possible. */
    async close({route, way, then, wayBack = '返回'}: Opening & {route: string}) {
      if (tabNames.includes(route as never)) return []
      // Another screen lies below, or a dialog above.
      if (way || then) {
        await start()
        return []
      }
      try {
        const button = page.getByRole('button', {name: wayBack, exact: true})
        await button.last().click({timeout: patience})
        await tabBar.waitFor({timeout: patience})
        return []
      } catch {
        await start()
        return ['has no way back']
      }
    },
  }
}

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
  const {code, msg} = (await response.json()) as {code: number; msg: string}
  const isExpected = code === Code.ok || (isGuest && code === Code.notLoggedIn)
  return isExpected ? undefined : `is refused by ${pathname}: ${msg}`
}
