import type {Page} from '@playwright/test'
import {groupOrders} from '@/server/groupBuys/records'
import {button, expect, handedTo, loseTrace, openRoute, test, text, texts} from './walk'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}

async function settleAll(page: Page) {
  await page.getByRole('checkbox', {name: '全选'}).filter(visible).click()
  await button(page, /^去结算/).click()
}

test.describe('a customer', () => {
  test.use({login: '顾客'})

  test('buys with the neighbours and fetches it at another store', async ({page, platform}) => {
    await page.goto('/')
    await expect(text(page, '八大碗喜宴套餐')).toBeVisible()
    await openRoute(page, 'GroupBuy')
    await button(page, '添加衡南晚稻香米').click()
    await button(page, '增加').click()
    await button(page, '确定').click()
    await expect(text(page, '￥105.6')).toBeVisible()

    await page.getByRole('tab', {name: '肉禽蛋奶'}).click()
    await button(page, '营养早餐组合').click()
    await button(page, '加入购物车').click()
    await expect(text(page, '成功加入购物车')).toBeVisible()
    await button(page, '返回').click()
    await expect(text(page, '￥174.4')).toBeVisible()

    await text(page, '更换提货点 >').click()
    const store = page.getByText('向阳村服务站').filter(visible)
    await store.locator('../..').getByText('选择').click()
    await button(page, '去购物车').click()

    // Below one there is nothing to take away.
    await button(page, '减少').last().click()
    await expect(text(page, '商品购买数量不能小于:1')).toBeVisible()
    await button(page, '确定').click()
    await button(page, '增加').last().click()
    await settleAll(page)
    await expect(text(page, '小计：￥137.60')).toBeVisible()
    await expect(text(page, '向阳村服务站')).toBeVisible()

    await button(page, '提交').click()
    await expect(text(page, '收货人姓名和电话不能为空')).toBeVisible()
    await page.getByLabel('收货人姓名').fill('周秀兰')
    await page.getByLabel('收货人电话').fill('13800000001')
    await button(page, '提交').click()
    await text(page, '支付').click()
    await page.getByText('支付宝支付').click()
    await page.getByText('支付成功', {exact: true}).click()
    await expect(text(page, '支付')).toBeHidden()
    const [payment] = await handedTo(page, 'HeepayModule')
    expect(payment.argument).toMatchObject({payType: '22', amount: 243.2})
    expect(groupOrders(platform.world)[0]).toMatchObject({merchantName: '向阳村服务站'})

    // What has been ordered is no longer in the cart.
    await button(page, '返回').click()
    await expect(text(page, '暂无商品')).toBeVisible()
    await button(page, '返回').click()
    await expect(texts(page, '￥0')).toHaveCount(2)
  })

  test('orders once, though neither the answer nor the list of orders comes', async ({
    page,
    platform,
  }) => {
    await page.goto('/')
    await expect(text(page, '八大碗喜宴套餐')).toBeVisible()
    await openRoute(page, 'GroupBuy')
    await button(page, '添加五常大米').click()
    await button(page, '确定').click()
    await expect(texts(page, '￥39.9')).toHaveCount(2)
    await button(page, '去购物车').click()
    const before = groupOrders(platform.world).length
    await settleAll(page)
    await page.getByLabel('收货人姓名').fill('周秀兰')
    await page.getByLabel('收货人电话').fill('13800000001')
    await loseTrace(page, platform.failNext, '/groupbuy/createOrder', '/groupbuy/orderList', '提交')
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await expect(text(page, '需支付：￥39.9')).toBeVisible()

    await button(page, '提交').click()
    await expect(text(page, '团购订单详情')).toBeVisible()
    expect(groupOrders(platform.world)).toHaveLength(before + 1)

    platform.failNext('/groupbuy/cancelOrder', 'refuse')
    await text(page, '取消').click()
    await expect(text(page, '服务器繁忙，请稍后再试')).toBeVisible()
    await text(page, '取消').click()
    await expect(text(page, '已取消')).toBeVisible()
  })

  test('spends points on a parcel, and the balance follows', async ({page}) => {
    await page.goto('/')
    await page.getByText('我的', {exact: true}).click()
    await page.getByRole('button', {name: /我的积分/}).click()
    await page.getByRole('button', {name: /毛巾礼盒/}).click()
    await button(page, '增加').click()
    await button(page, '加入购物车').click()
    await expect(text(page, '商品成功加入购物车')).toBeVisible()
    await button(page, '购物车').click()
    await settleAll(page)
    await expect(text(page, '合计：520积分')).toBeVisible()

    await button(page, '提交').click()
    await expect(text(page, '请选择收货地址')).toBeVisible()
    await text(page, '请选择地址').click()
    await page
      .getByText(/清泉花园/)
      .filter(visible)
      .click()
    await button(page, '提交').click()
    await expect(text(page, '订单商品信息')).toBeVisible()

    for (const title of ['购物车', '', '积分商城']) {
      await button(page, '返回').click()
      if (title) await expect(text(page, title)).toBeVisible()
    }
    await expect(text(page, '积分480')).toBeVisible()
    await page.getByRole('button', {name: /积分支出/}).click()
    await expect(text(page, '-520')).toBeVisible()
    await button(page, '返回').click()
    await button(page, '返回').click()
    await expect(text(page, '480 分')).toBeVisible()
  })

  test('gets nothing for points that are not there', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'PointsProductDetail', {id: 6008})
    await button(page, '加入购物车').click()
    await expect(text(page, '商品成功加入购物车')).toBeVisible()
    await button(page, '购物车').click()
    await settleAll(page)
    await text(page, '请选择地址').click()
    await page
      .getByText(/清泉花园/)
      .filter(visible)
      .click()
    await button(page, '提交').click()
    await expect(text(page, '积分不足')).toBeVisible()
    await expect(text(page, '合计：1680积分')).toBeVisible()
  })
})

test('a guest logs in before anything goes into the cart', async ({page}) => {
  await page.addInitScript(() => localStorage.setItem('agreeUserLicenseV6100', 'agree'))
  await page.goto('/')
  await expect(text(page, '八大碗喜宴套餐')).toBeVisible()
  await openRoute(page, 'GroupBuy')
  await button(page, '添加五常大米').click()
  await button(page, '增加').click()
  await button(page, '确定').click()
  await expect(text(page, '手机验证码登录')).toBeVisible()
  await button(page, '返回').click()
  await expect(page.getByLabel('数量', {exact: true}).filter(visible)).toHaveValue('2')
})
