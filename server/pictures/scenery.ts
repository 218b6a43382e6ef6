/*
 * Builds backgrounds and set pieces as strings of SVG that callers join and place with `at`.
 * Tables and chairs seen from the side have their feet on y = 0, so the y given to `at` is the
 * ground they stand on, while the backgrounds fill their area from 0,0. Colours that need a
 * gradient are registered in the Sketch passed in, so the same Sketch has to finish the drawing
 * that uses the string.
 */
import {at, box, circle, ellipse, line, path, repeat, ring, shade, type Sketch} from './sketch'

/** 囍, the sign of weddings, 100 wide and 94 high, drawn so that no font is needed. */
export const happiness = (colour: string, width = 7) => {
  // One of two equal halves. The commands are absolute, so x is added to each horizontal position,
  // H included; 0 and 54 put the boxes at 9 to 37 and 63 to 91, leaving 9 units free on both
  // sides.
  const half = (x: number) =>
    `M${x + 23},2V20M${x + 9},21H${x + 37}M${x + 10},31H${x + 36}V43H${x + 10}Z` +
    `M${x + 15},48L${x + 18},53M${x + 31},48L${x + 28},53M${x + 9},67H${x + 37}V90H${x + 9}Z`
  return `<path d="M3,11H97M0,57H100${half(0)}${half(54)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`
}

/**
 * The origin is the middle of the body, with the cord reaching up to -60 and the tassels down to
 * 68. The ribs are narrower ellipses of the body's own height, which makes it look round.
 */
export const lantern = (s: Sketch, x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    line('M0,-60V-34', '#c9973b', 3) +
      box(-14, -38, 28, 8, s.across('#f7d774', '#b07a1c'), 2) +
      ellipse(0, 0, 40, 32, s.lit('#e2231a', 0.45)) +
      ellipse(0, 0, 24, 32, 'none', 'stroke="#f7b23c" stroke-width="1.6" stroke-opacity=".7"') +
      ellipse(0, 0, 8, 32, 'none', 'stroke="#f7b23c" stroke-width="1.6" stroke-opacity=".7"') +
      box(-14, 30, 28, 8, s.across('#f7d774', '#b07a1c'), 2) +
      line('M-6,38V62M0,38V68M6,38V62', '#f0a92c', 2.4),
    0,
    scale,
  )

/** A table seen from above, 400 by 400, in the light of a window at the upper left. */
export function table(s: Sketch): string {
  const cloth = s.variant(['#f1e6d6', '#a5281f', '#6b4630', '#dfe5dc', '#e9d2b8', '#35505a'])
  // The wood is recognised by its colour alone, so this string must stay equal to the entry in the
  // list above, or the planks turn into woven cloth.
  const isWood = cloth === '#6b4630'
  // Only the wood takes random numbers, two for each of its 12 grain lines, so whatever is drawn
  // after it with the same sketch starts 24 numbers later than on cloth.
  const weave = isWood
    ? line('M0,78H400M0,164H400M0,250H400M0,336H400', '#2a1408', 3, 'opacity=".45"') +
      repeat(12, i =>
        line(
          `M0,${18 + i * 33}Q${s.between(80, 180)},${8 + i * 33 + s.between(0, 22)} 400,${16 + i * 33}`,
          '#2a1408',
          1.4,
          'opacity=".22"',
        ),
      )
    : `<path d="${repeat(20, i => `M${i * 20},0V400M0,${i * 20}H400`)}" stroke="${shade(cloth, -0.5)}" stroke-width="1" stroke-opacity=".12"/>` +
      line(
        'M0,26H400M0,34H400M26,0V400M34,0V400',
        cloth === '#a5281f' ? '#f0b84a' : '#a5281f',
        3,
        'opacity=".5"',
      )
  const sticks = at(
    372,
    205,
    line('M3,-150L5,170M17,-150L13,170', '#2a0e06', 8, 'opacity=".25"') +
      line('M0,-154L2,166M14,-154L10,166', isWood ? '#d9a05c' : '#7a3c1c', 7) +
      line('M0,-154L.5,-110M14,-154L13.5,-110', '#d9a93c', 7),
    5,
  )
  return (
    box(0, 0, 400, 400, s.across(shade(cloth, 0.28), cloth, shade(cloth, -0.28))) + weave + sticks
  )
}

