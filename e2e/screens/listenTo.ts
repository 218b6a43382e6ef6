import type {Page, Request} from '@playwright/test'
import {Code} from '@/core/reply'

/** So long after the last answer, a screen has drawn what came. */
const pause = 150
const longest = 60_000

/** Follows what a page loads and logs. A guest may be told to sign in. */
export function listenTo(page: Page, isGuest: boolean) {
  const faults: string[] = []
  let underWay = 0
  let lastAnswer = 0
  const end = async (request: Request) => {
    const fault = await faultOf(request, isGuest).catch(() => undefined)
    if (fault) faults.push(fault)
    underWay -= 1
    lastAnswer = Date.now()
  }
  page.on('request', () => (underWay += 1))
  page.on('requestfinished', end)
  page.on('requestfailed', end)
  page.on('pageerror', ({message}) => faults.push(`breaks: ${message}`))
  page.on('console', message => {
    const [text] = message.text().split('\n')
    // What could not be loaded is told above, by its name.
    if (message.type() !== 'error' || text.startsWith('Failed to load resource')) return
    faults.push(`logs an error: ${text}`)
  })

  return {
    /** Waits until nothing loads any more. */
    async quiet() {
      const start = Date.now()
      while (Date.now() - start < longest) {
        await page.waitForTimeout(50)
        if (underWay === 0 && Date.now() - Math.max(start, lastAnswer) > pause) return
      }
    },
    /** What has gone wrong since the last time. */
    news: () => faults.splice(0),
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
  // What another provider answers has no code.
  const {code = Code.ok, msg} = (await response.json()) as {code?: number; msg?: string}
  const isFine = code === Code.ok || (isGuest && code === Code.notLoggedIn)
  return isFine ? undefined : `is refused by ${pathname}: ${msg}`
}
