import {
  at,
  box,
  circle,
  ellipse,
  line,
  n,
  path,
  repeat,
  ring,
  shade,
  tossed,
  turned,
  type Draw,
  type Sketch,
} from './sketch'

// Dishes as they come to the table, seen from above, each 300 wide and drawn around (0, 0).

/** A heap: the outer pieces lie under the inner ones. */
export const outsideIn = (s: Sketch, count: number, radius: number, piece: (i: number) => string) =>
  s
    .spread(count, radius, (x, y, i) => at(x, y, piece(i)))
    .reverse()
    .join('')

// Dishes ------------------------------------------------------------------------------------------

const rims = ['#2f6fb0', '#c8102e', '#c9973b', '#3d8f7a']

export function plate(s: Sketch, food: string, rx = 150, ry = rx): string {
  const rim = s.variant(rims)
  return (
    ellipse(7, 13, rx * 1.12, ry * 1.12, s.shadow) +
    ellipse(0, 0, rx, ry, s.across('#ffffff', '#f6f2ec', '#d9d0c4')) +
    ellipse(0, 0, rx * 0.93, ry * 0.93, 'none', `stroke="${rim}" stroke-width="3.5"`) +
    ellipse(0, 0, rx * 0.89, ry * 0.89, 'none', `stroke="${rim}" stroke-width="1.2"`) +
    ellipse(0, 0, rx * 0.78, ry * 0.78, s.across('#d5cbbe', '#f4efe8', '#ffffff')) +
    ellipse(1, 2, rx * 0.755, ry * 0.75, s.radial('#fffdf9', '#fbf7f1', '#efe8de')) +
    at(0, 0, food, 0, 1.1)
  )
}

const glazes = ['#3c4f5c', '#8c4a2b', '#f2ece2', '#2f6f68', '#b03a2e']

export function bowl(s: Sketch, food: string, r = 150): string {
  const glaze = s.variant(glazes)
  return (
    circle(8, 15, r * 1.13, s.shadow) +
    circle(0, 0, r, s.across(shade(glaze, 0.45), glaze, shade(glaze, -0.45))) +
    circle(0, 0, r * 0.93, s.across(shade(glaze, -0.5), shade(glaze, -0.1), shade(glaze, 0.35))) +
    circle(0, 0, r * 0.88, '#2a0e06', 'fill-opacity=".28"') +
    food +
    line(
      `M${-r * 0.9},${-r * 0.28}A${r * 0.95},${r * 0.95} 0 0 1 ${-r * 0.3},${-r * 0.9}`,
      '#fff',
      4,
      'opacity=".55"',
    )
  )
}

function steamer(s: Sketch, food: string): string {
  return (
    circle(8, 15, 170, s.shadow) +
    circle(0, 0, 150, s.across('#e9c88b', '#c9985a', '#8f5f2c')) +
    circle(0, 0, 141, 'none', 'stroke="#7d5125" stroke-width="1.5" stroke-opacity=".6"') +
    circle(0, 0, 134, s.across('#8a5a2a', '#b98749', '#e2bd80')) +
    circle(0, 0, 126, s.radial('#e8cf9d', '#dcbc82', '#b98d50')) +
    repeat(9, i =>
      line(`M${-118 + i},${-100 + i * 25}H${118 - i}`, '#a87a40', 1.5, 'opacity=".5"'),
    ) +
    food
  )
}

// Garnishes ---------------------------------------------------------------------------------------

const scallion = (s: Sketch, x: number, y: number) =>
  at(
    x,
    y,
    circle(
      0,
      0,
      4.6,
      '#eaf6c8',
      `stroke="${s.pick(['#5ea63a', '#79b94a', '#3f8a2e'])}" stroke-width="2.6"`,
    ),
    0,
    n(s.between(0.8, 1.25)),
  )

const scallions = (s: Sketch, count: number, radius: number) =>
  s
    .spread(count, radius, (x, y) => scallion(s, x + s.between(-9, 9), y + s.between(-9, 9)))
    .join('')

