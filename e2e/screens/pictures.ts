import type {Browser, Page} from '@playwright/test'
import {mkdirSync} from 'node:fs'
import path from 'node:path'
import type {Visit} from './startVisit'

const folder = 'test-results/pictures'

export interface Picture {
  name: string
  png: Buffer
}

/** Keeps what shows first, then a window's height further down, then the end: as far as there is. */
export async function takePictures({page, settle}: Visit, area: string, title: string, most = 3) {
  mkdirSync(path.join(folder, area), {recursive: true})
  const pictures: Picture[] = []
  do {
    const name = pictures.length === 0 ? title : `${title} ${pictures.length + 1}`
    const png = await page.screenshot({path: path.join(folder, area, `${name}.png`)})
    pictures.push({name, png})
  } while (pictures.length < most && (await scrollOn(page, pictures.length === 2)))
  return pictures

  async function scrollOn(page: Page, toEnd: boolean) {
    const hasMoved = await page.evaluate(scroll, toEnd)
    // Rows appear, and pictures load, when they come into sight.
    if (hasMoved) await settle()
    return hasMoved
  }
}

/** Runs in the page: scrolls what lies in the middle of the window; false where nothing is left. */
function scroll(toEnd: boolean): boolean {
  let part = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  while (part && !/auto|scroll/.test(getComputedStyle(part).overflowY)) part = part.parentElement
  if (!part) return false
  const start = part.scrollTop
  part.scrollTop = toEnd ? part.scrollHeight : start + part.clientHeight - 40
  return part.scrollTop > start + 20
}

const columns = 5
const rows = 2

/** Puts an area's screens side by side, so that one sees them at a glance. */
export async function drawSheets(browser: Browser, area: string, pictures: Picture[]) {
  const page = await browser.newPage({
    viewport: {width: columns * 310 + 10, height: 100},
    deviceScaleFactor: 1,
    isMobile: false,
  })
  for (let first = 0; first < pictures.length; first += columns * rows) {
    const figures = pictures
      .slice(first, first + columns * rows)
      .map(
        ({name, png}) =>
          `<figure>${name}<img src="data:image/png;base64,${png.toString('base64')}"></figure>`,
      )
    await page.setContent(`<style>
      body {margin: 0; padding: 10px 0 0 10px; background: #ddd; font: 15px sans-serif}
      body {display: flex; flex-wrap: wrap; gap: 10px}
      figure {margin: 0; width: 300px} img {width: 100%; display: block}
      </style>${figures.join('')}`)
    const sheet = pictures.length > columns * rows ? ` ${first / (columns * rows) + 1}` : ''
    await page.screenshot({path: path.join(folder, `${area}${sheet}.png`), fullPage: true})
  }
  await page.close()
}
