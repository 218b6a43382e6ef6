import {expect, handedTo, holdBack, openRoute, test} from './walk'

test.use({login: '顾客'})

test('a deposit is paid, after a payment that was cancelled', async ({page}) => {
  await page.goto('/')
  await page.getByText('我的', {exact: true}).click()
  await page.getByText('待付款').click()
  await expect(page.getByRole('tab', {name: '待支付'})).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('button', {name: /周建军.*￥ 6291/}).click()

  const pay = async (outcome: string) => {
    await page.getByText('支付', {exact: true}).click()
    await page.getByText('微信支付').click()
    await expect(page.getByText('模拟支付')).toBeVisible()
    await page.getByText(outcome, {exact: true}).last().click()
  }
  await pay('取消')
  await expect(page.getByText('您已取消支付')).toBeVisible()
  await pay('支付成功')
  await expect(page.getByText('待发货').last()).toBeVisible()
  await expect(page.getByText('支付', {exact: true})).toBeHidden()
  const payments = await handedTo(page, 'HeepayModule')
  expect(payments).toHaveLength(2)
  expect(payments[1]).toMatchObject({argument: {payType: '30', amount: 1258.2}})

  // Paid, the goods are awaited, though they haven't been sent yet.
  await page.getByLabel('返回').last().click()
  await page.getByRole('tab', {name: '待收货'}).click()
  await expect(page.getByRole('button', {name: /周建军.*￥ 6291/})).toBeVisible()
})

test('a payment stays with its order, whatever becomes of the answers', async ({
  page,
  platform,
}) => {
  await page.goto('/')
  await openRoute(page, 'BanquetOrderList', {status: 10})
  await page.getByRole('button', {name: /周建军.*￥ 6291/}).click()
  const answer = await holdBack(page, '/heepay/pay')
  await page.getByText('支付', {exact: true}).click()
  await page.getByText('微信支付').click()
  await page.goBack()
  answer()
  await expect(page.getByText('支付成功', {exact: true})).toBeVisible()
  await expect(page.getByText('初始订单')).toBeVisible()
  platform.failNext('/heepay/queryPayResult', 'drop')
  await page.getByText('支付成功', {exact: true}).click()
  await expect(page.getByText('❌网络错误')).toBeVisible()
  await expect(page.getByText('待发货').last()).toBeVisible()
})

test('an order is cancelled, though the answer is lost', async ({page, platform}) => {
  await page.goto('/')
  await openRoute(page, 'BanquetOrderList', {status: 10})
  // A word on how things stand leaves the tap to its row.
  const row = page.getByRole('button', {name: /周秀兰.*￥ 351.6/})
  await row.getByText('待支付').click()

  await expect(page.getByText('初始订单')).toBeVisible()
  platform.failNext('/feast/cancelOrder', 'lose')
  platform.failNext('/feast/orderDetail', 'drop')
  await page.getByText('取消', {exact: true}).click()
  await page.getByText('加载失败，点击重试').click()
  await expect(page.getByText('已取消').last()).toBeVisible()
  await expect(page.getByText('加单')).toBeHidden()

  await page.getByLabel('返回').last().click()
  await expect(row).toContainText('已取消')
  await page.getByRole('tab', {name: '待支付'}).click()
  await expect(page.getByRole('button', {name: /￥ 351.6/})).toBeHidden()
  await page.getByRole('tab', {name: '已取消'}).click()
  await expect(page.getByRole('button', {name: /￥ 351.6/})).toBeVisible()
})

test('a sub-order is followed to the door', async ({page}) => {
  await page.goto('/desk')
  await page.getByRole('listitem').filter({hasText: '周子涵'}).getByRole('button').click()
  await page.goto('/')
  await openRoute(page, 'BanquetOrderList', {status: 30})
  await page.getByRole('button', {name: /周子涵/}).click()
  await page.getByRole('button', {name: /初始订单/}).click()
  await expect(page.getByText('未提货')).toBeVisible()
  await expect(page.getByText('发货数：12 袋')).toHaveCount(2)
  await page.getByLabel('返回').last().click()

  await page.getByRole('button', {name: /加购/}).click()
  await expect(page.getByText('待审核')).toBeVisible()
  await expect(page.getByText('未发货')).toBeVisible()
  await page.getByLabel('商品图片').last().click()
  await expect(page.getByText('订单商品')).toBeHidden()
})
