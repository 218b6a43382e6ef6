import {combo as comboApi} from '@/api/combo'
import {feast as api} from '@/api/feast'
import {type OrderableProduct, orderGoods} from '@/api/orderGoods'
import {find, need, pageOf, refuse} from '../requests'
import {type Handler, open, signedIn} from '../service'
import type {World} from '../world'
import {
  assortments,
  assortmentWith,
  categories,
  offeredAt,
  type Product,
  rowsOf,
  searchIn,
} from './records'

/** Each product stands in the list once, in its main sales unit. */
function orderable({id, imgUrl, name, specification, units}: Product): OrderableProduct {
  const {feastProdUnitId, price, unitName} = units[0]
  return {id, imgUrl, name, specification, feastProdUnitId, price, unitName}
}

/** What the sample agent's catalogue offers for orders. */
const orderableGoods = (world: World) => assortments(world)[0].products

export const goodsHandlers: Handler[] = [
  open(api.categoryList, (place, {world}) =>
    offeredAt(world, place) ? categories.map(({id, name}) => ({id, name})) : [],
  ),
  open(api.productList, ({categoryId, productName, ...ask}, {world}) => {
    const found = searchIn(offeredAt(world, ask)?.products ?? [], categoryId, productName)
    return {pageList: pageOf(found.flatMap(rowsOf), ask)}
  }),
  open(api.productDetail, ({feastProductId, ...place}, {world}) => {
    const product = find(offeredAt(world, place)?.products ?? [], feastProductId, '商品')
    return {product: rowsOf(product)[0]}
  }),
  open(api.feastBatch, (place, {world}) => {
    const offered = offeredAt(world, place)
    if (!offered) throw refuse('该地区暂未开通宴席服务')
    const {serviceTel, batchDescription} = offered.agent
    return {serviceTel, batchDescription}
  }),
  open(comboApi.page, (ask, {world}) => pageOf(offeredAt(world, ask)?.combos ?? [], ask)),
  open(comboApi.detail, ({feastProductId}, {world}) => {
    const id = need(feastProductId, 'feastProductId')
    return find(assortmentWith(world, id)?.combos ?? [], id, '套餐')
  }),

  signedIn(orderGoods.categoryList, () => categories.map(({id, name}) => ({id, name}))),
  signedIn(orderGoods.productList, ({categoryId, productName, ...ask}, _, world) => {
    const found = searchIn(orderableGoods(world), categoryId, productName)
    return {pageList: pageOf(found.map(orderable), ask)}
  }),
  signedIn(orderGoods.units, ({feastProductId}, _, world) => {
    const wanted = need(feastProductId, 'feastProductId')
    const {id, units} = find(orderableGoods(world), wanted, '商品')
    return units.map(({feastProdUnitId, unitName}) => ({
      id: feastProdUnitId,
      feastProductId: id,
      productUnitName: unitName,
    }))
  }),
]