const sesame = (s: Sketch, count: number, radius: number) =>
  s
    .spread(count, radius, (x, y) =>
      at(
        x + s.between(-9, 9),
        y + s.between(-9, 9),
        ellipse(0, 0, 3, 1.7, '#fff3d0'),
        s.between(0, 180),
      ),
    )
    .join('')

/** A thread of scallion, ginger or chilli. */
const thread = (s: Sketch, x: number, y: number, colour: string) => {
  const bend = s.between(-14, 14)
  return at(
    x,
    y,
    line(`M-20,0Q0,${n(bend)} 20,${n(-bend / 3)}`, colour, n(s.between(2.4, 3.8))),
    s.between(0, 180),
  )
}

const threads = (s: Sketch, count: number, radius: number, colours: string[]) =>
  s.spread(count, radius, (x, y) => thread(s, x, y, s.pick(colours))).join('')

export const leaf = (s: Sketch, colour: string, length: number) =>
  path(
    `M0,0C${length * 0.25},${-length * 0.36} ${length * 0.75},${-length * 0.32} ${length},0C${length * 0.75},${length * 0.32} ${length * 0.25},${length * 0.36} 0,0Z`,
    s.down(shade(colour, 0.25), colour, shade(colour, -0.3)),
  ) +
  line(
    `M0,0Q${length / 2},${-length * 0.05} ${length * 0.92},0`,
    shade(colour, 0.55),
    1.4,
    'opacity=".8"',
  )

const parsley = (s: Sketch, x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    ring(
      5,
      2,
      i => leaf(s, s.pick(['#4c9a35', '#3c8430', '#66ad42']), 20 + (i % 2) * 7),
      s.between(0, 70),
    ),
    0,
    scale,
  )

const chilliSlice = (s: Sketch, x: number, y: number) =>
  at(
    x,
    y,
    ellipse(
      0,
      0,
      6,
      5,
      '#f8d9a0',
      `stroke="${s.pick(['#d8201c', '#e63a1e', '#b81414'])}" stroke-width="3"`,
    ),
    s.between(0, 180),
    n(s.between(0.8, 1.2)),
  )

export const gloss = (x: number, y: number, rx: number, ry: number, turn = -30) =>
  at(x, y, ellipse(0, 0, rx, ry, '#fff', 'fill-opacity=".5"'), turn)

// The food ----------------------------------------------------------------------------------------

function fish(s: Sketch): string {
  const [back, belly, sauce] = s.variant([
    ['#a34a1c', '#e8a04e', '#8a3410'],
    ['#6f828c', '#e4e9e8', '#b98a3a'],
    ['#c8571a', '#f3b85a', '#b83a0c'],
  ])
  const gash = (i: number) => {
    const x = -42 + i * 30
    return path(
      `M${x - 8},${-38 + i * 3}C${x + 8},-14 ${x + 10},10 ${x},${34 - i * 4}C${x + 24},8 ${x + 20},-18 ${x - 8},${-38 + i * 3}Z`,
      '#fff3dc',
      `stroke="${shade(back, -0.3)}" stroke-width="1.5" stroke-opacity=".5"`,
    )
  }
  const body =
    path('M-118,14C-70,64 70,56 104,14L146,46L140,20Z', '#2a0e06', 'fill-opacity=".3"') +
    path(
      'M90,-4C112,-14 126,-38 148,-42C137,-20 134,-8 134,0C134,8 137,20 148,42C126,38 112,14 90,4Z',
      s.across(shade(back, 0.35), back, shade(back, -0.3)),
    ) +
    repeat(5, i =>
      line(`M104,${-5 + i * 2.5}L137,${-29 + i * 14.5}`, shade(back, -0.4), 1.2, 'opacity=".5"'),
    ) +
    path('M-40,-44C-14,-70 38,-62 56,-32Z', s.down(shade(back, 0.25), back)) +
    path('M-6,42C8,64 34,60 46,32Z', back) +
    path(
      'M-130,4C-118,-34 -66,-54 -10,-50C44,-46 80,-20 98,-6L98,6C80,24 44,46 -10,49C-66,52 -118,36 -130,4Z',
      s.down(shade(back, 0.05), back, belly, shade(belly, 0.4), shade(belly, -0.2)),
    ) +
    repeat(4, gash) +
    line('M-76,-44C-58,-20 -58,20 -76,45', shade(back, -0.4), 3.5, 'opacity=".6"') +
    line('M-88,-10a13,13 0 1 0 .1,0', '#fff', 0.1) +
    circle(-98, -12, 8.5, '#fffdf4') +
    circle(-98, -12, 5, '#241a14') +
    circle(-100, -14, 1.8, '#fff') +
    line('M-128,8Q-118,10 -110,7', shade(back, -0.5), 2.5) +
    path(
      'M-54,4C-38,-6 -22,4 -14,16C-32,22 -46,16 -54,4Z',
      shade(back, 0.25),
      'fill-opacity=".8"',
    ) +
    line('M-104,-30C-70,-48 -20,-48 34,-38', '#fff', 5, 'opacity=".35"')
  return turned(
    -16,
    plate(
      s,
      path(
        s.blob(2, 10, 124, 78, 0.06),
        s.radial(sauce + '/0.85', sauce + '/0.75', sauce + '/0.35'),
      ) +
        parsley(s, -96, 62) +
        parsley(s, 92, -74) +
        at(-4, 0, body, 0, 0.94) +
        at(4, 0, threads(s, 38, 62, ['#4f9e35', '#8cc656', '#e8f2c0', '#d9261c', '#f0cf6a'])),
      164,
      138,
    ),
  )
}

