import type {Id} from '@/api/common'
import {feastBatch} from '@/api/feastBatch'
import {type EditedProduct, feastProducts as api, type ListedProduct} from '@/api/feastProducts'
import {ProductStatus, ProductType} from '@/core/codes'
import {isShare} from '@/core/money'
import type {AgentWorker} from '../agents/records'
import {pick} from '../pick'
import {
  amountOf,
  find,
  idsOf,
  need,
  numberOf,
  pageOf,
  quantityOf,
  recordsOf,
  refuse,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, signedInAs} from '../service'
import {suppliersOf} from '../suppliers/records'
import {newId, type World} from '../world'
import {type Ingredient, isCombo, isOnSale, type Product, productsOf} from './records'

const showListed = (product: Product): ListedProduct => ({
  id: product.id,
  name: product.name,
  imgUrl: product.imgUrl,
  specification: product.specification,
  categoryCode: product.categoryId,
  supplierName: product.supplier.factoryName,
  gpmRate: product.gpmRate,
  price: product.mainUnit.price,
  unitName: product.mainUnit.unitName,
  productType: product.productType,
  productStatus: product.productStatus,
})

const show = (product: Product): EditedProduct => ({
  id: product.id,
  name: product.name,
  specification: product.specification,
  productType: product.productType,
  categoryCode: product.categoryId,
  gpmRate: product.gpmRate,
  cookGpmRate: product.cookGpmRate,
  merchantGpmRate: product.merchantGpmRate,
  supplierId: product.supplier.id,
  supplierName: product.supplier.factoryName,
  units: product.units.map(unit => ({
    ...pick(unit, 'id', 'convertRate', 'originPrice', 'price', 'buyingPrice'),
    feastProductId: product.id,
    productUnitName: unit.unitName,
    defaultUnit: unit.id === product.mainUnit.id ? 1 : 0,
  })),
  materials: product.ingredients.map(({id, product: part, unit, count}) => ({
    id,
    imgUrl: part.imgUrl,
    subFeastProductName: part.name,
    specification: part.specification,
    price: unit.price,
    subFeastProductUnitName: unit.unitName,
    count,
  })),
})

const ownProduct = (world: World, {agent}: AgentWorker, ask: Wire<{feastProductId: Id}>): Product =>
  find(productsOf(world, agent), need(ask, 'feastProductId'), '商品')

const ownSupplier = (world: World, {agent}: AgentWorker, ask: Wire<{supplierId: Id}>) =>
  find(suppliersOf(world, agent), need(ask, 'supplierId'), '供应商')

/** An empty text and 0 stand for all of them. */
const matches = (wanted: string, code: number) => !Number(wanted) || Number(wanted) === code

function searchAll(
  world: World,
  {agent}: AgentWorker,
  ask: Wire<Parameters<typeof api.page>[0]>,
): Product[] {
  const [name, supplier] = [textOf(ask, 'productName').trim(), textOf(ask, 'supplierName').trim()]
  const [status, type] = [textOf(ask, 'productStatus'), textOf(ask, 'productType')]
  return productsOf(world, agent).filter(
    product =>
      product.name.includes(name) &&
      product.supplier.factoryName.includes(supplier) &&
      matches(status, product.productStatus) &&
      matches(type, product.productType),
  )
}

const wrongPrice = '请输入正确的价格'

/** What others earn of the price: nothing, or a share that the app can set. */
function shareOf(ask: Wire<EditedProduct>, field: 'cookGpmRate' | 'merchantGpmRate'): number {
  const rate = numberOf(ask, field)
  if (rate !== 0 && !isShare(rate)) throw refuse('分销毛利率须在0.01到0.99之间')
  return rate
}

/** The agent may sell at a loss, but keeps no more than the whole price. */
function marginOf(ask: Wire<EditedProduct>): number {
  const rate = numberOf(ask, 'gpmRate')
  if (rate > 1) throw refuse('毛利率不能超过1')
  return rate
}

/** Takes over what an agent can change. Nothing changes before all of it has been read. */
function update(
  world: World,
  worker: AgentWorker,
  ask: Wire<Parameters<typeof api.updateProduct>[0]>,
) {
  const product = ownProduct(world, worker, ask)
  const units = recordsOf(ask, 'units').map(sent => ({
    unit: find(product.units, need(sent, 'id'), '销售单位'),
    isMain: textOf(sent, 'defaultUnit') === '1',
    prices: {
      originPrice: amountOf(sent, 'originPrice', wrongPrice),
      price: amountOf(sent, 'price', wrongPrice),
      buyingPrice: amountOf(sent, 'buyingPrice', wrongPrice),
    },
  }))
  const changes: Partial<Product> = {
    gpmRate: marginOf(ask),
    cookGpmRate: shareOf(ask, 'cookGpmRate'),
    merchantGpmRate: shareOf(ask, 'merchantGpmRate'),
    supplier: ownSupplier(world, worker, ask),
    mainUnit: units.find(({isMain}) => isMain)?.unit ?? product.mainUnit,
  }
  for (const {unit, prices} of units) Object.assign(unit, prices)
  Object.assign(product, changes)
}

