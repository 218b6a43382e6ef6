import {readdirSync} from 'node:fs'
import path from 'node:path'
import {expect, test} from '../walk'
import {type Opening, openings, type Visitor} from './openings'
import {drawSheets, type Picture, takePictures} from './pictures'
import {startVisit, type Visit} from './startVisit'

/** `npm run pictures` sets it to words, and sees only areas and routes that hold one of them. */
const words: string[] | undefined = process.env.PICTURES?.toLowerCase().split(' ')

const files = readdirSync('screens', {recursive: true, encoding: 'utf8'})

/** A screen's file is named after its route, and lies in the folder of its area. */
function areaOf(route: string): string {
  const file = files.find(name => path.parse(name).name.toLowerCase() === route.toLowerCase())
  return path.dirname(file!)
}

const areas = new Map<string, (Opening & {route: string})[]>()
for (const [route, lines] of Object.entries(openings)) {
  const area = areaOf(route)
  const place = `${area}/${route}`.toLowerCase()
  if (words && !words.some(word => place.includes(word))) continue
  const known = areas.get(area) ?? []
  areas.set(area, [...known, ...[lines as Opening].flat().map(line => ({...line, route}))])
}

for (const [area, openings] of areas) {
  test(`every screen of ${area} opens and closes`, async ({browser, platform}) => {
    test.setTimeout(60_000 + 20_000 * openings.length)
    const visits = new Map<Visitor, Visit>()
    const faults: string[] = []
    const pictures: Picture[] = []
    for (const opening of openings) {
      const visit = visits.get(opening.as) ?? (await startVisit(browser, platform, opening.as))
      visits.set(opening.as, visit)

      const title = [opening.route, opening.title].filter(Boolean).join(' ')
      const found = await visit.open(opening)
      if (words) pictures.push(...(await takePictures(visit, area, title)))
      else if (found.length > 0) await takePictures(visit, area, title, 1)
      found.push(...(await visit.close(opening)))
      faults.push(...found.map(fault => `${title} ${fault}`))
    }
    if (words) await drawSheets(browser, area, pictures)
    expect(faults.join('\n')).toBe('')
  })
}
