import {
  type CookProduct,
  type MerchantProduct,
  type OrderableProduct,
  assortment,
} from '@/api/assortment'
import {combo as comboApi} from '@/api/combo'
import type {Id} from '@/api/common'
import {feast as api} from '@/api/feast'
import {merchantPriceOf} from '@/core/money'
import type {Account} from '../accounts/records'
import {agentAt, agentOf} from '../agents/records'
import {feastOrdersOf} from '../feastOrders/parties'
import {partnerIn} from '../partners'
import {pick} from '../pick'
import {find, need, pageOf, placeOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn, signedInAs} from '../service'
import type {World} from '../world'
import {
  categories,
  combosAt,
  isCombo,
  isOnSale,
  offeredAt,
  offeredTo,
  offersOf,
  products,
  productsOf,
  profitOn,
  rowsOf,
  searchIn,
  showCombo,
  showSold,
  type Sold,
} from './records'

const showCategories = () => categories.map(category => pick(category, 'id', 'name'))

const orderable = ({product, unit}: Sold): OrderableProduct => ({
  id: product.id,
  feastProdUnitId: unit.id,
  imgUrl: product.imgUrl,
  name: product.name,
  specification: product.specification,
  price: unit.price,
  unitName: unit.unitName,
})

const forMerchant = (sold: Sold): MerchantProduct => ({
  ...orderable(sold),
  merchantProfit: profitOn(sold, 'merchantGpmRate'),
  merchantPrice: merchantPriceOf(sold.unit.price, sold.product.merchantGpmRate),
  merchantPromotionLabel: sold.product.promotionLabel,
})

const forCook = (sold: Sold): CookProduct => ({
  ...orderable(sold),
  profitAmount: profitOn(sold, 'cookGpmRate') || null,
  profitUnitName: sold.unit.unitName,
})

/** What an agent orders for others, or a customer adds to his order. */
function agentOffers(world: World, account: Account, ask: Wire<{feastOrderId?: Id}>) {
  const id = textOf(ask, 'feastOrderId')
  if (id) {
    return offersOf(world, agentOf(world, find(feastOrdersOf(world, 'cust', account), id, '订单')))
  }
  const worker = partnerIn.agent(world, account)
  if (!worker) throw refuse('没有权限')
  return offeredTo(world, worker)
}

export const goodsHandlers: Handler[] = [
  open(api.categoryList, (ask, {world}) =>
    offeredAt(world, ask).length > 0 ? showCategories() : [],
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
    return pick(batch, 'serviceTel', 'batchDescription')
  }),
  open(comboApi.page, (ask, {world}) => pageOf(combosAt(world, ask), ask)),
  open(comboApi.detail, (ask, {world}) => {
    const combos = products(world).filter(product => isCombo(product) && isOnSale(product))
    return showCombo(find(combos, need(ask, 'feastProductId'), '套餐'))
  }),

  signedIn(assortment.agent.categoryList, showCategories),
  signedIn(assortment.agent.getProductList, (ask, account, world) => {
    // Each product stands there once, in its main sales unit.
    const found = searchIn(agentOffers(world, account, ask), ask).map(product => rowsOf(product)[0])
    return {pageList: pageOf(found.map(orderable), ask)}
  }),
  signedInAs('agent', assortment.agent.getFeastProductUnits, (ask, {agent}, world) => {
    const {id, units} = find(productsOf(world, agent), need(ask, 'feastProductId'), '商品')
    return units.map(unit => ({
      id: unit.id,
      feastProductId: id,
      productUnitName: unit.unitName,
      price: unit.price,
    }))
  }),
  signedInAs('merchant', assortment.merchant.categoryList, showCategories),
  signedInAs('merchant', assortment.merchant.getProductList, (ask, store, world) => {
    const found = searchIn(offeredTo(world, store), ask)
    return {pageList: pageOf(found.flatMap(rowsOf).map(forMerchant), ask)}
  }),
  signedInAs('cook', assortment.cook.categoryList, showCategories),
  signedInAs('cook', assortment.cook.getProductList, (ask, cook, world) => {
    const found = searchIn(offeredTo(world, cook), ask)
    return {pageList: pageOf(found.flatMap(rowsOf).map(forCook), ask)}
  }),
  signedInAs('cook', assortment.cook.recomProductList, (ask, cook, world) => {
    const found = searchIn(offeredTo(world, cook), ask)
    const recommended = found.filter(({recommend}) => recommend === 'Y')
    return {pageList: pageOf(recommended.flatMap(rowsOf).map(forCook), ask)}
  }),
]
