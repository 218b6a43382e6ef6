import type {Page} from '@playwright/test'
import {feastOrders} from '@/server/feastOrders/records'
import {balances} from '@/server/purchases/balances'
import {balanceDesk} from '@/server/purchases/desk'
import {purchases} from '@/server/purchases/records'
import {expect, openRoute, pickPhoto, press, test} from './walk'

const see = (page: Page, text: string) =>
  expect(page.getByText(text).filter({visible: true}).last()).toBeVisible()

test('a feast goes from the family’s order to the settled bill of its supplier', async ({
  callPhone,
  platform: {world},
}) => {
  test.slow()
  const [family, agent, supplier] = await Promise.all([
    callPhone('顾客', 'Banquet'),
    callPhone('代理商', 'feastReserveOrder'),
    callPhone('供应商', 'factoryAgentOrder'),
  ])

  // The family orders, the agent approves, the family pays.
  await family.getByRole('tab', {name: '猪牛羊肉'}).click()
  await press(family, '添加土家红烧肉', '确定', '预购清单')
  await family.getByRole('checkbox', {name: '土家红烧肉'}).click()
  await press(family, '去结算(1)')
  await family.getByText('请选择地址').click()
  await press(family, /^周秀兰.*清泉花园/)
  await family.getByText('选择宴席举办日期').click()
  await press(family, '确定', '提交审核')
  await see(family, '审核中')

  await press(agent, '搜索', /^主家姓名： 周秀兰.*用户下单/, '审核通过', '通过', '确定')
  const {orderNo} = feastOrders(world).at(-1)!
  const feast = new RegExp(orderNo)

  await openRoute(family, 'BanquetOrderList', {status: 10})
  await press(family, feast, '支付')
  await family.getByText('微信支付').click()
  await press(family, '支付成功')
  await see(family, '待发货')

  // The agent finds people for it and orders the goods.
  await openRoute(agent, 'AgentFeastOrder')
  await press(agent, feast)
  await see(agent, '定金：')
  for (const job of ['业务员', '配送员']) {
    await press(agent, `分配${job}`, '设置', '分配')
    await see(agent, '分配成功')
  }
  await press(agent, /初始订单/, '生成提货预览单', '生成', '查看预览提货单', '确定', '确认提货单')
  await agent.getByText('收货/提货日期').last().click()
  await press(agent, '确定', '确定', '确定')
  await press(agent, '去采购', '生成', '去确认采购预览单', '提交采购单', '提交', '确认')

  // The supplier sends them, the agent takes them over and brings them to the family.
  await supplier.getByRole('tab', {name: '待发货'}).click()
  await press(supplier, feast, '发货', '发货', '确定')
  await see(supplier, '发货数：1 份')

  const [purchase] = purchases(world)
  await openRoute(agent, 'AgentOrder')
  await press(agent, new RegExp(purchase.orderNo), '确认收货', '确认')
  await see(agent, '确认收货成功')
  await openRoute(agent, 'AgentFeastTakeBill')
  await press(agent, feast, /初始订单/, '确认签收', '签收')
  await see(agent, '已提货')

  await press(family, '返回')
  await family.getByRole('tab', {name: '待收货'}).click()
  await press(family, feast, /初始订单/)
  await see(family, '签收数：1 份')

  // Both sides settle what the goods have cost.
  const sides = balanceDesk.items(world).find(({text}) => /衡南县.* – 湘江食品厂/.test(text))
  sides!.actions.出账()
  const [{id: balanceId, amount}] = balances(world)
  const openBill = async (page: Page) => {
    await press(page, '返回')
    const route = page === agent ? 'AgentFactoryBalanceDetail' : 'FactoryFactoryBalanceDetail'
    await openRoute(page, route, {balanceId})
  }
  await openBill(agent)
  await see(agent, purchase.orderNo)
  await press(agent, '提交', '确认')
  await see(agent, '提交确认')
  await openBill(supplier)
  await press(supplier, '确认结算金额', '提交')
  await see(supplier, '供应商确认')
  await openBill(agent)
  await press(agent, '上传凭证')
  await pickPhoto(agent, 'voucher.png')
  await agent.getByLabel('实际金额').last().fill(String(amount))
  await press(agent, '结算', '确认')
  await see(agent, '已结算')
  await openBill(supplier)
  await press(supplier, '确认收款', '确认')
  await see(supplier, '已结算')
})
