import type {Page} from '@playwright/test'
import {BalanceStatus} from '@/api/balances'
import {PurchaseStatus} from '@/api/purchaseOrders'
import {balances} from '@/server/purchases/balances'
import {purchases} from '@/server/purchases/records'
import {expect, formsTo, openRoute, pickPhoto, press, test} from './walk'

const between = ({supplier}: {supplier: {agent: {agentName: string}; factoryId: unknown}}) =>
  supplier.agent.agentName === '衡南县服务中心' && supplier.factoryId === 501

test('goods go from the supplier to the agent, and some of them back', async ({
  callPhone,
  platform: {world, failNext},
}) => {
  const order = purchases(world).find(
    each => between(each) && each.feast && each.orderStatus === PurchaseStatus.toShip,
  )!
  const {orderNo} = order
  const [agent, supplier] = await Promise.all([
    callPhone('代理商', 'AgentOrder'),
    callPhone('供应商', 'factoryAgentOrderManage'),
  ])

  await press(supplier, '订单列表')
  await supplier.getByRole('tab', {name: '待发货'}).click()
  await supplier.getByText(orderNo, {exact: true}).click()
  const count = async () => {
    await press(supplier, '修改发货数')
    await supplier.getByLabel('数量', {exact: true}).fill('12.5')
  }
  await count()
  // The line is down for a while. Afterwards the former quantity doesn't stand there as if it were his.
  failNext('/factory/agentOrder/updateSendCount', 'drop')
  failNext('/factory/agentOrder/getAgentOrderDetail', 'drop')
  await press(supplier, '确定', '加载失败，点击重试')
  await expect(supplier.getByRole('button', {name: '修改发货数'})).toBeVisible()
  await expect(supplier.getByRole('dialog')).toBeHidden()
  await count()
  await press(supplier, '确定')
  await expect(supplier.getByText(/发货数：12.5/)).toBeVisible()
  await press(supplier, '发货')
  await press(supplier, '发货')
  await expect(supplier.getByText('发货成功')).toBeVisible()
  await press(supplier, '确定')
  await expect(supplier.getByText('待收货')).toBeVisible()
  await expect(supplier.getByRole('button', {name: '修改发货数'})).toBeHidden()
  await supplier.goBack()
  await expect(supplier.getByText(orderNo, {exact: true})).toBeHidden()

  await agent.getByText(orderNo, {exact: true}).click()
  await press(agent, '修改')
  await expect(agent.getByLabel('数量', {exact: true})).toHaveValue('12.5')
  await agent.getByLabel('数量', {exact: true}).fill('12')
  await press(agent, '确定')
  await expect(agent.getByText(/签收数：12 /)).toBeVisible()
  failNext('/agent/agentOrder/updateSignStatus', 'lose')
  await press(agent, '确认收货')
  await press(agent, '确认')
  await press(agent, '退货')

  await press(agent, '申请退货')
  await expect(agent.getByText('请录入退货数量，再申请退货')).toBeVisible()
  await press(agent, '退货')
  await agent.getByLabel('数量', {exact: true}).fill('13')
  await press(agent, '确定')
  await expect(agent.getByText(/最多退货12/)).toBeVisible()
  await agent.getByLabel('数量', {exact: true}).fill('2.5')
  await press(agent, '确定')
  failNext('/agent/agentOrder/createRefund', 'lose')
  await press(agent, '申请退货')
  await press(agent, '确认')
  await expect(agent.getByText('确认退货成功')).toBeVisible()
  expect(order.returns).toHaveLength(1)
  await expect(agent.getByText(/退货数：2.5/)).toBeVisible()
  await agent.goBack()
  const row = agent.getByRole('button', {name: new RegExp(orderNo)})
  await expect(row.getByText('已收货')).toBeVisible()

  await openRoute(supplier, 'factoryAgentOrderRefond')
  await supplier.getByText('待审核').filter({visible: true}).first().click()
  await expect(supplier.getByText(/退货数：2.5/)).toBeVisible()
  await press(supplier, '审核通过')
  await press(supplier, '确认')
  await expect(supplier.getByText('审核通过成功')).toBeVisible()
  await press(agent, '退款信息')
  await expect(
    agent.getByRole('button', {name: new RegExp(`${orderNo}.*审核通过`, 's')}),
  ).toBeVisible()
})