function readMaterial(
  world: World,
  {agent}: AgentWorker,
  sent: Wire<{subFeastProductId: Id; subFeastProductUnitId: Id; count: number}>,
): Ingredient {
  const product = find(productsOf(world, agent), need(sent, 'subFeastProductId'), '商品')
  if (product.productType !== ProductType.ordinary) throw refuse('只有普通产品可以作为原料')
  const unit = find(product.units, need(sent, 'subFeastProductUnitId'), '销售单位')
  return {id: newId(), product, unit, count: quantityOf(sent, 'count')}
}

function ownBatch({agent}: AgentWorker, ask: Wire<{batchId: Id}>) {
  const {batch} = agent
  if (!batch.isValid || need(ask, 'batchId') !== String(batch.id)) throw refuse('宴席模板不存在')
  return batch
}

/** The agent's own goods, and the terms on which they are sold. */
export const assortmentHandlers: Handler[] = [
  signedInAs('agent', feastBatch.getFeastBatch, (_, {agent}, world) => {
    const {id, agentName, cityName, districtName} = agent
    const {batch} = agent
    if (!batch.isValid) return null
    const products = productsOf(world, agent)
    return {
      ...pick(batch, 'id', 'batchName', 'serviceTel', 'batchDescription'),
      ...pick(batch, 'starterAmount', 'depositRate'),
      agentName,
      productCnt: products.length,
      onsaleProductCnt: products.filter(isOnSale).length,
      feastLocations: [{id, provinceName: '湖南省', cityName, districtName}],
    }
  }),
  signedInAs('agent', feastBatch.update, (ask, worker) => {
    const batch = ownBatch(worker, ask)
    const starterAmount = amountOf(ask, 'starterAmount', '请输入正确的起送金额')
    const wrongRate = '定金比例须在0到100之间'
    const depositRate = amountOf(ask, 'depositRate', wrongRate)
    if (depositRate > 100) throw refuse(wrongRate)
    Object.assign(batch, {
      serviceTel: textOf(ask, 'serviceTel'),
      batchDescription: textOf(ask, 'batchDescription'),
      starterAmount,
      depositRate,
    })
  }),
  signedInAs('agent', feastBatch.cancel, (ask, worker) => {
    ownBatch(worker, ask).isValid = false
  }),

  signedInAs('agent', api.page, (ask, worker, world) =>
    pageOf(searchAll(world, worker, ask).map(showListed), ask),
  ),
  signedInAs('agent', api.detail, (ask, worker, world) => show(ownProduct(world, worker, ask))),
  signedInAs('agent', api.updateStatus, (ask, worker, world) => {
    const product = ownProduct(world, worker, ask)
    const status = numberOf(ask, 'productStatus')
    if (!Object.values<number>(ProductStatus).includes(status)) throw refuse('商品状态不正确')
    product.productStatus = status
  }),
  signedInAs('agent', api.updateBatchSupplier, (ask, worker, world) => {
    const supplier = ownSupplier(world, worker, ask)
    const own = productsOf(world, worker.agent)
    const products = idsOf(ask, 'feastProductIdList').map(id => find(own, id, '商品'))
    for (const product of products) product.supplier = supplier
  }),
  signedInAs('agent', api.swichProductType, (ask, worker, world) => {
    const product = ownProduct(world, worker, ask)
    const type = numberOf(ask, 'productType')
    if (isCombo(product)) throw refuse('套餐商品不能切换产品类型')
    if (type !== ProductType.ordinary && type !== ProductType.selfMade) {
      throw refuse('产品类型不正确')
    }
    product.productType = type
    if (type === ProductType.ordinary) product.ingredients = []
  }),
  signedInAs('agent', api.updateProduct, (ask, worker, world) => update(world, worker, ask)),
  signedInAs('agent', api.saveFeastProductMaterial, (ask, worker, world) => {
    const dish = find(productsOf(world, worker.agent), need(ask, 'id'), '商品')
    if (dish.productType !== ProductType.selfMade) throw refuse('只有自制菜可以设置原料')
    dish.ingredients = recordsOf(ask, 'materials').map(sent => readMaterial(world, worker, sent))
  }),
]