function chicken(s: Sketch): string {
  const skin = s.variant(['#e08a1e', '#f2b632', '#c65a18'])
  const light = s.across(shade(skin, 0.5), skin, shade(skin, -0.35))
  const leg = (side: number) =>
    at(
      side * 30,
      52,
      box(-6, 34, 12, 34, '#fff6e2', 5) +
        circle(-5, 69, 7, '#fff6e2') +
        circle(5, 69, 7, '#f3e3c4') +
        path(
          'M-9,40C-14,22 -36,6 -32,-22C-28,-46 22,-50 30,-22C36,4 14,22 9,40Z',
          light,
          `stroke="${shade(skin, -0.4)}" stroke-width="1.5" stroke-opacity=".5"`,
        ) +
        gloss(-10, -16, 7, 15, 12),
      side * -28,
    )
  const wing = (side: number) =>
    `<g transform="scale(${side} 1)">` +
    path(
      'M52,-46C84,-52 98,-22 88,6C82,26 66,34 56,30C68,10 62,-8 46,-16Z',
      light,
      `stroke="${shade(skin, -0.4)}" stroke-width="1.5" stroke-opacity=".5"`,
    ) +
    gloss(78, -20, 4, 12, -14) +
    '</g>'
  return plate(
    s,
    ring(16, 84, i => leaf(s, i % 2 ? '#6cae46' : '#88c257', 34)) +
      ring(8, 96, () => circle(0, 0, 11, s.lit('#e8321c')) + gloss(-3, -4, 3, 2), 11) +
      path(s.blob(4, 12, 84, 92, 0.04), '#2a0e06', 'fill-opacity=".35"') +
      wing(1) +
      wing(-1) +
      path(
        'M0,-92C44,-94 74,-58 72,-8C70,40 40,72 0,72C-40,72 -70,40 -72,-8C-74,-58 -44,-94 0,-92Z',
        s.lit(skin, 0.5),
      ) +
      line('M0,-74C4,-40 4,0 0,36', shade(skin, -0.45), 3, 'opacity=".35"') +
      gloss(-30, -48, 11, 22, 24) +
      gloss(26, -52, 6, 14, -20) +
      leg(1) +
      leg(-1) +
      sesame(s, 16, 52) +
      parsley(s, 0, -100, 0.9),
  )
}

