import {gloss, leaf, outsideIn, plate} from './dishes'
import {
  chair,
  countryside,
  drapedTable,
  happiness,
  laidTable,
  lantern,
  stage,
  table,
} from './scenery'
import {
  at,
  box,
  circle,
  ellipse,
  line,
  path,
  repeat,
  ring,
  shade,
  text,
  tossed,
  type Draw,
  type Sketch,
} from './sketch'

// What a feast needs beside the food. Each draws its whole picture, 400 by 400.

export const onTable = (s: Sketch, body: string) => table(s) + at(194, 200, body, 0, 1.14)

export const sign = (x: number, y: number, size: number, colour: string) =>
  at(x - size / 2, y - size / 2, happiness(colour, 8), 0, size / 100)

export const onStage = (s: Sketch, scale: number, ...things: string[]) =>
  stage(s) + at(200, 356, things.join(''), 0, scale)

/** A thing and its shadow, `x` beside the middle of the stage; it stands on y = 0. */
export const standing = (s: Sketch, x: number, width: number, body: string) =>
  ellipse(x + 12, 0, width * 0.62, 13, s.radial('#2a0e06/0.55', '#2a0e06/0.3', '#2a0e06/0')) +
  at(x, 0, body)

export const parcel = (s: Sketch, colour: string, width: number, height: number) =>
  path(`M${width / 2},${-height}l20,-12v${height - 4}l-20,16Z`, shade(colour, -0.45)) +
  path(`M${-width / 2},${-height}l20,-12h${width}l-20,12Z`, shade(colour, 0.35)) +
  box(
    -width / 2,
    -height,
    width,
    height,
    s.across(shade(colour, 0.2), colour, shade(colour, -0.25)),
  )

function liquor(s: Sketch): string {
  const [glass, label, cap] = s.variant([
    ['#f6f1e6', '#c8102e', '#c9973b'],
    ['#c8141c', '#f3cf73', '#e9c15c'],
    ['#3f6f9e', '#f8f2e2', '#c8102e'],
    ['#8a4a1c', '#f3cf73', '#c8102e'],
  ])
  const bottle =
    path(
      'M-17,-230H17V-188C17,-172 46,-164 46,-134V-14Q46,0 32,0H-32Q-46,0 -46,-14V-134C-46,-164 -17,-172 -17,-188Z',
      s.across(shade(glass, 0.5), glass, shade(glass, -0.4)),
    ) +
    box(-21, -252, 42, 40, s.across(shade(cap, 0.5), cap, shade(cap, -0.4)), 5) +
    line('M-21,-218H21', shade(cap, -0.5), 2) +
    box(-46, -122, 92, 84, label) +
    line('M-46,-116H46M-46,-44H46', shade(label, label === '#c8102e' ? 0.6 : -0.3), 2) +
    sign(0, -80, 48, label === '#c8102e' ? '#f7d774' : '#c8102e') +
    line('M-36,-136V-20', '#fff', 7, 'opacity=".4"') +
    path('M28,-150C42,-140 46,-134 46,-120V-14Q46,-4 36,-1Z', '#2a0e06', 'fill-opacity=".16"')
  const gift =
    parcel(s, label === '#c8102e' ? '#c8102e' : glass, 112, 236) +
    box(-44, -206, 88, 176, 'none', 3, 'stroke="#f3cf73" stroke-width="2.5"') +
    sign(0, -122, 66, '#f3cf73')
  const cup =
    path('M-17,-30H17L11,-4Q0,2 -11,-4Z', s.across('#ffffff/0.95', '#dfe6ea/0.8')) +
    ellipse(0, -30, 17, 4.5, '#fff') +
    ellipse(0, -30, 13, 3, '#e6eef0')
  return onStage(
    s,
    1.24,
    standing(s, -62, 130, gift),
    standing(s, 44, 96, bottle),
    standing(s, 118, 40, cup),
  )
}

