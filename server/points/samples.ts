import type {PointsProduct} from '@/api/integral'
import {PointsOrderStatus} from '@/core/codes'
import {addDays} from '@/core/dates'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {addressesOf} from '../addresses/records'
import {atWork} from '../daysAgo'
import {descriptionPage} from '../goods/descriptionPage'
import type {World} from '../world'
import {
  bookPoints,
  cancelPointsOrder,
  createPointsOrder,
  movePointsOrder,
  pointsOf,
  pointsProducts,
} from './records'

type Line = [
  topic: string,
  productName: string,
  specification: string,
  unitName: string,
  originPrice: number,
  pointCount: number,
]

const goods: Line[] = [
  ['thermos', '喜字不锈钢家用保温壶', '2升/个', '个', 79, 680],
  ['towel', '新疆长绒棉柔软毛巾礼盒', '4条/盒', '盒', 35, 260],
  ['pot', '加厚不锈钢双耳炖汤锅', '直径26厘米', '口', 119, 980],
  ['tissue', '原生木浆三层加厚抽纸', '24包/提', '提', 36, 280],
  ['umbrella', '双层加固防风晴雨两用伞', '八骨/把', '把', 39, 320],
  ['rice', '衡南当季新米晚稻香米', '5千克/袋', '袋', 35, 290],
  ['detergent', '薰衣草香深层洁净洗衣液', '3千克/瓶', '瓶', 32.9, 250],
  ['cooker', '智能预约家用电饭煲四升', '4升/台', '台', 189, 1680],
  ['tableware', '红釉描金陶瓷碗盘套装', '16件/套', '套', 96, 820],
  ['oil', '物理压榨一级菜籽油桶装', '5升/桶', '桶', 85, 720],
  ['fan', '五叶静音家用立式台扇', '直径35厘米', '台', 109, 960],
  ['gift', '喜庆回礼毛巾香皂礼盒', '3件/盒', '盒', 25, 180],
  ['eggs', '山林散养农家土鸡蛋礼盒', '30枚/盒', '盒', 36, 300],
  ['tablecloth', '宴席加厚大红提花台布', '1.8米/张', '张', 18, 120],
  ['liquor', '衡南纯粮谷酒喜宴礼盒装', '2瓶/盒', '盒', 136, 1180],
  ['noodles', '手工擀制鸡蛋挂面家庭装', '3把/提', '提', 24, 160],
  ['nuts', '南岳五香瓜子花生大礼包', '2.5千克/袋', '袋', 50, 390],
  ['sweets', '南岳喜糖酥心糖铁盒礼装', '500克/盒', '盒', 28, 200],
  ['milk', '当日鲜牛奶家庭装两盒', '2盒/组', '组', 32, 260],
  ['apples', '红富士苹果新鲜整箱装', '5千克/箱', '箱', 52, 430],
  ['herbalTea', '草本凉茶整箱二十四罐', '24罐/箱', '箱', 58, 480],
  ['oranges', '本地冰糖橙新鲜整箱装', '5千克/箱', '箱', 49.9, 410],
  ['coconutMilk', '生榨椰子汁宴席整箱装', '6瓶/箱', '箱', 82.8, 700],
  ['cake', '传统手工红糖糍粑礼盒装', '2盒/组', '组', 31.8, 240],
]

const product = (
  [topic, productName, specification, unitName, originPrice, pointCount]: Line,
  index: number,
): PointsProduct => {
  const id = 6001 + index
  // Every fifth one has a single picture.
  const pictures = index % 5 === 4 ? 1 : 4
  const imgList = Array.from(
    {length: pictures},
    (_, i) => `/pictures/goods/${topic}-${index + i}.jpg`,
  )
  return {
    id,
    productId: id + 1000,
    productUnitId: id + 2000,
    productName,
    imgList,
    specification,
    unitName,
    originPrice,
    pointCount,
    description: descriptionPage(
      '积分换好礼，平台精选，包邮送到家门口。',
      '请在收货时检查包装，如有破损请当面拒收并联系服务站。',
      imgList.at(-1)!,
    ),
  }
}

const gains: [itemName: string, points: number][] = [
  ['宴席订单奖励', 420],
  ['团购订单奖励', 96],
  ['每日签到', 10],
  ['团购订单奖励', 158],
  ['推荐好友奖励', 200],
  ['每日签到', 10],
]

const {toShip, shipped, signed, cancelled} = PointsOrderStatus

/** The newest first; older parcels have long arrived. */
const statuses = [toShip, shipped, signed, toShip, cancelled, shipped, signed, signed, cancelled]

/** Half a year of gains, and of parcels as often as the points suffice. */
export function samplePoints(world: World) {
  pointsProducts(world).push(...goods.map(product))
  bookPoints(world, accountOf(world, samplePhones.厨师)!, 1200, '宴席服务奖励')

  const owner = accountOf(world, samplePhones.顾客)!
  const [address] = addressesOf(world, owner)
  const affordable = pointsProducts(world).filter(({pointCount}) => pointCount < 330)
  for (let index = 59; index >= 0; index -= 1) {
    const time = atWork(addDays(new Date(), -3 * index - 1), index)
    const [itemName, points] = gains[index % gains.length]
    bookPoints(world, owner, points, itemName, new Date(time.getTime() - 2_520_000))
    if (index % 2 > 0) continue
    const lines = [0, 5]
      .slice(0, index % 8 ? 1 : 2)
      .map(step => ({product: affordable[(index + step) % affordable.length], count: 1}))
    if (pointsOf(lines) > owner.integralCount) continue
    const remark = index % 6 ? '' : '请放在村口代收点'
    const order = createPointsOrder(world, owner, {lines, address, remark}, time)
    const status = statuses[index / 2] ?? signed
    const later = new Date(time.getTime() + 5_340_000)
    if (status === cancelled) cancelPointsOrder(world, order, later)
    else movePointsOrder(order, status, time)
  }
}