/** A table top before a wall, for things that stand. */
export function stage(s: Sketch): string {
  const wall = s.variant(['#f3d9bd', '#e8b7a4', '#dfe3d6', '#f2e2c4', '#d9dfe4'])
  return (
    box(0, 0, 400, 400, s.down(shade(wall, 0.45), wall)) +
    circle(150, 130, 210, s.radial('#ffffff/0.75', '#ffffff/0')) +
    box(0, 300, 400, 100, s.down('#c23a2a', '#8e1c14')) +
    box(0, 300, 400, 5, '#f0b84a', 0, 'fill-opacity=".8"') +
    path('M0,305H400V316H0Z', '#2a0e06', 'fill-opacity=".12"')
  )
}

/** A round table under its cloth from the side, 276 wide; it stands on y = 0. */
export const drapedTable = (s: Sketch, cloth: string) =>
  path(
    'M-138,-112L-120,-6Q-104,4 -88,-6Q-72,4 -56,-6Q-40,4 -24,-6Q-8,4 8,-6Q24,4 40,-6Q56,4 72,-6Q88,4 104,-6L120,-6L138,-112Z',
    s.down(cloth, shade(cloth, -0.4)),
  ) +
  repeat(7, i =>
    line(`M${-102 + i * 34},-92L${-90 + i * 30},-12`, shade(cloth, -0.5), 2.5, 'opacity=".35"'),
  ) +
  ellipse(0, -112, 138, 32, s.across(shade(cloth, 0.35), cloth))

/** The same with its dishes. */
export function laidTable(s: Sketch, cloth: string): string {
  const foods = ['#c8661c', '#5aa838', '#b8322a', '#f0b42c']
  // Position and colour are paired by index, so a fifth place needs a fifth colour in `foods`.
  const served = [-100, -54, 56, 102].map((x, i) => {
    // Indices 0 and 3 give no remainder, so the outer plates lie at -113 and the two inner ones at
    // -99, nearer to the viewer, following the curve of the oval top.
    const y = i % 3 ? -99 : -113
    return ellipse(x, y, 22, 6.5, '#fff') + ellipse(x, y - 2, 15, 4.5, foods[i])
  })
  return (
    drapedTable(s, cloth) +
    ellipse(0, -114, 74, 16, s.across('#ffffff/0.9', '#cfe0e4/0.8')) +
    served.join('') +
    box(-10, -164, 20, 46, s.across('#fff', shade(cloth, 0.3)), 4) +
    at(0, -172, ring(7, 14, () => circle(0, 0, 9, s.lit('#e8392a'))) + circle(0, 0, 6, '#f3cf73'))
  )
}

/** A chair in its cover, seen from the front; it stands on y = 0. */
export const chair = (s: Sketch, cover: string) =>
  box(-30, -150, 60, 78, s.across(shade(cover, 0.25), cover, shade(cover, -0.3)), 10) +
  box(-30, -78, 60, 14, '#8a5a2c', 4) +
  line('M-26,-64V0M26,-64V0', '#7a4c24', 7) +
  path('M-30,-118L0,-106L30,-118V-100L0,-92L-30,-100Z', '#f3cf73')

/** Sky, hills and a feast yard, 400 by 400. */
export const countryside = (s: Sketch, width = 400) =>
  box(0, 0, width, 300, s.down('#8fc7e8', '#eef6ee')) +
  circle(width * 0.2, 60, 70, s.radial('#ffffff/0.9', '#ffffff/0')) +
  path(
    `M0,236C90,170 150,222 ${width * 0.5},196C${width * 0.68},160 ${width * 0.84},214 ${width},184V300H0Z`,
    '#a9cfa0',
  ) +
  path(
    `M0,256C70,214 130,246 ${width * 0.45},238C${width * 0.66},206 ${width * 0.84},250 ${width},226V300H0Z`,
    s.down('#86b974', '#6ea35c'),
  ) +
  box(0, 280, width, 120, s.down('#ead7b0', '#c9a878'))
