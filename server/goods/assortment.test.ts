import {addOnCart} from '@/api/addOnCart'
import {assortment} from '@/api/assortment'
import {feast} from '@/api/feast'
import {feastBatch} from '@/api/feastBatch'
import {type EditedProduct, feastProducts} from '@/api/feastProducts'
import {OrderStatus, ProductStatus, ProductType} from '@/core/codes'
import type {Envelope} from '@/core/reply'
import {testPlatform} from '../testPlatform'

const place = {cityName: '衡阳市', districtName: '衡南县'}
const search = {categoryId: '', productName: '', page: 1, pageSize: 500}
const feastProductId = 1001

function setUp() {
  const {as} = testPlatform()
  const [agent, family] = [as('代理商'), as('顾客')]
  const dataOf = <Data>({data}: Envelope<Data>) => data
  return {
    agent,
    family,
    load: async () => dataOf(await agent.send(feastProducts.detail, {feastProductId})),
    save: (product: EditedProduct) =>
      agent.send(feastProducts.updateProduct, {...product, feastProductId}),
    /** What the product costs in the shop, in the agent's picker and in the family's cart. */
    async prices() {
      const shop = dataOf(await family.send(feast.productList, {...search, ...place}))
      const picker = dataOf(await agent.send(assortment.agent.getProductList, search))
      const cart = dataOf(await family.send(feast.getFeastCartList, place))
      return [
        shop.pageList.list.find(({id}) => id === feastProductId)?.price,
        picker.pageList.list.find(({id}) => id === feastProductId)?.price,
        cart.cartList[0]?.price,
      ]
    },
  }
}

test('a price that the agent sets holds everywhere, until the product leaves the shelf', async () => {
  const {agent, family, load, save, prices} = setUp()
  const goods = {count: 2, feastProductId, feastProductUnitId: 5001}
  await family.send(feast.addFeastCart, goods)
  expect(await prices()).toEqual([32.8, 32.8, 32.8])
  const toShip = {page: 1, pageSize: 1, orderStatus: OrderStatus.toShip}
  const {data: orders} = await family.send(feast.orderList, toShip)
  const order = {feastOrderId: orders.list[0].id}
  await family.send(addOnCart.cust.addItem, {...goods, ...order})

  const product = await load()
  const units = product.units.map(unit => ({...unit, price: '40.5'}))
  expect(await save({...product, units, gpmRate: '0.3521'})).toMatchObject({code: 200})
  expect(await prices()).toEqual([40.5, 40.5, 40.5])
  expect(await load()).toMatchObject({gpmRate: 0.3521, units: [{price: 40.5}]})
  expect(await family.send(addOnCart.cust.getFeastOrderAddCartList, order)).toMatchObject({
    data: [{price: 40.5}],
  })

  const {offShelf, onShelf} = ProductStatus
  await agent.send(feastProducts.updateStatus, {feastProductId, productStatus: offShelf})
  expect(await prices()).toEqual([undefined, undefined, undefined])
  expect(await family.send(feast.addFeastCart, goods)).toMatchObject({msg: '商品已下架'})
  expect(await family.send(addOnCart.cust.submit, order)).toMatchObject({
    msg: `${product.name}已下架`,
  })

  await agent.send(feastProducts.updateStatus, {feastProductId, productStatus: onShelf})
  expect(await prices()).toEqual([40.5, 40.5, 40.5])
})

test('what cannot be read changes nothing', async () => {
  const {load, save} = setUp()
  const product = await load()
  const priced = (price: string) => product.units.map(unit => ({...unit, price}))
  const wrong = [
    {units: priced('-1')},
    {units: priced('x')},
    {gpmRate: ''},
    {merchantGpmRate: -1.1978},
    {cookGpmRate: 1e300},
    {supplierId: 1},
  ]
  for (const change of wrong) {
    expect(await save({...product, units: priced('9'), ...change})).toMatchObject({code: 400})
  }
  expect(await load()).toEqual(product)
})

test('what a store pays and what it earns add up to the price', async () => {
  const {as} = testPlatform()
  const product = (await as('代理商').send(feastProducts.detail, {feastProductId})).data
  const units = product.units.map(unit => ({...unit, price: 0.25}))
  const change = {units, merchantGpmRate: 0.1, feastProductId}
  await as('代理商').send(feastProducts.updateProduct, {...product, ...change})
  const {data} = await as('商户').send(assortment.merchant.getProductList, search)
  expect(data.pageList.list.find(({id}) => id === feastProductId)).toMatchObject({
    merchantPrice: 0.23,
    merchantProfit: 0.02,
  })
})

test('a dish has its materials only as long as it is self-made', async () => {
  const {agent, load} = setUp()
  const cook = async (subFeastProductId: number, count: number) =>
    agent.send(feastProducts.saveFeastProductMaterial, {
      id: feastProductId,
      materials: [{subFeastProductId, subFeastProductUnitId: 5002, count}],
    })
  expect(await cook(1002, 2)).toMatchObject({msg: '只有自制菜可以设置原料'})

  const {selfMade, ordinary} = ProductType
  await agent.send(feastProducts.swichProductType, {feastProductId, productType: selfMade})
  expect(await cook(1002, 2)).toMatchObject({code: 200})
  expect(await cook(1002, 0.5)).toMatchObject({code: 200})
  expect((await load()).materials).toMatchObject([{subFeastProductName: '剁椒鱼头', count: 0.5}])

  await agent.send(feastProducts.swichProductType, {feastProductId, productType: ordinary})
  expect((await load()).materials).toEqual([])
})

test('an agent who gives banquets up sells nothing any more', async () => {
  const {agent, family} = setUp()
  const {data: batch} = await agent.send(feastBatch.getFeastBatch, {})
  expect(batch).toMatchObject({depositRate: 20, serviceTel: '07348550610'})
  await agent.send(feastBatch.cancel, {batchId: batch!.id})

  expect(await agent.send(feastBatch.getFeastBatch, {})).toMatchObject({code: 200, data: null})
  expect(await family.send(feast.categoryList, place)).toMatchObject({data: []})
  expect(await family.send(feast.feastBatch, place)).toMatchObject({code: 400})
})
