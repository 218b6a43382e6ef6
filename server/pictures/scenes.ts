/*
 * Composes whole pictures by building parts as strings around a local origin, moving them with
 * `at` and joining them from back to front, since later SVG elements cover earlier ones. The
 * Sketch is the state that the parts share. `variant` reads its fixed number, but `between`,
 * `pick`, `blob` and `tossed` advance one random sequence, so adding, removing or reordering such
 * calls alters what is drawn after them. Gradients are registered in the same Sketch, which
 * therefore has to wrap the returned string with `finish`.
 */
import {dishes, leaf, outsideIn} from './dishes'
import {chair, countryside, happiness, laidTable, lantern, table} from './scenery'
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
  turned,
  type Draw,
  type Sketch,
} from './sketch'

/** A round table in the feast hall, laid for ten, 400 by 400. */
export function combo(s: Sketch): string {
  const cloth = s.variant(['#c8281e', '#e9c98a', '#b01a2c', '#f1e2cc'])
  // The order of the keys in `dishes` decides which courses a given number shows, so reordering
  // them changes existing pictures.
  const courses = Object.values(dishes)
  // Takes consecutive courses from a start that moves on by three with each number, wrapping at
  // the end of the list: number 2 starts at entry 6. The dish is built before its turn is drawn,
  // because arguments are evaluated from left to right, and it turns about its own 0,0.
  const served = (i: number) =>
    at(0, 0, courses[(i + s.number * 3) % courses.length](s), s.between(0, 360), 0.3)
  // Drawn upright, then given a quarter turn in the ring, which carries the line at y = 20 to the
  // inner side of the plate. It ends up at radius 158 - 20 = 138, just outside the pale disc of
  // 135.
  const place = () =>
    circle(1, 3, 14, '#2a0e06', 'fill-opacity=".25"') +
    circle(0, 0, 14, '#fff') +
    circle(0, 0, 8, '#eee4d8') +
    line('M-14,20H14', '#7a3c1c', 2.6)
  // Seats and plates share a count of 10 and a start of 18 degrees, which keeps each plate in
  // front of its seat; change both together. The seats come before the cloth, so its radius of 180
  // hides their inner ends, which begin at 168. Seven courses lie on the ring and the eighth,
  // index 7, in the middle.
  return (
    box(0, 0, 400, 400, s.across('#d9b98e', '#a97c50')) +
    repeat(8, i => line(`M0,${i * 54}H400`, '#7a5028', 2, 'opacity=".35"')) +
    at(
      200,
      200,
      ring(10, 192, () => box(-24, -26, 40, 52, s.across('#e2382a', '#9a1414'), 12), 18),
    ) +
    circle(208, 214, 196, s.shadow) +
    circle(200, 200, 180, s.across(shade(cloth, 0.3), cloth, shade(cloth, -0.3))) +
    circle(200, 200, 174, 'none', 'stroke="#f3cf73" stroke-width="2.5" stroke-opacity=".8"') +
    at(
      200,
      200,
      ring(10, 158, () => turned(90, place()), 18),
    ) +
    circle(203, 206, 138, '#2a0e06', 'fill-opacity=".28"') +
    circle(200, 200, 135, s.across('#f4fbfa/0.85', '#b9d0d0/0.75')) +
    at(200, 200, ring(7, 88, served) + served(7))
  )
}

