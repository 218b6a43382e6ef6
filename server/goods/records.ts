import type {Combo} from '@/api/combo'
import type {Id, PlaceAsk} from '@/api/common'
import type {Category} from '@/api/feast'
import type {FeastReserveOrderItem} from '@/api/reserveOrders'
import {SalesType} from '@/core/codes'
import type {Agent} from '../agents/records'
import {factories, type Factory} from '../factories/records'
import {find, need, placeOf, refuse, textOf, type Wire} from '../requests'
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

export function offeredAt(world: World, ask: Wire<PlaceAsk>): Assortment | undefined {
  const {cityName, districtName} = placeOf(ask)
  return assortments(world).find(
    ({agent}) => agent.cityName === cityName && agent.districtName === districtName,
  )
}

/** A product has a row for each of its sales units. */
export const rowsOf = ({units, ...product}: Product) => units.map(unit => ({...product, ...unit}))

/** Who supplies a product. What a set menu holds comes from the supplier of its first dish. */
export function supplierOf(world: World, id: Id): Factory | undefined {
  const {products = [], combos = []} = assortmentWith(world, id) ?? {}
  const first = combos.find(combo => combo.id === id)?.items[0].id ?? id
  const product = products.find(candidate => candidate.id === first)
  return factories(world).find(({shortName}) => shortName === product?.supplierShortName)
}

interface SoldAsk {
  feastProductId: Id
  feastProductUnitId: Id
}

/** A product in one of its sales units. */
export function soldAs(world: World, ask: Wire<SoldAsk>) {
  const id = need(ask, 'feastProductId')
  const product = find(assortmentWith(world, id)?.products ?? [], id, '商品')
  const unitId = need(ask, 'feastProductUnitId')
  const sold = rowsOf(product).find(({feastProdUnitId}) => String(feastProdUnitId) === unitId)
  if (!sold) throw refuse('销售单位不存在')
  return sold
}

/** Goods as orders hold them. */
export interface OrderedGoods
  extends Omit<FeastReserveOrderItem, 'id' | 'checkStatus' | 'createTime'> {
  feastProductId: Id
}

export const orderedGoods = (
  sold: ReturnType<typeof soldAs>,
  count: number,
  salesType: number = SalesType.goods,
): OrderedGoods => ({
  feastProductId: sold.id,
  categoryCode: sold.categoryId,
  prodImgUrl: sold.imgUrl,
  productName: sold.name,
  specification: sold.specification,
  price: sold.price,
  originPrice: sold.originPrice,
  count,
  productUnitName: sold.unitName,
  salesType,
  remark: null,
})

interface SearchAsk {
  categoryId: Id
  productName: string
}

/** Without a category, or with 0, it looks through all of them. */
export function searchIn(products: Product[], ask: Wire<SearchAsk>) {
  const [category, name] = [Number(textOf(ask, 'categoryId')), textOf(ask, 'productName').trim()]
  return products
    .filter(product => !category || product.categoryId === category)
    .filter(product => product.name.includes(name))
}
