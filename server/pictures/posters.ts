import {dishes} from './dishes'
import {glyph, type Glyph} from './glyphs'
import {feastBowl, red} from './logo'
import {countryside, laidTable, lantern} from './scenery'
import {at, box, circle, ellipse, line, path, picture, repeat, text, type Sketch} from './sketch'

const clouds = (width: number, height: number) =>
  repeat(Math.ceil(width / 60) * Math.ceil(height / 34), i => {
    const columns = Math.ceil(width / 60)
    const row = Math.floor(i / columns)
    return `M${(i % columns) * 60 + (row % 2) * 30},${row * 34}m-28,0a28,28 0 0 1 56,0m-46,0a18,18 0 0 1 36,0m-27,0a9,9 0 0 1 18,0`
  })

const pattern = (width: number, height: number) =>
  line(clouds(width, height + 34), '#ffd98a', 1, 'opacity=".16"')

/** Goes on from a red title bar and darkens downwards. */
export const underBar = (s: Sketch, width: number, height: number) =>
  box(0, 0, width, height, s.down('#f00', '#f00', '#c4000c')) + pattern(width, height)

/** The festive ground of headers: red, with a pattern of clouds. */
export const festive = (s: Sketch, width: number, height: number) =>
  box(0, 0, width, height, s.across(...red)) +
  pattern(width, height) +
  ellipse(width * 0.3, 0, width * 0.6, height * 0.9, s.radial('#ffb08a/0.45', '#ffb08a/0'))

const headlines = [
  ['乡村办酒 一站配齐', '鸡鱼肉蛋 · 烟酒糖茶 · 桌椅帐篷'],
  ['喜宴套餐 十大碗', '按桌预订 送货到家'],
  ['乡味好菜 现配现送', '本地食材 当天到村'],
  ['寿宴 满月 乔迁', '选好套餐 安心待客'],
  ['烟酒糖茶 批发价', '喜事用品 一次备齐'],
  ['本村大厨 上门掌勺', '看得见的好手艺'],
]

/**
 * Carousels cut a banner to a low strip, so what matters stands between a fifth and four fifths of
 * its height.
 */
export const banner = picture(750, 320, s => {
  const [title, note] = s.variant(headlines)
  const ground = s.variant([
    red,
    ['#f7a83a', '#e8701c', '#b8400c'],
    ['#3fa07a', '#1f7a5a', '#0f4a3a'],
    ['#d83a5a', '#b01a3c', '#6e0c24'],
  ])
  const courses = Object.values(dishes)
  const course = (step: number) => courses[(s.number * 2 + step) % courses.length](s)
  return (
    box(0, 0, 750, 320, s.across(...ground)) +
    line(clouds(750, 354), '#ffe6b0', 1.2, 'opacity=".16"') +
    circle(590, 160, 230, s.radial('#fff2c8/0.55', '#fff2c8/0')) +
    at(712, 62, course(5), 0, 0.4) +
    at(706, 272, course(9), 0, 0.42) +
    at(578, 160, course(0), 0, 0.82) +
    text(40, 158, title, 46, '#fff', 'letter-spacing="1"') +
    text(42, 208, note, 24, '#ffeecb', '')
  )
})

export const noService = picture(
  750,
  500,
  s =>
    box(0, 0, 750, 500, s.down('#fff', '#fdf3ea')) +
    circle(375, 190, 170, '#fbe6d6') +
    `<clipPath id="view">${circle(375, 190, 150, '#000')}</clipPath><g clip-path="url(#view)">` +
    at(225, 20, countryside(s, 300)) +
    at(375, 306, laidTable(s, '#f0a08a'), 0, 0.6) +
    '</g>' +
    at(
      375,
      130,
      ellipse(0, 84, 26, 7, '#2a0e06', 'fill-opacity=".25"') +
        path('M0,82C-30,44 -44,26 -44,0A44,44 0 0 1 44,0C44,26 30,44 0,82Z', s.across(...red)) +
        circle(0, 0, 19, '#fff'),
    ) +
    text(375, 412, '您所在的区域暂未开通服务', 32, '#5a4a42') +
    text(375, 456, '我们正在努力赶来', 25, '#a8968a'),
)

