/*
 * Lays ruled strokes, a stamp and a tilted sheet over a desk; `variant` follows the sketch's
 * number, while line lengths and tilt take random numbers in call order.
 */
import {at, box, circle, line, repeat, type Sketch, text} from './sketch'

/** A written receipt on a desk, 400 by 400. */
export function receipt(s: Sketch): string {
  const ink = s.variant(['#2a4a8a', '#33333a', '#1f5a78'])
  // Three to five rows: number 7 gives 4. With five, the last rule lies at y = 95, above the
  // paper's lower edge at 158.
  const rows = 3 + (s.number % 3)
  const words = (y: number) =>
    line(`M-96,${y}H${s.between(-30, 20)}`, ink, 7, 'opacity=".75"') +
    line(`M${s.between(46, 60)},${y}H94`, ink, 7, 'opacity=".75"') +
    line(`M-112,${y + 17}H112`, '#d8a49a', 2)
  const stamp =
    circle(0, 0, 40, 'none', 'stroke="#d8201c" stroke-width="5"') +
    text(0, 9, '已收讫', 25, '#d8201c')
  const paper =
    box(-126, -158, 260, 324, '#2a0e06', 4, 'opacity=".25"') +
    box(-132, -166, 264, 324, s.across('#fffdf6', '#f3ead6'), 4) +
    text(0, -118, s.variant(['收 款 收 据', '发 票', '费 用 单 据']), 30, '#b8281e') +
    line('M-112,-96H112', '#b8281e', 3) +
    repeat(rows, i => words(-66 + i * 36)) +
    at(62, 108, `<g opacity=".8">${stamp}</g>`, -14)
  return (
    box(0, 0, 400, 400, s.across('#c99a68', '#9c6c40')) +
    repeat(7, i => line(`M0,${20 + i * 62}H400`, '#6a4224', 2, 'opacity=".25"')) +
    at(200, 204, paper, s.between(-7, 7))
  )
}
