import {readdirSync} from 'node:fs'
import path from 'node:path'
import {expect, test} from '../walk'
import {type Opening, openings, type Visitor} from './openings'
import {drawSheets, type Picture, takePictures} from './pictures'
import {type Stop, startVisit, type Visit} from './startVisit'

/** `npm run pictures` sets it: only screens whose area or route holds such a word are visited. */
const words: string[] | undefined = process.env.PICTURES?.toLowerCase()
  .replaceAll('/', '-')
  .split(' ')

const files = readdirSync('screens', {recursive: true, encoding: 'utf8'}).filter(name =>
  name.endsWith('.tsx'),
)

/** A screen's file is named after its route, and lies in the folder of its area. */
function areaOf(route: string): string {
  const file = files.find(name => path.parse(name).name.toLowerCase() === route.toLowerCase())
  return path.dirname(file!).replaceAll(path.sep, '-')
}

const areas = new Map<string, Stop[]>()
for (const [route, lines] of Object.entries(openings)) {
  const area = areaOf(route)
  const place = `${area}-${route}`.toLowerCase()
  if (words && !words.some(word => place.includes(word))) continue
  const stops = [lines as Opening].flat().map(line => ({...line, route}))
  areas.set(area, [...(areas.get(area) ?? []), ...stops])
}

// A screen with faults has its own picture; the last one says nothing.
test.use({screenshot: 'off'})

for (const [area, stops] of areas) {
  test(`every screen of ${area} opens and closes`, async ({browser, callPhone, platform}) => {
    test.setTimeout(60_000 + 20_000 * stops.length)
    const visits = new Map<Visitor, Visit>()
    const faults = new Set<string>()
    const pictures: Picture[] = []
    for (const stop of stops) {
      const visit = visits.get(stop.as) ?? (await startVisit({callPhone, platform}, stop.as))
      visits.set(stop.as, visit)

      const name = stop.title ? `${stop.route}-${stop.title}` : stop.route
      const found = await visit.open(stop)
      if (words) pictures.push(...(await takePictures(visit, area, name)))
      else if (found.length > 0) await takePictures(visit, area, name, 1)
      found.push(...(await visit.close(stop)))
      for (const fault of found) faults.add(`${name} ${fault}`)
    }
    if (words) await drawSheets(browser, area, pictures)
    expect([...faults].join('\n'), `see test-results/pictures/${area}/`).toBe('')
  })
}