export const empty = picture(
  300,
  300,
  s =>
    circle(150, 138, 112, '#fbeee4') +
    ellipse(150, 238, 84, 12, '#2a0e06', 'fill-opacity=".1"') +
    at(
      150,
      150,
      path(
        'M-78,-14H78C78,30 52,54 30,62V74H-30V62C-52,54 -78,30 -78,-14Z',
        s.down('#fff', '#f3e2d2'),
        'stroke="#e3c8b4" stroke-width="3"',
      ) +
        ellipse(0, -14, 78, 15, '#fff', 'stroke="#e3c8b4" stroke-width="3"') +
        ellipse(0, -12, 62, 9, '#f3e6da'),
    ) +
    line('M196,60L164,136M214,66L178,138', '#d9a883', 6) +
    circle(122, 172, 4.5, '#c9a48c') +
    circle(172, 172, 4.5, '#c9a48c') +
    line('M136,190Q147,182 158,190', '#c9a48c', 4),
)

export const coupon = (colours: string[], words: string) =>
  picture(
    690,
    200,
    s =>
      path(
        'M14,0H676A14,14 0 0 1 690,14V82A18,18 0 0 0 690,118V186A14,14 0 0 1 676,200H14A14,14 0 0 1 0,186V118A18,18 0 0 0 0,82V14A14,14 0 0 1 14,0Z',
        s.across(...colours),
      ) +
      line('M214,20V180', '#fff', 3, 'stroke-dasharray="2 12" opacity=".8"') +
      glyph('yuan', 107, 100, 110, '#fff', 1.4) +
      text(444, 118, words, 52, '#fff'),
  )

/** The banners through which users apply to be partners. */
export const apply = (
  width: number,
  height: number,
  colours: string[],
  title: string,
  note: string,
  icon: Glyph,
) =>
  picture(width * 3, height * 3, s => {
    const isTall = height > width
    return (
      box(0, 0, width * 3, height * 3, s.across(...colours), 24) +
      circle(
        width * 3 * (isTall ? 0.7 : 0.86),
        height * 3 * (isTall ? 0.74 : 0.5),
        isTall ? 150 : 92,
        '#fff',
        'fill-opacity=".16"',
      ) +
      glyph(
        icon,
        width * 3 * (isTall ? 0.66 : 0.85),
        height * 3 * (isTall ? 0.72 : 0.5),
        isTall ? 210 : 110,
        '#fff',
        1.4,
      ) +
      text(30, isTall ? 92 : 88, title, isTall ? 50 : 44, '#fff', '') +
      text(32, isTall ? 150 : 140, note, 34, '#fff', '')
    )
  })

/** The ground of a share tile; the app writes its caption on the left. */
export const shareTile = (colours: string[], icon: Glyph) =>
  picture(
    489,
    210,
    s =>
      box(0, 0, 489, 210, s.across(...colours), 24) +
      circle(418, 74, 58, '#fff', 'fill-opacity=".2"') +
      glyph(icon, 418, 74, 72, '#fff', 1.4),
  )

export const joinUs = picture(746, 1806, s => {
  const card = (y: number, icon: Glyph, title: string, note: string) =>
    box(52, y, 642, 190, '#fff', 26) +
    circle(152, y + 95, 58, s.across(...red)) +
    glyph(icon, 152, y + 95, 66, '#fff') +
    text(236, y + 86, title, 38, '#3a2018', '') +
    text(236, y + 136, note, 26, '#8a6a5a', '')
  return (
    festive(s, 746, 1806) +
    lantern(s, 92, 120, 1.1) +
    lantern(s, 654, 120, 1.1) +
    at(373, 196, feastBowl(s), 0, 1.05) +
    text(373, 378, '加入筵络通', 78, '#fff') +
    text(373, 438, '和我们一起办好每一场乡村宴席', 32, '#ffe6b0') +
    at(373, 720, dishes.cold(s), 0, 1.1) +
    at(134, 690, dishes.fish(s), 0, 0.62) +
    at(612, 690, dishes.shrimp(s), 0, 0.62) +
    card(950, 'truck', '县级服务中心', '统一采购 · 配送到村') +
    card(1166, 'shop', '村级服务站点', '代客开单 · 轻松增收') +
    card(1382, 'hat', '乡厨大师傅', '接单掌勺 · 展示手艺') +
    text(373, 1680, '点击下方按钮 联系我们', 34, '#ffe6b0')
  )
})

export const launch = picture(
  750,
  1624,
  s =>
    festive(s, 750, 1624) +
    lantern(s, 130, 210, 1.5) +
    lantern(s, 620, 210, 1.5) +
    at(375, 640, feastBowl(s), 0, 1.7) +
    text(375, 960, '筵络通', 110, '#fff', 'text-anchor="middle" letter-spacing="14"') +
    text(375, 1040, '宴席一站式采购', 40, '#ffe6b0', 'text-anchor="middle" letter-spacing="8"') +
    at(375, 1500, laidTable(s, '#d8231c'), 0, 1.6),
)
