import type {Browser} from '@playwright/test'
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
    const name = pictures.length === 0 ? title : `${title}-${pictures.length + 1}`
    const png = await page.screenshot({path: path.join(folder, area, `${name}.png`)})
    pictures.push({name, png})
  } while (pictures.length < most && (await scrollOn(pictures.length === 2)))
  return pictures

  async function scrollOn(toEnd: boolean): Promise<boolean> {
    if (!(await page.evaluate(scroll, toEnd))) return false
    // Rows appear, and pictures load, when they come into sight.
    await settle()
    // A list that has grown meanwhile shows more of the same.
    return !toEnd || !(await page.evaluate(scroll, toEnd))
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

const perSheet = 10

/** Puts an area's screens side by side, so that one sees them at a glance. */
export async function drawSheets(browser: Browser, area: string, pictures: Picture[]) {
  const viewport = {width: 1560, height: 100}
  const page = await browser.newPage({viewport, deviceScaleFactor: 1, isMobile: false})
  for (let first = 0; first < pictures.length; first += perSheet) {
    const figures = pictures.slice(first, first + perSheet).map(
      ({name, png}) => `<figure><figcaption>${name}</figcaption>
        <img src="data:image/png;base64,${png.toString('base64')}"></figure>`,
    )
    await page.setContent(`<style>
      body {margin: 10px; display: grid; grid: auto / repeat(5, 300px); gap: 10px}
      body {background: #ddd; font: 15px sans-serif}
      figure {margin: 0}
      img {width: 100%; display: block}
    </style>${figures.join('')}`)
    const number = pictures.length > perSheet ? `-${first / perSheet + 1}` : ''
    const file = path.join(folder, `${area}${number}.png`)
    await page.screenshot({path: file, fullPage: true})
    console.log(file)
  }
  await page.close()
}
