import type {Page} from '@playwright/test'
import {samplePhones} from '@/server/accounts/samples'
import {addOnLines} from '@/server/addOnCarts/records'
import {feastOrders} from '@/server/feastOrders/records'
import type {Platform} from '@/server/platform'
import {expect, hear, loseTrace, openRoute, press, test} from './walk'

/** Orders the goods, and nobody hears what has become of them. */
const submitUnheard = (page: Page, {failNext}: Platform) =>
  loseTrace(
    page,
    failNext,
    '/cust/feastOrderAddcar/submit',
    '/feast/orderDetail',
    '生成加单',
    '生成',
  )

test.describe('a customer', () => {
  test.use({login: '顾客'})

  test('adds goods to an order and finds them there as a sub-order', async ({page, platform}) => {
    const added: URLSearchParams[] = []
    page.on('request', request => {
      if (request.url().includes('/cust/feastOrderAddcar/addItem')) {
        added.push(new URLSearchParams(request.postData()!))
      }
    })
    const order = feastOrders(platform.world).find(
      ({owner}) => owner.cellphone === samplePhones.顾客,
    )!
    await page.goto('/')
    await openRoute(page, 'BanquetOrderDetail', {id: order.id})
    await page.getByText('加单', {exact: true}).click()
    await page.getByText('生成加单').click()
    await expect(page.getByText('请添加商品后提交')).toBeVisible()

    await page.getByText('添加商品', {exact: true}).click()
    // The answer is a while away: an impatient user presses again.
    platform.failNext('/cust/feastOrderAddcar/addItem', 'delay')
    await page.getByLabel('添加剁椒鱼头').click()
    await page.getByText('确定', {exact: true}).dblclick()
    await page.getByPlaceholder('搜索商品').fill('蟹')
    await page.getByText('搜索', {exact: true}).click()
    await expect(page.getByText('剁椒鱼头')).toBeHidden()
    await page.getByLabel('添加香辣蟹').click()
    await page.getByLabel('增加').click()
    await page.getByText('确定', {exact: true}).click()
    await expect.poll(() => addOnLines(platform.world).length).toBe(2)
    expect(added.map(form => Object.fromEntries(form))).toEqual([
      expect.objectContaining({feastOrderId: String(order.id), count: '1'}),
      expect.objectContaining({feastOrderId: String(order.id), count: '2'}),
    ])

    await page.getByLabel('返回').last().click()
    await expect(page.getByText('总计：181.50 元', {exact: true})).toBeVisible()
    await page.getByText('修改', {exact: true}).first().click()
    await page.getByLabel('数量', {exact: true}).fill('0.85')
    await page.getByText('确定', {exact: true}).click()
    await expect(page.getByText('小计：￥ 38.68')).toBeVisible()
    await expect(page.getByText('总计：174.68 元', {exact: true})).toBeVisible()

    // A remark stays where it was written until the server has taken it.
    platform.failNext('/cust/feastOrderAddcar/updateItemRemark', 'refuse')
    await page.getByText('编辑', {exact: true}).last().click()
    await page.getByPlaceholder('请输入产品备注').fill('少放剁椒')
    await page.getByText('确定', {exact: true}).click()
    await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
    await expect(page.getByText('备注：少放剁椒')).toBeHidden()
    await page.getByText('确定', {exact: true}).click()
    await expect(page.getByText('备注：少放剁椒')).toBeVisible()

    await submitUnheard(page, platform)
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await press(page, '生成加单', '生成')
    await expect(page.getByText('生成订单成功，请去订单查看')).toBeVisible()
    await page.getByText('确定', {exact: true}).click()
    await page.getByText(/^￥ 174.68 - /).click()
    await expect(page.getByText('待审核')).toBeVisible()
    await expect(page.getByText('采购数：0.85 份')).toBeVisible()
    await expect(page.getByText('备注：少放剁椒')).toBeVisible()
    expect(addOnLines(platform.world)).toEqual([])
  })

  test('finds goods in the order though the answer to them was lost', async ({page, platform}) => {
    const {id} = feastOrders(platform.world).find(
      ({owner}) => owner.cellphone === samplePhones.顾客,
    )!
    await page.request.post('/api/cust/feastOrderAddcar/addItem', {
      headers: {'DU-DAD-SESSION': 'walk'},
      form: {feastOrderId: id, feastProductId: 1001, feastProductUnitId: 5001, count: 2},
    })
    await page.goto('/')
    await openRoute(page, 'BanquetOrderDetail', {id})
    await page.getByText('加单', {exact: true}).click()
    await expect(page.getByText('总计：65.60 元', {exact: true})).toBeVisible()

    platform.failNext('/cust/feastOrderAddcar/submit', 'lose')
    await press(page, '生成加单', '生成')
    await expect(page.getByText('生成订单成功，请去订单查看')).toBeVisible()
    await press(page, '确定')

    // What is picked before anybody knows of the first goods isn't among them, and goes out by itself.
    await press(page, '加单', '添加商品', '添加香辣蟹', '确定', '返回')
    await submitUnheard(page, platform)
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await press(page, '添加商品', '添加剁椒鱼头', '确定', '返回', '生成加单', '生成')
    await expect(page.getByText(/之后的修改没有计入/)).toBeVisible()
    await press(page, '确定', '生成加单', '生成')
    await expect(page.getByText('生成订单成功，请去订单查看')).toBeVisible()
    await press(page, '确定')
    for (const amount of [65.6, 68, 45.5]) {
      await expect(page.getByText(new RegExp(`^￥ ${amount} - `))).toBeVisible()
    }
    await page.getByText(/^￥ 65.6 - /).click()
    await expect(page.getByText('待审核')).toBeVisible()
  })
})

