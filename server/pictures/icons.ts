import {glyph, type Glyph, isGlyph} from './glyphs'
import {at, box, circle, path, picture, text} from './sketch'

export const tones = {
  red: ['#ff7a5c', '#e8281e'],
  orange: ['#ffc25a', '#f5861c'],
  blue: ['#6ab4f5', '#2a74d8'],
  green: ['#6ad0a0', '#1f9a6a'],
  violet: ['#b49af5', '#7a56d8'],
  rose: ['#ff92ac', '#e2456e'],
}
type Tone = keyof typeof tones
const isTone = (name: string): name is Tone => Object.hasOwn(tones, name)

export const icon = (name: Glyph, colour: string, width = 1.7) =>
  picture(96, 96, () => glyph(name, 48, 48, 88, colour, width))

/** A function of the workbench. */
export const tile = (name: Glyph, tone: Tone) =>
  picture(
    144,
    144,
    s =>
      box(4, 4, 136, 136, s.across(...tones[tone]), 40) +
      path(
        'M4,60Q70,96 140,44V44A40,40 0 0 0 100,4H44A40,40 0 0 0 4,44Z',
        '#fff',
        'fill-opacity=".12"',
      ) +
      glyph(name, 72, 72, 80, '#fff', 1.8),
  )

/** The same by its name: "bowl-red". */
export function namedTile(name: string) {
  const [drawing, tone] = name.split('-')
  return isGlyph(drawing) && isTone(tone) ? tile(drawing, tone) : undefined
}

export const disc = (name: Glyph, tone: Tone) =>
  picture(
    96,
    96,
    s => circle(48, 48, 46, s.across(...tones[tone])) + glyph(name, 48, 48, 54, '#fff', 2),
  )

export const star = (fill: string, edge: string) =>
  picture(96, 96, () =>
    path(
      'M48,8L60,35L89,38L67,58L73,87L48,72L23,87L29,58L7,38L36,35Z',
      fill,
      `stroke="${edge}" stroke-width="5" stroke-linejoin="round"`,
    ),
  )

/** The stamp on orders and posts that wait for the audit or have passed it. */
export const stamp = (words: string, colour: string) =>
  picture(180, 180, () =>
    at(
      90,
      90,
      circle(0, 0, 80, '#fff', `fill-opacity=".7" stroke="${colour}" stroke-width="6"`) +
        circle(0, 0, 68, 'none', `stroke="${colour}" stroke-width="2" stroke-dasharray="5 4"`) +
        box(-86, -27, 172, 54, '#fff', 6, `stroke="${colour}" stroke-width="5"`) +
        text(0, 14, words, words.length > 3 ? 37 : 42, colour),
      -18,
    ),
  )

/** Stands in for a picture that nobody knows. */
export const neutral = picture(
  400,
  400,
  s =>
    box(0, 0, 400, 400, s.across('#fdf4ea', '#f3dcc6')) +
    glyph('bowl', 200, 196, 190, '#dcb595', 1.3),
)
