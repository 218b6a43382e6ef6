import type {Page} from '@playwright/test'
import {LogStatus, LogType, OrderStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {takeBillDesk} from '@/server/feastOrders/desk'
import {addSubOrder, feastOrders} from '@/server/feastOrders/records'
import {goodsFor} from '@/server/feastOrders/samples'
import {purchases} from '@/server/purchases/records'
import {stores} from '@/server/stores/records'
import {ship} from '@/server/takeBills/shipments'
import type {World} from '@/server/world'
import {expect, openRoute, test} from './walk'

test.use({login: '代理商'})

const drinks = '椰子汁'
const juice = '鲜榨橙汁'
const dishes = '一次性餐具（10人桌）'

/** An approved order of the sample people, for goods of a supplier and of the warehouse. */
function openOrder(world: World) {
  const order = feastOrders(world).find(
    each => each.orderStatus === OrderStatus.toShip && each.distributorName === 401,
  )!
  // The newest one stands first in every list.
  Object.assign(order, {createTime: timeText(new Date()), merchantId: stores(world)[0].id})
  order.subOrders = []
  const goods = goodsFor(world, {[drinks]: 6, [juice]: 6, [dishes]: 8})
  const subOrder = addSubOrder(order, LogType.initial, goods)
  subOrder.operateStatus = LogStatus.approved
  return {order, subOrder}
}

const hands = (page: Page) => ({
  press: (text: string) => page.getByText(text, {exact: true}).last().click(),
  see: (text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible(),
})

test('goods are split, bought or moved, sent, counted and signed for, as everybody sees', async ({
  page,
  platform,
}) => {
  test.slow()
  const {world} = platform
  const {order, subOrder} = openOrder(world)
  const {press, see} = hands(page)
  const supplier = (name: string) => page.getByRole('tab', {name}).click()

  await page.goto('/')
  await openRoute(page, 'AgentFeastOrderLogDetail', {id: subOrder.id, type: 'logDetail'})
  await press('生成提货预览单')
  await press('生成')
  await press('查看预览提货单')
  await press('确定')
  await press('确认提货单')
  await press('确定')
  await see('请选择收货/提货日期')
  await press('收货/提货日期')
  await press('确定')
  await press('确定')
  await see('待采购')
  await supplier('衡南县宴席仓库')
  await press('确认提货单')
  await press('确定')
  await see('是否返回去执行采购操作')
  await press('确定')

  await supplier('回雁酒业')
  await press('去采购')
  await press('生成')
  await press('去确认采购预览单')
  const setCount = async (line: number, count: string) => {
    await page.getByText('修改', {exact: true}).nth(line).click()
    await page.getByLabel('数量', {exact: true}).fill(count)
    await press('确定')
  }
  await setCount(0, '7.5')
  await setCount(1, '9')
  await see('采购数：7.5 瓶')
  await see('采购数：9 瓶')
  await press('编辑')
  await page.getByLabel('编辑备注').last().fill('要冰的')
  await press('确定')
  await see('备注：要冰的')
  // The supplier has the order, though his answer is lost.
  platform.failNext('/agent/agentReserveOrder/submit', 'lose')
  await press('提交采购单')
  await press('提交')
  await see('提交成功')
  await press('确认')
  await see('待发货')
  expect(purchases(world)[0]).toMatchObject({lines: [{count: 7.5}, {count: 9, remark: '要冰的'}]})

  await supplier('衡南县宴席仓库')
  await press('去调拨')
  await press('生成')
  await press('提交调拨单')
  await press('提交')
  await press('确认')
  await see('待发货')

  for (const {text, actions} of takeBillDesk.items(world)) {
    if (text.startsWith(order.orderNo)) actions.发货()
  }
  await page.goto('/')
  await openRoute(page, 'AgentFeastTakeBill')
  await page.getByRole('button', {name: new RegExp(order.orderNo)}).click()
  await see('2 / 2')
  await page.getByRole('button', {name: /初始订单/}).click()
  await supplier('回雁酒业')
  await see('发货数：7.5 瓶')
  await setCount(0, '7')
  // The goods are signed for as they were locked, though that is still on its way.
  platform.failNext('/agent/feastTakeBill/locking', 'delay')
  await page.getByLabel(`锁定${drinks}`).click()
  await expect(page.getByLabel(`解锁${drinks}`)).toBeVisible()
  for (const name of ['回雁酒业', '衡南县宴席仓库']) {
    await supplier(name)
    await press('确认签收')
    await press('签收')
    await see('已提货')
  }
  await page.getByLabel('返回').last().click()
  await expect(page.getByText('2 / 2')).toBeHidden()

  const followers = [
    {role: '顾客', list: 'BanquetOrderList', state: '已提货'},
    {role: '商户', list: 'MerchantFeastOrder', state: '已发货'},
    {role: '厨师', list: 'CookFeastOrder', state: '已发货'},
  ] as const
  for (const {role, list, state} of followers) {
    sessions(world).set('walk', accountOf(world, samplePhones[role])!)
    await page.goto('/')
    await openRoute(page, list, {status: 0})
    await page.getByRole('button', {name: new RegExp(order.orderNo)}).click()
    await page.getByRole('button', {name: /初始订单/}).click()
    await see(state)
    await see('签收数：7 瓶')
  }
})

test('a shipment is counted and signed for by who brings it, and goods are summed', async ({
  page,
  platform: {world},
}) => {
  const {order} = openOrder(world)
  ship(order)
  const {press, see} = hands(page)
  await page.goto('/')
  await openRoute(page, 'AgentFeastShipment')
  await page.getByRole('button', {name: new RegExp(order.orderNo)}).click()
  await page.getByRole('button', {name: /初始订单/}).click()
  await page.getByLabel(`锁定${drinks}`).click()
  await see('签收数：6 瓶')
  await press('确认签收')
  await press('签收')
  await expect(page.getByText('确认签收')).toBeHidden()
  await page.getByLabel('返回').last().click()
  await see(/^已签收-/)

  await openRoute(page, 'AgentFeastTakeBillStatistics')
  await page
    .getByRole('button', {name: /产品名/})
    .first()
    .click()
  await see('提货商品统计-明细')
  await see('客户名：')
  await page.getByLabel(/^锁定/).first().click()
  await expect(page.getByLabel(/^解锁/)).toBeVisible()
})
