import type {Page, Request} from '@playwright/test'
import {NoticeStatus} from '@/api/notices'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {products} from '@/server/goods/records'
import {notices} from '@/server/notices/records'
import {shareModels} from '@/server/profitShares/records'
import type {World} from '@/server/world'
import {expect, openRoute, test, text} from './walk'

test.use({login: '代理商'})

/** The bodies of the requests to a path. */
function sentTo(page: Page, path: string) {
  const bodies: string[] = []
  page.on('request', (request: Request) => {
    if (request.url().includes(path)) bodies.push(request.postData()!)
  })
  return bodies
}

async function openAs(page: Page, world: World, who: keyof typeof samplePhones, route: string) {
  sessions(world).set('walk', accountOf(world, samplePhones[who])!)
  await page.goto('/')
  await openRoute(page, route)
}

const openManagement = async (page: Page) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '工作台'}).click()
  await page.getByLabel('宴席管理').click()
}

test('the agent prices a product, and the shop follows', async ({page, platform}) => {
  const saved = sentTo(page, '/agent/feastProduct/updateProduct')
  await openManagement(page)
  await text(page, '模板管理').click()
  await text(page, '管理').click()
  await page.getByPlaceholder('请输入商品名称').fill('剁椒鱼头')
  await text(page, '搜索').click()
  await text(page, '剁椒鱼头').click()

  const set = async (row: number, typed: string) => {
    await page.getByText('修改', {exact: true}).nth(row).click()
    await page.getByRole('dialog').getByRole('textbox').fill(typed)
    await text(page, '确定').click()
  }
  // The first four buttons are about the product, the next three about its first unit.
  await set(4, '50.123')
  await expect(text(page, '请输入正确的宴席价')).toBeVisible()
  await page.getByLabel('关闭').click()
  await set(4, '50')
  await text(page, '更新').click()
  await expect(text(page, '27.20%')).toBeVisible()
  await expect(text(page, '300.00 元')).toBeVisible()
  await set(0, '0.35')
  await text(page, '更新进货价').click()
  await expect(text(page, '32.50 元')).toBeVisible()
  await text(page, '设为默认单位').click()
  await text(page, '切换自制菜').click()
  await text(page, '切换').click()
  await expect(text(page, '重新设置原料')).toBeVisible()

  platform.failNext('/agent/feastProduct/updateProduct', 'drop')
  await text(page, '保存').click()
  await expect(page.getByText('❌网络错误')).toBeVisible()
  await text(page, '保存').click()
  await expect(page.getByText('保存成功')).toBeVisible()
  expect(JSON.parse(saved[1])).toMatchObject({
    feastProductId: 1002,
    gpmRate: 0.35,
    productType: 30,
    units: [
      {price: '50', buyingPrice: '32.50', defaultUnit: 0},
      {price: '300.00', buyingPrice: '195.00', defaultUnit: 1},
    ],
  })

  await page.getByLabel('返回').last().click()
  await openAs(page, platform.world, '顾客', 'Banquet')
  await expect(page.getByRole('button', {name: /剁椒鱼头.*300/})).toBeVisible()
})

test('one supplier is assigned to several products at once', async ({page, platform}) => {
  const assigned = sentTo(page, '/agent/feastProduct/updateBatchSupplier')
  await page.goto('/')
  await openRoute(page, 'feastBatchProductList')
  await page.getByPlaceholder('请输入商品名称').fill('鱼')
  await page.getByPlaceholder('请输入供应商名称').fill('洞庭')
  await text(page, '搜索').click()
  await expect(page.getByText('白灼基围虾')).toBeHidden()
  await expect(page.getByText('红烧草鱼块')).toBeVisible()
  await text(page, '管理').click()
  await text(page, /全选/).click()
  await page.getByRole('checkbox', {name: '红烧草鱼块'}).click()
  await text(page, '分配供应商').click()
  await text(page, '湘江食品厂-李湘江').click()
  // What was ticked is so still, once the list has been loaded again.
  platform.failNext('/agent/feastProduct/updateBatchSupplier', 'drop')
  await text(page, '设置').click()
  await text(page, '分配').click()
  await expect(page.getByText('❌网络错误')).toBeVisible()
  await text(page, '分配供应商').click()
  await text(page, '湘江食品厂-李湘江').click()
  await text(page, '设置').click()
  await expect(text(page, '是否将[2]种商品配给：湘江食品厂-李湘江')).toBeVisible()
  await text(page, '分配').click()
  await expect(page.getByText('供应商：湘江食品厂')).toHaveCount(2)
  await expect(page.getByRole('checkbox')).toHaveCount(0)

  const chosen = products(platform.world).filter(({id}) => [1001, 1002].includes(id))
  expect(new Set(chosen.map(({supplier}) => supplier.factoryName))).toEqual(new Set(['湘江食品厂']))
  expect(Object.fromEntries(new URLSearchParams(assigned[1]))).toEqual({
    supplierId: String(chosen[0].supplier.id),
    'feastProductIdList[0]': '1001',
    'feastProductIdList[1]': '1002',
  })
})

