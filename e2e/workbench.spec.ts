import type {Page} from '@playwright/test'
import {leads} from '@/server/leads/records'
import {
  button,
  closeTop,
  expect,
  handedTo,
  loseTrace,
  openRoute,
  pickPhoto,
  press,
  signIn,
  test,
} from './walk'

const openWorkbench = (page: Page) => page.getByRole('tab', {name: '工作台'}).click()

test('who is not signed in is asked once, and led to the login', async ({page, platform}) => {
  await signIn(page, platform.world)
  await page.goto('/')
  await openWorkbench(page)
  await expect(page.getByText('查看工作台需登录')).toBeVisible()
  await expect(page.getByRole('tab', {name: '首页'})).toHaveAttribute('aria-selected', 'true')
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText('查看工作台需登录')).toBeHidden()
  await expect(page.getByPlaceholder('请输入手机号码')).toBeVisible()
})

test.describe('somebody with several roles', () => {
  test.use({login: '多重身份'})

  test('begins as a supplier, switches, and finds each role’s tools', async ({page}) => {
    await page.goto('/')
    await openWorkbench(page)
    // The supplier's statistics lie over the workbench.
    await closeTop(page)
    await expect(page.getByText('回雁酒业')).toBeVisible()
    await page.getByLabel('商品管理').click()
    await page.getByLabel('返回').last().click()
    await page.getByLabel('工作规划').click()

    const change = async (role: string) => {
      await page.getByLabel('切换角色').click()
      await page.getByRole('menuitem', {name: role}).click()
    }
    await change('配送中心')
    await expect(page.getByText('总经理 - 谭明辉')).toBeVisible()
    await page.getByLabel('仓库库存').click()
    await page.getByLabel('门店拜访').click()
    await page.getByLabel('宴席订单').click()
    await expect(page.getByText('订单管理')).toBeVisible()
    await page.getByLabel('返回').last().click()

    await change('服务站点')
    await closeTop(page)
    await page.getByLabel('会员营销').click()
    await expect(page.getByText('功能开发中， 请稍后再试')).toBeVisible()

    const handed = await handedTo(page, 'RNOldappInterface')
    expect(handed.map(({operation}) => operation)).toEqual([
      ...['factorySave', 'saveSession', 'ywy_gzgh'],
      ...['agentSave', 'saveSession', 'openUrl', 'ywy_vist'],
      ...['merchantSave', 'saveSession'],
    ])
    expect(handed[5].argument).toEqual({
      url: expect.stringMatching(/\/partner\/agent\/stock\.html\?type=2$/),
    })
    expect(handed[6].argument).toEqual({userLevel: 1})
  })

  test('comes in after a bad start, and gives a role up, though the answer is lost', async ({
    page,
    platform,
  }) => {
    const ask = '/auth/checkLoginStatus'
    platform.failNext(ask, 'refuse')
    const isRefused = page.waitForResponse(`**/api${ask}*`)
    await page.goto('/')
    await (await isRefused).finished()
    platform.failNext(ask, 'drop')
    await openWorkbench(page)
    await page.getByText('加载失败，点击重试').click()
    await closeTop(page)
    platform.failNext('/workbench/applyCancellation', 'lose')
    await page.getByText('申请注销').click()
    await expect(page.getByText(/即将注销供应商角色/)).toBeVisible()
    await page.getByText('确定注销').click()
    await page.getByLabel('切换角色').click()
    await expect(page.getByRole('menuitem', {name: '服务站点'})).toBeVisible()
    await expect(page.getByRole('menuitem', {name: '供应端'})).toBeHidden()
  })
})

/** What a new partner of each kind writes beside what all of them do. */
const kinds = [
  {
    check: 'CheckMerchantExist',
    names: {店铺名称: '桂花村小卖部', 联系电话: '8551001'},
    role: '服务站点',
  },
  {
    check: 'CheckAgentExist',
    names: {代理商名称: '祁东县服务中心', 负责人姓名: '周大姐', 公司座机: '8551002'},
    role: '配送中心',
  },
  {
    check: 'CheckFactoryExist',
    names: {
      厂商名称: '桂花村豆腐坊',
      法人代表: '周大姐',
      公司座机: '8551003',
      主营业务: '豆腐、豆干',
      企业负责人: '周大姐',
    },
    role: '供应端',
  },
]

test.describe('a customer', () => {
  test.use({login: '顾客'})

  test('applies, is approved by the platform, and is a partner of each kind', async ({page}) => {
    test.slow()
    const upload = async (slot: string) => {
      await page.getByLabel(slot, {exact: true}).click()
      await pickPhoto(page, 'store/1.jpg')
      await expect(page.getByLabel(slot, {exact: true}).locator('img')).toBeVisible()
    }

    await page.goto('/')
    await openWorkbench(page)
    await expect(page.getByLabel('供应商入驻')).toBeVisible()
    for (const {check, names, role} of kinds) {
      // The banners that lead there are for those who are no partners yet.
      await openRoute(page, check)
      await page.getByPlaceholder('请输入11位手机号码').fill('13911110000')
      await page.getByText('校验', {exact: true}).click()
      await page.getByText('提交', {exact: true}).click()
      await expect(page.getByText(/^请输入(店铺|代理商|供应商)名称$/)).toBeVisible()

      await page.getByText('点击选择').click()
      await page.getByRole('button', {name: /筵络通服务中心 ?衡南县/}).click()
      for (const [label, text] of Object.entries(names)) await page.getByLabel(label).fill(text)
      const choice = page.getByText('请选择', {exact: true}).first()
      while (await choice.isVisible()) {
        await choice.click()
        await page.getByText('确定', {exact: true}).click()
      }
      await page.getByLabel('证件号码').fill('43042219800101001X')
      await upload(role === '供应端' ? '供应商拍摄' : '门店拍摄')
      await upload('营业执照')
      await page.getByText('获取验证码').click()
      await expect(page.getByText(/S后重新获取/)).toBeVisible()
      await page.getByLabel('验证码').fill('123456')
      await page.getByText('提交', {exact: true}).click()
      await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()

      await page.goto('/desk')
      await page
        .getByRole('listitem')
        .filter({hasText: '13911110000'})
        .getByText('通过', {exact: true})
        .click()
      await page.goto('/')
    }
    await openWorkbench(page)
    await closeTop(page)
    await expect(page.getByText('桂花村豆腐坊')).toBeVisible()
    await page.getByLabel('切换角色').click()
    await expect(page.getByRole('menuitem')).toHaveText(kinds.map(({role}) => role).toReversed())
  })
})

test.describe('a member', () => {
  test.use({login: '会员'})

  test('tells of a banquet once, though the line breaks down', async ({page, platform}) => {
    const {world, failNext} = platform
    const known = leads(world).length
    await page.goto('/')
    await openRoute(page, 'FeastInfo')
    await page.getByLabel('主家姓名').fill('王大喜')
    await page.getByLabel('主家电话').fill('13911110000')
    await page.getByText('点击选择').click()
    await button(page, /筵络通服务中心 ?衡南县/).click()
    await page.getByText('选择宴席举办日期').click()
    await press(page, '确定')
    await loseTrace(page, failNext, '/feastInfo/add', '/feastInfo/getMyInfoPage', '提交')
    await expect(page.getByText('网络错误')).toBeVisible()
    await press(page, '提交')
    await expect(page.getByText(/谢谢您提供的情报信息/)).toBeVisible()
    expect(leads(world)).toHaveLength(known + 1)
  })
})
