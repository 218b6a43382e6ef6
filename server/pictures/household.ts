import {gloss, leaf} from './dishes'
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
  type Draw,
  type Sketch,
} from './sketch'
import {crate, onStage, onTable, parcel, sign, standing} from './wares'

// What families need from day to day. Each draws its whole picture, 400 by 400.

const centred = 'text-anchor="middle"'

/** Words on the front of a thing, around x = 0. */
const label = (y: number, words: string, size: number, colour: string) =>
  text(0, y, words, size, colour, centred)

function rice(s: Sketch): string {
  const colour = s.variant(['#c8102e', '#2f7a3e', '#d98a1c'])
  const sack =
    path(
      'M-78,-206Q0,-190 78,-206Q70,-150 84,-96Q92,-40 76,-4Q0,10 -76,-4Q-92,-40 -84,-96Q-70,-150 -78,-206Z',
      s.across('#fffdf4', '#f0e6cf', '#cdbd9a'),
    ) +
    path('M-78,-206Q0,-190 78,-206L72,-222Q0,-206 -72,-222Z', colour) +
    circle(0, -108, 52, colour) +
    label(-88, '米', 58, '#fff') +
    line('M-60,-30Q0,-20 60,-30', colour, 6)
  const grains = repeat(26, i =>
    ellipse(-26 + (i % 7) * 8.6, -44 - Math.floor(i / 7) * 6, 5, 3, i % 3 ? '#fff' : '#ece3d0'),
  )
  const bowl =
    grains +
    path('M-44,-42H44Q40,-2 16,0H-16Q-40,-2 -44,-42Z', s.across(shade(colour, 0.4), colour))
  return onStage(s, 1.3, standing(s, -34, 168, sack), standing(s, 92, 84, bowl))
}

function oil(s: Sketch): string {
  const colour = s.variant(['#f0a81c', '#e8c02c', '#d9861c'])
  const bottle =
    path(
      'M-18,-226H18V-206C18,-186 60,-182 60,-150V-14Q60,0 46,0H-46Q-60,0 -60,-14V-150C-60,-182 -18,-186 -18,-206Z',
      s.across(shade(colour, 0.55), colour, shade(colour, -0.3)),
    ) +
    box(-22, -250, 44, 30, s.across('#e8392a', '#a8141c'), 6) +
    path(
      'M26,-176Q54,-168 52,-128Q50,-112 34,-118Q38,-150 22,-164Z',
      '#fff',
      'fill-opacity=".45"',
    ) +
    box(-60, -108, 120, 78, '#c8102e') +
    label(-58, '食用油', 32, '#f7d774') +
    line('M-46,-150V-14', '#fff', 7, 'opacity=".4"')
  return onStage(s, 1.26, at(-66, -12, bottle, 0, 0.86), standing(s, 34, 130, bottle))
}

function noodles(s: Sketch): string {
  const band = s.variant(['#c8102e', '#2f7a3e', '#24528a'])
  const bundle =
    box(-104, -56, 208, 56, s.down('#fdf3d6', '#efd9a2', '#cfae6a'), 8) +
    repeat(7, i => line(`M-100,${-48 + i * 7}H100`, '#b8924c', 1.4, 'opacity=".55"')) +
    box(-34, -58, 68, 60, band) +
    label(-16, '挂面', 28, '#fff')
  return onStage(s, 1.3, standing(s, -4, 220, bundle), at(8, -56, bundle), at(-8, -112, bundle, -2))
}

function eggs(s: Sketch): string {
  const shell = s.variant(['#e0a878', '#f3e4d0', '#c98a5a'])
  const egg = () =>
    circle(3, 5, 25, '#2a0e06', 'fill-opacity=".3"') +
    ellipse(0, 0, 22, 26, s.lit(shade(shell, s.between(-0.05, 0.12)))) +
    gloss(-7, -10, 7, 4)
  const tray = box(-146, -126, 300, 268, s.shadow, 16) + box(-150, -138, 300, 268, '#b9aa92', 20)
  const rows = repeat(20, i => {
    const [x, y] = [-116 + (i % 5) * 58, -98 + Math.floor(i / 5) * 63]
    return at(x, y, circle(0, 0, 28, '#8f8068') + egg())
  })
  return onTable(s, tray + rows)
}