/** At work in the kitchen, 400 by 400: a wok, or a board with what goes into it. */
export function cooking(s: Sketch): string {
  // Each piece uses 18 random numbers: one for the colour, eight for each of the two outlines and
  // one for the turn. The dark outline is drawn separately, so it doesn't quite repeat the shape
  // above it.
  const cut = () => {
    const colour = s.pick(['#d8201c', '#4f9e35', '#f2b632', '#e8f2c0', '#a0562e'])
    return tossed(
      s,
      path(s.blob(1, 4, 12, 8, 0.2), '#1e0602', 'fill-opacity=".35"') +
        path(s.blob(0, 0, 12, 8, 0.2), s.across(shade(colour, 0.3), colour, shade(colour, -0.25))),
    )
  }
  // The handle starts 153 units from the middle, inside the rim of 156, so it has to be drawn
  // before the rim that covers its end. The next circle runs from dark to light, against the rim's
  // light to dark, which makes the inside look hollow.
  const wok = () =>
    circle(10, 18, 176, s.shadow) +
    line('M108,108L206,206', '#2a2422', 30) +
    line('M150,150L206,206', '#8a5424', 24) +
    circle(0, 0, 156, s.across('#6a6a6e', '#2c2c30', '#101012')) +
    circle(0, 0, 146, s.across('#141416', '#3a3a3e', '#5a5a60')) +
    circle(0, 0, 112, s.radial('#7a3a14', '#5a240a', '#2a1810')) +
    outsideIn(s, 90, 98, cut)
  // The knife comes after the pieces and the leaves, so that it lies on top wherever they meet.
  // Blade, handle and their dark underlay are turned together by 12 degrees.
  const board = () =>
    box(-158, -118, 320, 250, '#2a0e06', 26, 'fill-opacity=".35"') +
    box(-164, -130, 320, 250, s.across('#f0cf9a', '#d9a566', '#b07a3c'), 26) +
    repeat(6, i => line(`M-150,${-100 + i * 38}H142`, '#9a6428', 2, 'opacity=".3"')) +
    at(-74, 20, outsideIn(s, 34, 58, cut)) +
    at(
      62,
      62,
      ring(7, 6, i => leaf(s, i % 2 ? '#4c9a35' : '#6cae46', 46)),
    ) +
    at(
      44,
      -62,
      box(-84, -24, 122, 56, '#2a0e06', 4, 'fill-opacity=".3"') +
        path('M-88,-32H36V26H-76Q-88,10 -88,-32Z', s.across('#ffffff', '#c3ccd2', '#8a969e')) +
        box(34, -26, 84, 24, s.down('#8a5424', '#4a2a10'), 10),
      -12,
    )
  // The variant is a function, and just the chosen one is called, so the other uses up no random
  // numbers. The table reads the same number: with six tops and two scenes, even numbers pair the
  // wok with tops 0, 2 and 4, which include the wood, and odd numbers pair the board with 1, 3 and
  // 5.
  return table(s) + at(194, 200, s.variant([wok, board])(), 0, 1.02)
}