/** Meat in slices, skin up, as duck and cold cuts come to the table. */
function duck(s: Sketch): string {
  const skin = s.variant(['#a3451a', '#8a2f12', '#c06a24'])
  const slice = (length: number) =>
    path(s.blob(2, 5, length, 16, 0.04, 10), '#2a0e06', 'fill-opacity=".4"') +
    box(-length, -15, length * 2, 30, s.down('#f3cfa4', '#dda878', '#b97a4c'), 13) +
    box(-length, -15, length * 2, 17, s.across(shade(skin, 0.4), skin, shade(skin, -0.35)), 8) +
    gloss(-length * 0.25, -10, length * 0.5, 2.4, 0)
  const row = (x: number, turn: number) =>
    at(
      x,
      0,
      repeat(8, i =>
        at(s.between(-3, 3), -84 + i * 22, slice(43 - Math.abs(i - 3.5) * 3), s.between(-4, 4)),
      ),
      turn,
    )
  return plate(
    s,
    ring(18, 88, () =>
      ellipse(0, 0, 24, 15, s.across('#d9efb0', '#9fce6a'), 'stroke="#3f8a2e" stroke-width="2.5"'),
    ) +
      path(s.blob(0, 6, 96, 96, 0.05), s.radial('#6a2208/0.9', '#7a3210/0.7', '#c98a2a/0.1')) +
      row(-40, 7) +
      row(40, -7) +
      scallions(s, 18, 72) +
      parsley(s, 0, 0, 0.9),
  )
}

function pork(s: Sketch): string {
  const cube = () => {
    const size = s.between(21, 25)
    return turned(
      s.between(-38, 38),
      box(-size + 3, -size + 7, size * 2, size * 2, '#1e0602', 8, 'fill-opacity=".5"') +
        box(-size, -size, size * 2, size * 2, s.across('#d9672a', '#a83210', '#661808'), 8) +
        box(-size + 2, -size * 0.05, size * 2 - 4, size * 0.42, s.across('#fbdcae', '#e0a066'), 5) +
        box(-size + 2, size * 0.56, size * 2 - 4, size * 0.24, '#f0bd84', 3, 'fill-opacity=".7"') +
        gloss(-size * 0.25, -size * 0.6, size * 0.5, 4, -6),
    )
  }
  return bowl(
    s,
    circle(0, 2, 128, s.radial('#8a2a0a', '#7a2208', '#4a1004')) +
      outsideIn(s, 24, 98, cube) +
      scallions(s, 20, 88) +
      sesame(s, 30, 96) +
      parsley(s, s.between(-30, 30), -10, 0.9),
  )
}

function beef(s: Sketch): string {
  const slice = () => {
    const colour = s.pick(['#8a4424', '#a0562e', '#743419'])
    const width = s.between(44, 58)
    return tossed(
      s,
      box(-width / 2 + 2, -9, width, 28, '#1e0602', 11, 'fill-opacity=".4"') +
        box(
          -width / 2,
          -14,
          width,
          28,
          s.across(shade(colour, 0.4), colour, shade(colour, -0.35)),
          11,
        ) +
        line('M-17,-5Q-4,-10 14,-6M-16,3Q0,-2 18,3', shade(colour, 0.5), 1.6, 'opacity=".6"'),
    )
  }
  const pepper = () => {
    const colour = s.pick(['#d8201c', '#e63a1e', '#4f9e35', '#6cb544'])
    return tossed(
      s,
      line('M-24,3Q0,-13 24,3', shade(colour, -0.4), 11) +
        line('M-24,0Q0,-16 24,0', colour, 9) +
        line('M-16,-6Q0,-14 14,-7', '#fff', 2, 'opacity=".5"'),
    )
  }
  return plate(
    s,
    path(s.blob(0, 4, 108, 104, 0.05), s.radial('#7a2a08/0.9', '#9a4a18/0.7', '#c98a2a/0.2')) +
      outsideIn(s, 46, 88, i => (i % 3 ? slice() : pepper())) +
      scallions(s, 12, 80) +
      sesame(s, 24, 84),
  )
}

function meatball(s: Sketch): string {
  const colour = s.variant(['#b8622a', '#d99a44', '#93411c'])
  return bowl(
    s,
    circle(0, 2, 128, s.radial(shade(colour, -0.2), shade(colour, -0.35), shade(colour, -0.6))) +
      ring(12, 100, i => leaf(s, i % 2 ? '#4c9a35' : '#6cae46', 30)) +
      outsideIn(s, 15, 88, () => {
        const r = s.between(25, 29)
        return (
          circle(4, 7, r, '#1e0602', 'fill-opacity=".45"') +
          path(s.blob(0, 0, r, r, 0.03), s.lit(colour, 0.5)) +
          gloss(-9, -12, 7, 4)
        )
      }) +
      scallions(s, 16, 84) +
      sesame(s, 34, 92),
  )
}