test('goods are added from the centre that delivers the order, not from the nearest', async ({
  platform: {world},
  callPhone,
}) => {
  const centre = '蒸湘区服务中心'
  const order = feastOrders(world).find(({agentName}) => agentName === centre)!
  const family = await callPhone('会员')
  await family.goto('/')
  await openRoute(family, 'BanquetOrderDetail', {id: order.id})
  await press(family, '加单', '添加商品', '添加香辣蟹', '确定', '返回', '生成加单', '生成')
  await expect(family.getByText('生成订单成功，请去订单查看')).toBeVisible()

  const agent = await callPhone('多重身份')
  await agent.goto('/')
  await openRoute(agent, 'AgentFeastOrderDetail', {id: order.id})
  await press(agent, /加购/, '审核通过', '审核通过', '确定', '生成提货预览单', '生成')
  await press(agent, '查看预览提货单', '确定')
  await expect(agent.getByText('东江海产冷库').first()).toBeVisible()
  const [{supplier}] = order.subOrders.at(-1)!.bills
  expect(supplier.agent.agentName).toBe(centre)
})

test.describe('an agent', () => {
  test.use({login: '代理商', phone: {os: 'android'}})

  test('sees goods and gifts summed apart, deletes a line and clears the rest', async ({
    page,
    platform,
  }) => {
    const order = feastOrders(platform.world).find(
      ({agentName, orderStatus}) => agentName === '衡南县服务中心' && orderStatus === 20,
    )!
    const add = (feastProductId: number, feastProductUnitId: number) =>
      page.request.post('/api/agent/feastOrderAddcar/addItem', {
        headers: {'DU-DAD-SESSION': 'walk'},
        form: {feastOrderId: order.id, feastProductId, feastProductUnitId, count: 2},
      })
    await add(1001, 5001)
    await add(1002, 5002)

    await page.goto('/')
    await openRoute(page, 'AgentFeastOrderAddProductList', {id: order.id})
    await page.getByText('添加赠品', {exact: true}).click()
    await page.getByLabel('添加红烧草鱼块').click()
    await page.getByLabel('增加').click()
    const added = hear(page, '添加赠品成功')
    await page.getByText('确定', {exact: true}).click()
    await added
    await page.getByLabel('返回').last().click()
    await expect(page.getByText('总计：156.60 元', {exact: true})).toBeVisible()
    await expect(page.getByText('赠品总计：53.80 元')).toBeVisible()
    await expect(page.getByText('赠品', {exact: true})).toHaveCount(1)

    await page.getByLabel('删除清蒸鲈鱼').click()
    await expect(page.getByText('是否确定删除[清蒸鲈鱼]')).toBeVisible()
    await page.getByText('删除', {exact: true}).click()
    await expect(page.getByText('总计：91.00 元', {exact: true})).toBeVisible()

    await page.getByText('清除加单', {exact: true}).click()
    await page.getByText('清除', {exact: true}).click()
    await expect(page.getByText('赠品总计：0.00 元')).toBeVisible()
    await expect(page.getByText('清除加单', {exact: true})).toBeHidden()
    expect(addOnLines(platform.world)).toEqual([])
  })
})