/** A village shop on its street, 600 by 400. */
/** A village shop under its sign. */
export function store(s: Sketch, name: string): string {
  // Wall and trim are chosen as a pair so that they suit each other; two separate lists of the
  // same length would give the same pairs, but could drift apart.
  const [wall, trim] = s.variant([
    ['#f6ead4', '#c8281e'],
    ['#eef0ea', '#2f6f68'],
    ['#f3dcc0', '#8a3a1c'],
    ['#f7f1e6', '#b01a2c'],
  ])
  // Indices 0 to 4 form the lower row, 13 apart; 5 to 8 start again from the left, shifted by 6
  // and raised by 9 to sit in the gaps. For x = 128 the first is at 137 and the sixth at 143. The
  // box comes last and hides the lower part of the fruit.
  const crate = (x: number, colour: string) =>
    repeat(9, i =>
      circle(x + 9 + (i % 5) * 13 + (i > 4 ? 6 : 0), i > 4 ? 318 : 327, 8.5, s.lit(colour)),
    ) +
    box(x, 328, 70, 28, s.down('#d9a35c', '#a8702c'), 2) +
    line(`M${x + 3},342H${x + 67}`, '#7a4c1c', 2)
  const window = (x: number) =>
    box(x, 96, 66, 52, '#fff', 2) +
    box(x + 4, 100, 58, 44, s.across('#bfe0ea', '#7fb0c6')) +
    line(`M${x + 33},98V146`, '#fff', 4)
  // The room for one character, of which 0.8 is glyph and 0.2 is spacing, so full-width characters
  // advance by exactly this much and fill at most 370 of the frame's 386. Four characters keep the
  // cap of 50, with size 40 and spacing 10; ten get 37. An empty name divides by zero, giving
  // Infinity, and the cap still holds.
  const letter = Math.min(50, 370 / name.length)
  // The door is drawn over the shelves and hides the goods in the middle. The goods' colour index
  // grows by 3 along a row and by 1 down a column, modulo 5, so direct neighbours differ. The
  // awning starts at y = 222, where the sign ends, and its 12 scallops of 33.4 span the sign's
  // 400.
  return (
    countryside(s, 600) +
    path('M76,74L112,34H488L524,74Z', s.down('#5a646a', '#363e44')) +
    repeat(17, i => line(`M${124 + i * 22},38L${100 + i * 25},72`, '#2a3034', 2, 'opacity=".6"')) +
    box(92, 74, 416, 284, s.across(shade(wall, 0.4), wall, shade(wall, -0.15))) +
    window(124) +
    window(226) +
    window(310) +
    window(412) +
    box(112, 228, 376, 130, s.down('#4a3020', '#7a5230')) +
    repeat(
      3,
      row =>
        repeat(12, i =>
          box(
            126 + i * 30,
            240 + row * 26,
            20,
            18,
            ['#e2382a', '#f0b42c', '#3f8f5a', '#2f6fb0', '#fff2dc'][(i * 3 + row + s.number) % 5],
            2,
          ),
        ) + box(120, 259 + row * 26, 360, 3, '#d9a35c'),
    ) +
    box(262, 236, 76, 122, s.across('#f9e0a8', '#d9a860')) +
    line('M300,236V358', '#8a5a2c', 3) +
    box(100, 160, 400, 62, s.down(shade(trim, 0.15), trim, shade(trim, -0.25)), 4) +
    box(107, 167, 386, 48, 'none', 3, 'stroke="#f3cf73" stroke-width="2"') +
    text(
      300,
      206,
      name,
      0.8 * letter,
      '#fbe3a0',
      `text-anchor="middle" letter-spacing="${0.2 * letter}"`,
    ) +
    repeat(12, i =>
      path(`M${100 + i * 33.4},222h33.4v14a16.7,11 0 0 1 -33.4,0Z`, i % 2 ? '#fff6e6' : trim),
    ) +
    lantern(s, 118, 276, 0.62) +
    lantern(s, 482, 276, 0.62) +
    crate(128, '#e8392a') +
    crate(204, '#f7a01c') +
    crate(344, '#8fbf3c') +
    crate(418, '#f0c83c')
  )
}

/** The paper that lets somebody trade, 600 by 400. */
export const licence = (s: Sketch, name: string): string =>
  box(0, 0, 600, 400, s.across('#fdf8ea', '#f1e6c8')) +
  box(22, 22, 556, 356, 'none', 6, 'stroke="#c9a04a" stroke-width="7"') +
  box(36, 36, 528, 328, 'none', 2, 'stroke="#c9a04a" stroke-width="2"') +
  circle(300, 74, 22, s.lit('#c8281e')) +
  text(300, 146, '营业执照', 46, '#7a1c14', 'text-anchor="middle" letter-spacing="12"') +
  text(300, 198, name, 26, '#3a2620') +
  repeat(4, i => box(84, 226 + i * 28, i === 3 ? 210 : 432, 7, '#d8c8a0', 3)) +
  circle(466, 306, 42, 'none', 'stroke="#d8342a" stroke-width="5" stroke-opacity=".8"') +
  circle(466, 306, 9, '#d8342a', 'fill-opacity=".8"')

/** A slip of paper that proves something, 400 by 400. */
export const slip = (s: Sketch, title: string, colour: string): string =>
  box(0, 0, 400, 400, s.down('#e8ddd0', '#d6c8b8')) +
  box(70, 36, 260, 328, '#fff', 8) +
  box(70, 36, 260, 64, colour, 8) +
  text(200, 80, title, 32, '#fff', 'text-anchor="middle" letter-spacing="4"') +
  repeat(5, i => box(94, 130 + i * 30, i % 2 === 0 ? 212 : 150, 9, '#d8d3cc', 4)) +
  repeat(18, i => box(94 + i * 12, 300, i % 3 === 0 ? 7 : 4, 40, '#3a3430'))

