import {dishes} from './pictures/dishes'
import {household} from './pictures/household'
import {namedTile, neutral} from './pictures/icons'
import {ownPictures} from './pictures/ownPictures'
import {banner} from './pictures/posters'
import {receipt} from './pictures/receipt'
import {table} from './pictures/scenery'
import {
  combo,
  cooking,
  identityCard,
  licence,
  manuscript,
  person,
  posts,
  store,
} from './pictures/scenes'
import {at, circle, picture, Sketch, type Draw, type Picture} from './pictures/sketch'
import {wares} from './pictures/wares'
import {toPng} from './toPng'

const find = <Entry>(table: Record<string, Entry>, key: string): Entry | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined

const served =
  (dish: Draw): Draw =>
  s =>
    table(s) + at(194, 200, dish(s), 0, 1.14)

const square = (draw?: Draw) => draw && picture(400, 400, draw)
const wide = (draw?: Draw) => draw && picture(600, 400, draw)

function goods(topic: string) {
  const dish = find(dishes, topic)
  return square(dish ? served(dish) : (find(wares, topic) ?? find(household, topic)))
}

/** Goods as a round icon for the grid of categories. */
function category(topic: string) {
  const dish = find(dishes, topic)
  const ware = find(wares, topic)
  if (dish) return square(s => at(196, 194, dish(s), 0, 1.22))
  return (
    ware &&
    square(
      s =>
        `<clipPath id="round">${circle(200, 200, 184, '#000')}</clipPath>` +
        `<g clip-path="url(#round)">${ware(s)}</g>`,
    )
  )
}

/** Sample pictures by their folder; a file is called after its topic and a number. */
const folders: Record<string, (topic: string, s: Sketch) => Picture | undefined> = {
  goods,
  category,
  combo: () => square(combo),
  store: name => wide(s => store(s, name || '乡村喜铺')),
  licence: name => wide(s => licence(s, name)),
  people: topic => square(s => person(s, topic === 'cook')),
  banner: () => banner,
  cook: (topic, s) => square(topic === 'step' ? cooking : served(s.variant(Object.values(dishes)))),
  manuscript: () => square(manuscript),
  identity: () => wide(identityCard),
  post: topic => wide(find(posts, topic)),
  function: namedTile,
  receipt: () => square(receipt),
}

function compose(name: string) {
  const [file, folder = ''] = name.split('/').reverse()
  const title = file.replace(/\.\w+$/, '')
  const s = new Sketch(name)
  const sample = find(folders, folder)?.(title.replace(/-?\d+$/, ''), s)
  const {width, height, draw} = sample ?? find(ownPictures, title) ?? neutral
  return {width, svg: s.finish(width, height, draw(s))}
}

const pngs = new Map<string, Promise<Uint8Array>>()

/**
 * A picture in pixels: phones show no SVG, and browsers draw one anew at each size while they
 * should be scrolling. Small pictures come at twice their size, for sharp screens.
 */
export function answerPicture(name: string, isThumbnail: boolean): Promise<Uint8Array> {
  const key = isThumbnail ? `${name} small` : name
  const known = pngs.get(key)
  if (known) return known
  const {width, svg} = compose(name)
  const png = toPng(svg, isThumbnail ? 200 : Math.min(width * 2, Math.max(width, 750)))
  pngs.set(key, png)
  return png
}
