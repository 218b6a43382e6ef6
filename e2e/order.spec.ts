import type {Page} from '@playwright/test'
import {accountOf, captchas} from '@/server/accounts/records'
import {samplePhones, sampleSmsCode} from '@/server/accounts/samples'
import {feastCart} from '@/server/carts/records'
import {feastOrders} from '@/server/feastOrders/records'
import type {Platform} from '@/server/platform'
import {reserveOrders} from '@/server/reserveOrders/records'
import {button, expect, field, openRoute, test} from './walk'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}

/** The form that goes out to a path while something is done. */
async function formOf(page: Page, path: string, act: () => Promise<void>) {
  const [request] = await Promise.all([page.waitForRequest(`**/api${path}?*`), act()])
  return Object.fromEntries(new URLSearchParams(request.postData()!))
}

async function logIn(page: Page, platform: Platform, cellphone: string) {
  const write = (placeholder: string, text: string) =>
    page.getByPlaceholder(placeholder, {exact: true}).filter(visible).fill(text)
  await write('请输入手机号码', cellphone)
  await expect.poll(() => captchas(platform.world).size).toBeGreaterThan(0)
  await write('请输入验证码', [...captchas(platform.world).values()].at(-1)!)
  await button(page, '获取短信验证码').click()
  await expect(page.getByText('S后重新获取')).toBeVisible()
  await write('请输入短信验证码', sampleSmsCode)
  await page.getByRole('checkbox').filter(visible).click()
  await button(page, '登录').click()
}

async function addAddress(page: Page) {
  await page.getByText('请选择地址').click()
  await page.getByText('新增地址').click()
  await page.getByText('点击选择').click()
  await page.getByRole('button', {name: /清泉大酒店/}).click()
  await field(page, '联系人').fill('王小明')
  await field(page, '电话').fill('13900001111')
  await field(page, '门牌号').fill('大堂')
  await button(page, '确定').click()
  await button(page, /^王小明/).click()
}

test('from the first start to the approved order', async ({page, platform}) => {
  await page.goto('/')
  await button(page, '同意').click()
  await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
  await page.getByRole('tab', {name: '宴席'}).click()

  await button(page, '添加清蒸鲈鱼').click()
  await button(page, '确定').click()
  await logIn(page, platform, '13911112222')
  // What was chosen still stands there.
  await button(page, '确定').click()
  await expect(page.getByText('成功加入购物车')).toBeVisible()
  await button(page, '预购清单').click()

  await button(page, '去结算(0)').click()
  await expect(page.getByText('请至少选择一个商品')).toBeVisible()
  await page.getByRole('checkbox', {name: '清蒸鲈鱼'}).click()
  await field(page, '数量').fill('2.5')
  await expect(page.getByText('合计：￥82.00')).toBeVisible()
  await button(page, '去结算(1)').click()
  await expect(page.getByText('小计：￥82.00')).toBeVisible()

  await button(page, '提交审核').click()
  await expect(page.getByText('请选择收货地址')).toBeVisible()
  await addAddress(page)
  await button(page, '提交审核').click()
  await expect(page.getByText('请设置到货时间！')).toBeVisible()
  await page.getByText('选择宴席举办日期').click()
  await button(page, '确定').click()
  await button(page, '提交审核').click()
  await expect(page.getByText('订单提交成功，请稍待审核')).toBeVisible()
  await expect(page.getByText('审核中')).toBeVisible()
  await expect(page.getByText('总计：82.00 元')).toBeVisible()

  // What has been ordered is no longer in the cart, nor in the sum that the tab shows.
  await button(page, '返回').click()
  await expect(page.getByText('合计：￥0.00')).toBeVisible()
  await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeHidden()
  await button(page, '返回').click()
  await expect(page.getByText('￥0', {exact: true}).first()).toBeVisible()

  const [order] = reserveOrders(platform.world).slice(-1)
  await page.request.post('/desk', {
    form: {
      section: '宴席草稿单',
      text: `${order.id} 王小明 ${order.arrivalTime}到货`,
      action: '通过',
    },
  })
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByText('草稿单', {exact: true}).click()
  await button(page, /王小明/).click()
  await expect(page.getByText('审核通过').filter(visible)).toBeVisible()
  expect(feastOrders(platform.world).at(-1)).toMatchObject({
    realName: '王小明',
    depositAmount: 16.4,
  })
})

