import type {Page} from '@playwright/test'
import {OrderSource, ProductStatus, ReserveStatus} from '@/core/codes'
import {addDays, dayText, timeText} from '@/core/dates'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {purchaseLines} from '@/server/purchaseLists/records'
import {approve, openReserveOrder, reserveOrders} from '@/server/reserveOrders/records'
import type {World} from '@/server/world'
import {
  button,
  expect,
  formsTo,
  holdBack,
  loseTrace,
  openRoute,
  pickPhoto,
  press,
  test,
  text,
} from './walk'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}

const {inAudit} = ReserveStatus

/** Names the sample customer as the host and picks one of her addresses. */
async function nameHost(page: Page) {
  await button(page, '设置').first().click()
  await page.getByPlaceholder('请输入主家电话').fill(samplePhones.顾客)
  await button(page, '确定').click()
  await expect(text(page, samplePhones.顾客)).toBeVisible()
  await button(page, '选择').nth(1).click()
  await button(page, /^周建军/).click()
}

async function pickDay(page: Page) {
  await button(page, '选择').first().click()
  await button(page, '确定').click()
}

async function submit(page: Page) {
  await button(page, '提交审核').click()
  await button(page, '提交').click()
  await expect(text(page, '提交成功')).toBeVisible()
  await expect(text(page, /^清单中已没有/)).toBeHidden()
  await button(page, '确定').click()
}

/** The agent's newest orders, as the agent sees them. */
async function showAgent(page: Page, world: World) {
  sessions(world).set('walk', accountOf(world, samplePhones.代理商)!)
  await page.goto('/')
  await openRoute(page, 'feastReserveOrder')
}

test.describe('a gold store', () => {
  test.use({login: '商户'})

  test('gathers goods, corrects its list and orders them for a host though the answer is lost', async ({
    page,
    platform: {world, failNext},
  }) => {
    await page.goto('/')
    await openRoute(page, 'MerchantFeastProductList')
    await expect(text(page, '宴席价：￥1860')).toBeVisible()
    await button(page, '添加清蒸鲈鱼').click()
    await button(page, '增加').click()
    failNext('/merchant/feastCart/addFeastCart', 'lose')
    await button(page, '确定').click()
    await expect(text(page, '宴席价：￥1925.6')).toBeVisible()

    await button(page, '代购清单').click()
    const removed = formsTo(page, '/merchant/feastCart/delFeastCart')
    await button(page, '删除四喜丸子').click()
    failNext('/merchant/feastCart/delFeastCart', 'lose')
    await button(page, '删除').click()
    await expect(text(page, '1580')).toBeVisible()
    expect(removed).toContainEqual({feastCartIdList: expect.stringMatching(/^\w+$/)})
    await button(page, '修改').first().click()
    await page.getByRole('textbox', {name: '数量'}).filter(visible).fill('1')
    await button(page, '确定').click()
    await expect(text(page, '利润小计：￥ 4.64')).toBeVisible()
    await button(page, /^备注：/)
      .first()
      .click()
    await page.getByRole('textbox').filter(visible).fill('要老母鸡')
    await button(page, '保存').click()
    await expect(text(page, '备注：要老母鸡')).toBeVisible()

    await button(page, '去下单').click()
    await page.getByRole('checkbox').click()
    await button(page, '提交审核').click()
    await expect(text(page, '请先输入消费者手机')).toBeVisible()
    await nameHost(page)
    // The chef comes to his number, though nobody has waited for him.
    const findChef = await holdBack(page, '/merchant/feastReserveOrder/checkUserByCellphone')
    await button(page, '设置').click()
    await page.getByPlaceholder('请输入厨师电话').fill(samplePhones.厨师)
    await press(page, '确定', '关闭')
    findChef()
    await expect(text(page, '刘大勇')).toBeVisible()
    // The former chef goes with his number, though nobody can say who answers to the new one.
    failNext('/merchant/feastReserveOrder/checkUserByCellphone', 'lose')
    await button(page, '修改').last().click()
    await page.getByPlaceholder('请输入厨师电话').fill('13933334444')
    await button(page, '确定').click()
    await expect(text(page, '暂无厨师信息')).toBeVisible()
    await expect(text(page, '刘大勇')).toBeHidden()
    await page.getByLabel('关闭').click()
    await pickDay(page)
    // The order has used up the list, and at first nobody can say that it is there.
    await loseTrace(
      page,
      failNext,
      '/merchant/feastCart/createReserveOrder',
      '/merchant/feastReserveOrder/getMyPage',
      '提交审核',
      '提交',
    )
    await expect(text(page, '❌网络错误')).toBeVisible()
    await submit(page)
    await expect(text(page, '宴席价：￥0')).toBeVisible()

    const order = reserveOrders(world).at(-1)!
    expect(order).toMatchObject({
      orderSource: OrderSource.goldStore,
      orderStatus: inAudit,
      cookerCellphone: '13933334444',
      cook: undefined,
    })
    expect(order.items.map(({productName, count, remark}) => [productName, count, remark])).toEqual(
      [
        ['土鸡汤（整鸡）', 1, '要老母鸡'],
        ['红烧草鱼块', 12, null],
        ['寿桃包', 12, null],
        ['老窖米酒', 6, null],
        ['清蒸鲈鱼', 2, null],
      ],
    )
    await showAgent(page, world)
    await expect(button(page, /周建军.*金牌商户代开单/).first()).toBeVisible()
  })

  test('orders once, with the photo that was on its way', async ({
    page,
    platform: {world, failNext},
  }) => {
    const known = reserveOrders(world).length
    await page.goto('/')
    await openRoute(page, 'MerchantFeastSettlement')
    await pickDay(page)
    failNext('/common/uploadImg', 'delay')
    const upload = page.waitForRequest(/common.uploadImg/)
    await press(page, '上传图片')
    await pickPhoto(page, 'manuscript/1.jpg')
    await upload
    await press(page, '提交审核')
    const question = text(page, '是否确认提交订单')
    await expect(question).toBeVisible()
    const [line] = purchaseLines(world)
    line.product.productStatus = ProductStatus.offShelf
    await press(page, '提交')
    await expect(text(page, `清单中已没有：${line.product.name}，请核对后重新提交`)).toBeVisible()

    failNext('/merchant/feastCart/createReserveOrder', 'drop')
    await press(page, '提交审核', '提交')
    await expect(text(page, '❌网络错误')).toBeVisible()
    // Meanwhile a family has ordered through the store for the same day.
    const family = reserveOrders(world).find(
      ({orderSource, store}) =>
        orderSource === OrderSource.customer && store?.cellphone === samplePhones.商户,
    )!
    const head = {arrivalTime: dayText(addDays(new Date(), 1)), tentCount: 0, fridgeCount: 0}
    openReserveOrder(world, {...family, ...head, id: 1, createTime: timeText(new Date())})

    failNext('/merchant/feastCart/createReserveOrder', 'delay')
    await press(page, '提交审核')
    await text(page, '提交').dblclick()
    await expect(text(page, '提交成功')).toBeVisible()
    await press(page, '确定')
    await expect(question).toBeHidden()
    expect(reserveOrders(world)).toHaveLength(known + 2)
    expect(reserveOrders(world).at(-1)!.originalImg).toMatch(/pictures/)
  })
})

