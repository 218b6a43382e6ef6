import type {Page} from '@playwright/test'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {accountOf, sessions} from '@/server/accounts/records'
import {openReserveOrder, reserveOrders} from '@/server/reserveOrders/records'
import type {World} from '@/server/world'
import {
  button,
  draw,
  expect,
  field,
  hear,
  holdBack,
  loseTrace,
  openRoute,
  pickPhoto,
  press,
  test,
  text,
} from './walk'

const host = '13911112222'

/** Starts the app again as somebody else. */
async function become(page: Page, world: World, cellphone: string) {
  sessions(world).set('walk', accountOf(world, cellphone)!)
  await page.goto('/')
}

async function addPhoto(page: Page, label: string, name: string) {
  await button(page, label).click()
  await pickPhoto(page, name)
}

/** Fills in what an order needs, for a host whom the platform doesn't know yet. */
async function fillIn(page: Page) {
  await button(page, '设置').first().click()
  const phone = page.getByPlaceholder('请输入主家电话')
  await phone.fill('12345678901')
  await button(page, '确定').click()
  await expect(text(page, '请输入正确的手机号码')).toBeVisible()
  await phone.fill(host)
  await button(page, '确定').click()
  await expect(text(page, host)).toBeVisible()
  await field(page, '主家姓名').fill('王大喜')
  await button(page, '选择').first().click()
  await button(page, '确定').click()

  await button(page, '选择').nth(1).click()
  await page.getByText('新增地址').click()
  await page.getByText('点击选择').click()
  await button(page, /清泉大酒店/)
    .first()
    .click()
  await field(page, '门牌号').fill('大堂')
  await button(page, '确定').click()
  await button(page, /^王大喜/).click()
  await expect(text(page, '衡阳市衡南县云集街道清泉路12号清泉大酒店大堂')).toBeVisible()
  await addPhoto(page, '上传图片', 'manuscript/1.jpg')
  await expect(button(page, '查看大图')).toBeVisible()
}

/** Adds one of something and comes back. */
async function add(page: Page, kind: '添加商品' | '添加赠品', product: string, unit?: string) {
  await button(page, kind).click()
  await button(page, `添加${product}`).first().click()
  if (unit) await button(page, unit).click()
  await button(page, '确定').click()
  await button(page, '返回').click()
  await expect(button(page, `删除${product}`)).toBeVisible()
}