test('a bill is disputed, agreed to, paid with a voucher and acknowledged', async ({
  callPhone,
  platform: {world, failNext},
}) => {
  const bill = balances(world).find(
    ({agent, factory, status}) =>
      agent.agentName === '衡南县服务中心' && factory.id === 501 && status === BalanceStatus.open,
  )!
  const [agent, supplier] = await Promise.all([
    callPhone('代理商', 'AgentFactoryBalanceTotal'),
    callPhone('供应商', 'FactoryFactoryBalanceTotal'),
  ])
  const isShown = (page: Page, text: string) =>
    expect(page.getByText(text, {exact: true}).filter({visible: true})).toHaveCount(1)
  /** Finds the bill in its list again, as the other side has left it. */
  const reopen = async (page: Page, status: string) => {
    await page.goBack()
    await press(page, '搜索')
    await page.getByText(status, {exact: true}).filter({visible: true}).first().click()
  }
  const submit = async () => {
    await press(agent, '提交')
    await press(agent, '确认')
    await isShown(agent, '提交确认')
  }

  await agent.getByText('湘江食品厂', {exact: true}).click()
  await agent.getByText('待结算', {exact: true}).click()
  await submit()

  await supplier.getByText('衡南县服务中心', {exact: true}).click()
  await supplier.getByText('提交确认', {exact: true}).first().click()
  await press(supplier, '金额异议')
  await supplier.getByLabel('异议备注').fill('少算一单')
  failNext('/factory/factoryBalance/confirmBalanceBillError', 'lose')
  await press(supplier, '确定')
  await press(supplier, '提交')
  await isShown(supplier, '结算异议')
  await expect(supplier.getByRole('dialog')).toBeHidden()
  expect(bill.factoryRemark).toBe('少算一单')

  await reopen(agent, '结算异议')
  await submit()
  await reopen(supplier, '提交确认')
  await press(supplier, '确认结算金额')
  await press(supplier, '提交')
  await isShown(supplier, '供应商确认')

  await reopen(agent, '供应商确认')
  const paid = formsTo(agent, '/agent/factoryBalance/cashBalance')
  await press(agent, '结算')
  await expect(agent.getByText('请先上传结算凭证')).toBeVisible()
  // Paid while it is on its way: the question comes once it is there.
  failNext('/common/uploadImg', 'delay')
  await press(agent, '上传凭证')
  await pickPhoto(agent, 'voucher.png')
  await agent.getByLabel('实际金额').last().fill('1500.50')
  await press(agent, '结算')
  await press(agent, '确认')
  await isShown(agent, '已结算')
  expect(paid).toMatchObject([{actualAmount: '1500.5'}])

  await reopen(supplier, '待确认收款')
  await press(supplier, '确认收款')
  await press(supplier, '确认')
  await isShown(supplier, '已结算')
  expect(bill.status).toBe(BalanceStatus.settled)
})

test.describe('a supplier', () => {
  test.use({login: '供应商'})

  test('hires somebody, who leaves again', async ({page, platform}) => {
    await page.goto('/')
    await openRoute(page, 'factoryStaffManageList')
    await press(page, '新增')
    await page.getByLabel('姓名').fill('龙小满')
    await page.getByLabel('手机号码').fill('13912345678')
    await press(page, '保存')
    await expect(page.getByText('请选择角色').last()).toBeVisible()
    await page.getByText('请选择角色').first().click()
    await press(page, '选择')
    platform.failNext('/factory/worker/add', 'lose')
    await press(page, '保存')
    await press(page, '确定')
    await page.getByText('姓名：龙小满').click()
    await expect(page.getByText('老板', {exact: true})).toBeVisible()
    await press(page, '编辑')
    await press(page, '离职')
    await press(page, '离职')
    await press(page, '确定')
    const row = page.getByRole('group').filter({hasText: '龙小满'})
    await expect(row.getByText('离职')).toBeVisible()
  })

  test('prices a product and takes it off the shelf', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'factoryProdManageList')
    await page.getByPlaceholder('搜索商品').fill('梅菜扣肉')
    await press(page, '搜索')
    await expect(page.getByText('香酥鸡翅中')).toBeHidden()
    await press(page, '编辑')
    await press(page, '箱（10碗）')
    await page.getByLabel('第1档价格').fill('180.5')
    await press(page, '保存')
    await expect(page.getByText(/箱（10碗） ￥180.5/)).toBeVisible()
    await press(page, '下架')
    await press(page, '确认')
    await press(page, '上架商品')
    await press(page, '确认')
    await expect(page.getByRole('button', {name: '下架'})).toBeVisible()
  })
})
