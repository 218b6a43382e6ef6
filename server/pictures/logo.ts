import {happiness} from './scenery'
import {at, box, circle, line, path, picture, type Sketch} from './sketch'

/** The house's red, from the lit to the shaded corner. */
export const red = ['#ff4a36', '#e3141c', '#a80a14']

/** A steaming bowl with the sign of joy, around (0, 0), 200 wide. */
export const feastBowl = (s: Sketch, steam = '#ffd98a') =>
  line(
    'M-30,-34C-46,-54 -14,-66 -30,-90M0,-38C-17,-62 17,-74 0,-102M30,-34C14,-54 46,-66 30,-90',
    steam,
    10,
  ) +
  path(
    'M-92,-14H92C92,36 62,66 36,76V88H-36V76C-62,66 -92,36 -92,-14Z',
    s.down('#fffdf6', '#fff0d6', '#f3cf9a'),
  ) +
  path('M-36,78H36V90Q0,96 -36,90Z', '#e0a84a') +
  box(-98, -24, 196, 18, s.down('#ffe6a8', '#e9ac3c'), 9) +
  at(-35, 1, happiness('#d8141c', 7), 0, 0.7)

/** The app's icon, 256 wide, filled to the corners. */
export const appIcon = (s: Sketch) =>
  box(0, 0, 256, 256, s.across(...red)) +
  circle(128, 118, 150, s.radial('#ff8a5a/0.55', '#ff5a3a/0')) +
  circle(128, 128, 108, 'none', 'stroke="#ffd98a" stroke-width="2.5" stroke-opacity=".5"') +
  at(128, 134, feastBowl(s), 0, 0.86)

/** The icon as phones show it, with round corners. */
export const logo = picture(
  256,
  256,
  s =>
    `<clipPath id="tile">${box(0, 0, 256, 256, '#000', 56)}</clipPath>` +
    `<g clip-path="url(#tile)">${appIcon(s)}</g>`,
)
