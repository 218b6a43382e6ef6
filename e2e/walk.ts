import {test as base, type Page} from '@playwright/test'
import type {Phone} from '@/core/device/phone'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {answerPicture} from '@/server/pictures'
import {type Platform, startPlatform} from '@/server/platform'
import type {World} from '@/server/world'

export type Login = keyof typeof samplePhones

export interface Walk {
  /** A platform with fresh data, for this walk alone. */
  platform: Platform
  /** The services of the phone as they are when the app starts. */
  phone: Partial<Phone>
  /** Who has agreed to the terms and is signed in when the app starts. */
  login: Login | undefined
  /** One more phone, signed in, with a screen open if one is named. It is put away with its walk. */
  callPhone: (login?: Login, route?: string) => Promise<Page>
}

/** A walk through the running app, as its user would do it. */
export const test = base.extend<Walk>({
  phone: [{}, {option: true}],
  login: [undefined, {option: true}],
  platform: async ({}, use) => {
    const platform = await startPlatform({
      appFolder: process.env.APP_FOLDER ?? 'dist-web',
      // No phone's line answers at once, and nothing in a walk may rest on that.
      latency: Number(process.env.LATENCY ?? 100),
    })
    await use(platform)
    await platform.stop()
  },
  baseURL: async ({platform}, use) => use(platform.url),
  page: async ({page, phone, login, platform: {world}}, use) => {
    if (login) await signIn(page, world, login)
    await page.addInitScript(wishes => {
      if (wishes.os) sessionStorage.setItem('phone.os', wishes.os)
      Object.assign(globalThis, {phone: wishes})
    }, phone)
    await awaitPauses(page)
    await use(page)
  },
  callPhone: async ({browser, platform: {world}}, use) => {
    const phones: Page[] = []
    await use(async (login, route) => {
      const page = await browser.newPage()
      // Several may be called at once: each has a session of its own.
      const token = `phone ${phones.push(page)}`
      await awaitPauses(page)
      await signIn(page, world, login, token)
      if (route) {
        await page.goto('/')
        await openRoute(page, route)
      }
      return page
    })
    for (const page of phones) await page.close()
  },
})

/**
 * Nobody presses while taps pause. A press that is tried again scrolls what it is about to and fro,
 * and then hits something else.
 */
const awaitPauses = (page: Page) =>
  page.addLocatorHandler(page.getByTestId('tap-pause'), async () => {})

/** From its next start on, the app in this page belongs to somebody who has agreed to the terms. */
export async function signIn(page: Page, world: World, login?: Login, token = 'walk') {
  if (login) sessions(world).set(token, accountOf(world, samplePhones[login])!)
  await page.addInitScript(session => {
    // The frames with the server's own pages have no storage.
    if (self !== top) return
    localStorage.setItem('agreeUserLicenseV6100', 'agree')
    if (session) sessionStorage.setItem('token', session)
  }, login && token)
}

export {expect} from '@playwright/test'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter(visible)

export const field = (page: Page, name: string) =>
  page.getByLabel(name, {exact: true}).filter(visible)

export const texts = (page: Page, words: string | RegExp) =>
  page.getByText(words, {exact: true}).filter(visible)

/** The one that lies on top. */
export const text = (page: Page, words: string | RegExp) => texts(page, words).last()

/** Some messages are gone sooner than one looks for them: it listens from the moment it is called. */
export const hear = (page: Page, words: string) =>
  page.waitForFunction(said => document.body.textContent.includes(said), words)

/** Presses buttons one after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).last().click()
}

/** What the app handed to a service outside it, in order. */
export const handedTo = (page: Page, service: string) =>
  page.evaluate(name => {
    const {record} = (globalThis as unknown as {phone: Phone}).phone
    return record.filter(entry => entry.service === name)
  }, service)

/** The form bodies that go out to a path from now on. */
export function formsTo(page: Page, path: string) {
  const forms: Record<string, string>[] = []
  page.on('request', request => {
    if (new URL(request.url()).pathname !== `/api${path}`) return
    forms.push(Object.fromEntries(new URLSearchParams(request.postData() ?? '')))
  })
  return forms
}

/**
 * Presses buttons, and nobody hears what has become of what that sends to a path: the answer is lost,
 * and so is the next one from `list`, where the app looks for it.
 */
export async function loseTrace(
  page: Page,
  failNext: Platform['failNext'],
  path: string,
  list: string,
  ...names: string[]
) {
  failNext(path, 'lose')
  const isSent = page.waitForRequest(`**/api${path}*`)
  await press(page, ...names)
  await isSent
  failNext(list, 'drop')
}

/** Lets no request to a path through until the returned function is called: a slow line. */
export async function holdBack(page: Page, path: string) {
  let letThrough = () => {}
  const isHeld = new Promise<void>(resolve => (letThrough = resolve))
  await page.route(`**/api${path}*`, async route => {
    await isHeld
    await route.continue()
  })
  return letThrough
}

/** Opens a route that no screen links to, once the app stands. */
export async function openRoute(page: Page, name: string, params?: object) {
  await page.locator('[role=tab]').first().waitFor({state: 'attached'})
  await page.evaluate(
    ([route, record]) =>
      (globalThis as unknown as {phone: Phone}).phone.open(route as string, record as object),
    [name, params] as const,
  )
}

/** Answers the sheet that asks where a photo comes from. */
export async function pickPhoto(
  page: Page,
  picture: string,
  way: '拍照' | '从相册选择' = '从相册选择',
) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByText(way, {exact: true}).last().click()
  const buffer = Buffer.from(await answerPicture(picture, false))
  await (await chooser).setFiles({name: '照片.png', mimeType: 'image/png', buffer})
}

/** Leaves the screen that has just opened over the tabs by itself, as a store's workbench does. */
export async function closeTop(page: Page) {
  await page.locator('[role=tab]').first().waitFor({state: 'hidden'})
  await page.goBack()
}

type Spot = [x: number, y: number]

/** Draws what lies below the finger along. Unlike a click, the mouse has to wait by itself. */
export async function draw(page: Page, from: Spot, to: Spot) {
  // Taps pause while a screen opens.
  await page.waitForTimeout(500)
  await page.mouse.move(...from)
  await page.mouse.down()
  await page.mouse.move(...to, {steps: 10})
  // A finger that rests first throws nothing.
  await page.waitForTimeout(200)
  await page.mouse.up()
}