/** Two bottles, a glass, and the fruit that it was pressed from; a label shows it, too. */
const drink =
  (juice: string, fruit: (s: Sketch, r: number) => string): Draw =>
  s => {
    const bottle = (label: string) =>
      path(
        'M-15,-214H15V-190C15,-168 42,-160 42,-126V-12Q42,0 30,0H-30Q-42,0 -42,-12V-126C-42,-160 -15,-168 -15,-190Z',
        s.across(shade(juice, 0.45), juice, shade(juice, -0.3)),
      ) +
      box(-18, -236, 36, 26, s.across(shade(label, 0.4), label, shade(label, -0.3)), 5) +
      box(-42, -112, 84, 70, s.across('#fffdf6', '#efe6d4')) +
      at(0, -77, fruit(s, 24)) +
      line('M-32,-134V-16', '#fff', 6, 'opacity=".45"')
    const glass =
      path('M-27,-92H27L21,-5Q0,4 -21,-5Z', '#fff', 'fill-opacity=".55"') +
      path('M-25,-72H25L20,-8Q0,0 -20,-8Z', s.across(shade(juice, 0.4), juice)) +
      ellipse(0, -72, 25, 5, shade(juice, 0.45)) +
      line('M10,-70L22,-122', '#e2231a', 6) +
      line('M-18,-62L-14,-16', '#fff', 4, 'opacity=".6"')
    return onStage(
      s,
      1.3,
      standing(s, -92, 86, bottle('#c8102e')),
      standing(s, -4, 86, bottle('#3f8a2e')),
      standing(s, 70, 54, glass),
      standing(s, 116, 52, at(0, -27, fruit(s, 27))),
    )
  }

const orange = (s: Sketch, r: number) =>
  circle(0, 0, r, s.lit('#f7921c')) +
  at(2, -r, leaf(s, '#4c9a35', r), -28) +
  gloss(-r / 3, -r / 2.6, r / 3.4, r / 6)

const coconut = (s: Sketch, r: number) =>
  circle(0, 0, r, s.lit('#7a4a24')) +
  circle(0, 0, r * 0.84, s.across('#ffffff', '#f1ebdf')) +
  circle(r * 0.06, r * 0.06, r * 0.56, s.radial('#fbf8f0', '#e2d9c8'))

function herbalTea(s: Sketch): string {
  const can =
    box(-40, -150, 80, 146, s.across('#f04a3a', '#c8102e', '#7e0a14'), 8) +
    ellipse(0, -150, 37, 9, s.across('#ffffff', '#b9c0c4')) +
    ellipse(0, -150, 29, 6, '#98a1a6') +
    line('M-37,-138H37M-37,-16H37', '#f3cf73', 3) +
    text(0, -88, '凉', 46, '#f7d774') +
    text(0, -36, '茶', 46, '#f7d774') +
    line('M-28,-134V-20', '#fff', 6, 'opacity=".35"')
  return onStage(
    s,
    1.36,
    at(-46, -14, can, 0, 0.94),
    at(46, -14, can, 0, 0.94),
    standing(s, -92, 80, can),
    standing(s, 0, 80, can),
    standing(s, 92, 80, can),
  )
}

/** A crate full of round fruit, seen from above; `front` lies on top of it. */
export function crate(s: Sketch, fruit: (s: Sketch, r: number) => string, front = ''): string {
  const whole = () => circle(3, 6, 31, '#2a0e06', 'fill-opacity=".3"') + tossed(s, fruit(s, 30))
  const rows = repeat(25, i => at(-102 + (i % 5) * 51, -102 + Math.floor(i / 5) * 51, whole()))
  const boards =
    box(-142, -132, 300, 292, s.shadow, 16) +
    box(-146, -146, 292, 292, s.across('#e0b070', '#b27a3a'), 8) +
    box(-130, -130, 260, 260, '#5a3414', 4)
  return onTable(s, boards + rows + front)
}

