/*
 * Tests how purchase lists and templates become reserve orders, by sending requests as a store, a
 * platinum store or a cook. Each test builds a platform of its own and works on the sample data in
 * it. Refusals are checked by the message that comes back, successes also by the orders, lists or
 * sums that result.
 */
import {purchaseLists} from '@/api/purchaseLists'
import {reserveTemplates} from '@/api/reserveTemplates'
import {ProductStatus} from '@/core/codes'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {addressesOf} from '../addresses/records'
import {cooks} from '../cooks/records'
import {reserveOrders} from '../reserveOrders/records'
import {testPlatform} from '../testPlatform'
import {purchaseListOf, templates} from './records'

const {merchant, cook} = purchaseLists

/**
 * Gives a platform and the part of an ask that all orders here share, with a customer as host and
 * his first address. A test adds the lines or the template to it.
 */
function platform() {
  const {world, as} = testPlatform()
  const host = accountOf(world, samplePhones.顾客)!
  const ask = {
    userId: host.id,
    custUserAddrId: addressesOf(world, host)[0].id,
    cookerId: null,
    cookCellphone: '',
    remark: '',
    tentCount: 1,
    fridgeCount: 0,
    arrivalTime: '2027-05-01',
    originalImg: ['/pictures/manuscript/1.jpg'],
  }
  // Reads the list anew at each call, so a test can look at it before and after an order.
  const idsOf = (who: '商户' | '白金商户' | '厨师') =>
    purchaseListOf(
      world,
      who === '厨师' ? 'cook' : 'merchant',
      accountOf(world, samplePhones[who])!,
    ).map(({id}) => id)
  return {world, as, host, ask, idsOf}
}

test('each grade of store orders its own way, once, and only what is on its list', async () => {
  const {world, as, ask, idsOf} = platform()
  const {send} = as('商户')
  // The ids are taken once, before ordering, so that sending the same ask again shows what happens
  // when its lines are gone.
  const own = {...ask, feastCartIdList: idsOf('商户'), useMerchantAddr: false}
  const before = reserveOrders(world).length
  const strangers = {...own, feastCartIdList: idsOf('白金商户')}
  expect((await send(merchant.createReserveOrder, strangers)).msg).toBe('清单商品不存在')
  expect((await send(merchant.createReserveOrderV2, own)).msg).toBe('没有权限')
  expect((await send(merchant.createReserveOrder, own)).msg).toBe('成功')
  expect((await send(merchant.createReserveOrder, own)).msg).toBe('代购清单是空的，请先添加商品')
  // Of the four requests above only one made an order.
  expect(reserveOrders(world)).toHaveLength(before + 1)
  // The other store's list is untouched, though its ids were sent by a stranger.
  expect(idsOf('白金商户')).toHaveLength(6)
})

test('a platinum store pays what its list says', async () => {
  const {world, as, ask, idsOf} = platform()
  const {send} = as('白金商户')
  // The list has to be fetched before the order, which takes the lines off it.
  const {cartList} = (await send(merchant.getFeastCartList, undefined)).data
  const order = {...ask, feastCartIdList: idsOf('白金商户'), useMerchantAddr: true}
  expect((await send(merchant.createReserveOrderV2, order)).msg).toBe('成功')
  expect(
    reserveOrders(world)
      .at(-1)!
      .items.map(({price}) => price),
  ).toEqual(cartList.map(line => line!.merchantPrice))
})

test('a template outlives its orders, which leave out what is no longer sold', async () => {
  const {world, as, host, ask} = platform()
  const {send} = as('厨师')
  const template = templates(world)[0]
  const templateId = template.id
  // The newest sample template has one item that is off the shelf, and an order must leave out
  // just that one.
  const valid = template.items.filter(
    ({product}) => product.productStatus === ProductStatus.onShelf,
  )
  expect(valid).toHaveLength(template.items.length - 1)
  // Ordering twice shows that the template, unlike a list, keeps its items.
  for (const _ of [1, 2]) {
    expect((await send(reserveTemplates.createReserveOrder, {...ask, templateId})).msg).toBe('成功')
    expect(reserveOrders(world).at(-1)).toMatchObject({owner: host, items: {length: valid.length}})
  }
  // Leaves only the item that is no longer sold, so nothing remains to order.
  template.items = template.items.filter(item => !valid.includes(item))
  expect((await send(reserveTemplates.createReserveOrder, {...ask, templateId})).msg).toBe(
    '没有可以下单的商品，请先添加商品',
  )
})

test('a cook who has moved orders from the centre of his new district', async () => {
  const {world, as, ask, idsOf} = platform()
  const {send} = as('厨师')
  cooks(world)[0].districtName = '蒸湘区'
  // The lines are still stored, but their goods are not offered to the cook in the new district,
  // which hides them.
  expect(idsOf('厨师')).toEqual([])
  const templateId = templates(world)[0].id
  expect((await send(reserveTemplates.createReserveOrder, {...ask, templateId})).msg).toBe(
    '没有可以下单的商品，请先添加商品',
  )
  const add = async (feastProductId: number, feastProductUnitId: number) =>
    (await send(cook.addFeastCart, {feastProductId, feastProductUnitId, count: 2})).msg
  // Goods of the old centre cannot be found any more, while those of the new one can be added and
  // ordered.
  expect(await add(1001, 5001)).toBe('商品不存在')
  expect(await add(101_001, 105_001)).toBe('成功')
  const feastCartIdList = idsOf('厨师')
  expect((await send(cook.createReserveOrder, {...ask, feastCartIdList})).msg).toBe('成功')
  expect(reserveOrders(world).at(-1)!.agent.districtName).toBe('蒸湘区')
})

test('the same goods grow their line, and what is earned grows with it', async () => {
  const {as} = platform()
  const {send} = as('厨师')
  // These goods are already on the cook's list, which is why the number of lines stays the same
  // below. Two more units at 32.8 add 65.6, at the original 36 they add 72, and the profit of 1.64
  // on each adds 3.28.
  const goods = {count: 2, feastProductId: 1001, feastProductUnitId: 5001}
  const before = (await send(cook.sumFeastCart, undefined)).data
  await send(cook.addFeastCart, goods)
  expect((await send(cook.sumFeastCart, undefined)).data).toEqual({
    count: before.count,
    totalAmount: before.totalAmount + 65.6,
    totalOriginAmount: before.totalOriginAmount + 72,
    totalProfitAmount: before.totalProfitAmount + 3.28,
  })
})