function shrimp(s: Sketch): string {
  const shell = s.variant(['#f0642a', '#f58a4a', '#e2481e'])
  const edge = `stroke="${shade(shell, 0.75)}" stroke-width="2"`
  /** Curled like a C, open to the right; the joints grow from the tail to the head. */
  const prawn = () =>
    path('M18,26L40,18L35,28L42,38Z', shade(shell, -0.12)) +
    line('M14,-30Q40,-44 50,-26M14,-26Q36,-34 42,-16', shade(shell, -0.15), 1.8) +
    repeat(8, i => {
      const angle = ((62 + i * 25) * Math.PI) / 180
      return circle(
        27 * Math.cos(angle),
        27 * Math.sin(angle),
        9 + i * 1.15,
        s.lit(shell, 0.5),
        edge,
      )
    }) +
    path('M-16,-38C-4,-48 22,-42 36,-24C22,-12 4,-12 -10,-18Z', s.lit(shell, 0.4), edge) +
    circle(20, -29, 3.2, '#2a120a')
  return plate(
    s,
    ring(20, 84, i => leaf(s, i % 2 ? '#7dbb4e' : '#5fa23c', 32)) +
      circle(0, 0, 88, s.radial('#e9f3d2', '#bcd98c')) +
      ring(6, 76, () => at(0, 0, prawn(), 170, 0.98)) +
      circle(3, 6, 36, '#2a0e06', 'fill-opacity=".3"') +
      circle(0, 0, 34, s.across('#fff', '#dfd5c8')) +
      circle(0, 0, 27, s.radial('#9a4a18', '#6a2408', '#4a1404')) +
      s.spread(5, 17, (x, y) => chilliSlice(s, x, y)).join('') +
      gloss(-10, -13, 8, 4),
  )
}

function crab(s: Sketch): string {
  const shell = s.variant(['#e8481c', '#f06a24', '#d4321a'])
  const rim = `stroke="${shade(shell, -0.45)}" stroke-width="1.6"`
  const leg = (i: number) =>
    line(`M30,${-2 + i * 8}Q62,${-16 + i * 14} 68,${8 + i * 12}`, shade(shell, -0.1), 8 - i * 0.8) +
    line(`M32,${-4 + i * 8}Q60,${-17 + i * 14} 66,${4 + i * 12}`, shade(shell, 0.45), 1.8)
  const half = (side: number) =>
    `<g transform="scale(${side} 1)">${repeat(4, leg)}` +
    line('M34,-18Q58,-26 54,-46', shade(shell, -0.05), 13) +
    path(
      'M42,-44C34,-66 46,-84 62,-84C58,-74 58,-70 60,-66C66,-72 72,-74 76,-72C80,-54 66,-38 52,-38Z',
      s.lit(shell, 0.45),
      rim,
    ) +
    circle(12, -35, 4, '#2a120a') +
    '</g>'
  const one =
    circle(5, 10, 60, s.shadow) +
    half(1) +
    half(-1) +
    path(
      'M0,-34C34,-36 54,-20 50,0C46,24 24,36 0,36C-24,36 -46,24 -50,0C-54,-20 -34,-36 0,-34Z',
      s.lit(shell, 0.5),
      rim,
    ) +
    line(
      'M-28,8Q-16,2 -9,12Q0,2 9,12Q16,2 28,8M0,14V26',
      shade(shell, -0.45),
      2.4,
      'opacity=".5"',
    ) +
    gloss(-20, -16, 13, 5)
  const lemon = () =>
    circle(0, 0, 16, '#f6c21c') +
    circle(0, 0, 13, '#fff2b0') +
    ring(6, 0, () => path('M1,0L11,-4.5L11,4.5Z', '#f8cf3a'))
  return plate(
    s,
    ring(18, 76, i => leaf(s, i % 2 ? '#7dbb4e' : '#5fa23c', 34)) +
      ring(10, 14, i => leaf(s, i % 2 ? '#88c257' : '#4c9a35', 46)) +
      ring(3, 92, lemon, 30) +
      ring(3, 54, () => at(0, 0, one, 90, 0.86), -90),
  )
}