test('a template is written, shares a profit, and one share is corrected', async ({
  page,
  platform,
}) => {
  await page.goto('/')
  await openRoute(page, 'agentShareProfitTemplate')
  await text(page, '新增').click()
  await page.getByLabel('模板名称：').fill('两人分')
  await text(page, '固定金额').click()
  await text(page, '按金额比例').click()
  await page.getByLabel('厨师：').fill('4')
  await page.getByLabel('白金门店：').fill('6')
  platform.failNext('/agent/feastShareProfitModel/add', 'lose')
  await text(page, '保存').click()
  await text(page, '确认').click()
  await expect(text(page, '编辑分润模板')).toBeVisible()
  await page.getByLabel('返回').last().click()
  await expect(text(page, '两人分')).toBeVisible()

  // With this many others, the new one lies below the screen's edge.
  const templates = shareModels(platform.world)
  for (let id = 1; id <= 15; id += 1) {
    templates.unshift({...templates.at(-1)!, id, shareModelName: `模板${id}`})
  }
  const pickTemplate = async () => {
    await text(page, '重新生成分润').click()
    await expect(text(page, '取消')).toBeInViewport()
    await page.getByRole('dialog').getByText('两人分').click()
  }
  await openRoute(page, 'agentShareProfit')
  await page
    .getByRole('button', {name: /待分润/})
    .first()
    .click()
  await expect(text(page, '未生成分润')).toBeVisible()
  await pickTemplate()
  await text(page, '确认').click()
  await expect(text(page, '待支付')).toBeVisible()
  await expect(text(page, '分润项2')).toBeVisible()

  await text(page, '修改').click()
  await page.getByRole('dialog').getByRole('textbox').fill('x')
  await text(page, '确定').click()
  await expect(text(page, '请输入正确的分润金额')).toBeVisible()
  await page.getByRole('dialog').getByRole('textbox').fill('88.5')
  await text(page, '确定').click()
  await expect(text(page, '￥88.50 元')).toBeVisible()

  await pickTemplate()
  await expect(text(page, '请删除全部分润项')).toBeVisible()
  for (const item of ['删除分润项2', '删除分润项1']) {
    await page.getByLabel(item).click()
    await text(page, '删除').click()
    await expect(page.getByLabel(item)).toBeHidden()
  }
  await expect(text(page, '待分润')).toBeVisible()
})

test('a notice is written, published and read by those whom it is for', async ({
  page,
  platform,
}) => {
  await openManagement(page)
  await text(page, '通知管理').click()
  await page.getByLabel('新增').click()
  await text(page, '保存').click()
  await expect(text(page, '请输入通知标题')).toBeVisible()
  await page.getByLabel('标题：').fill('冬至包饺子')
  await page.getByPlaceholder('通知内容').fill('下午三点\n到服务中心')
  await text(page, '门店').click()
  await text(page, '厨师').click()
  await text(page, '确定').click()

  // The notice is there, though its author hears nothing of it.
  platform.failNext('/agent/notice/add', 'lose')
  await text(page, '保存').click()
  await expect(text(page, '编辑通知')).toBeVisible()
  await text(page, '保存').click()
  await page.getByLabel('返回').last().click()
  await expect(page.getByRole('button', {name: /冬至包饺子/})).toHaveCount(1)

  await page.getByRole('button', {name: /冬至包饺子.*草稿/}).click()
  await text(page, '编辑').click()
  // A colleague publishes it meanwhile: what has been written since stays.
  const content = page.getByPlaceholder('通知内容')
  await content.fill('下午四点')
  const notice = notices(platform.world).find(({title}) => title === '冬至包饺子')!
  notice.noticeStatus = NoticeStatus.published
  await text(page, '保存').click()
  await expect(text(page, '只有草稿可以修改')).toBeVisible()
  await expect(content).toHaveValue('下午四点')
  notice.noticeStatus = NoticeStatus.draft
  await content.fill('下午三点\n到服务中心')
  // Published all the same, it is no longer to be written.
  platform.failNext('/agent/notice/publish', 'lose')
  await text(page, '发布').click()
  await text(page, '发布').click()
  await expect(text(page, '撤回')).toBeVisible()
  await page.getByLabel('返回').last().click()
  await expect(page.getByRole('button', {name: /冬至包饺子.*已发布/})).toBeVisible()

  await openAs(page, platform.world, '商户', 'merchantFeastNotice')
  await expect(text(page, '分润结算安排')).toBeVisible()
  await expect(page.getByText('冬至包饺子')).toBeHidden()
  await openAs(page, platform.world, '厨师', 'cookFeastNotice')
  await page.getByRole('button', {name: /冬至包饺子.*下午三点 到服务中心/}).click()
  await expect(text(page, '通知详情')).toBeVisible()
})
