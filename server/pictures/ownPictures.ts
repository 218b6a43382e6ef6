import {dishes} from './dishes'
import {glyph, tabIcon, type Tab} from './glyphs'
import {disc, icon, stamp, star, tile, tones} from './icons'
import {feastBowl, logo, red} from './logo'
import {
  apply,
  banner,
  coupon,
  empty,
  festive,
  joinUs,
  launch,
  noService,
  shareTile,
  underBar,
} from './posters'
import {table} from './scenery'
import {person, slip} from './scenes'
import {at, box, circle, path, picture, text, type Picture} from './sketch'

const dishOnTable = (topic: number, width = 400, height = 400): Picture =>
  picture(width, height, s => {
    const courses = Object.values(dishes)
    const scale = Math.max(width, height) / 400
    return at(
      width / 2 - 200 * scale,
      height / 2 - 200 * scale,
      table(s) + at(194, 200, courses[topic % courses.length](s), 0, 0.72 + 0.42 / scale),
      0,
      scale,
    )
  })

const numbered = (prefix: string, count: number, draw: (i: number) => Picture) =>
  Object.fromEntries(Array.from({length: count}, (_, i) => [`${prefix}_${i}`, draw(i)]))

const tabs = Object.fromEntries(
  (['home', 'pinpai', 'banquet', 'account'] as Tab[]).flatMap(tab =>
    [true, false].map(on => [
      `guide_${tab}_${on ? 'on' : 'nm'}`,
      picture(96, 96, () => tabIcon(tab, on)),
    ]),
  ),
)