/** A friendly face, 400 by 400; cooks wear their hat. */
export function person(s: Sketch, isCook: boolean): string {
  const ground = s.variant(['#f7c9a0', '#bfdccb', '#f3b8a8', '#c6d8ea', '#f0d99a'])
  const skin = s.pick(['#f6cfa8', '#efc096', '#e5ad80'])
  const hair = s.pick(['#2a1c18', '#3a2620', '#4a4644'])
  // A cook skips this draw, so for the same picture name the eyes are picked one random number
  // earlier than for anybody else.
  const shirt = isCook ? '#fdfaf4' : s.pick(['#c8281e', '#2f6f8a', '#5a8a4c', '#d9822c'])
  // Follows the number and not the random sequence: 1, 4 and 7 get the long hair, whatever the
  // picks above have given.
  const isWoman = s.number % 3 === 1
  // This hair is drawn before the shoulders and the face, so it hangs behind them; the fringe is
  // separate because it has to cover the forehead.
  const mop = isWoman
    ? path(
        'M104,190C96,84 150,56 200,56C250,56 304,84 296,190C300,246 290,282 272,292H128C110,282 100,246 104,190Z',
        s.down(shade(hair, 0.15), hair),
      )
    : ''
  const fringe = isWoman
    ? path(
        'M120,178C120,104 160,84 206,86C250,88 282,116 280,178C262,164 240,140 222,116C196,146 156,164 120,178Z',
        s.down(shade(hair, 0.2), hair),
      )
    : path(
        'M118,172C110,96 152,68 202,70C254,72 290,100 282,172C276,150 268,138 258,130C222,140 170,138 144,126C130,138 122,150 118,172Z',
        s.down(shade(hair, 0.2), hair),
      )
  // Goes on after the fringe, so that the band, from y = 110 to 148, covers the hairline but stays
  // clear of the eyebrows, which begin at about 164.
  const hat =
    path(
      'M122,122C84,118 82,62 126,58C134,22 176,18 200,34C224,18 266,22 274,58C318,62 316,118 278,122Z',
      s.down('#ffffff', '#f1ebe2'),
    ) +
    line('M162,64V112M200,54V112M238,64V112', '#d9d0c4', 3) +
    box(118, 110, 164, 38, s.down('#fff', '#e6ded2'), 10)
  const eyes = s.pick(['M160,196Q168,186 176,196M224,196Q232,186 240,196', ''])
  // Body, neck, ears, face, fringe and hat follow in that order, each covering the edge of what
  // came before. The cook's six buttons form pairs: `i % 2` picks the side and `i >> 1` the row,
  // so 4 and 5 both lie at y = 392.
  return (
    box(0, 0, 400, 400, s.across(shade(ground, 0.5), ground)) +
    circle(200, 190, 168, '#fff', 'fill-opacity=".35"') +
    mop +
    path(
      'M40,400C44,326 100,296 160,290H240C300,296 356,326 360,400Z',
      s.across(shade(shirt, 0.2), shirt, shade(shirt, -0.2)),
    ) +
    box(168, 244, 64, 66, shade(skin, -0.12), 26) +
    (isCook
      ? path('M160,288L200,330L240,288L254,300L206,352H194L146,300Z', '#c8281e') +
        repeat(6, i => circle(i % 2 ? 226 : 174, 352 + (i >> 1) * 20, 4.5, '#c9b89a'))
      : path('M164,290Q200,328 236,290L246,296Q200,348 154,296Z', shade(shirt, -0.3))) +
    ellipse(118, 196, 15, 22, shade(skin, -0.08)) +
    ellipse(282, 196, 15, 22, shade(skin, -0.08)) +
    path(
      'M118,176C116,116 152,92 200,92C248,92 284,116 282,176C282,238 246,274 200,274C154,274 118,238 118,176Z',
      s.lit(skin, 0.3),
    ) +
    fringe +
    (isCook ? hat : '') +
    line('M152,172Q167,164 181,171M219,171Q233,164 248,172', hair, 5.5) +
    (eyes
      ? line(eyes, '#2a1c18', 6)
      : circle(168, 194, 8, '#2a1c18') +
        circle(232, 194, 8, '#2a1c18') +
        circle(165, 191, 2.6, '#fff') +
        circle(229, 191, 2.6, '#fff')) +
    line('M200,200Q194,216 203,219', shade(skin, -0.3), 4) +
    path(
      'M170,234Q200,264 230,234Q200,242 170,234Z',
      '#fff',
      'stroke="#b5483a" stroke-width="4" stroke-linejoin="round"',
    ) +
    circle(144, 224, 17, s.radial('#ee7a6a/0.5', '#ee7a6a/0')) +
    circle(256, 224, 17, s.radial('#ee7a6a/0.5', '#ee7a6a/0'))
  )
}

