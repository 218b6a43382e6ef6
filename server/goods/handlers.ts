import {combo as comboApi} from '@/api/combo'
import {feast as api} from '@/api/feast'
import {type OrderableProduct, orderGoods} from '@/api/orderGoods'
import {agentAt, agents} from '../agents/records'
import {find, need, pageOf, placeOf, refuse} from '../requests'
import {type Handler, open, signedIn} from '../service'
import type {World} from '../world'
import {
  categories,
  combosAt,
  isCombo,
  isOnSale,
  offeredAt,
  offersOf,
  products,
  rowsOf,
  searchIn,
  showCombo,
  showSold,
  type Sold,
} from './records'

const orderable = ({product, unit}: Sold): OrderableProduct => ({
  id: product.id,
  feastProdUnitId: unit.id,
  imgUrl: product.imgUrl,
  name: product.name,
  specification: product.specification,
  price: unit.price,
  unitName: unit.unitName,
})

/** What the sample agent's catalogue offers for orders. */
const orderableGoods = (world: World) => offersOf(world, agents(world)[0])

export const goodsHandlers: Handler[] = [
  open(api.categoryList, (ask, {world}) =>
    offeredAt(world, ask).length > 0 ? categories.map(({id, name}) => ({id, name})) : [],
  ),
  open(api.productList, (ask, {world}) => {
    const rows = searchIn(offeredAt(world, ask), ask).flatMap(rowsOf)
    return {pageList: pageOf(rows.map(showSold), ask)}
  }),
  open(api.productDetail, (ask, {world}) => {
    const product = find(offeredAt(world, ask), need(ask, 'feastProductId'), '商品')
    return {product: showSold(rowsOf(product)[0])}
  }),
  open(api.feastBatch, (ask, {world}) => {
    const batch = agentAt(world, placeOf(ask))?.batch
    if (!batch?.isValid) throw refuse('该地区暂未开通宴席服务')
    const {serviceTel, batchDescription} = batch
    return {serviceTel, batchDescription}
  }),
  open(comboApi.page, (ask, {world}) => pageOf(combosAt(world, ask), ask)),
  open(comboApi.detail, (ask, {world}) => {
    const combos = products(world).filter(product => isCombo(product) && isOnSale(product))
    return showCombo(find(combos, need(ask, 'feastProductId'), '套餐'))
  }),

  signedIn(orderGoods.agent.categoryList, () => categories.map(({id, name}) => ({id, name}))),
  signedIn(orderGoods.agent.getProductList, (ask, _, world) => {
    const found = searchIn(orderableGoods(world), ask)
    return {
      pageList: pageOf(
        found.map(product => orderable(rowsOf(product)[0])),
        ask,
      ),
    }
  }),
  signedIn(orderGoods.agent.getFeastProductUnits, (ask, _, world) => {
    const {id, units} = find(products(world), need(ask, 'feastProductId'), '商品')
    return units.map(unit => ({
      id: unit.id,
      feastProductId: id,
      productUnitName: unit.unitName,
      price: unit.price,
    }))
  }),
]
