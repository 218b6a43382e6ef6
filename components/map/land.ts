/**
 * The land on the drawn map, made up from the place alone, so that a place always looks the same.
 * Everything lies on a plan of straight streets, measured in pixels of zoom level 18; the plan is
 * then bent a little, as real streets are.
 */
import type {IconName} from '../Icon'
import {tileSize} from './mercator'

type Pair = [number, number]

const white = {fill: '#fff', edge: '#dbd8d0'}
const yellow = {fill: '#fdeeb5', edge: '#ebd48e'}
const orange = {fill: '#fbd68f', edge: '#e8b45c'}
const [block, quarter, town, county, city, province] = [256, 1024, 4096, 16384, 65536, 262144]

/** Roads run along the squares of the plan; the greater ones lie further apart. */
const roads = [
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

/** A number from 0 to 1 that belongs to a place. */
function chance(u: number, v: number, kind: number) {
  let hash = Math.imul(u, 374761393) ^ Math.imul(v, 668265263) ^ Math.imul(kind + 1, 2147483587)
  hash = Math.imul(hash ^ (hash >>> 15), 1274126177)
  hash = Math.imul(hash ^ (hash >>> 13), 1911520717)
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32
}

const riverSpacing = 2 * county
const riverWidth = 230
const meanders = [
  {length: 21000, height: 9000},
  {length: 4100, height: 2600},
  {length: 1300, height: 420},
]
const riverAt = (k: number, v: number, pixels = 1) =>
  meanders
    .filter(({length}) => length * pixels > 8)
    .reduce(
      (sum, {length, height}, n) => sum + height * Math.sin(v / length + k * (n + 1)),
      (k + 0.5) * riverSpacing,
    )
const isWet = (u: number, v: number) =>
  Math.abs(u - riverAt(Math.floor(u / riverSpacing), v)) < riverWidth

/** Towns lie among fields, and fields among woods. */
function groundAt(u: number, v: number): 'built' | 'park' | 'field' | 'wood' {
  const [i, j] = [Math.floor(u / quarter), Math.floor(v / quarter) + 5]
  const wildness =
    Math.sin(i / 3.1 + 2 * Math.sin(j / 7)) +
    Math.sin(j / 2.6 + 2 * Math.sin(i / 5.3)) +
    chance(i, j, 1)
  if (wildness > 1.9) return 'wood'
  if (wildness > 1.2) return 'field'
  return chance(i, j, 2) < 0.08 ? 'park' : 'built'
}

/** The kind of road along a line of the plan, if there is any. */
const kindOfRoad = (line: number) => roads.findIndex(({spacing}) => line % spacing === 0)

/** Here and there a road ends at a crossing; streets and houses keep to dry ground in towns. */
const hasRoad = (spacing: number, [u, v]: Pair) =>
  chance(Math.floor((2 * u) / spacing), Math.floor((2 * v) / spacing), 3) > 0.15 &&
  (spacing > block || (groundAt(u, v) === 'built' && !isWet(u, v)))

/** The whole numbers from one to the other. */
const range = (from: number, to: number) =>
  Array.from({length: Math.floor(to) - Math.ceil(from) + 1}, (_, i) => Math.ceil(from) + i)

export interface Tile {
  zoom: number
  column: number
  row: number
}

/** A tile's piece of the plan. */
function pieceOf({zoom, column, row}: Tile) {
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

export interface Shape {
  path: string
  fill?: string
  stroke?: string
  width?: number
}

/** What there is to draw on a tile, from the ground up. */
export function shapesOn(tile: Tile): Shape[] {
  const {pixels, middle, reach, along, squares, toTile} = pieceOf(tile)

  const line = (points: Pair[]) =>
    `M${points.map(point => toTile(point).map(n => Math.round(10 * n) / 10)).join('L')}`
  const box = (u: number, v: number, width: number, height = width) =>
    `${line([
      [u, v],
      [u + width, v],
      [u + width, v + height],
      [u, v + height],
    ])}Z`

  const grounds = {park: '', field: '', wood: ''}
  if (quarter * pixels >= 16) {
    for (const [u, v] of squares(quarter)) {
      const ground = groundAt(u, v)
      if (ground !== 'built') grounds[ground] += box(u, v, quarter)
    }
  }

  const steps = range(-16, 16).map(step => middle[1] + (step / 16) * reach)
  const isNear = (u: number) => Math.abs(u - middle[0]) < 2 * reach + riverWidth
  const rivers = along(0, riverSpacing)
    .map(u => u / riverSpacing)
    .filter(k => riverSpacing * pixels > 200 || k % 4 === 0)
    .filter(k => isNear(riverAt(k, middle[1])))
    .map(k => line(steps.map(v => [riverAt(k, v, pixels), v])))
    .join('')

  let houses = ''
  if (block * pixels > 60) {
    for (const [u, v] of squares(block)) {
      if (groundAt(u, v) !== 'built' || isWet(u + block / 2, v + block / 2)) continue
      const columns = 1 + Math.floor(chance(u, v, 5) * 3)
      const rows = 2 + Math.floor(chance(u, v, 6) * 3)
      const [width, height] = [(block - 50) / columns, (block - 50) / rows]
      for (const n of range(0, columns * rows - 1)) {
        if (chance(u + n, v, 7) < 0.15) continue
        houses += box(
          u + 31 + (n % columns) * width,
          v + 31 + Math.floor(n / columns) * height,
          width - 12 - 14 * chance(u + n, v, 8),
          height - 12 - 12 * chance(u + n, v, 9),
        )
      }
    }
  }

  const stretch = 4 ** Math.ceil(Math.log(24 / pixels) / Math.log(4))
  const paths = roads.map(() => '')
  const build = (across: number, from: Pair, to: Pair) => {
    const kind = kindOfRoad(across)
    const middle: Pair = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2]
    if (kind >= 0 && hasRoad(roads[kind].spacing, middle)) paths[kind] += line([from, to])
  }
  for (const [u, v] of squares(stretch)) {
    build(u, [u, v], [u, v + stretch])
    build(v, [u, v], [u + stretch, v])
  }
  const streets = roads
    .map(({width, fill, edge}, kind) => ({
      fill,
      edge,
      path: paths[kind],
      width: Math.max(1.5, width * 2 ** ((tile.zoom - 17) / 2.5)),
    }))
    .reverse()

  return [
    {path: grounds.field, fill: '#eef0dc'},
    {path: grounds.wood, fill: '#d5e8c8'},
    {path: grounds.park, fill: '#cfe9c4'},
    {path: houses, fill: '#e9e6df', stroke: '#dcd8cf', width: 1},
    {path: rivers, stroke: '#a9d3f2', width: Math.max(2, riverWidth * pixels)},
    ...streets.map(({path, edge, width}) => ({path, stroke: edge, width: width + 1.5})),
    ...streets.map(({path, fill, width}) => ({path, stroke: fill, width})),
  ].filter(({path}) => path)
}

export interface Name {
  text: string
  x: number
  y: number
  kind: 'shop' | 'village' | 'town' | 'road'
  /** Degrees that a road's name is turned by. */
  turn?: number
  icon?: IconName
  tint?: string
}

const shops: {name: string; icon: IconName; tint: string}[] = [
  {name: '超市', icon: 'md-cart', tint: '#f08a4b'},
  {name: '饭店', icon: 'md-restaurant', tint: '#f08a4b'},
  {name: '宾馆', icon: 'md-bed', tint: '#8d7bd8'},
  {name: '小学', icon: 'md-school', tint: '#4fa3d9'},
  {name: '卫生院', icon: 'md-medkit', tint: '#e5676b'},
  {name: '花园', icon: 'md-home', tint: '#9aa3ad'},
  {name: '茶馆', icon: 'md-cafe', tint: '#f08a4b'},
]

/** Where in its block a shop stands, and from which zoom level on it is named. */
const sites = [
  {east: 0.3, south: 0.3, zoom: 17},
  {east: 0.7, south: 0.7, zoom: 18},
  {east: 0.75, south: 0.25, zoom: 19},
  {east: 0.25, south: 0.75, zoom: 19},
]

const villages = {built: '社区', park: '公园', field: '村', wood: '山'}

const pick = <T>(list: ArrayLike<T>, u: number, v: number, kind: number) =>
  list[Math.floor(chance(u, v, kind) * list.length)]
const nameAt = (u: number, v: number, kind: number) =>
  pick('云清石金白青龙凤松竹梅桃双大新东西南北长', u, v, kind) +
  pick('溪塘湾桥冲岭坪山井田泉江林陂', u, v, kind + 100)

/** The names that stand on a tile; long ones reach over its edge. */
export function namesOn(tile: Tile): Name[] {
  const {pixels, squares, toTile} = pieceOf(tile)
  const names: Name[] = []
  const add = (point: Pair, name: Omit<Name, 'x' | 'y'>) => {
    const [x, y] = toTile(point)
    if (Math.min(x, y) >= 0 && Math.max(x, y) < tileSize) names.push({...name, x, y})
  }
  const isLegible = (size: number) => size * pixels >= 128 && size * pixels <= 512

  for (const site of sites.filter(({zoom}) => zoom <= tile.zoom)) {
    for (const [u, v] of squares(block)) {
      const point: Pair = [u + site.east * block, v + site.south * block]
      if (groundAt(u, v) !== 'built' || isWet(...point) || chance(...point, 10) > 0.6) continue
      const {name, ...look} = pick(shops, ...point, 11)
      add(point, {kind: 'shop', text: nameAt(...point, 12) + name, ...look})
    }
  }

  const places = [
    {size: quarter, kind: 'village', ending: (u: number, v: number) => villages[groundAt(u, v)]},
    {size: town, kind: 'town', ending: () => '镇'},
    {size: county, kind: 'town', ending: () => '县'},
    {size: city, kind: 'town', ending: () => '市'},
  ] as const
  for (const {size, kind, ending} of places.filter(({size}) => isLegible(size))) {
    for (const [u, v] of squares(size)) {
      add([u + size / 2, v + size / 2], {kind, text: nameAt(u, v, 13) + ending(u, v)})
    }
  }

  roads.forEach(({spacing}, kind) => {
    if (!isLegible(spacing / 2)) return
    for (const [u, v] of squares(spacing)) {
      // Before the middle, where a lesser road crosses.
      const ahead = 0.375 * spacing
      const down: Pair = [u, v + ahead]
      if (kindOfRoad(u) === kind && hasRoad(spacing, down)) {
        add(down, {kind: 'road', text: [...nameAt(u, 0, 14), '街'].join('\n')})
      }
      const across: Pair = [u + ahead, v]
      if (kindOfRoad(v) === kind && hasRoad(spacing, across)) {
        const [x, y] = toTile(across)
        const [nextX, nextY] = toTile([across[0] + 1, v])
        const turn = (Math.atan2(nextY - y, nextX - x) * 180) / Math.PI
        add(across, {kind: 'road', text: nameAt(0, v, 14) + '路', turn})
      }
    }
  })
  return names
}