// Services around a feast, 600 by 400 -------------------------------------------------------------

const drum = (s: Sketch, x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    path('M-58,-34V34C-58,60 58,60 58,34V-34Z', s.across('#f05a3a', '#c8281e', '#7e0a14')) +
      line('M-54,-18L-30,42L0,-6L30,42L54,-18', '#f3cf73', 4) +
      ellipse(0, -34, 58, 20, '#f3cf73') +
      ellipse(0, -35, 52, 16, s.across('#fffaf0', '#eadcc0')),
    0,
    scale,
  )

/**
 * The folds run down to 310 and the floor, drawn after them, starts at 300, so no gap shows
 * between the two. The light on the floor fades to nothing at its edge.
 */
const curtain = (s: Sketch, colour: string) =>
  box(0, 0, 600, 400, s.down(shade(colour, -0.1), shade(colour, -0.5))) +
  repeat(15, i => box(i * 41, 0, 20, 310, '#fff', 0, 'fill-opacity=".07"')) +
  box(0, 300, 600, 100, s.down('#c98a4c', '#8a5424')) +
  ellipse(300, 300, 330, 40, s.radial('#fff0c8/0.55', '#fff0c8/0'))

function band(s: Sketch): string {
  // Lies along the x axis with its bell to the right; the turn of -24 degrees where it is placed
  // lifts the bell.
  const horn =
    path(
      'M-90,-8H20C50,-10 70,-30 92,-52V52C70,30 50,10 20,8H-90Z',
      s.down('#fbe08a', '#d9a02c', '#8a5a14'),
    ) +
    ellipse(92, 0, 13, 52, s.across('#fff0b8', '#b8801c')) +
    repeat(3, i => box(-50 + i * 24, -30, 12, 60, '#e9c15c', 5))
  const cymbal =
    ellipse(0, 0, 62, 16, s.across('#fff0b8', '#e0a830', '#9a6a14')) +
    ellipse(0, -3, 17, 7, '#c8281e')
  // The wedding sign has its origin at the upper left, so centring it on 300 takes 300 - 100 * 1.1
  // / 2 = 245; a new scale needs a new x. The sticks come after the big drum and end at y = 236,
  // just above the middle of its skin at 286 - 35 * 1.35, about 239.
  return (
    curtain(s, '#b01a2c') +
    at(245, 44, happiness('#f3cf73'), 0, 1.1) +
    drum(s, 300, 286, 1.35) +
    drum(s, 150, 318, 0.85) +
    at(452, 262, horn, -24, 0.95) +
    at(150, 232, cymbal, -8) +
    line('M250,190L286,236M350,190L316,236', '#8a5424', 9) +
    lantern(s, 64, 92, 0.9) +
    lantern(s, 536, 92, 0.9)
  )
}