/** The app's own pictures by their file names without ending. */
export const ownPictures: Record<string, Picture> = {
  ...tabs,
  logo,
  ic_launcher: logo,
  tit: picture(360, 120, s =>
    text(180, 90, '筵络通', 92, s.across(...red), 'text-anchor="middle" letter-spacing="10"'),
  ),
  logo_white: picture(
    420,
    117,
    s =>
      circle(58, 58, 54, '#fff') +
      at(58, 60, feastBowl(s, '#e3141c'), 0, 0.42) +
      text(130, 82, '筵络通', 66, '#fff', 'letter-spacing="8"'),
  ),
  launch,
  banner,
  noservice: noService,
  no_log: empty,
  bg: picture(750, 240, s => underBar(s, 750, 240)),
  // The user's name stands at its upper right, the city at the left.
  tobg: picture(750, 330, s => festive(s, 750, 330) + at(375, 212, feastBowl(s), 0, 0.9)),
  workbanch_header_bg: picture(
    750,
    442,
    s => festive(s, 750, 442) + `<g opacity=".28">${at(610, 250, feastBowl(s), 0, 0.9)}</g>`,
  ),
  FactoryFeastProdStatistics2: picture(
    750,
    182,
    s =>
      festive(s, 750, 182) +
      text(375, 112, '宴席商品统计', 56, '#fff', 'text-anchor="middle" letter-spacing="8"'),
  ),
  waybill: picture(400, 400, s => slip(s, '快递运单', '#1f6fc4')),
  voucher: picture(400, 400, s => slip(s, '转账回单', '#c8281e')),
  ad1: dishOnTable(1, 750, 500),
  avatar: picture(400, 400, s => person(s, false)),
  ...numbered('h', 16, i => dishOnTable(i)),
  ...numbered('hot', 4, i => dishOnTable(i + 3)),
  ...numbered('nice', 8, i => dishOnTable(i + 5)),
  ...numbered('sale', 4, i => dishOnTable(i)),
  coupon_0: coupon(['#ff8a5a', '#e3281e'], '宴席满减券'),
  coupon_1: coupon(['#ffc85a', '#f08a1c'], '新人见面礼'),
  star: star('#ffb52e', '#f59a12'),
  'star-1': star('#fff', '#cfcfcf'),
  indexicon01: disc('gear', 'blue'),
  indexicon02: disc('bowl', 'red'),
  indexicon03: disc('pen', 'orange'),
  indexicon04: disc('hat', 'rose'),
  indexicon05: disc('chat', 'green'),
  indexicon06: disc('wallet', 'orange'),
  indexicon07: disc('shop', 'violet'),
  indexicon08: disc('list', 'blue'),
  phone: disc('phone', 'red'),
  cart: icon('cart', '#fff', 2),
  wechat: picture(
    96,
    96,
    s => box(0, 0, 96, 96, s.down('#3fd46a', '#07b44e'), 22) + glyph('chat', 48, 50, 64, '#fff', 2),
  ),
  ic_selected: picture(
    96,
    96,
    () => circle(48, 48, 42, '#f5222d') + glyph('check', 48, 48, 60, '#fff', 2.6),
  ),
  ic_defult: picture(96, 96, () => circle(48, 48, 40, '#fff', 'stroke="#c4c4c4" stroke-width="5"')),
  'ic_defult@3x': disc('yuan', 'orange'),
  Group: picture(
    96,
    96,
    () =>
      circle(48, 48, 42, '#fff', 'stroke="#f5222d" stroke-width="5"') +
      glyph('minus', 48, 48, 54, '#f5222d', 2.4),
  ),
  Group5: picture(
    96,
    96,
    () => circle(48, 48, 44, '#f5222d') + glyph('plus', 48, 48, 54, '#fff', 2.4),
  ),
  google_calendar: icon('calendar', '#e8702a'),
  switch: icon('swap', '#fff', 2),
  kefu_gray: icon('headset', '#8a8a8a'),
  sign_am: picture(
    300,
    300,
    s =>
      circle(150, 150, 140, s.across('#ffd36a', '#f58a1c')) +
      glyph('sun', 150, 150, 170, '#fff', 1.5),
  ),
  sign_pm: picture(
    300,
    300,
    s =>
      circle(150, 150, 140, s.across('#8a9af5', '#4a4ac0')) +
      glyph('moon', 150, 150, 160, '#fff', 1.5),
  ),
  supplier_apply_1: apply(155, 196, tones.orange, '供应商入驻', '好货直供千村万户', 'truck'),
  service_supplier_apply_1: apply(160, 64, tones.red, '申请配送中心', '服务一座县城', 'box'),
  merchant_apply_1: apply(164, 64, tones.blue, '申请服务站点', '开在家门口的店', 'shop'),
  cook_apply: apply(164, 64, tones.green, '申请成为厨师', '让手艺被看见', 'hat'),
  banquet_share: shareTile(tones.red, 'bowl'),
  cookmenu_share_1: shareTile(tones.rose, 'list'),
  cookbook_share_bg_1: shareTile(tones.orange, 'hat'),
  feast_info_bg_1: shareTile(tones.violet, 'bowl'),
  app_join_us: joinUs,
  'appen-audit-icon-style1': stamp('待提交', '#8a8a8a'),
  'auditing-icon-style1': stamp('审核中', '#f08a1c'),
  'audit-pass-icon-style1': stamp('审核通过', '#1fa05a'),
  'audit-reject-icon-style1': stamp('审核拒绝', '#e3281e'),
  recommend: picture(
    96,
    96,
    s =>
      path('M8,0H88V92L48,74L8,92Z', s.down('#ff6a4a', '#e3141c')) +
      text(48, 50, '推荐', 34, '#fff'),
  ),

  // The functions of the workbench
  ddglbt: tile('list', 'red'),
  adjsbt: tile('box', 'orange'),
  yskxbtpng: tile('truck', 'blue'),
  cxdddbt: tile('pen', 'orange'),
  dbshbt: tile('chart', 'green'),
  jxcglbt: tile('layers', 'violet'),
  pthd: tile('plus', 'green'),
  gyskhbt: tile('heart', 'rose'),
  kqdkbt: tile('bell', 'blue'),
  sglrddbt: tile('yuan', 'orange'),
  lrxsddbt: tile('calendar', 'rose'),
  xsdglbt: tile('check', 'green'),
  tjfxbt: tile('people', 'blue'),
  ysjspbt: tile('shop', 'red'),
  mdkhbt: tile('people', 'violet'),
  xkhzcbt: tile('plus', 'orange'),
  yanxt: tile('bolt', 'green'),
}