const oranges = (s: Sketch) =>
  crate(
    s,
    orange,
    circle(3, 6, 40, '#2a0e06', 'fill-opacity=".3"') +
      circle(0, 0, 40, s.lit('#f7921c')) +
      circle(0, 0, 35, '#fff0c8') +
      ring(9, 0, () => path('M5,0L31,-9Q35,0 31,9Z', s.radial('#ffc04a', '#f79a1c'))),
  )

function tobacco(s: Sketch): string {
  const [colour, trim] = s.variant([
    ['#c8141c', '#f3cf73'],
    ['#b8862c', '#fff2cc'],
    ['#24528a', '#f3cf73'],
    ['#f1e6d6', '#c8102e'],
  ])
  const carton =
    parcel(s, colour, 230, 92) +
    line('M-115,-78H115M-115,-14H115', trim, 3) +
    sign(0, -46, 46, trim)
  const sticks = repeat(
    5,
    i =>
      box(-40 + i * 16, -190 - (i % 2) * 9, 14, 60, '#fffdf6', 2) +
      box(-40 + i * 16, -190 - (i % 2) * 9, 14, 22, '#e0a05a', 2),
  )
  const pack =
    sticks +
    parcel(s, colour, 92, 150) +
    path('M-46,-118H46V-104H-46Z', trim) +
    circle(0, -58, 31, trim) +
    sign(0, -58, 36, colour)
  return onStage(s, 1.25, standing(s, -24, 250, carton), standing(s, 74, 110, pack))
}

function sweets(s: Sketch): string {
  const candy = () => {
    const colour = s.pick(['#d8141c', '#e8392a', '#f0b42c', '#e85a8a', '#c8102e'])
    const wrap = s.across(shade(colour, 0.5), colour, shade(colour, -0.35))
    return tossed(
      s,
      path(
        'M-14,0L-36,-13L-32,0L-36,13ZM14,0L36,-13L32,0L36,13Z',
        shade(colour, 0.15),
        `stroke="${shade(colour, -0.3)}" stroke-width="1"`,
      ) +
        ellipse(2, 5, 21, 13, '#2a0e06', 'fill-opacity=".3"') +
        ellipse(0, 0, 20, 13, wrap) +
        line('M-8,-11Q-2,0 -8,11M6,-12Q12,0 6,12', '#f7d774', 2.2, 'opacity=".9"') +
        gloss(-3, -6, 7, 2.4, -6),
    )
  }
  const tin =
    circle(8, 15, 170, s.shadow) +
    circle(0, 0, 150, s.across('#f7d774', '#d9a33c', '#8a5a14')) +
    circle(0, 0, 143, s.across('#e8392a', '#c8102e', '#7e0a14')) +
    circle(0, 0, 126, s.across('#7e0a14', '#b01420')) +
    ring(24, 134, () => circle(0, 0, 3, '#f7d774'))
  return onTable(
    s,
    tin +
      outsideIn(s, 34, 104, candy) +
      circle(2, 6, 40, '#2a0e06', 'fill-opacity=".35"') +
      circle(0, 0, 38, s.across('#f7d774', '#c9973b')) +
      circle(0, 0, 33, s.lit('#d8141c', 0.2)) +
      sign(0, 1, 42, '#f7d774'),
  )
}

function nuts(s: Sketch): string {
  const peanut = () =>
    tossed(
      s,
      path(
        'M-19,0C-19,-13 -4,-11 0,-7C6,-12 20,-11 19,1C18,13 5,11 0,7C-6,12 -19,11 -19,0Z',
        s.across('#f3cf94', '#d29a55', '#9a6428'),
      ) + line('M-12,-3H12M-12,3H12', '#8a5a28', 1, 'opacity=".5"'),
    )
  const date = () => tossed(s, ellipse(0, 0, 14, 10, s.lit('#a8201c', 0.4)) + gloss(-4, -4, 4, 1.8))
  const seed = () =>
    tossed(s, path('M-13,0Q-4,-8 12,0Q-4,8 -13,0Z', '#2a1c14') + line('M-8,0H7', '#e9dcc4', 2.4))
  const walnut = () =>
    circle(0, 0, 17, s.lit('#c08a4c')) +
    line('M0,-15Q4,0 0,15M-9,-10Q-2,-2 -10,8M9,-9Q3,0 10,8', '#7a4c1c', 1.8)
  const heap = (x: number, y: number, count: number, piece: () => string) =>
    at(
      x,
      y,
      circle(0, 0, 54, s.across('#d5cbbe', '#fff')) +
        circle(0, 0, 50, '#6a4a2a', 'fill-opacity=".35"') +
        outsideIn(s, count, 40, piece),
    )
  return onTable(
    s,
    plate(
      s,
      heap(-58, -54, 18, peanut) +
        heap(58, -54, 22, date) +
        heap(-58, 58, 34, seed) +
        heap(58, 58, 12, walnut),
    ),
  )
}