function photographer(s: Sketch): string {
  // The lens is a stack of circles around 0,8, from the largest to the smallest, since a larger
  // one drawn later would hide those inside it. The two white spots come after them as
  // reflections.
  const camera =
    box(-150, -86, 300, 190, s.across('#5a6066', '#2c3034', '#16181a'), 24) +
    path('M-60,-84L-42,-124H42L60,-84Z', s.down('#6a7076', '#33383c')) +
    box(-150, -48, 300, 96, s.down('#3a2620', '#241612')) +
    circle(0, 8, 88, s.across('#8a9096', '#26292c')) +
    circle(0, 8, 72, '#121416') +
    circle(0, 8, 58, s.radial('#5a86b8', '#24405e', '#0c141e')) +
    circle(0, 8, 28, s.radial('#9ac0e0', '#2a4a6a')) +
    ellipse(-24, -20, 16, 9, '#fff', 'fill-opacity=".75"') +
    circle(20, 34, 6, '#fff', 'fill-opacity=".5"') +
    box(-128, -102, 44, 18, '#c8281e', 6) +
    circle(118, -64, 10, '#f3cf73')
  // The print leaves a margin of 10 at the sides and the top and 30 at the bottom. `body` is drawn
  // around the same origin and turns with the frame, but isn't clipped, so it has to fit between
  // -56 and 54 across and -56 and 36 down.
  const photo = (x: number, turn: number, body: string) =>
    at(
      x,
      292,
      box(-62, -60, 130, 132, '#2a0e06', 4, 'fill-opacity=".2"') +
        box(-66, -66, 130, 132, '#fff', 3) +
        box(-56, -56, 110, 92, s.across('#f7d3b0', '#e8a890')) +
        body,
      turn,
    )
  return (
    box(0, 0, 600, 400, s.across('#f7e6cc', '#e8c49a')) +
    circle(300, 150, 280, s.radial('#ffffff/0.8', '#ffffff/0')) +
    photo(96, -10, at(-34, -44, happiness('#c8102e', 8), 0, 0.68)) +
    photo(
      506,
      9,
      ring(5, 20, () => circle(0, 0, 15, s.lit('#e8392a'))) + circle(0, 0, 10, '#f3cf73'),
    ) +
    ellipse(310, 296, 170, 20, '#2a0e06', 'fill-opacity=".25"') +
    at(300, 190, camera)
  )
}

function hall(s: Sketch): string {
  // Depth comes from order, size and ground together: chairs first, then the tables at 330 with
  // scale 0.62, then the front table at 384 with 0.94. Its flowers reach about 195 * 0.94 = 183
  // above its foot, to y = 201, which stays below the bright panel ending at 180.
  return (
    curtain(s, s.variant(['#b01a2c', '#8a2a4c', '#a8541c'])) +
    box(196, 30, 208, 150, '#f3cf73', 8, 'fill-opacity=".16"') +
    at(237, 46, happiness('#f3cf73', 6), 0, 1.26) +
    lantern(s, 92, 104) +
    lantern(s, 508, 104) +
    at(120, 330, chair(s, '#e9c98a'), 0, 0.55) +
    at(480, 330, chair(s, '#e9c98a'), 0, 0.55) +
    at(150, 330, laidTable(s, '#d8231c'), 0, 0.62) +
    at(450, 330, laidTable(s, '#d8231c'), 0, 0.62) +
    at(300, 384, laidTable(s, '#d8231c'), 0, 0.94)
  )
}

