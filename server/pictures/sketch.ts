import {escapeHtml} from '../escapeHtml'

/** Numbers as short as a drawing needs them. */
export const n = (value: number) => Math.round(value * 10) / 10

type Rgb = [number, number, number]

const rgb = (colour: string): Rgb => {
  const hex = colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour
  return [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16)) as Rgb
}

const shades = new Map<string, string>()

/** A colour in more light (above 0) or in warm shade (below 0), up to 1 and -1. */
export function shade(colour: string, light: number): string {
  const key = colour + light
  let shaded = shades.get(key)
  if (!shaded) {
    const to: Rgb = light > 0 ? [255, 250, 240] : [42, 14, 6]
    const mixed = rgb(colour).map((part, i) => part + (to[i] - part) * Math.abs(light))
    shaded = '#' + mixed.map(part => Math.round(part).toString(16).padStart(2, '0')).join('')
    shades.set(key, shaded)
  }
  return shaded
}

/**
 * One drawing on its way. It hands out gradients, each defined once, and random numbers that follow
 * from the picture's name, so that a picture looks the same whenever it is asked for.
 */
export class Sketch {
  private readonly gradients = new Map<string, string>()
  private defs = ''
  private seed = 2166136261

  /** The number in the picture's name tells its variant. */
  readonly number: number

  constructor(name: string) {
    for (const letter of name) {
      this.seed = Math.imul(this.seed ^ letter.codePointAt(0)!, 16777619)
    }
    this.number = Number(/\d+(?=\D*$)/.exec(name)?.[0] ?? this.seed >>> 8)
  }

  random(): number {
    this.seed = (this.seed + 0x6d2b79f5) | 0
    let mixed = Math.imul(this.seed ^ (this.seed >>> 15), this.seed | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }

  between = (low: number, high: number) => low + (high - low) * this.random()

  pick = <T>(list: readonly T[]): T => list[Math.floor(this.random() * list.length)]

  /** The entry whose turn it is: pictures with neighbouring numbers differ. */
  variant = <T>(list: readonly T[]): T => list[this.number % list.length]

  private gradient(tag: string, place: string, colours: string[]): string {
    const key = place + colours
    let fill = this.gradients.get(key)
    if (!fill) {
      const id = `g${this.gradients.size}`
      const stops = colours.map((colour, i) => {
        const [paint, opacity = 1] = colour.split('/')
        const offset = n((100 * i) / (colours.length - 1))
        return `<stop offset="${offset}%" stop-color="${paint}" stop-opacity="${opacity}"/>`
      })
      this.defs += `<${tag} id="${id}" ${place}>${stops.join('')}</${tag}>`
      fill = `url(#${id})`
      this.gradients.set(key, fill)
    }
    return fill
  }

  /** Colours follow one another from the middle to the edge; "red/0.5" is half transparent. */
  radial = (...colours: string[]) => this.gradient('radialGradient', 'r="50%"', colours)

  /** Colours follow one another downwards. */
  down = (...colours: string[]) => this.gradient('linearGradient', 'x2="0" y2="1"', colours)

  /** Colours follow one another from the upper left, where the light comes from. */
  across = (...colours: string[]) => this.gradient('linearGradient', 'x2="1" y2="1"', colours)

  /** A round body of one colour, lit from the upper left. */
  lit = (colour: string, gloss = 0.4) =>
    this.gradient('radialGradient', 'cx="38%" cy="32%" r="72%"', [
      shade(colour, gloss),
      colour,
      shade(colour, -0.38),
    ])

  /** The soft shadow of something round. */
  get shadow() {
    return this.gradient('radialGradient', 'r="50%"', [
      '#2a0e06/0.55',
      '#2a0e06/0.5',
      '#2a0e06/0.42',
      '#2a0e06/0.16',
      '#2a0e06/0',
    ])
  }

  /** `count` places spread evenly over a disc, slightly untidy as by hand. */
  spread<T>(count: number, radius: number, draw: (x: number, y: number, i: number) => T): T[] {
    return Array.from({length: count}, (_, i) => {
      const angle = i * 2.39996 + this.between(-0.25, 0.25)
      const distance = radius * Math.sqrt((i + 0.5) / count)
      return draw(distance * Math.cos(angle), distance * Math.sin(angle), i)
    })
  }

  /** An uneven round outline such as food has. */
  blob(x: number, y: number, rx: number, ry = rx, uneven = 0.12, corners = 8): string {
    const points = Array.from({length: corners}, (_, i) => {
      const angle = (i / corners) * 2 * Math.PI
      const reach = 1 + this.between(-uneven, uneven)
      return [x + rx * reach * Math.cos(angle), y + ry * reach * Math.sin(angle)]
    })
    return smooth(points)
  }

  finish(width: number, height: number, body: string): string {
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
      `viewBox="0 0 ${width} ${height}"><defs>${this.defs}</defs>${body}</svg>`
    )
  }
}

/** A closed soft curve through all points. */
function smooth(points: number[][]): string {
  const at = (i: number) => points[(i + points.length) % points.length]
  const curves = points.map((point, i) => {
    const [before, next, after] = [at(i - 1), at(i + 1), at(i + 2)]
    const control = [0, 1].map(axis => n(point[axis] + (next[axis] - before[axis]) / 6))
    const arrival = [0, 1].map(axis => n(next[axis] - (after[axis] - point[axis]) / 6))
    return `C${control} ${arrival} ${n(next[0])},${n(next[1])}`
  })
  return `M${n(points[0][0])},${n(points[0][1])}${curves.join('')}Z`
}

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}" ${more}/>`

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${more}/>`

export const path = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`

export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ` +
  `stroke-linejoin="round" ${more}/>`

/** A box given by its left, top, width and height. */
export const box = (x: number, y: number, w: number, h: number, fill: string, r = 0, more = '') =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${r}" fill="${fill}" ${more}/>`

/** A part of the drawing, moved, turned by degrees and scaled. */
export const at = (x: number, y: number, body: string, turn = 0, scale = 1) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}` +
  `${scale === 1 ? '' : ` scale(${scale})`}">${body}</g>`

export const turned = (degrees: number, body: string) => at(0, 0, body, degrees)

/** Lying any way round, as it fell. */
export const tossed = (s: Sketch, body: string) => turned(s.between(0, 360), body)

export const repeat = (count: number, draw: (i: number) => string) =>
  Array.from({length: count}, (_, i) => draw(i)).join('')

/** `count` parts around a circle; `draw` stands at its own place and looks outwards. */
export const ring = (count: number, radius: number, draw: (i: number) => string, from = 0) =>
  repeat(
    count,
    i =>
      `<g transform="rotate(${n(from + (360 * i) / count)}) translate(${n(radius)} 0)">${draw(i)}</g>`,
  )

export const text = (
  x: number,
  y: number,
  words: string,
  size: number,
  fill: string,
  more = 'text-anchor="middle"',
) =>
  `<text x="${n(x)}" y="${n(y)}" font-size="${size}" fill="${fill}" font-weight="700" ` +
  `font-family="'Noto Sans SC','PingFang SC','Microsoft YaHei',sans-serif" ${more}>${escapeHtml(words)}</text>`

/** What a picture shows, without its frame. */
export type Draw = (s: Sketch) => string

/** A picture with its own size. */
export interface Picture {
  width: number
  height: number
  draw: Draw
}

export const picture = (width: number, height: number, draw: Draw): Picture => ({
  width,
  height,
  draw,
})
