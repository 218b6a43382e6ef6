import {
  block,
  chance,
  groundAt,
  hasRoad,
  isWet,
  kindOfRoad,
  type Pair,
  pieceOf,
  quarter,
  range,
  riverAt,
  riverSpacing,
  riverWidth,
  roads,
  type Tile,
} from './land'

export interface Shape {
  path: string
  fill?: string
  stroke?: string
  width?: number
}

type Piece = ReturnType<typeof pieceOf>

/** What there is to draw on a tile, from the ground up. */
export function shapesOn(tile: Tile): Shape[] {
  const piece = pieceOf(tile)
  const {park, field, wood} = greens(piece)
  const streets = streetsOn(piece, tile.zoom)
  return [
    {path: field, fill: '#eef0dc'},
    {path: wood, fill: '#d5e8c8'},
    {path: park, fill: '#cfe9c4'},
    {path: houses(piece), fill: '#e9e6df', stroke: '#dcd8cf', width: 1},
    {path: rivers(piece), stroke: '#a9d3f2', width: Math.max(2, riverWidth * piece.pixels)},
    ...streets.map(({path, edge, width}) => ({path, stroke: edge, width: width + 1.5})),
    ...streets.map(({path, fill, width}) => ({path, stroke: fill, width})),
  ].filter(({path}) => path)
}

const line = ({toTile}: Piece, points: Pair[]) =>
  `M${points.map(point => toTile(point).map(n => Math.round(10 * n) / 10)).join('L')}`

const box = (piece: Piece, [u, v]: Pair, width: number, height = width) =>
  `${line(piece, [
    [u, v],
    [u + width, v],
    [u + width, v + height],
    [u, v + height],
  ])}Z`

function greens(piece: Piece) {
  const paths = {park: '', field: '', wood: '', built: ''}
  if (quarter * piece.pixels < 16) return paths
  for (const corner of piece.squares(quarter)) {
    const ground = groundAt(...corner)
    if (ground !== 'built') paths[ground] += box(piece, corner, quarter)
  }
  return paths
}

function rivers(piece: Piece) {
  const {pixels, reach, middle} = piece
  const steps = range(-16, 16).map(step => middle[1] + (step / 16) * reach)
  return piece
    .along(0, riverSpacing)
    .map(u => u / riverSpacing)
    .filter(k => riverSpacing * pixels > 200 || k % 4 === 0)
    .filter(k => Math.abs(riverAt(k, middle[1]) - middle[0]) < 2 * reach + riverWidth)
    .map(k =>
      line(
        piece,
        steps.map((v): Pair => [riverAt(k, v, pixels), v]),
      ),
    )
    .join('')
}

/** Each block is parted into lots, most of them with a house. */
function houses(piece: Piece) {
  if (block * piece.pixels < 60) return ''
  const [street, yard] = [31, 12]
  const lots = piece
    .squares(block)
    .filter(([u, v]) => groundAt(u, v) === 'built' && !isWet(u + block / 2, v + block / 2))
    .flatMap(([u, v]) => {
      const columns = 1 + Math.floor(chance(u, v, 5) * 3)
      const rows = 2 + Math.floor(chance(u, v, 6) * 3)
      const width = (block - 2 * street + yard) / columns
      const height = (block - 2 * street + yard) / rows
      return range(0, columns * rows - 1).map(n => ({
        corner: [u + street + (n % columns) * width, v + street + Math.floor(n / columns) * height],
        width: width - yard * (1 + chance(u + n, v, 8)),
        height: height - yard * (1 + chance(u + n, v, 9)),
        isEmpty: chance(u + n, v, 7) < 0.15,
      }))
    })
  return lots
    .filter(({isEmpty}) => !isEmpty)
    .map(({corner, width, height}) => box(piece, corner as Pair, width, height))
    .join('')
}

/** The roads worth drawing at this zoom level, the lesser ones first. */
function streetsOn(piece: Piece, zoom: number) {
  const paths = roads.map(() => '')
  const build = (across: number, from: Pair, to: Pair) => {
    const kind = kindOfRoad(across)
    const middle: Pair = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2]
    if (kind >= 0 && hasRoad(roads[kind].spacing, middle)) paths[kind] += line(piece, [from, to])
  }
  // Pieces of 24 to 96 pixels: short enough to bend, and lesser roads would only crowd the map.
  const length = 4 ** Math.ceil(Math.log2(24 / piece.pixels) / 2)
  for (const [u, v] of piece.squares(length)) {
    build(u, [u, v], [u, v + length])
    build(v, [u, v], [u + length, v])
  }
  return roads
    .map(({width, fill, edge}, kind) => ({
      fill,
      edge,
      path: paths[kind],
      width: Math.max(1.5, width * 2 ** ((zoom - 17) / 2.5)),
    }))
    .reverse()
}
