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
  for (let first = 0; first < pictures.length; first += perSheet) {
    const number = pictures.length > perSheet ? `-${first / perSheet + 1}` : ''
    const file = path.join(folder, `${area}${number}.png`)
    const sheet = pictures.slice(first, first + perSheet)
    await draw(browser, file, sheet, {
      columns: 5,
      gap: 10,
      style: 'body {background: #ddd}',
      captionOf: ({name}) => `<figcaption>${name}</figcaption>`,
    })
    console.log(file)
  }
}

/** Puts a few screens side by side, as one shows an app to somebody who doesn't know it. */
export const drawCover = (browser: Browser, file: string, pictures: Picture[]) =>
  draw(browser, file, pictures, {
    columns: pictures.length,
    gap: 24,
    style: 'img {border-radius: 20px; box-shadow: 0 2px 12px #0004}',
  })

const columnWidth = 300

interface Look {
  columns: number
  gap: number
  style: string
  captionOf?: (picture: Picture) => string
}

async function draw(browser: Browser, file: string, pictures: Picture[], look: Look) {
  const {columns, gap, style, captionOf = () => ''} = look
  const viewport = {width: columns * (columnWidth + gap) + gap, height: 100}
  const page = await browser.newPage({viewport, deviceScaleFactor: 1, isMobile: false})
  const figures = pictures.map(
    picture => `<figure>${captionOf(picture)}
      <img src="data:image/png;base64,${picture.png.toString('base64')}"></figure>`,
  )
  await page.setContent(`<style>
    body {margin: ${gap}px; display: grid; grid: auto / repeat(${columns}, ${columnWidth}px)}
    body {gap: ${gap}px; font: 15px sans-serif}
    figure {margin: 0}
    img {width: 100%; display: block}
    ${style}
  </style>${figures.join('')}`)
  await page.screenshot({path: file, fullPage: true})
  await page.close()
}