function tableware(s: Sketch): string {
  const ink = s.variant(['#c8102e', '#2f6fb0', '#c9973b'])
  const disc = (r: number) =>
    circle(4, 8, r * 1.1, s.shadow) +
    circle(0, 0, r, s.across('#fff', '#f6f2ec', '#d5cbbe')) +
    circle(0, 0, r * 0.9, 'none', `stroke="${ink}" stroke-width="3"`) +
    circle(0, 0, r * 0.66, s.across('#ded5ca', '#fff'))
  const flower = ring(6, 11, () => ellipse(0, 0, 10, 5, ink)) + circle(0, 0, 5, '#f3cf73')
  const spoon =
    path(
      'M-13,-4C-13,-24 13,-24 13,-4C13,10 6,14 5,26L6,76Q0,82 -6,76L-5,26C-6,14 -13,10 -13,-4Z',
      s.across('#fff', '#d9d0c4'),
      `stroke="${ink}" stroke-width="1.6"`,
    ) + ellipse(0, -6, 8, 11, '#d9d0c4', 'fill-opacity=".6"')
  return onTable(
    s,
    at(-18, 24, disc(124)) +
      at(-18, 24, disc(82) + flower) +
      at(88, -104, disc(50) + circle(0, 0, 31, s.lit('#b98a4a', 0.5))) +
      at(118, 6, spoon, 8) +
      at(100, 122, disc(36) + circle(0, 0, 21, s.lit('#7a2a0c', 0.3))),
  )
}

function gift(s: Sketch): string {
  const [paper, band] = s.variant([
    ['#c8141c', '#f3cf73'],
    ['#e8b84a', '#c8102e'],
    ['#f0e0d0', '#c8102e'],
    ['#8a1c3c', '#f7d9a0'],
  ])
  const bow =
    path(
      'M0,0C-20,-40 -70,-40 -60,-8C-54,8 -20,6 0,0C20,6 54,8 60,-8C70,-40 20,-40 0,0Z',
      s.across(shade(band, 0.4), band, shade(band, -0.3)),
      `stroke="${shade(band, -0.4)}" stroke-width="1.5" stroke-opacity=".5"`,
    ) +
    path('M-4,0L-34,34L-20,32L-14,44L4,4ZM4,0L34,34L20,32L14,44L-4,4Z', shade(band, -0.12)) +
    circle(0, -2, 11, s.lit(band))
  const present = (w: number, h: number) =>
    parcel(s, paper, w, h) +
    box(-13, -h, 26, h, s.across(shade(band, 0.3), band)) +
    path(`M-13,${-h}l20,-12h26l-20,12Z`, shade(band, 0.4)) +
    at(4, -h - 8, bow)
  return onStage(
    s,
    1.2,
    standing(s, -44, 210, present(196, 170)),
    standing(s, 96, 90, present(84, 80)),
  )
}

function feastTable(s: Sketch): string {
  const cloth = s.variant(['#d8231c', '#c8102e', '#e8b84a'])
  const seat = chair(s, cloth)
  return onStage(
    s,
    1.16,
    standing(s, -128, 70, seat),
    standing(s, 128, 70, seat),
    at(0, -14, seat, 0, 0.95),
    standing(s, 0, 270, laidTable(s, cloth)),
  )
}