function dumpling(s: Sketch): string {
  const crescent = () =>
    path(
      'M-40,14C-44,-34 44,-34 40,14C24,26 -24,26 -40,14Z',
      '#3a1c0a',
      'fill-opacity=".35" transform="translate(3 6)"',
    ) +
    path(
      'M-40,14C-44,-34 44,-34 40,14C24,26 -24,26 -40,14Z',
      s.down('#fffdf6', '#fbf0d8', '#d9bd8c'),
    ) +
    path(
      'M-40,14C-30,-14 30,-14 40,14C26,4 -26,4 -40,14Z',
      '#fffdf4',
      'stroke="#cfae78" stroke-width="1.4"',
    ) +
    repeat(7, i => {
      const lift = 3 - Math.abs(i - 3)
      return line(
        `M${-24 + i * 8},${-10 - lift * 3}L${-27 + i * 9},${3 - lift * 2}`,
        '#cfae78',
        2.2,
      )
    }) +
    gloss(-8, 13, 16, 3, 0)
  const bun = () =>
    circle(3, 7, 34, '#3a1c0a', 'fill-opacity=".35"') +
    circle(0, 0, 34, s.lit('#fbf2de', 0.9)) +
    ring(11, 0, () => line('M5,0Q17,-2 25,7', '#d6b98a', 2)) +
    circle(0, 0, 5, '#c9a870') +
    gloss(-12, -15, 7, 4)
  const piece = s.variant([crescent, crescent, bun])
  const size = piece === bun ? 1 : 0.92
  return steamer(
    s,
    path(s.blob(0, 0, 118, 118, 0.04, 14), s.radial('#a8cf78', '#8ab95a', '#6a9a40')) +
      ring(8, 84, () => at(0, 0, piece(), 90, size)) +
      (piece === bun ? bun() : at(0, -20, crescent(), 0, 0.92) + at(0, 24, crescent(), 180, 0.92)),
  )
}

function greens(s: Sketch): string {
  const cap = s.variant(['#6e4426', '#8a5a34', '#5a3620'])
  const choy = (i: number) =>
    path(
      'M-8,-12C8,-8 26,-24 48,-26C66,-26 74,-10 72,0C74,12 64,28 46,26C26,24 8,8 -8,12Z',
      '#1e3a10',
      'fill-opacity=".3" transform="translate(3 6)"',
    ) +
    path(
      'M18,-6C24,-28 52,-34 66,-18C76,-8 76,10 66,20C50,34 24,28 18,6Z',
      s.across(i % 2 ? '#6fba3e' : '#5aa838', '#3a8a2c', '#236a20'),
    ) +
    path('M-14,-10C6,-12 26,-9 40,0C26,9 6,12 -14,10Z', s.down('#fbfff0', '#dff0b8', '#b9d98a')) +
    line('M20,0L64,0M38,-1L54,-14M38,1L54,14', '#d2eaa0', 2, 'opacity=".8"')
  const mushroom = () => {
    const r = s.between(19, 24)
    return (
      circle(3, 6, r, '#1e0602', 'fill-opacity=".5"') +
      path(s.blob(0, 0, r, r, 0.04), s.lit(cap, 0.35)) +
      line(
        `M${n(-r * 0.5)},0H${n(r * 0.5)}M0,${n(-r * 0.5)}V${n(r * 0.5)}`,
        '#f0d9b0',
        3.4,
        'opacity=".9"',
      ) +
      gloss(-r * 0.35, -r * 0.5, 6, 3)
    )
  }
  return plate(
    s,
    circle(0, 2, 108, s.radial('#c98a2a/0.7', '#d9a84a/0.6', '#e9c87a/0.3')) +
      ring(13, 42, choy) +
      circle(0, 2, 48, '#3a1c0a', 'fill-opacity=".8"') +
      outsideIn(s, 9, 40, () => turned(s.between(0, 45), mushroom())) +
      threads(s, 5, 30, ['#d9261c']) +
      sesame(s, 18, 40),
  )
}