test.describe('with goods in the cart', () => {
  test.use({login: '顾客'})
  test.beforeEach(async ({page, platform}) => {
    await page.goto('/')
    await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
    const add = (goods: Record<string, number>) =>
      page.request.post('/api/feast/addFeastCart', {
        headers: {'DU-DAD-SESSION': 'walk'},
        form: {...goods, count: 1},
      })
    await add({feastProductId: 1001, feastProductUnitId: 5001})
    await add({feastProductId: 2001, productType: 20})
    expect(feastCart(platform.world)).toHaveLength(2)
    await openRoute(page, 'BanquetCart')
    await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeVisible()
  })

  test('a refused quantity goes back; ticked lines are deleted', async ({page, platform}) => {
    await button(page, '全选')
      .or(page.getByRole('checkbox', {name: '全选'}))
      .click()
    await expect(page.getByText('合计：￥260.80')).toBeVisible()
    platform.failNext('/feast/modifyFeastCart', 'refuse')
    await button(page, '增加').first().click()
    await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
    await expect(page.getByText('合计：￥260.80')).toBeVisible()

    await page.getByText('编辑', {exact: true}).last().click()
    await page.getByLabel('编辑备注').last().fill('要大盘')
    await button(page, '确定').click()
    await expect(page.getByText('备注：要大盘')).toBeVisible()

    await page.getByRole('checkbox', {name: '八大碗喜宴套餐'}).click()
    await button(page, '编辑').first().click()
    await button(page, '删除').click()
    await button(page, '确认').click()
    await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeHidden()
    await expect(page.getByRole('checkbox', {name: '八大碗喜宴套餐'})).toBeVisible()
  })

  test('an order names the chef whose number stands there', async ({page, platform}) => {
    await page.getByRole('checkbox', {name: '八大碗喜宴套餐'}).click()
    await button(page, '去结算(1)').click()
    await page.getByText('请选择地址').click()
    await button(page, /^周秀兰.*清泉花园/).click()
    await page.getByText('选择宴席举办日期').click()
    await button(page, '确定').click()

    const submit = () =>
      formOf(page, '/feast/createReserveOrder', () => button(page, '提交审核').click())
    await field(page, '厨师手机号：').fill(samplePhones.厨师)
    await button(page, '厨师校验').click()
    await expect(page.getByText('厨师姓名：刘大勇')).toBeVisible()
    await button(page, '确定').click()
    platform.failNext('/feast/createReserveOrder', 'refuse')
    const cook = accountOf(platform.world, samplePhones.厨师)!
    expect(await submit()).toMatchObject({
      cookerId: cook.id,
      merchantId: '302',
      'feastCartIdList[0]': feastCart(platform.world)[1].id,
    })

    await field(page, '厨师手机号：').fill('13900009999')
    platform.failNext('/feast/createReserveOrder', 'drop')
    expect(await submit()).toMatchObject({cookerId: '', cookCellphone: '13900009999'})
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await button(page, '提交审核').click()
    await expect(page.getByText('暂无厨师信息')).toBeVisible()
  })

  test('what becomes of the address and of a lost order shows at the checkout', async ({
    page,
    platform,
  }) => {
    await page.getByRole('checkbox', {name: '清蒸鲈鱼'}).click()
    await button(page, '去结算(1)').click()
    await page.getByText('请选择地址').click()
    await button(page, /^周秀兰.*清泉花园/).click()
    const chosen = button(page, /^周秀兰.*清泉花园/)
    await chosen.click()
    await button(page, '修改清泉花园').click()
    await field(page, '联系人').fill('周桂兰')
    await button(page, '确定').click()
    await button(page, '返回').click()
    await button(page, /^周桂兰.*清泉花园/).click()
    await button(page, '修改清泉花园').click()
    await button(page, '删除地址').click()
    await button(page, '确认').click()
    await button(page, '返回').click()
    await page.getByText('请选择地址').click()
    await button(page, /^周建军/).click()

    await page.getByText('选择宴席举办日期').click()
    await button(page, '确定').click()
    platform.failNext('/feast/createReserveOrder', 'lose')
    await button(page, '提交审核').click()
    await expect(page.getByText('待审核').or(page.getByText('审核中')).first()).toBeVisible()
    await button(page, '返回').click()
    await expect(page.getByRole('checkbox', {name: '八大碗喜宴套餐'})).toBeVisible()
    await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeHidden()
  })
})