function tent(s: Sketch): string {
  const [stripe, base] = s.variant([
    ['#d8231c', '#fff6e6'],
    ['#2f6fb0', '#fff6e6'],
    ['#d8231c', '#f3c14a'],
  ])
  const roof = repeat(8, i =>
    path(`M200,44L${20 + i * 45},160H${65 + i * 45}Z`, i % 2 ? base : stripe),
  )
  const hem = repeat(8, i =>
    path(`M${20 + i * 45},158h45v14a22.5,17 0 0 1 -45,0Z`, shade(i % 2 ? base : stripe, -0.12)),
  )
  return (
    countryside(s) +
    ellipse(200, 352, 196, 26, '#2a0e06', 'fill-opacity=".16"') +
    line('M28,168V358M372,168V358M130,170V318M270,170V318', '#8a9299', 6) +
    at(104, 318, laidTable(s, '#d8231c'), 0, 0.46) +
    at(296, 318, laidTable(s, '#d8231c'), 0, 0.46) +
    at(200, 366, laidTable(s, '#d8231c'), 0, 0.68) +
    roof +
    path('M200,44L380,160H20Z', s.across('#ffffff/0.28', '#2a0e06/0.22')) +
    hem +
    lantern(s, 84, 214, 0.34) +
    lantern(s, 316, 214, 0.34) +
    circle(200, 42, 7, '#f3cf73') +
    line('M200,36V14', '#8a9299', 3) +
    path('M200,14L228,22L200,30Z', stripe)
  )
}

function tablecloth(s: Sketch): string {
  const cloth = '#d8141c'
  const folded = repeat(
    5,
    i =>
      box(-74, -26 - i * 24, 148, 25, s.down(shade(cloth, 0.3), cloth, shade(cloth, -0.35)), 11) +
      line(`M-62,${-14 - i * 24}H66`, shade(cloth, -0.45), 1.6, 'opacity=".6"'),
  )
  const band = box(-27, -124, 54, 124, s.across('#f7d774', '#d9a33c')) + sign(0, -62, 44, cloth)
  return onStage(
    s,
    1.2,
    at(-30, -22, drapedTable(s, cloth), 0, 0.86),
    standing(s, 62, 150, folded + band),
  )
}

function freezer(s: Sketch): string {
  const bottles = ['#f79a1c', '#3f8a2e', '#f6f1e6', '#c8102e']
  const shelf = (y: number, row: number) =>
    repeat(6, i => {
      const colour = bottles[(i + row) % bottles.length]!
      return box(-62 + i * 21, y - 38, 15, 38, s.across(shade(colour, 0.4), colour), 4)
    }) + line(`M-68,${y}H68`, '#dfe8ec', 4)
  const cabinet =
    box(-88, -268, 176, 262, s.across('#ffffff', '#e6ecef', '#b9c4ca'), 10) +
    box(-88, -268, 176, 38, s.across('#3f8fd0', '#1f5f9e'), 10) +
    text(0, -241, '保温冷藏', 24, '#fff', 'text-anchor="middle" letter-spacing="3"') +
    box(-74, -222, 148, 184, s.down('#24404e', '#3f6272'), 6) +
    [-172, -112, -52].map(shelf).join('') +
    path('M-74,-222H-20L-66,-38H-74Z', '#fff', 'fill-opacity=".14"') +
    box(62, -160, 7, 60, '#98a1a6', 3) +
    box(-74, -28, 148, 12, '#c6d0d5', 4)
  return onStage(s, 1.24, standing(s, 0, 200, cabinet))
}

export const wares = {
  liquor,
  orangeJuice: drink('#f79a1c', orange),
  coconutMilk: drink('#f3ece0', coconut),
  herbalTea,
  oranges,
  tobacco,
  sweets,
  nuts,
  tableware,
  tablecloth,
  gift,
  table: feastTable,
  tent,
  freezer,
} satisfies Record<string, Draw>