function milk(s: Sketch): string {
  const colour = s.variant(['#2a74d8', '#1f9a6a', '#c8102e'])
  const carton =
    parcel(s, '#f4f7fb', 92, 170) +
    path('M-46,-170L-30,-214H46L46,-170Z', s.across('#fff', '#d5dde6')) +
    box(-30, -226, 76, 14, colour, 2) +
    path('M-46,-70Q-14,-98 0,-70T46,-70V0H-46Z', colour) +
    label(-104, '牛奶', 36, colour)
  const glass =
    path('M-24,-86H24L19,-5Q0,4 -19,-5Z', '#fff', 'fill-opacity=".5"') +
    path('M-22,-70H22L18,-8Q0,0 -18,-8Z', '#fff') +
    ellipse(0, -70, 22, 5, '#f1f4f6')
  return onStage(
    s,
    1.32,
    at(-78, -16, carton, 0, 0.9),
    standing(s, 6, 112, carton),
    standing(s, 100, 50, glass),
  )
}

const apple = (s: Sketch, r: number) =>
  circle(0, 0, r, s.lit('#d8281c', 0.5)) +
  line(`M0,${-r / 3}Q3,${-r * 0.7} 6,${-r}`, '#5a3414', 3) +
  at(4, -r * 0.7, leaf(s, '#5aa838', r * 0.7), 30) +
  gloss(-r / 3, -r / 3, r / 3.4, r / 6)

function vegetables(s: Sketch): string {
  const tomato = () =>
    circle(3, 6, 30, '#2a0e06', 'fill-opacity=".3"') +
    circle(0, 0, 30, s.lit('#e0301c', 0.45)) +
    ring(5, 5, () => path('M0,-3L13,0L0,3Z', '#3f8a2e'), s.between(0, 70)) +
    gloss(-10, -12, 8, 4)
  const cucumber = () =>
    box(-62, -8, 124, 26, '#2a0e06', 13, 'fill-opacity=".28"') +
    box(-64, -14, 128, 27, s.down('#8cc45a', '#4c9a35', '#2f6a22'), 13) +
    repeat(7, i => circle(-48 + i * 16, i % 2 ? 4 : -5, 1.6, '#cfe89a'))
  const aubergine = () =>
    path('M-54,6Q-30,-26 30,-16Q56,-10 54,6Q50,24 20,22Q-30,22 -54,6Z', s.lit('#5a2c7a', 0.4)) +
    path('M-56,8L-34,-8L-30,16Z', '#4c9a35')
  const basket =
    circle(8, 15, 172, s.shadow) +
    circle(0, 0, 156, s.across('#e0b070', '#a8702f')) +
    ring(30, 149, () => box(-6, -9, 12, 18, '#c9934f', 4)) +
    circle(0, 0, 138, '#6a4420')
  const heap =
    [-52, -18, 16].map((y, i) => at(-54 + i * 4, y - 36, cucumber(), -24 + i * 3)).join('') +
    [
      [56, -64],
      [92, -14],
      [42, -8],
      [-88, 52],
      [-34, 44],
    ]
      .map(([x, y]) => at(x, y, tomato()))
      .join('') +
    at(30, 66, aubergine(), 12) +
    at(-20, 96, aubergine(), -8)
  return onTable(s, basket + heap)
}

