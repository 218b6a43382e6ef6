import {type PriceTiers, ShelfStatus} from '@/api/factoryProducts'
import {timeText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import {agents} from '../agents/records'
import {daysAgo} from '../daysAgo'
import {categories, isCombo, productsOf} from '../goods/records'
import type {World} from '../world'
import {type Factory, factories, factoryProducts, type KeptProduct} from './records'

type Dish = [
  picture: string,
  name: string,
  specification: string,
  unitName: string,
  category: string,
  price?: number,
  crate?: string,
]

/** What the sample supplier makes beside the goods for banquets. */
const others: Dish[] = [
  ['pork-1', '香辣猪脚', '600克/袋', '袋', '猪牛羊肉', 21.5],
  ['pork-2', '腊味合蒸', '500克/碗', '碗', '猪牛羊肉', 19.8],
  ['chicken-1', '盐焗鸡腿', '10只/袋', '袋', '鸡鸭禽类', 33],
  ['soup-1', '乌鸡山药汤', '1千克/份', '份', '时蔬汤品', 27.6],
  ['meatball-1', '鱼丸', '1千克/袋', '袋', '丸子凉菜', 24],
  ['duck-1', '酱板鸭', '750克/只', '只', '鸡鸭禽类', 39.8],
  ['chicken-2', '泡椒凤爪', '1千克/袋', '袋', '鸡鸭禽类', 26.5],
  ['pork-3', '手工腊肠', '500克/袋', '袋', '猪牛羊肉', 29],
  ['soup-2', '酸萝卜老鸭汤', '1.5千克/份', '份', '时蔬汤品', 32.8],
  ['beef-1', '萝卜牛腩（新品）', '800克/份', '份', '猪牛羊肉'],
]

/** Prices go up and down a little from one season to the next. */
const priceLog = (price: number, turn: number) =>
  [0, 34, 71].map((days, change) => ({
    createTime: timeText(daysAgo(days + turn)),
    minBatchPrice: inHundredths(price * (1 + change * 0.03)),
  }))

/** Who buys more pays less; not every product has all three steps. */
function tiersOf(price: number | undefined, turn: number): PriceTiers<number | null> {
  const least = [10, 20, 50][turn % 3]
  const has = (tier: number) => price !== undefined && turn % 4 >= tier
  return {
    minValue: has(0) ? least : null,
    minBatchPrice: has(0) ? price! : null,
    middleValue: has(1) ? least * 5 : null,
    middleBatchPrice: has(1) ? inHundredths(price! * 0.97) : null,
    maxValue: has(2) ? least * 20 : null,
    maxBatchPrice: has(2) ? inHundredths(price! * 0.94) : null,
  }
}

function offer(factory: Factory, dish: Dish, turn: number): KeptProduct {
  const [picture, name, specification, unitName, category, price, crate] = dish
  const priceOperateLogs = price === undefined ? [] : priceLog(price, turn)
  return {
    id: 7001 + turn,
    factory,
    categoryId: categories.find(each => each.name === category)!.id,
    name,
    specification,
    imgs: [{domain: '/pictures', path: '/goods/', fileName: `${picture}.jpg`}],
    units: [
      {id: 7501 + turn, unitName},
      {
        id: 8501 + turn,
        unitName: crate ?? (unitName === '箱' ? '件（4箱）' : `箱（10${unitName}）`),
      },
    ],
    startBatchUnit: 7501 + turn,
    startBatchUnitName: unitName,
    ...tiersOf(price, turn),
    status: name === '鱼丸' ? ShelfStatus.offShelf : ShelfStatus.onShelf,
    updateTime: priceOperateLogs[0]?.createTime ?? timeText(new Date()),
    priceOperateLogs,
  }
}

/** What factories sell to agents is what agents sell to families, at the price that agents pay. */
export function sampleFactoryProducts(world: World) {
  const add = (factoryId: unknown, dish: Dish) => {
    const factory = factories(world).find(({id}) => id === factoryId)
    const turn = factoryProducts(world).length
    if (factory) factoryProducts(world).push(offer(factory, dish, turn))
  }
  for (const product of productsOf(world, agents(world)[0])) {
    if (isCombo(product)) continue
    const {name, specification, imgUrl, mainUnit, units, supplier, categoryId} = product
    const picture = imgUrl.match(/([^/]+)\.jpg$/)![1]
    const category = categories.find(({id}) => id === categoryId)!.name
    const {unitName, buyingPrice} = mainUnit
    const crate = units[1]?.unitName
    add(supplier.factoryId, [picture, name, specification, unitName, category, buyingPrice, crate])
  }
  for (const dish of others) add(factories(world)[0].id, dish)
}
