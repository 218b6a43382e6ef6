/*
 * Fills the world with group-buying goods for each agent and with twenty orders of one customer.
 * productsFor builds the single products and then the bundles made from them, which share their
 * product objects. sampleGroupBuys adds the goods before it creates orders, because the orders
 * pick from the first agent's list. Indexes rather than chance decide what an order holds, so its
 * lines and status are the same on each run, while the dates count back from today.
 */
import {GroupOrderStatus} from '@/core/codes'
import {addDays} from '@/core/dates'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {type Agent, agents} from '../agents/records'
import {atWork} from '../daysAgo'
import {descriptionPage} from '../goods/descriptionPage'
import {stores} from '../stores/records'
import type {World} from '../world'
import {createGroupOrder, type GroupProduct, groupProducts} from './records'

type Line = [
  topic: string,
  name: string,
  specification: string,
  unitName: string,
  price: number,
  originPrice: number,
]

/**
 * The keys are the ids in groupCategories.
 */
const goods: Record<number, Line[]> = {
  1: [
    ['rice', '衡南晚稻香米', '10千克/袋', '袋', 52.8, 65],
    ['rice', '五常大米', '5千克/袋', '袋', 39.9, 49.9],
    ['oil', '压榨菜籽油', '5升/桶', '桶', 72.5, 85],
    ['oil', '纯正花生油', '1.8升/瓶', '瓶', 46.8, 55],
    ['noodles', '手工鸡蛋挂面', '1千克×3把', '提', 18.8, 24],
    ['dumpling', '速冻韭菜水饺', '1千克/袋', '袋', 16.9, 21.8],
  ],
  2: [
    ['vegetables', '本地时蔬篮', '约3千克/篮', '篮', 19.9, 28],
    ['apples', '红富士苹果', '5千克/箱', '箱', 39.8, 52],
    ['oranges', '冰糖橙', '5千克/箱', '箱', 36.8, 49.9],
    ['fruit', '当季果切拼盘', '约800克/盒', '盒', 15.8, 19.9],
    ['greens', '高山娃娃菜', '500克×3袋', '份', 8.9, 12],
  ],
  3: [
    ['eggs', '农家土鸡蛋', '30枚/板', '板', 29.8, 36],
    ['milk', '鲜牛奶', '950毫升×2盒', '组', 25.8, 32],
    ['chicken', '散养三黄鸡', '约1.2千克/只', '只', 38.8, 46],
    ['pork', '土猪五花肉', '500克/份', '份', 21.8, 26],
    ['fish', '湘江草鱼（已杀）', '约1.5千克/条', '条', 25.9, 32],
    ['beef', '鲜切黄牛肉', '500克/份', '份', 45.8, 52],
  ],
  4: [
    ['nuts', '五香瓜子花生', '1千克/袋', '袋', 18.8, 25],
    ['sweets', '南岳酥心糖', '500克/袋', '袋', 13.9, 18],
    ['cake', '红糖糍粑', '500克×2盒', '组', 26.8, 31.8],
    ['orangeJuice', '鲜榨橙汁', '1升×6瓶', '箱', 58.8, 69],
    ['herbalTea', '凉茶', '310毫升×24罐', '箱', 49.9, 58],
    ['liquor', '衡南谷酒', '500毫升×2瓶', '组', 98, 136],
  ],
  5: [
    ['tissue', '原木抽纸', '100抽×24包', '提', 26.9, 36],
    ['detergent', '香氛洗衣液', '3千克/瓶', '瓶', 23.8, 32.9],
    ['tableware', '一次性碗筷', '50套/包', '包', 15.9, 20],
    ['towel', '纯棉毛巾', '4条/组', '组', 25.9, 35],
  ],
  6: [
    ['thermos', '不锈钢保温壶', '2升/个', '个', 59.9, 79],
    ['pot', '加厚炖汤锅', '直径26厘米', '口', 88, 119],
    ['cooker', '家用电饭煲', '4升/台', '台', 139, 189],
    ['umbrella', '双层晴雨伞', '八骨/把', '把', 25.8, 39],
    ['fan', '五叶台扇', '直径35厘米', '台', 79, 109],
  ],
}

