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
  open(api.categoryList, (ask, {world}) =>
    offeredAt(world, ask) ? categories.map(({id, name}) => ({id, name})) : [],
  ),
  open(api.productList, (ask, {world}) => {
    const found = searchIn(offeredAt(world, ask)?.products ?? [], ask)
    return {pageList: pageOf(found.flatMap(rowsOf), ask)}
  }),
  open(api.productDetail, (ask, {world}) => {
    const products = offeredAt(world, ask)?.products ?? []
    return {product: rowsOf(find(products, need(ask, 'feastProductId'), '商品'))[0]}
  }),
  open(api.feastBatch, (ask, {world}) => {
    const offered = offeredAt(world, ask)
    if (!offered) throw refuse('该地区暂未开通宴席服务')
    const {serviceTel, batchDescription} = offered.agent
    return {serviceTel, batchDescription}
  }),
  open(comboApi.page, (ask, {world}) => pageOf(offeredAt(world, ask)?.combos ?? [], ask)),
  open(comboApi.detail, (ask, {world}) => {
    const id = need(ask, 'feastProductId')
    return find(assortmentWith(world, id)?.combos ?? [], id, '套餐')
  }),

  signedIn(orderGoods.agent.categoryList, () => categories.map(({id, name}) => ({id, name}))),
  signedIn(orderGoods.agent.getProductList, (ask, _, world) => {
    const found = searchIn(orderableGoods(world), ask)
    return {pageList: pageOf(found.map(orderable), ask)}
  }),
  signedIn(orderGoods.agent.getFeastProductUnits, (ask, _, world) => {
    const {id, units} = find(orderableGoods(world), need(ask, 'feastProductId'), '商品')
    return units.map(({feastProdUnitId, unitName}) => ({
      id: feastProdUnitId,
      feastProductId: id,
      productUnitName: unitName,
    }))
  }),
]