function soup(s: Sketch): string {
  const broth = s.variant(['#f0c766', '#f7ead0', '#e0873a'])
  const date = () =>
    ellipse(2, 4, 14, 10, '#1e0602', 'fill-opacity=".25"') +
    ellipse(0, 0, 14, 10, s.lit('#a8201c', 0.4)) +
    gloss(-4, -4, 4, 2)
  const slice = () =>
    circle(2, 4, 19, '#5a3510', 'fill-opacity=".2"') +
    circle(0, 0, 19, s.across('#fffaf0', '#eadfc6'), 'stroke="#d9c59a" stroke-width="1.5"') +
    ring(7, 10.5, () => ellipse(0, 0, 4, 2.8, '#c9b488'))
  const meat = () =>
    path(s.blob(2, 5, 23, 17), '#5a3510', 'fill-opacity=".25"') +
    path(s.blob(0, 0, 23, 17), s.across('#fff0d4', '#efcd98', '#c99a5c')) +
    gloss(-6, -6, 8, 2.5, -10)
  return bowl(
    s,
    circle(0, 2, 130, s.radial(shade(broth, 0.35), broth, shade(broth, -0.28))) +
      s
        .spread(26, 118, (x, y) =>
          circle(
            x,
            y,
            s.between(3, 10),
            '#fff2b8',
            'fill-opacity=".35" stroke="#fff" stroke-width="1" stroke-opacity=".6"',
          ),
        )
        .join('') +
      s
        .spread(15, 92, (x, y, i) => at(x, y, [meat, slice, date][i % 3](), s.between(-60, 60)))
        .join('') +
      s
        .spread(12, 100, (x, y) =>
          at(x, y, ellipse(0, 0, 5.5, 3.6, s.lit('#ee4a20')), s.between(0, 180)),
        )
        .join('') +
      scallions(s, 14, 100) +
      parsley(s, 4, -4, 0.9) +
      path(
        'M-112,-40C-90,-92 -40,-112 -10,-114C-50,-96 -84,-70 -112,-40Z',
        '#fff',
        'fill-opacity=".25"',
      ),
  )
}

function fruit(s: Sketch): string {
  const melon = () =>
    path('M2,3L78,-16A78,78 0 0 1 78,26Z', '#2a0e06', 'fill-opacity=".2"') +
    path('M0,0L74,-20A76,76 0 0 1 74,20Z', s.across('#3f9a3c', '#1f6a2a')) +
    path('M0,0L68,-18.4A70,70 0 0 1 68,18.4Z', '#e9f5c8') +
    path('M0,0L64,-17A66,66 0 0 1 64,17Z', s.across('#ff7062', '#ee2f36')) +
    repeat(5, i => ellipse(34 + (i % 2) * 14, -9 + i * 4.5, 3, 1.7, '#3a1410'))
  const orange = () =>
    circle(2, 4, 23, '#2a0e06', 'fill-opacity=".25"') +
    circle(0, 0, 23, s.lit('#f7921c')) +
    circle(0, 0, 19.5, '#fff0c8') +
    ring(8, 0, () => path('M2.5,0L17,-5.5Q19.5,0 17,5.5Z', s.radial('#ffc04a', '#f79a1c')))
  const kiwi = () =>
    circle(2, 4, 22, '#2a0e06', 'fill-opacity=".25"') +
    circle(0, 0, 22, '#8a6a34') +
    circle(0, 0, 20, s.radial('#f6f8cc', '#b6d84a', '#6fae24')) +
    ring(12, 10, () => ellipse(0, 0, 2.4, 1.3, '#2a1c10'))
  const skin = s.variant(['#8fbf3c', '#7a3a8e'])
  const grape = () =>
    circle(2, 4, 12, '#2a0e06', 'fill-opacity=".3"') +
    circle(0, 0, 12, s.lit(skin, 0.55)) +
    gloss(-4, -5, 3.4, 2.2)
  return plate(
    s,
    ring(9, 82, i => leaf(s, i % 2 ? '#7dbb4e' : '#5fa23c', 40), 20) +
      ring(9, 38, melon) +
      ring(9, 84, i => ((i + s.number) % 2 ? orange() : kiwi()), 20) +
      circle(2, 5, 48, '#2a0e06', 'fill-opacity=".25"') +
      outsideIn(s, 19, 44, grape),
  )
}