/** Several products for one price. */
const bundles: [category: number, name: string, price: number, contents: string[]][] = [
  [1, '厨房三件套（米、油、面）', 129, ['衡南晚稻香米', '压榨菜籽油', '手工鸡蛋挂面']],
  [3, '营养早餐组合', 68.8, ['农家土鸡蛋', '鲜牛奶', '手工鸡蛋挂面']],
]

const praise = '左邻右舍一起买，产地直发、当天分装，价钱比零买便宜。'
const care = '生鲜请冷藏并尽快食用，其他商品置于阴凉干燥处。'

/**
 * Ids start one above firstId. The 32 products and then the two bundles take 3001 to 3034 for the
 * first agent, well within the 1000 set aside for each.
 */
function productsFor(agent: Agent, firstId: number): GroupProduct[] {
  let id = firstId
  const products = Object.entries(goods).flatMap(([categoryId, lines]) =>
    lines.map(([topic, name, specification, unitName, price, originPrice]): GroupProduct => {
      id += 1
      // The second picture, shown in the description, has the next number: product 3001 gets
      // rice-1 and rice-2.
      const [imgUrl, second] = [id, id + 1].map(n => `/pictures/goods/${topic}-${n % 100}.jpg`)
      return {
        id,
        agent,
        categoryId: Number(categoryId),
        name,
        imgUrl,
        specification,
        unitName,
        price,
        originPrice,
        productDescription: descriptionPage(praise, care, second),
        contents: [],
      }
    }),
  )
  const bundled = bundles.map(([categoryId, name, price, names]): GroupProduct => {
    id += 1
    // Names must match the table above exactly; one that finds nothing would break the sums below.
    const contents = names.map(each => products.find(product => product.name === each)!)
    // Agent and picture come from the first product. The list price adds up those of the parts: 65
    // + 85 + 24 = 174 for the kitchen set, sold at 129.
    return {
      ...contents[0],
      id,
      categoryId,
      name,
      specification: `${contents.length}件/组`,
      unitName: '组',
      price,
      originPrice: contents.reduce((sum, {originPrice}) => sum + originPrice, 0),
      productDescription: contents.map(({productDescription}) => productDescription).join(''),
      contents,
    }
  })
  // Bundles come first, so they open the product list although their ids are higher.
  return [...bundled, ...products]
}

const {unpaid, toFetch, done, cancelled} = GroupOrderStatus

/** The newest first; older ones are done. */
const statuses = [unpaid, toFetch, toFetch, unpaid, toFetch, cancelled]

export function sampleGroupBuys(world: World) {
  agents(world).forEach((agent, index) =>
    groupProducts(world).push(...productsFor(agent, 3000 + index * 1000)),
  )
  // The customer's account must exist by now, as the orders take their phone number from it.
  const owner = accountOf(world, samplePhones.顾客)!
  const products = groupProducts(world).filter(({agent}) => agent === agents(world)[0])
  // Runs backwards because createGroupOrder puts each order at the front: index 0 is made last and
  // ends up first. The six orders with a status of their own are 1 to 3 days old; the rest go from
  // 4 × 6 - 13 = 11 days back to 63.
  for (let index = 19; index >= 0; index -= 1) {
    // Nothing waits in a store for long.
    const days = index < statuses.length ? 1 + Math.floor(index / 2) : 4 * index - 13
    const time = atWork(addDays(new Date(), -days), index)
    // Gives one to three lines. Index 5 has three, at places 35, 46 and 57 of 34 products, which
    // wrap round to 1, 12 and 23, with counts 3, 1 and 2. Steps of 11 keep the products within an
    // order distinct.
    const lines = Array.from({length: 1 + (index % 3)}, (_, i) => ({
      product: products[(index * 7 + i * 11) % products.length],
      count: 1 + ((index + i) % 3),
    }))
    // The stores take turns, so at least four must exist.
    const order = createGroupOrder(
      world,
      owner,
      {
        lines,
        store: stores(world)[index % 4],
        realName: index % 3 ? '周秀兰' : '周建军',
        cellphone: owner.cellphone,
        remark: index % 4 ? '' : '下班后去取，请留到晚上八点',
      },
      time,
    )
    // Set directly, since moveGroupOrder would replace the past updateTime with the present.
    // Indexes beyond the six statuses fall back to done, and no points are booked for them here.
    order.orderStatus = statuses[index] ?? done
  }
}
