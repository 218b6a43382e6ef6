import type {IconName} from '../Icon'
import {
  block,
  chance,
  city,
  county,
  groundAt,
  hasRoad,
  isWet,
  kindOfRoad,
  type Pair,
  pieceOf,
  quarter,
  roads,
  type Tile,
  town,
} from './land'
import {tileSize} from './mercator'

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

const villages = {built: '社区', park: '公园', field: '村', wood: '森林公园'}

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