test.describe('a platinum store', () => {
  test.use({login: '白金商户'})

  test('orders for itself at its own prices, and follows the order', async ({
    page,
    platform: {world, failNext},
  }) => {
    await page.goto('/')
    failNext('/merchant/feastCart/sumFeastCart', 'drop')
    await openRoute(page, 'MerchantFeastProductList')
    await button(page, '加载失败，点击重试').click()
    await expect(text(page, '总金额：￥2042.40')).toBeVisible()
    await button(page, '代购清单').click()
    await button(page, '去下单').click()
    await button(page, '提交审核').click()
    await expect(text(page, '请先选择到货时间')).toBeVisible()
    await pickDay(page)
    await submit(page)
    await expect(text(page, '总金额：￥0.00')).toBeVisible()
    const order = reserveOrders(world).at(-1)!
    expect(order).toMatchObject({
      orderSource: OrderSource.merchant,
      userAddr: {addr: '衡南县云集街道车站路9号'},
    })
    approve(world, order)
    await page.goto('/')
    await openRoute(page, 'MerchantFeastOrder')
    await button(page, /万家福批发部/).click()
    await expect(text(page, /^订单金额：\s*￥ 2042.4$/)).toBeVisible()
  })
})

test.describe('a cook', () => {
  test.use({login: '厨师'})

  test('keeps a list as a template and orders by both', async ({page, platform: {world}}) => {
    await page.goto('/')
    await openRoute(page, 'CookFeastCartFullProdList')
    await button(page, '代购清单').click()
    await button(page, '另存模板').click()
    await button(page, '保存').click()
    await expect(text(page, '请输入模板名称')).toBeVisible()
    await page.getByPlaceholder('请输入模板名称').fill('周家婚宴')
    await button(page, '保存').click()
    await button(page, /周家婚宴/).click()

    await button(page, '添加商品').click()
    await button(page, '添加剁椒鱼头').first().click()
    await button(page, '确定').click()
    await expect(text(page, '宴席价：￥4239.50')).toBeVisible()
    await button(page, '代购清单').click()
    await expect(text(page, '剁椒鱼头')).toBeVisible()
    const findCook = await holdBack(page, '/cook/feastReserveOrder/checkCookByCellphone')
    await button(page, '生成订单').click()
    await nameHost(page)
    findCook()
    await expect(text(page, '刘大勇')).toBeVisible()
    await pickDay(page)
    await submit(page)
    await expect(button(page, /周建军.*厨师代开单/).first()).toBeVisible()
    expect(reserveOrders(world).at(-1)).toMatchObject({
      orderSource: OrderSource.cook,
      orderStatus: inAudit,
      items: {length: 8},
    })

    await page.goto('/')
    await openRoute(page, 'CookFeastCartSettleOrder')
    await nameHost(page)
    await pickDay(page)
    await submit(page)
    expect(reserveOrders(world).at(-1)).toMatchObject({items: {length: 7}})
    await showAgent(page, world)
    await expect(button(page, /周建军.*厨师代开单/)).toHaveCount(2)
  })

  test('clears a template of what is no longer sold', async ({page, platform: {failNext}}) => {
    await page.goto('/')
    await openRoute(page, 'CookFeastReserveTemplate')
    await button(page, /婚宴8桌/).click()
    const clear = async () => {
      await button(page, '清理无效商品').click()
      await button(page, '清理').click()
    }
    failNext('/cook/reserveTemplate/delItem', 'refuse')
    await clear()
    await expect(text(page, '清理成功')).toBeHidden()
    await expect(text(page, '口味小龙虾（夏季）')).toBeVisible()
    await clear()
    await expect(text(page, '清理成功')).toBeVisible()
    await expect(text(page, '口味小龙虾（夏季）')).toBeHidden()
  })
})
