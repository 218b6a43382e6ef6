import {tabNames} from '@/screens/routes'
import {openRoute, type Walk} from '../walk'
import {faultsOf} from './faultsOf'
import {listenTo} from './listenTo'
import type {Opening, Visitor} from './openings'

/** How long a screen may look wrong once nothing loads any more, or let a tap wait. */
const patience = 10_000

export type Stop = Opening & {route: string}

export type Visit = Awaited<ReturnType<typeof startVisit>>

const isTab = (route: string) => tabNames.includes(route as never)

/** The app of somebody who opens one screen after the other. */
export async function startVisit(
  {callPhone, platform: {world}}: Pick<Walk, 'callPhone' | 'platform'>,
  visitor: Visitor,
) {
  const login = visitor === '游客' ? undefined : visitor
  const page = await callPhone(login)
  page.setDefaultTimeout(patience)
  const {quiet, news} = listenTo(page, !login)
  const tabBar = page.getByRole('tab', {name: '首页'})

  /** Whether the next screen can be opened from here; else the app starts anew. */
  let isAtTabs = false
  async function start() {
    await page.goto('/', {timeout: 60_000})
    await tabBar.waitFor({timeout: 60_000})
    await quiet()
  }

  /** Waits until the screen has loaded, and tells what is wrong with it. */
  async function settle(): Promise<string[]> {
    await quiet()
    const start = Date.now()
    let faults = await faultsOf(page)
    while (faults.length > 0 && Date.now() - start < patience) {
      await quiet()
      faults = await faultsOf(page)
    }
    return [...faults, ...news()]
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
        if (wayBack === null) await page.goBack()
        else await page.getByRole('button', {name: wayBack, exact: true}).last().click()
        await tabBar.waitFor()
        isAtTabs = true
        return news()
      } catch {
        return ['has no way back']
      }
    },
  }
}
