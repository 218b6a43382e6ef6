import type {FactoryProduct} from '@/api/agentSupplier'
import {timeText} from '@/core/dates'
import {agents} from '../agents/records'
import {daysAgo} from '../daysAgo'
import {isCombo, productsOf} from '../goods/records'
import type {World} from '../world'
import {factories, factoryProducts} from './records'

type Dish = [topic: string, name: string, specification: string, unitName: string, price?: number]

/** What the sample supplier makes beside the goods for banquets. */
const others: Dish[] = [
  ['pork', '香辣猪脚', '600克/袋', '袋', 21.5],
  ['pork', '腊味合蒸', '500克/碗', '碗', 19.8],
  ['chicken', '盐焗鸡腿', '10只/袋', '袋', 33],
  ['soup', '乌鸡山药汤', '1千克/份', '份', 27.6],
  ['meatball', '鱼丸', '1千克/袋', '袋', 24],
  ['beef', '萝卜牛腩（新品）', '800克/份', '份'],
]

/** Prices go up and down a little from one season to the next. */
const priceLog = (price: number, turn: number) =>
  [0, 34, 71].map((days, change) => ({
    createTime: timeText(daysAgo(days + turn)),
    minBatchPrice: Number((price * (1 + change * 0.03)).toFixed(2)),
  }))

function offer([topic, name, specification, unitName, price]: Dish, turn: number): FactoryProduct {
  const priceOperateLogs = price === undefined ? [] : priceLog(price, turn)
  return {
    id: 7001 + turn,
    name,
    specification,
    imgs: [{domain: '/', path: 'pictures/goods/', fileName: `${topic}-${turn % 100}.jpg`}],
    units: [{id: 7501 + turn, unitName}],
    startBatchUnit: 7501 + turn,
    minValue: price === undefined ? null : [10, 20, 50][turn % 3],
    minBatchPrice: price ?? null,
    updateTime: priceOperateLogs[0]?.createTime ?? timeText(new Date()),
    priceOperateLogs,
  }
}

/** What factories sell to agents is what agents sell to families, at the price that agents pay. */
export function sampleFactoryProducts(world: World) {
  const add = (factoryId: unknown, dish: Dish) => {
    const factory = factories(world).find(({id}) => id === factoryId)
    const turn = factoryProducts(world).length
    if (factory) factoryProducts(world).push({...offer(dish, turn), factory})
  }
  for (const product of productsOf(world, agents(world)[0])) {
    if (isCombo(product)) continue
    const {name, specification, imgUrl, mainUnit, supplier} = product
    const topic = imgUrl.match(/(\w+)-\d+\.jpg$/)![1]
    add(supplier.factoryId, [topic, name, specification, mainUnit.unitName, mainUnit.buyingPrice])
  }
  for (const dish of others) add(factories(world)[0].id, dish)
}