function tents(s: Sketch): string {
  // The poles go first, so that the roof and its scalloped edge cover their upper ends. The poles
  // end at y = 330, which is the ground for a roof placed without a further shift.
  const roof = (x: number, stripe: string) =>
    at(
      x,
      0,
      line('M-104,190V330M104,190V330', '#8a9299', 6) +
        path('M0,70L-118,192H118Z', s.across('#fffaf0', '#e2d6c4')) +
        path('M0,70L-74,192H-30ZM0,70L30,192H74Z', stripe) +
        path(
          'M-118,190H118V212Q98,226 79,212Q59,226 39,212Q20,226 0,212Q-20,226 -39,212Q-59,226 -79,212Q-98,226 -118,212Z',
          stripe,
        ),
    )
  // The middle tent gets x = 0 because the outer `at` moves it to 300 and 20 lower, which brings
  // its poles to 350. It is drawn after the side tents and their tables, so it stands in front of
  // them where they overlap.
  return (
    countryside(s, 600) +
    ellipse(300, 344, 270, 26, '#2a0e06', 'fill-opacity=".15"') +
    roof(146, '#d8231c') +
    roof(454, '#d8231c') +
    at(146, 334, laidTable(s, '#d8231c'), 0, 0.56) +
    at(454, 334, laidTable(s, '#d8231c'), 0, 0.56) +
    at(300, 20, roof(0, s.variant(['#2f6fb0', '#d8231c', '#e8a02c']))) +
    at(300, 368, laidTable(s, '#d8231c'), 0, 0.7)
  )
}

/** A car or a bus over its wheels, on a country road. */
function onRoad(s: Sketch, body: string): string {
  // The axle is on y = 0, so a body passed to `onRoad` has to be drawn with its lower edge near 0
  // and with room for wheels at -142 and 146.
  const wheel = (x: number) =>
    circle(x, 0, 42, '#1c1e20') +
    circle(x, 0, 26, s.across('#f4f6f8', '#8a9299')) +
    circle(x, 0, 7, '#5a6066')
  // The wheels follow the body so that they cover its lower edge. With axles at 312 and a radius
  // of 42 they touch the road at 354, within the dark oval around 348.
  return (
    countryside(s, 600) +
    ellipse(300, 348, 270, 20, '#2a0e06', 'fill-opacity=".3"') +
    at(300, 312, body + wheel(-142) + wheel(146))
  )
}

function weddingCar(s: Sketch): string {
  const paint = s.variant(['#c8141c', '#20262c', '#f4f1ea'])
  const body =
    path(
      'M-240,-22C-238,-66 -206,-78 -150,-84C-110,-138 -70,-152 0,-152C74,-152 108,-128 146,-86C204,-80 236,-64 240,-22Q240,0 226,2H-226Q-240,0 -240,-22Z',
      s.down(shade(paint, 0.4), paint, shade(paint, -0.35)),
    ) +
    path(
      'M-124,-86C-96,-124 -70,-134 -10,-134V-86ZM6,-134C62,-134 88,-118 118,-86H6Z',
      s.across('#dff0f6', '#7fa6b8'),
    ) +
    line('M-2,-134V-8M-210,-50H-150', shade(paint, -0.5), 2.5, 'opacity=".5"') +
    ellipse(228, -46, 10, 12, '#fff2b8')
  // Three by three: the column moves a flower 20 right and 5 down, along the falling bonnet, and
  // the row lifts it by 11. Index 5 is column 2, row 1, at 190 and -92 - 11 + 10 = -93.
  const flowers = repeat(9, i =>
    circle(
      150 + (i % 3) * 20,
      -92 - Math.floor(i / 3) * 11 + (i % 3) * 5,
      13,
      s.lit(i % 2 ? '#e8392a' : '#f7a8b8'),
    ),
  )
  return onRoad(s, body + flowers)
}

function minibus(s: Sketch): string {
  // One gradient serves all the panes: it is scaled to the box of the shape it fills, so each
  // window shows the full sweep from light to dark.
  const glass = s.across('#dff0f6', '#7fa6b8')
  const stripe = s.variant(['#d8231c', '#2f6fb0'])
  // The third window ends at 0 and the fourth begins at 80, which leaves the gap for the door,
  // from 9 to 71. The door's frame has no fill, so the stripe drawn before it runs on through the
  // door.
  return onRoad(
    s,
    path(
      'M-252,-8V-186Q-252,-214 -224,-214H164Q200,-214 214,-182L240,-104Q252,-92 252,-70V-8Q252,2 242,2H-242Q-252,2 -252,-8Z',
      s.down('#ffffff', '#f1f3f4', '#c3c9cd'),
    ) +
      box(-252, -92, 504, 16, stripe) +
      [-232, -152, -72, 80].map(x => box(x, -192, 72, 74, glass, 8)).join('') +
      // The door.
      box(9, -196, 62, 190, 'none', 8, 'stroke="#9aa2a8" stroke-width="3"') +
      box(16, -188, 48, 88, glass, 6) +
      path('M164,-192H172Q188,-192 194,-176L216,-112H164Z', glass) +
      ellipse(242, -54, 9, 14, '#fff2b8') +
      box(-252, -56, 9, 28, '#d8231c', 3),
  )
}