test.describe('an agent', () => {
  test.use({login: '代理商'})

  test('opens an order with a new chef, refuses it, approves it; the host finds it', async ({
    page,
    platform: {world},
  }) => {
    await page.goto('/')
    await openRoute(page, 'feastReserveOrder')
    await button(page, '新增').click()
    await fillIn(page)
    await button(page, '设置').click()
    await page.getByPlaceholder('请输入厨师电话').fill('13933334444')
    await button(page, '确定').click()
    await expect(text(page, '未查询到厨师信息，请点击申请')).toBeVisible()
    await button(page, '申请厨师').click()
    await field(page, '姓名').fill('马师傅')
    await text(page, '点击选择').click()
    await button(page, /湘南土菜馆/)
      .first()
      .click()
    await field(page, '身份证号').fill('43042219800101123X')
    await addPhoto(page, '点击上传厨师头像', 'people/cook-1.jpg')
    await button(page, '确定').click()
    await expect(text(page, '厨师申请')).toBeVisible()

    await button(page, '保存').click()
    await add(page, '添加商品', '清蒸鲈鱼')
    await field(page, '主家姓名').fill('王大囍')
    await add(page, '添加赠品', '白灼基围虾', '箱（12盒）')
    await expect(field(page, '主家姓名')).toHaveValue('王大囍')
    await expect(text(page, '总计：32.80 元')).toBeVisible()
    await expect(text(page, '赠品总计：450.00 元')).toBeVisible()
    await button(page, '保存').click()
    await button(page, '锁定清蒸鲈鱼').click()
    await expect(button(page, '解锁清蒸鲈鱼')).toBeVisible()
    await expect(button(page, '删除清蒸鲈鱼')).toBeHidden()

    await button(page, '提交审核').click()
    await button(page, '提交').click()
    await button(page, '确定').click()
    const row = button(page, /^主家姓名： 王大囍/)
    await row.click()
    await button(page, '审核拒绝').click()
    await page.getByPlaceholder('请输入拒绝原因').fill('桌数不清楚')
    await button(page, '拒绝').click()
    await button(page, '确定').click()

    await row.click()
    await expect(text(page, '桌数不清楚')).toBeVisible()
    await button(page, '编辑').first().click()
    await field(page, '编辑订单备注').fill('共12桌')
    await button(page, '保存').click()
    await expect(text(page, '共12桌')).toBeVisible()
    await button(page, '保存').click()
    await button(page, '提交审核').click()
    await button(page, '提交').click()
    await button(page, '确定').click()
    await row.click()
    await button(page, '审核通过').click()
    await button(page, '通过').click()
    await expect(text(page, '生成订单成功，请转移至宴席订单页面查看')).toBeVisible()

    await become(page, world, host)
    await openRoute(page, 'BanquetOrderList', {status: 10})
    await button(page, /王大囍.*￥ 32.8/).click()
    await expect(text(page, '订单备注：共12桌')).toBeVisible()
    expect(reserveOrders(world).at(-1)).toMatchObject({cookerCellphone: '13933334444'})
  })

  test('closes the window of a number that takes too long, and asks for another', async ({
    page,
  }) => {
    await page.goto('/')
    await openRoute(page, 'feastReserveOrderDetail', {type: 'add'})
    const findHost = await holdBack(page, '/agent/feastReserveOrder/checkUserByCellphone')
    await button(page, '设置').first().click()
    await page.getByPlaceholder('请输入主家电话').fill(host)
    await press(page, '确定', '关闭')
    await button(page, '设置').last().click()
    const chef = page.getByPlaceholder('请输入厨师电话')
    await chef.fill('1393')
    const answer = page.waitForResponse('**/checkUserByCellphone*')
    findHost()
    await (await answer).finished()
    await press(page, '关闭')
    await expect(text(page, host)).toBeHidden()
  })

  test('opens one order and adds its goods once, whatever the line loses', async ({
    page,
    platform: {world, failNext},
  }) => {
    const path = '/agent/feastReserveOrder'
    const breakAt = (name: string, fault: 'refuse' | 'lose' | 'drop') =>
      failNext(`${path}/${name}`, fault)
    await page.goto('/')
    await openRoute(page, 'feastReserveOrder')
    await press(page, '新增')
    await button(page, '设置').first().click()
    await page.getByPlaceholder('请输入主家电话').fill(host)
    await press(page, '确定')
    await expect(text(page, host)).toBeVisible()
    breakAt('save', 'drop')
    await press(page, '保存')
    await expect(text(page, /网络错误/)).toBeVisible()
    // Meanwhile the host orders by himself.
    const owner = accountOf(world, host)!
    const [{agent}] = reserveOrders(world)
    openReserveOrder(world, {
      ...{opener: owner, owner, agent, realName: ''},
      orderSource: OrderSource.customer,
      orderStatus: ReserveStatus.inAudit,
    })
    const known = reserveOrders(world).length
    await loseTrace(page, failNext, `${path}/save`, `${path}/getMyPage`, '保存')
    await expect(text(page, /网络错误/)).toBeVisible()
    await field(page, '主家姓名').fill('王大喜')
    breakAt('getDetail', 'refuse')
    await press(page, '保存', '确定')
    await expect(text(page, '编辑开单')).toBeVisible()
    await field(page, '主家姓名').fill('王大囍')
    await press(page, '保存')

    await press(page, '添加商品')
    await button(page, '添加清蒸鲈鱼').first().click()
    breakAt('addProduct', 'lose')
    const added = hear(page, '添加成功')
    await press(page, '确定')
    await added
    await press(page, '返回', /^备注：/)
    const remark = field(page, '编辑产品备注')
    await remark.fill('要活的')
    breakAt('modifyProductRemark', 'refuse')
    await press(page, '保存')
    await expect(text(page, '服务器繁忙，请稍后再试')).toBeVisible()
    await expect(remark).toHaveValue('要活的')
    await press(page, '保存')
    await expect(text(page, '备注：要活的')).toBeVisible()

    expect(reserveOrders(world)).toHaveLength(known + 1)
    const items = [{productName: '清蒸鲈鱼', count: 1, remark: '要活的'}]
    expect(reserveOrders(world).at(-1)).toMatchObject({realName: '王大囍', items})
    breakAt('delOrder', 'lose')
    await press(page, '删除', '删除', '确定')
    await expect(button(page, '新增')).toBeVisible()
    expect(reserveOrders(world)).toHaveLength(known)
  })

  test('finds an order that he has changed where it was in the list', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'feastReserveOrder')
    await expect(text(page, '审核中')).toBeVisible()
    await draw(page, [200, 700], [200, 100])
    await draw(page, [200, 700], [200, 100])
    await draw(page, [200, 700], [200, 100])
    await button(page, /待提交/)
      .first()
      .click()
    await field(page, '主家姓名').fill('王大囍')
    await press(page, '保存')
    await expect(text(page, '保存成功')).toBeVisible()
    await press(page, '返回')
    await expect(button(page, /王大囍/)).toBeInViewport()
  })
})

