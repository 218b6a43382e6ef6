import type {Combo} from '@/api/combo'
import type {Id, PlaceAsk} from '@/api/common'
import type {Category} from '@/api/feast'
import type {Agent} from '../agents/records'
import {find, need, refuse, type Wire} from '../requests'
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

interface SalesUnit {
  feastProdUnitId: number
  unitName: string
  price: number
  originPrice: number
}

export interface Product {
  id: number
  categoryId: number
  name: string
  imgUrl: string
  supplierShortName: string
  specification: string
  recommend: 'Y' | 'N'
  promotionLabel: string | null
  productDescription: string
  /** A product sold by the bag and by the box has two. */
  units: SalesUnit[]
}

/** What an agent offers. */
export interface Assortment {
  agent: Agent
  products: Product[]
  combos: Combo[]
}

export const assortments = share((): Assortment[] => [])

/** How far the ids of two assortments lie apart: an id alone tells whose goods it means. */
export const idRange = 100_000

export const assortmentWith = (world: World, id: Id): Assortment | undefined =>
  assortments(world)[Math.floor(Number(id) / idRange)]

export function offeredAt(world: World, place: Wire<PlaceAsk>): Assortment | undefined {
  const cityName = need(place.cityName, 'cityName')
  const districtName = need(place.districtName, 'districtName')
  return assortments(world).find(
    ({agent}) => agent.cityName === cityName && agent.districtName === districtName,
  )
}

/** A product has a row for each of its sales units. */
export const rowsOf = ({units, ...product}: Product) => units.map(unit => ({...product, ...unit}))

/** A product in one of its sales units. */
export function productIn(
  world: World,
  feastProductId: Id | undefined,
  feastProductUnitId: Id | undefined,
) {
  const id = need(feastProductId, 'feastProductId')
  const product = find(assortmentWith(world, id)?.products ?? [], id, '商品')
  const unitId = String(need(feastProductUnitId, 'feastProductUnitId'))
  const sold = rowsOf(product).find(({feastProdUnitId}) => String(feastProdUnitId) === unitId)
  if (!sold) throw refuse('销售单位不存在')
  return sold
}

/** Without a category, or with 0, it looks through all of them. */
export const searchIn = (products: Product[], categoryId: Id | undefined, productName = '') =>
  products
    .filter(product => !Number(categoryId) || product.categoryId === Number(categoryId))
    .filter(({name}) => name.includes(productName.trim()))
