import type {Combo} from '@/api/combo'
import type {Id, PlaceAsk} from '@/api/common'
import type {Category, FeastProductDetail} from '@/api/feast'
import type {FeastReserveOrderItem} from '@/api/reserveOrders'
import {ProductStatus, ProductType, SalesType} from '@/core/codes'
import {inHundredths, merchantPriceOf} from '@/core/money'
import {type Agent, agentAt, type AgentWorker, centreOf} from '../agents/records'
import {find, need, placeOf, refuse, textOf, type Wire} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {share, type World} from '../world'

/** Each category with the topic of its icon. */
export const categories: (Category & {topic: string})[] = [
  {id: 1, name: '水产海鲜', topic: 'fish'},
  {id: 2, name: '鸡鸭禽类', topic: 'chicken'},
  {id: 3, name: '猪牛羊肉', topic: 'pork'},
  {id: 4, name: '丸子凉菜', topic: 'meatball'},
  {id: 5, name: '时蔬汤品', topic: 'greens'},
  {id: 6, name: '点心水果', topic: 'cake'},
  {id: 7, name: '白酒饮料', topic: 'liquor'},
  {id: 8, name: '香烟喜糖', topic: 'sweets'},
  {id: 9, name: '餐具礼盒', topic: 'tableware'},
  {id: 10, name: '桌椅帐篷', topic: 'tent'},
]

export interface SalesUnit {
  id: number
  unitName: string
  /** How many of the product's smallest unit it holds. */
  convertRate: number
  originPrice: number
  price: number
  /** What the agent pays for it. */
  buyingPrice: number
}

/** Goods in one of their sales units. */
export interface Sold {
  product: Product
  unit: SalesUnit
}

/** What a combo contains, or a self-made dish is cooked from. */
export interface Ingredient extends Sold {
  id: string
  count: number
}

/** A product as its agent keeps it. All that others see of it follows from here. */
export interface Product {
  id: number
  agent: Agent
  productType: number
  productStatus: number
  /** A combo belongs to none: 0. */
  categoryId: number
  name: string
  imgUrl: string
  specification: string
  recommend: 'Y' | 'N'
  promotionLabel: string | null
  productDescription: string
  supplier: KeptSupplier
  /** The agent's margin, and what cooks and stores earn; fractions of the price. */
  gpmRate: number
  cookGpmRate: number
  merchantGpmRate: number
  /** A product sold by the bag and by the box has two. */
  units: SalesUnit[]
  mainUnit: SalesUnit
  ingredients: Ingredient[]
}

export const products = share((): Product[] => [])

/** All goods of an agent, also those that are not on sale. */
export const productsOf = (world: World, agent: Agent) =>
  products(world).filter(product => product.agent === agent)

export const isOnSale = ({agent, productStatus}: Product) =>
  agent.batch.isValid && productStatus === ProductStatus.onShelf

/** What can be ordered from an agent right now. */
export const offersOf = (world: World, agent: Agent) => productsOf(world, agent).filter(isOnSale)

/** The same for a partner, who orders through his centre. */
export const offeredTo = (world: World, partner: AgentWorker | PlaceAsk) =>
  offersOf(world, centreOf(world, partner))

/** The same for a district, where there may be no agent. */
export function offeredAt(world: World, ask: Wire<PlaceAsk>): Product[] {
  const agent = agentAt(world, placeOf(ask))
  return agent ? offersOf(world, agent) : []
}

export const isCombo = ({productType}: Product) => productType === ProductType.combo

/** A product in each of its sales units, the main one first. */
export const rowsOf = (product: Product): Sold[] => {
  const {units, mainUnit} = product
  return [mainUnit, ...units.filter(unit => unit !== mainUnit)].map(unit => ({product, unit}))
}

/** What a store or a cook earns by one unit of something: the two parts add up to its price. */
export const profitOn = ({product, unit}: Sold, rate: 'merchantGpmRate' | 'cookGpmRate') =>
  inHundredths(unit.price - merchantPriceOf(unit.price, product[rate]))

/** How families see goods. */
export const showSold = ({product, unit}: Sold): FeastProductDetail => ({
  id: product.id,
  feastProdUnitId: unit.id,
  name: product.name,
  imgUrl: product.imgUrl,
  specification: product.specification,
  unitName: unit.unitName,
  price: unit.price,
  originPrice: unit.originPrice,
  supplierShortName: product.supplier.shortName,
  recommend: product.recommend,
  promotionLabel: product.promotionLabel,
  productDescription: product.productDescription,
})

const heading = (name: string) =>
  `<h2 style="margin: 0; padding: 0 32px; font: bold 42px/2 sans-serif">${name}</h2>`

export function showCombo({id, name, specification, mainUnit, ingredients}: Product): Combo {
  const {price, originPrice} = mainUnit
  return {
    id,
    comboName: name,
    comboDesc: specification,
    price,
    originPrice,
    startTime: '2026-09-01',
    endTime: '2028-12-31',
    items: ingredients.map(({product, unit, count}) => ({
      id: product.id,
      imgUrl: product.imgUrl,
      name: product.name,
      unitName: unit.unitName,
      count,
      originPrice: unit.price,
      description: heading(product.name) + product.productDescription,
    })),
  }
}

export const combosAt = (world: World, ask: Wire<PlaceAsk>) =>
  offeredAt(world, ask).filter(isCombo).map(showCombo)

export const supplierOf = (world: World, productId: Id): KeptSupplier =>
  find(products(world), productId, '商品').supplier

interface SoldAsk {
  feastProductId: Id
  /** A combo has but one. */
  feastProductUnitId?: Id
}

/** What is asked for of somebody's goods, if it is on sale. */
export function soldAs(goods: Product[], ask: Wire<SoldAsk>): Sold {
  const product = find(goods, need(ask, 'feastProductId'), '商品')
  if (!isOnSale(product)) throw refuse('商品已下架')
  if (isCombo(product)) return {product, unit: product.mainUnit}
  return {product, unit: find(product.units, need(ask, 'feastProductUnitId'), '销售单位')}
}

/** Goods as orders hold them. */
export interface PricedGoods
  extends Omit<FeastReserveOrderItem, 'id' | 'checkStatus' | 'createTime'> {
  feastProductId: Id
}

export const pricedGoods = (
  {product, unit}: Sold,
  count: number,
  salesType: number = SalesType.goods,
): PricedGoods => ({
  feastProductId: product.id,
  categoryCode: product.categoryId,
  prodImgUrl: product.imgUrl,
  productName: product.name,
  specification: product.specification,
  price: unit.price,
  originPrice: unit.originPrice,
  count,
  productUnitName: unit.unitName,
  salesType,
  remark: null,
})

interface SearchAsk {
  categoryId: Id
  productName: string
}

/** Without a category, or with 0, it looks through all of them. Combos are offered apart. */
export function searchIn(offered: Product[], ask: Wire<SearchAsk>) {
  const [category, name] = [Number(textOf(ask, 'categoryId')), textOf(ask, 'productName').trim()]
  return offered
    .filter(product => !isCombo(product) && (!category || product.categoryId === category))
    .filter(product => product.name.includes(name))
}