const helpers = [
  {login: '商户', list: 'MerchantFeastServeOrder', source: '金牌商户代开单', offer: '特惠'},
  {login: '厨师', list: 'CookFeastServeOrder', source: '厨师代开单', offer: '￥1.64'},
] as const

for (const {login, list, source, offer} of helpers) {
  test.describe(`a helper, ${login}`, () => {
    test.use({login})

    test('opens one order though the answer is lost, and corrects it after a refusal', async ({
      page,
      platform,
    }) => {
      const {world, failNext} = platform
      const known = reserveOrders(world).length
      const decide = async (action: string) => {
        const {id, realName, arrivalTime} = reserveOrders(world).at(-1)!
        const text = `${id} ${realName} ${arrivalTime}到货`
        await page.request.post('/desk', {form: {section: '宴席草稿单', text, action}})
      }
      const submit = async () => {
        await button(page, '提交审核').click()
        await button(page, '提交').click()
        await expect(text(page, '提交成功，等待审核')).toBeVisible()
        await button(page, '确定').click()
      }
      await page.goto('/')
      await openRoute(page, list)
      await button(page, '开单').click()
      await fillIn(page)
      const path = `/${login === '商户' ? 'merchant' : 'cook'}/feastReserveOrder`
      failNext(`${path}/save`, 'lose')
      failNext(`${path}/getDetail`, 'refuse')
      await button(page, '保存').click()
      await expect(text(page, '提交审核')).toBeVisible()
      expect(reserveOrders(world)).toHaveLength(known + 1)

      await button(page, '编辑').click()
      await page.getByPlaceholder('请输入订单备注').fill('共12桌')
      await button(page, '关闭').click()
      await button(page, '添加商品').click()
      await expect(text(page, offer)).toBeVisible()
      await button(page, '返回').click()
      await add(page, '添加商品', '清蒸鲈鱼')
      await expect(text(page, '共12桌')).toBeVisible()
      await expect(text(page, source)).toBeVisible()
      await submit()
      expect(reserveOrders(world).at(-1)).toMatchObject({description: '共12桌'})
      await decide('拒绝')

      await page.goto('/')
      await openRoute(page, list)
      await button(page, /^主家姓名： 王大喜/).click()
      await expect(text(page, /到货日期太近/)).toBeVisible()
      await field(page, '主家姓名').fill('王大囍')
      await button(page, '保存').click()
      await expect(field(page, '主家姓名')).toHaveValue('王大囍')
      await submit()
      await decide('通过')

      await become(page, world, host)
      await openRoute(page, 'BanquetOrderList', {status: 10})
      await expect(button(page, /王大囍.*￥ 32.8/)).toBeVisible()
    })
  })
}