function cake(s: Sketch): string {
  const [crust, syrup] = s.variant([
    ['#f6dca0', '#8a3c0e'],
    ['#fff4e0', '#c9973b'],
    ['#f2b8a4', '#c8102e'],
  ])
  const piece = (i: number) =>
    box(-26, -20, 58, 50, '#2a0e06', 12, 'fill-opacity=".3"') +
    box(-29, -26, 58, 52, s.across(shade(crust, 0.5), crust, shade(crust, -0.3)), 12) +
    path(s.blob(0, -2, 21, 17, 0.16), s.across(shade(syrup, 0.25), syrup), 'fill-opacity=".85"') +
    gloss(-8, -9, 8, 3, -12) +
    (i % 2 ? '' : sesame(s, 6, 16))
  return plate(
    s,
    path(
      s.blob(0, 4, 106, 102, 0.05),
      s.radial(syrup + '/0.45', syrup + '/0.35', syrup + '/0.12'),
    ) +
      ring(7, 70, i => at(0, 0, piece(i), 90 + s.between(-6, 6), 0.96)) +
      turned(s.between(-20, 20), piece(0)) +
      sesame(s, 40, 100) +
      s
        .spread(8, 96, (x, y) =>
          at(x, y, ellipse(0, 0, 4.6, 3, s.lit('#e23a1e')), s.between(0, 180)),
        )
        .join(''),
  )
}

function cold(s: Sketch): string {
  const fan = (draw: () => string) =>
    repeat(5, i => `<g transform="rotate(${-20 + i * 10}) translate(74 0)">${draw()}</g>`)
  const oval =
    (edge: string, flesh: string, more = '') =>
    () =>
      ellipse(2, 4, 31, 13, '#2a0e06', 'fill-opacity=".3"') +
      ellipse(0, 0, 31, 13, edge) +
      ellipse(0, 0, 28, 10.5, s.across(shade(flesh, 0.4), flesh, shade(flesh, -0.15))) +
      more
  const sections = [
    fan(oval('#6a2410', '#a4502c', line('M-16,-2Q0,-7 16,0M-12,4Q2,0 14,5', '#f0c39a', 1.6))),
    fan(oval('#3f8a2e', '#cfe89a')),
    fan(
      oval(
        '#e8c9a0',
        '#fff6e4',
        repeat(5, i => ellipse(-17 + i * 8.5, i % 2 ? 2 : -2, 2.8, 2.2, '#cdb188')),
      ),
    ),
    fan(oval('#b53a1c', '#e8725a', line('M-14,3H12', '#ffd9c8', 2))),
    fan(oval('#fff', '#fffaf0', circle(4, 0, 8, s.lit('#f7a81c')))),
    fan(oval('#e27a1c', '#f79a3a')),
  ]
  return plate(
    s,
    ring(6, 0, i => sections[(i + s.number) % 6]) +
      circle(2, 5, 42, '#2a0e06', 'fill-opacity=".3"') +
      circle(0, 0, 40, s.across('#fff', '#dfd5c8')) +
      outsideIn(
        s,
        18,
        32,
        () =>
          ellipse(1, 2, 8, 6, '#3a1c0a', 'fill-opacity=".4"') +
          tossed(s, ellipse(0, 0, 8, 5.6, s.lit('#c9803a'))),
      ) +
      ring(6, 104, () => parsley(s, 0, 0, 0.55), 30),
  )
}

export const dishes = {
  fish,
  chicken,
  duck,
  pork,
  beef,
  meatball,
  shrimp,
  crab,
  dumpling,
  greens,
  soup,
  fruit,
  cake,
  cold,
} satisfies Record<string, Draw>