function tissue(s: Sketch): string {
  const colours = ['#2a9ad8', '#e2456e', '#3aa86a']
  const pack = (colour: string) =>
    box(-88, -62, 176, 62, s.down(shade(colour, 0.55), shade(colour, 0.2), colour), 12) +
    path('M-34,-62Q-20,-90 0,-78Q18,-96 34,-62Z', '#fff') +
    label(-20, '抽纸', 32, '#fff')
  return onStage(
    s,
    1.32,
    standing(s, 0, 190, pack(colours[s.number % 3])),
    at(-6, -62, pack(colours[(s.number + 1) % 3])),
    at(5, -124, pack(colours[(s.number + 2) % 3])),
  )
}

function detergent(s: Sketch): string {
  const [body, cap] = s.variant([
    ['#2a74d8', '#f5861c'],
    ['#7a56d8', '#f3cf73'],
    ['#1f9a6a', '#e2456e'],
  ])
  const bottle =
    path(
      'M-26,-206H22C60,-200 78,-160 74,-112L66,-14Q64,0 50,0H-50Q-64,0 -64,-14L-62,-130C-62,-170 -46,-202 -26,-206Z',
      s.across(shade(body, 0.4), body, shade(body, -0.35)),
    ) +
    path('M34,-176Q62,-160 56,-112Q48,-100 38,-112Q46,-146 24,-160Z', shade(body, -0.5)) +
    box(-28, -240, 52, 38, s.across(shade(cap, 0.4), cap, shade(cap, -0.3)), 8) +
    ellipse(-6, -64, 52, 40, '#fff') +
    text(-6, -54, '洗衣液', 30, body, centred)
  return onStage(s, 1.34, standing(s, 0, 150, bottle))
}

function towel(s: Sketch): string {
  const colours = ['#e88a9a', '#8ab8e0', '#f0d08a', '#9ad0a8']
  const folded = repeat(4, i => {
    const colour = colours[(i + s.number) % 4]
    const y = -44 - i * 42
    return (
      box(-96, y, 192, 44, s.down(shade(colour, 0.4), colour, shade(colour, -0.25)), 20) +
      line(`M-74,${y + 30}H82`, '#fff', 4, 'opacity=".7" stroke-dasharray="2 9"')
    )
  })
  return onStage(s, 1.3, standing(s, 0, 200, folded))
}

function thermos(s: Sketch): string {
  const colour = s.variant(['#c8102e', '#24528a', '#2f7a5e', '#d9a33c'])
  const flask =
    line('M44,-176Q96,-170 92,-100Q90,-50 48,-50', shade(colour, -0.4), 14) +
    box(-52, -190, 104, 190, s.across(shade(colour, 0.5), colour, shade(colour, -0.4)), 18) +
    path('M-44,-190Q-40,-222 -14,-226H14Q40,-222 44,-190Z', s.across('#f4f6f7', '#a9b3b8')) +
    path('M-44,-196L-72,-212L-66,-222L-34,-214Z', '#c3ccd0') +
    box(-20, -246, 40, 24, '#3a3f44', 8) +
    box(-52, -34, 104, 10, '#dfe5e8') +
    sign(0, -106, 62, '#f7d774') +
    line('M-36,-174V-44', '#fff', 8, 'opacity=".4"')
  const cup =
    path('M-22,-50H22L18,-4Q0,3 -18,-4Z', s.across('#fff', '#d5dcdf')) +
    ellipse(0, -50, 22, 5, '#b8763a')
  return onStage(s, 1.3, standing(s, -24, 120, flask), standing(s, 98, 46, cup))
}