const menus = [
  ['白切鸡', '梅菜扣肉', '清蒸鲈鱼', '四喜丸子', '三鲜汤', '时蔬', '寿桃包'],
  ['剁椒鱼头', '红烧肉', '血鸭', '土鸡汤', '小炒黄牛肉', '凉菜拼盘', '水饺'],
]

/** A chef's menu, jotted down with how much of each dish is needed, 400 by 400. */
export const manuscript: Draw = s =>
  box(0, 0, 400, 400, s.across('#b98a5e', '#8a5f3a')) +
  at(
    64,
    30,
    box(6, 8, 272, 344, '#2a0e06', 3, 'fill-opacity=".25"') +
      box(0, 0, 272, 344, s.down('#fffdf6', '#f6efdc'), 3) +
      text(136, 44, '宴席菜单', 26, '#c8281e') +
      s
        .variant(menus)
        .map((dish, i) => {
          // Seven dishes end at y = 84 + 37 * 6 = 306, with the last rule at 316 on a sheet 344
          // high; an eighth would fall on its lower edge. The name is tilted about its own start,
          // while the amount stays level and is aligned by its end at 244.
          const y = 84 + 37 * i
          return (
            line(`M20,${y + 10}H252`, '#d8cdb4', 1.5) +
            at(28, y, text(0, 0, dish, 21, '#2c3a5c', ''), s.between(-2, 2)) +
            at(244, y, text(0, 0, `${8 + i} 份`, 19, '#2c3a5c', 'text-anchor="end"'))
          )
        })
        .join(''),
    -3,
  )

/**
 * `satisfies` checks that each entry is a Draw but keeps the exact keys in the type, so a misspelt
 * key is an error where an annotation as a Record would let it pass.
 */
export const posts = {
  tent: tents,
  band,
  photo: photographer,
  hall,
  car: weddingCar,
  bus: minibus,
} satisfies Record<string, Draw>

/** An ID card of nobody in particular, 600 by 400. */
export const identityCard: Draw = s =>
  box(0, 0, 600, 400, s.across('#b98a5e', '#8a5f3a')) +
  box(48, 46, 516, 324, '#2a0e06', 22, 'fill-opacity=".3"') +
  box(42, 38, 516, 324, s.across('#eef6f2', '#d4e8ee', '#f3ead9'), 22) +
  [
    ['姓名', '彭秀英'],
    ['性别', '女'],
    ['住址', '衡南县云集街道'],
  ]
    .map(([label, value], i) => {
      // Replaces the default of `text`, which centres on x; without it labels and values of
      // different lengths wouldn't line up on the left.
      const style = 'text-anchor="start"'
      // Gives 104, 158 and 212, so a fourth row would come at 266, still above the number line at
      // 322.
      const y = 104 + 54 * i
      return text(74, y, label, 20, '#3f7fa8', style) + text(134, y, value, 24, '#262626', style)
    })
    .join('') +
  text(74, 322, '公民身份号码', 20, '#3f7fa8', 'text-anchor="start"') +
  text(214, 322, '4304********0023', 25, '#262626', 'text-anchor="start"') +
  box(396, 82, 128, 160, '#fff', 6) +
  circle(460, 142, 32, '#c9a184') +
  path('M408,242c0,-60 104,-60 104,0Z', '#5a6f86')
