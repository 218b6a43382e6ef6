import {combo as comboApi} from '@/api/combo'
import type {Id, PlaceAsk} from '@/api/common'
import {comboProductType, feast as api, type FeastCartItem} from '@/api/feast'
import {lineTotal} from '@/core/money'
import {newId} from './accounts'
import {assortmentOf, assortmentWith, categories, type Product} from './catalogue'
import {
  find,
  type Handler,
  need,
  numberOf,
  open,
  pageOf,
  refuse,
  signedIn,
  type Wire,
} from './service'
import type {Account, World} from './world'

/** What a customer has put into the cart of a district. */
export interface CartLine extends FeastCartItem, PlaceAsk {
  owner: Account
  feastProductId: Id
  /** A combo has none. */
  feastProductUnitId?: Id
  originPrice: number
}

const ordinaryProductType = 10

/** A product has a row for each of its sales units. */
const rowsOf = ({units, ...product}: Product) => units.map(unit => ({...product, ...unit}))

export function offeredAt(place: Wire<PlaceAsk>) {
  need(place.cityName, 'cityName')
  need(place.districtName, 'districtName')
  return assortmentOf(place)
}

/** A product in one of its sales units. */
export function productIn(feastProductId: Id | undefined, feastProductUnitId: Id | undefined) {
  const id = need(feastProductId, 'feastProductId')
  const product = find(assortmentWith(id)?.products ?? [], id, '商品')
  const unitId = String(need(feastProductUnitId, 'feastProductUnitId'))
  const sold = rowsOf(product).find(({feastProdUnitId}) => String(feastProdUnitId) === unitId)
  if (!sold) throw refuse('销售单位不存在')
  return sold
}

/** What is sold under an id, as a new line of a cart names it. */
function goodsOf({feastProductId, feastProductUnitId, productType}: CartAsk) {
  const offered = assortmentWith(need(feastProductId, 'feastProductId'))
  if (Number(productType) === comboProductType) {
    const {items, ...combo} = find(offered?.combos ?? [], feastProductId, '套餐')
    return {
      productType: comboProductType,
      comboName: combo.comboName,
      comboItems: items,
      specification: combo.comboDesc,
      unitName: '套',
      price: combo.price,
      originPrice: combo.originPrice,
    }
  }
  const sold = productIn(feastProductId, feastProductUnitId)
  const {name, imgUrl, specification, unitName, price, originPrice} = sold
  return {
    productType: ordinaryProductType,
    name,
    imgUrl,
    specification,
    unitName,
    price,
    originPrice,
  }
}

type CartAsk = Wire<Parameters<typeof api.addFeastCart>[0]>

export function quantity(text: string | undefined): number {
  const count = numberOf(text, 'count')
  if (count <= 0) throw refuse('数量必须大于0')
  return count
}

/** The same goods lie in one line, whose quantity grows. */
function addToCart({feastCart}: World, owner: Account, ask: CartAsk) {
  const count = quantity(ask.count)
  const goods = goodsOf(ask)
  const {feastProductId, feastProductUnitId} = ask
  const line = feastCart.find(
    candidate =>
      candidate.owner === owner &&
      candidate.feastProductId === feastProductId &&
      candidate.feastProductUnitId === feastProductUnitId,
  )
  if (line) {
    // Hundredths are the smallest quantity that a customer can ask for.
    line.count = Number((line.count + count).toFixed(2))
    return
  }
  const {cityName, districtName} = assortmentWith(feastProductId!)
  feastCart.push({
    id: newId(),
    owner,
    cityName,
    districtName,
    feastProductId: feastProductId!,
    feastProductUnitId,
    count,
    remark: null,
    ...goods,
  })
}

const linesOf = ({feastCart}: World, owner: Account | undefined, place: Wire<PlaceAsk>) =>
  feastCart.filter(
    line =>
      line.owner === owner &&
      line.cityName === need(place.cityName, 'cityName') &&
      line.districtName === need(place.districtName, 'districtName'),
  )

export const showLine = ({owner: _, ...line}: CartLine): FeastCartItem => line

const ownLine = ({feastCart}: World, owner: Account, id: Id | undefined) =>
  find(
    feastCart.filter(line => line.owner === owner),
    need(id, 'cartId'),
    '购物车商品',
  )

/** The lines that a customer has ticked. */
export const pickedLines = (world: World, owner: Account, ids: string[] | undefined) =>
  need(ids, 'feastCartIdList').map(id => ownLine(world, owner, id))

export function takeOut(world: World, lines: CartLine[]) {
  world.feastCart = world.feastCart.filter(line => !lines.includes(line))
}

export const total = (lines: CartLine[], price: 'price' | 'originPrice') =>
  Number(lines.reduce((sum, line) => sum + lineTotal(line.count, line[price]), 0).toFixed(2))

/** Without a category, or with 0, it looks through all of them. */
export const searchIn = (products: Product[], categoryId: Id | undefined, productName = '') =>
  products
    .filter(product => !Number(categoryId) || product.categoryId === Number(categoryId))
    .filter(({name}) => name.includes(productName.trim()))

export const feast: Handler[] = [
  open(api.categoryList, place =>
    offeredAt(place) ? categories.map(({id, name}) => ({id, name})) : [],
  ),
  open(api.productList, ({categoryId, productName, ...ask}) => {
    const found = searchIn(offeredAt(ask)?.products ?? [], categoryId, productName)
    return {pageList: pageOf(found.flatMap(rowsOf), ask)}
  }),
  open(api.productDetail, ({feastProductId, ...place}) => {
    const product = find(offeredAt(place)?.products ?? [], feastProductId, '商品')
    return {product: rowsOf(product)[0]}
  }),
  open(api.feastBatch, place => {
    const offered = offeredAt(place)
    if (!offered) throw refuse('该地区暂未开通宴席服务')
    const {serviceTel, batchDescription} = offered
    return {serviceTel, batchDescription}
  }),
  open(comboApi.page, ask => pageOf(offeredAt(ask)?.combos ?? [], ask)),
  open(comboApi.detail, ({feastProductId}) => {
    const id = need(feastProductId, 'feastProductId')
    return find(assortmentWith(id)?.combos ?? [], id, '套餐')
  }),

  signedIn(api.addFeastCart, (ask, account, world) => addToCart(world, account, ask)),
  signedIn(api.getFeastCartList, (place, account, world) => ({
    cartList: linesOf(world, account, place).map(showLine),
  })),
  /** A guest's cart is an empty one. */
  open(api.sumFeastCart, (place, {world, token}) => {
    const lines = linesOf(world, world.sessions.get(token), place)
    return {
      count: lines.length,
      totalAmount: total(lines, 'price'),
      totalOriginAmount: total(lines, 'originPrice'),
    }
  }),
  signedIn(api.modifyFeastCart, ({cartId, count}, account, world) => {
    ownLine(world, account, cartId).count = quantity(count)
  }),
  signedIn(api.modifyFeastCartRemark, ({cartId, remark = ''}, account, world) => {
    ownLine(world, account, cartId).remark = remark
  }),
  signedIn(api.delFeastCart, ({feastCartIdList}, account, world) =>
    takeOut(world, pickedLines(world, account, feastCartIdList)),
  ),
]