function pot(s: Sketch): string {
  const colour = s.variant(['#c3ccd0', '#c8102e', '#3a3f44'])
  const metal = s.across(shade(colour, 0.6), colour, shade(colour, -0.4))
  const body =
    line('M-112,-84H-136Q-146,-70 -132,-62H-110M112,-84H136Q146,-70 132,-62H110', '#3a3f44', 11) +
    path('M-114,-104H114V-26Q108,0 76,0H-76Q-108,0 -114,-26Z', metal) +
    line('M-96,-92V-30', '#fff', 9, 'opacity=".45"') +
    ellipse(0, -106, 120, 20, shade(colour, -0.3)) +
    path(
      'M-112,-110Q-96,-158 0,-160Q96,-158 112,-110Q0,-92 -112,-110Z',
      s.across('#eef3f5', '#9fb0b8'),
    ) +
    box(-18, -184, 36, 26, '#3a3f44', 10)
  const steam = line(
    'M-40,-196q-14,-18 0,-34t0,-30M40,-196q-14,-18 0,-34t0,-30',
    '#fff',
    6,
    'opacity=".6"',
  )
  return onStage(s, 1.2, standing(s, 0, 250, body), steam)
}

function umbrella(s: Sketch): string {
  const colour = s.variant(['#c8102e', '#24528a', '#2f7a5e', '#7a56d8'])
  const light = shade(colour, 0.3)
  const canopy =
    path(
      'M-150,-130C-140,-232 -60,-264 0,-264C60,-264 140,-232 150,-130Q125,-152 100,-130Q75,-152 50,-130Q25,-152 0,-130Q-25,-152 -50,-130Q-75,-152 -100,-130Q-125,-152 -150,-130Z',
      s.down(light, colour),
    ) +
    path(
      'M-50,-130C-50,-200 -24,-250 0,-264C24,-250 50,-200 50,-130Q25,-152 0,-130Q-25,-152 -50,-130Z',
      light,
    ) +
    line('M0,-264V-280', '#3a3f44', 6)
  const stick = line('M0,-140V-24Q0,0 22,0Q42,0 42,-20', '#5a3414', 9)
  return onStage(s, 1.14, standing(s, 18, 90, stick + canopy))
}

function cooker(s: Sketch): string {
  const colour = s.variant(['#f4f6f7', '#e88a7a', '#3a3f44'])
  const body =
    path(
      'M-118,-118Q-118,-30 -96,-8Q-90,0 -76,0H76Q90,0 96,-8Q118,-30 118,-118Z',
      s.across(shade(colour, 0.5), colour, shade(colour, -0.3)),
    ) +
    path(
      'M-122,-114Q-118,-178 0,-182Q118,-178 122,-114Z',
      s.across('#fff', shade(colour, -0.1), shade(colour, -0.4)),
    ) +
    line('M-122,-114H122', '#8a9299', 6) +
    box(-34, -196, 68, 18, '#3a3f44', 8) +
    box(-52, -88, 104, 60, '#24303a', 12) +
    label(-50, '煮饭', 28, '#7af0c0') +
    circle(0, -38, 4, '#f5861c')
  return onStage(s, 1.26, standing(s, 0, 240, body))
}

function fan(s: Sketch): string {
  const colour = s.variant(['#2a9ad8', '#3aa86a', '#e2456e'])
  const head =
    circle(0, 0, 96, '#eef3f5', 'fill-opacity=".7"') +
    ring(
      3,
      0,
      () => path('M0,0Q40,-54 82,-18Q74,24 0,0Z', s.across(shade(colour, 0.4), colour)),
      20,
    ) +
    ring(24, 0, () => line('M22,0H94', '#9aa6ad', 1.6)) +
    circle(0, 0, 96, 'none', 'stroke="#8a9299" stroke-width="6"') +
    circle(0, 0, 20, s.lit(colour))
  const foot =
    line('M0,-150V-16', '#c3ccd0', 14) + ellipse(0, -8, 66, 14, s.across('#fff', '#b9c4ca'))
  return onStage(s, 1.2, standing(s, 0, 130, foot), at(0, -186, head))
}

export const household = {
  rice,
  oil,
  noodles,
  eggs,
  milk,
  apples: (s: Sketch) => crate(s, apple),
  vegetables,
  tissue,
  detergent,
  towel,
  thermos,
  pot,
  umbrella,
  cooker,
  fan,
} satisfies Record<string, Draw>
