/**
 * The land on the drawn map, made up from the place alone, so that a place always looks the same.
 * Everything lies on a plan of straight streets, measured in pixels of zoom level 18; the plan is
 * then bent a little, as real streets are.
 */
import {tileSize} from './mercator'

export type Pair = [number, number]

const white = {fill: '#fff', edge: '#dbd8d0'}
const yellow = {fill: '#fdeeb5', edge: '#ebd48e'}
const orange = {fill: '#fbd68f', edge: '#e8b45c'}
export const [block, quarter, town, county, city, province] = [
  256, 1024, 4096, 16384, 65536, 262144,
]

/** Roads run along the squares of the plan; the greater ones lie further apart. */
export const roads = [
  {spacing: province, width: 17, ...orange},
  {spacing: city, width: 17, ...orange},
  {spacing: county, width: 15, ...orange},
  {spacing: town, width: 13, ...yellow},
  {spacing: quarter, width: 11, ...white},
  {spacing: block, width: 8, ...white},
]

/** What bends the plan, from the single street to the whole province. */
const waves = [
  {length: 1500, height: 130},
  {length: 6100, height: 800},
  {length: 47000, height: 6500},
  {length: 300000, height: 40000},
]
const sway = (t: number) =>
  waves.reduce((sum, {length, height}) => sum + height * Math.sin(t / length), 0)
const bend = ([u, v]: Pair): Pair => [u + sway(v + 0.8 * u), v + sway(u - 0.9 * v)]

function unbend([x, y]: Pair): Pair {
  let [u, v] = [x, y]
  for (let i = 0; i < 30; i++) [u, v] = [x - sway(v + 0.8 * u), y - sway(u - 0.9 * v)]
  return [u, v]
}

/** A number from 0 to 1 that belongs to a place; `kind` tells its several numbers apart. */
export function chance(u: number, v: number, kind: number) {
  let hash = Math.imul(u, 374761393) ^ Math.imul(v, 668265263) ^ Math.imul(kind + 1, 2147483587)
  hash = Math.imul(hash ^ (hash >>> 15), 1274126177)
  hash = Math.imul(hash ^ (hash >>> 13), 1911520717)
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32
}

export const riverSpacing = 2 * county
export const riverWidth = 230
const meanders = [
  {length: 21000, height: 9000},
  {length: 4100, height: 2600},
  {length: 1300, height: 420},
]
export const riverAt = (k: number, v: number, pixels = 1) =>
  meanders
    .filter(({length}) => length * pixels > 8)
    .reduce(
      (sum, {length, height}, n) => sum + height * Math.sin(v / length + k * (n + 1)),
      (k + 0.5) * riverSpacing,
    )
export const isWet = (u: number, v: number) =>
  Math.abs(u - riverAt(Math.floor(u / riverSpacing), v)) < riverWidth

/** Towns lie among fields, and fields among woods. */
export function groundAt(u: number, v: number): 'built' | 'park' | 'field' | 'wood' {
  const [i, j] = [Math.floor(u / quarter), Math.floor(v / quarter) + 5]
  const wildness =
    Math.sin(i / 3.1 + 2 * Math.sin(j / 7)) +
    Math.sin(j / 2.6 + 2 * Math.sin(i / 5.3)) +
    chance(i, j, 1)
  if (wildness > 2.25) return 'wood'
  if (wildness > 1.65) return 'field'
  return chance(i, j, 2) < 0.08 ? 'park' : 'built'
}

/** The kind of road along a line of the plan, if there is any. */
export const kindOfRoad = (line: number) => roads.findIndex(({spacing}) => line % spacing === 0)

/** Here and there a road ends at a crossing; streets and houses keep to dry ground in towns. */
export const hasRoad = (spacing: number, [u, v]: Pair) =>
  chance(Math.floor((2 * u) / spacing), Math.floor((2 * v) / spacing), 3) > 0.15 &&
  (spacing > block || (groundAt(u, v) === 'built' && !isWet(u, v)))

/** The whole numbers from one to the other. */
export const range = (from: number, to: number) =>
  Array.from({length: Math.floor(to) - Math.ceil(from) + 1}, (_, i) => Math.ceil(from) + i)

export interface Tile {
  zoom: number
  column: number
  row: number
}

/** A tile's piece of the plan. */
export function pieceOf({zoom, column, row}: Tile) {
  const pixels = 2 ** (zoom - 18)
  const side = tileSize / pixels
  const middle = unbend([(column + 0.5) * side, (row + 0.5) * side])
  const reach = side * 0.8 + 20 / pixels
  /** The multiples of a size along one side of the plan, begun squares included. */
  const along = (axis: 0 | 1, size: number) =>
    range((middle[axis] - reach) / size - 1, (middle[axis] + reach) / size).map(n => n * size)
  return {
    pixels,
    middle,
    reach,
    along,
    /** The squares that may touch the tile, by their north-western corner. */
    squares: (size: number) => along(0, size).flatMap(u => along(1, size).map((v): Pair => [u, v])),
    /** Where a point of the plan lies, in pixels of the tile. */
    toTile(point: Pair): Pair {
      const [x, y] = bend(point)
      return [(x - column * side) * pixels, (y - row * side) * pixels]
    },
  }
}
