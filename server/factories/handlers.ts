import type {Id} from '@/api/common'
import {
  factoryProducts as api,
  type PlannedProduct,
  type PriceTiers,
  ShelfStatus,
} from '@/api/factoryProducts'
import {ReserveStatus, workable} from '@/core/codes'
import {dayText, timeText} from '@/core/dates'
import {feastOrders} from '../feastOrders/records'
import {categories, products} from '../goods/records'
import {pick} from '../pick'
import {amountOf, find, need, numberOf, pageOf, refuse, textOf, type Wire} from '../requests'
import {reserveOrders} from '../reserveOrders/records'
import {type Handler, signedInAs} from '../service'
import {takeOut, type World} from '../world'
import {type Factory, factoryProducts, type KeptProduct, showFactoryProduct} from './records'

const soldBy = (world: World, factory: Factory) =>
  factoryProducts(world).filter(product => product.factory === factory)

/** The categories in which a supplier has something. */
const categoriesOf = (world: World, factory: Factory) => {
  const used = soldBy(world, factory).map(({categoryId}) => categoryId)
  return categories
    .filter(({id}) => used.includes(id))
    .map(category => pick(category, 'id', 'name'))
}

const searched = <Row extends {categoryId: Id; name: string}>(
  rows: Row[],
  ask: Wire<{categoryId: Id; productName: string}>,
): Row[] => {
  const [category, name] = [Number(textOf(ask, 'categoryId')), textOf(ask, 'productName').trim()]
  return rows.filter(row => (!category || row.categoryId === category) && row.name.includes(name))
}

/** A number of a price step, or none; 0 is none, too. */
const tierOf = (ask: Wire<PriceTiers>, field: keyof PriceTiers): number | null =>
  (textOf(ask, field) && amountOf(ask, field, '请输入正确的数量和价格')) || null

const readTiers = (ask: Wire<PriceTiers>): PriceTiers<number | null> => ({
  minValue: tierOf(ask, 'minValue'),
  minBatchPrice: tierOf(ask, 'minBatchPrice'),
  middleValue: tierOf(ask, 'middleValue'),
  middleBatchPrice: tierOf(ask, 'middleBatchPrice'),
  maxValue: tierOf(ask, 'maxValue'),
  maxBatchPrice: tierOf(ask, 'maxBatchPrice'),
})

function price(product: KeptProduct, unitId: string, tiers: PriceTiers<number | null>) {
  const unit = find(product.units, unitId, '销售单位')
  const updateTime = timeText(new Date())
  if (tiers.minBatchPrice && tiers.minBatchPrice !== product.minBatchPrice) {
    product.priceOperateLogs.unshift({createTime: updateTime, minBatchPrice: tiers.minBatchPrice})
  }
  const {id: startBatchUnit, unitName: startBatchUnitName} = unit
  Object.assign(product, tiers, {startBatchUnit, startBatchUnitName, updateTime})
}

/** What the banquets hold of a supplier's goods that families are planning, unit by unit. */
function plannedOf(world: World, factory: Factory) {
  const rows = new Map<string, PlannedProduct & {categoryId: Id}>()
  const today = dayText(new Date())
  const calledOff = feastOrders(world).filter(({orderStatus}) => !workable.has(orderStatus))
  const planned = reserveOrders(world).filter(
    ({orderStatus, arrivalTime, feastOrderId}) =>
      orderStatus !== ReserveStatus.rejected &&
      calledOff.every(({id}) => id !== feastOrderId) &&
      (arrivalTime ?? today) >= today,
  )
  for (const {feastProductId, productUnitName, count} of planned.flatMap(({items}) => items)) {
    const product = products(world).find(({id}) => id === feastProductId)
    const unit = product?.units.find(({unitName}) => unitName === productUnitName)
    if (!product || !unit || product.supplier.factoryId !== factory.id) continue
    const key = `${product.id} ${unit.id}`
    const row = rows.get(key) ?? {
      id: product.id,
      feastProdUnitId: unit.id,
      categoryId: product.categoryId,
      prodImgUrl: product.imgUrl,
      name: product.name,
      specification: product.specification,
      miniUnitName: unit.unitName,
      count: 0,
    }
    rows.set(key, {...row, count: row.count! + count})
  }
  return [...rows.values()].sort((a, b) => b.count! - a.count!)
}

export const factoryHandlers: Handler[] = [
  signedInAs('factory', api.categoryList, (_, {factory}, world) => categoriesOf(world, factory)),
  signedInAs('factory', api.getPage, (ask, {factory}, world) =>
    pageOf(searched(soldBy(world, factory), ask).map(showFactoryProduct), ask),
  ),
  signedInAs('factory', api.updateStatus, (ask, {factory}, world) => {
    const product = find(soldBy(world, factory), need(ask, 'factoryProductId'), '商品')
    const status = numberOf(ask, 'productStatus')
    if (status === ShelfStatus.deleted) {
      if (product.status === ShelfStatus.onShelf) throw refuse('请先下架商品')
      return takeOut(factoryProducts(world), [product])
    }
    if (status !== ShelfStatus.offShelf && status !== ShelfStatus.onShelf)
      throw refuse('状态不正确')
    product.status = status
  }),
  signedInAs('factory', api.update, (ask, {factory}, world) => {
    const product = find(soldBy(world, factory), need(ask, 'factoryProductId'), '商品')
    price(product, need(ask, 'startBatchUnit'), readTiers(ask))
  }),

  signedInAs('factory', api.getPlannedCategories, (_, {factory}, world) =>
    categoriesOf(world, factory),
  ),
  signedInAs('factory', api.getPlannedPage, (ask, {factory}, world) =>
    pageOf(searched(plannedOf(world, factory), ask), ask),
  ),
]
