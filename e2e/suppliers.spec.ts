import type {Page} from '@playwright/test'
import {addDays, dayText} from '@/core/dates'
import {draw, expect, formsTo, openRoute, press, test} from './walk'

/** Each side with what it calls the other. */
const sides = {
  agent: {
    login: '代理商',
    list: 'agentAgentSupplier',
    partner: '湘江食品厂',
    find: '关联供应商',
    hint: '请输入供应商名称',
    mapped: ['getSupplierList', '云集粮油批发部'],
  },
  factory: {
    login: '供应商',
    list: 'factoryAgentSupplier',
    partner: '衡南县服务中心',
    find: '添加代理商',
    hint: '请输入代理商名称',
    mapped: ['getAgentList', '云集商贸行'],
  },
} as const

type SideName = keyof typeof sides

const openList = async (page: Page, side: SideName) => {
  await page.goto('/')
  await openRoute(page, sides[side].list)
}

async function choose(page: Page, item: string) {
  await press(page, '更多')
  await page.getByRole('menuitem', {name: item}).click()
}

/** Draws the first row aside and presses what lies behind it. */
async function pressBehind(page: Page, row: string, action: string) {
  const {x, y} = (await page.getByText(row, {exact: true}).first().boundingBox())!
  await draw(page, [x + 150, y], [x, y])
  await page.getByRole('button', {name: action}).first().click()
}

async function approveNewest(page: Page, side: SideName) {
  await openList(page, side)
  await choose(page, '申请记录')
  await page.getByText('待审核').first().click()
  await press(page, '审核通过')
  await press(page, '确定')
  await expect(page.getByRole('button', {name: '审核通过'})).toBeHidden()
}

const pairs: [asking: SideName, deciding: SideName][] = [
  ['agent', 'factory'],
  ['factory', 'agent'],
]

for (const [asking, deciding] of pairs) {
  const {login, partner, find, hint} = sides[asking]
  test(`${login} parts from a partner, comes back and gets other terms`, async ({
    callPhone,
    platform,
  }) => {
    const [page, other] = await Promise.all([
      callPhone(login, sides[asking].list),
      callPhone(sides[deciding].login, sides[deciding].list),
    ])
    await pressBehind(page, partner, '解除关系')
    await press(page, '解除')
    await press(page, '确定')
    await expect(page.getByText(partner, {exact: true})).toBeHidden()

    await choose(page, find)
    await page.getByPlaceholder(hint).last().fill(partner)
    await press(page, '搜索')
    await expect(page.getByRole('button', {name: '添加', exact: true})).toHaveCount(1)
    await press(page, '添加')
    await press(page, '提交申请')
    await expect(page.getByText('请选择小区/村')).toBeVisible()
    await page.getByText('点击选择').click()
    await page.getByRole('button', {name: /清泉大酒店/}).click()
    await press(page, '提交申请')
    await expect(page.getByText('请输入结算开始日期')).toBeVisible()
    await page.getByText('结算开始日期').first().click()
    await press(page, '确定')
    platform.failNext(`/${asking}/agentSupplierApply/add`, 'lose')
    const applied = formsTo(page, `/${asking}/agentSupplierApply/add`)
    await page.getByRole('button', {name: '提交申请'}).dblclick()
    await expect(page.getByText('添加成功,等待对方审核')).toBeVisible()
    await press(page, '确定')
    await expect(page.getByPlaceholder(hint).last()).toBeVisible()
    expect(applied).toEqual([
      expect.objectContaining({
        payWay: '10',
        balanceDays: '30',
        balanceStart: dayText(addDays(new Date(), 1)),
        distributionWay: '30',
        poi: '清泉大酒店',
      }),
    ])
    await approveNewest(other, deciding)

    await openList(page, asking)
    await page.getByText(partner, {exact: true}).click()
    await press(page, '修改合约')
    await page.getByLabel('数量').fill('45')
    await press(page, '提交修改')
    await press(page, '确定')
    await approveNewest(other, deciding)
    const phones = [[page, asking] as const, [other, deciding] as const]
    await Promise.all(
      phones.map(async ([phone, side]) => {
        await openList(phone, side)
        const row = new RegExp(`${sides[side].partner}.*45天`, 's')
        await expect(phone.getByRole('button', {name: row})).toBeVisible()
      }),
    )
  })
}

test('partners are found on a map, which the supplier moves to find more', async ({callPhone}) => {
  for (const side of ['agent', 'factory'] as const) {
    const {login, list, find, hint, mapped} = sides[side]
    const [operation, name] = mapped
    const page = await callPhone(login, list)
    const searches = formsTo(page, `/${side}/agentSupplier/${operation}`)
    await choose(page, find)
    await page.getByPlaceholder(hint).last().fill('湘')
    searches.length = 0
    await press(page, '地图')
    await expect(page.getByPlaceholder(hint).last()).toHaveValue('')
    await press(page, name)
    await page.getByText('点击添加').click()
    await expect(page.getByText(name, {exact: true}).last()).toBeVisible()
    await press(page, '返回')
    expect(searches).toHaveLength(1)

    for (let tap = 0; tap < 3; tap += 1) await press(page, '缩小')
    await expect(page.getByText('200米')).toBeVisible()
    await draw(page, [40, 300], [40, 600])
    await expect.poll(() => searches.length).toBe(side === 'factory' ? 2 : 1)
    await press(page, '返回')
    await expect(page.getByRole('button', {name: '更多'})).toBeVisible()
  }
})

test('a warehouse becomes a supplier, is renamed and goes', async ({callPhone}) => {
  const page = await callPhone(sides.agent.login, sides.agent.list)
  await choose(page, '添加宴席仓库')
  await press(page, '添加')
  await expect(page.getByText('请输入仓库名称')).toBeVisible()
  for (const [field, text] of [
    ['名称：', '冻品库'],
    ['电话：', '13800009999'],
    ['联系人：', '贺志军'],
    ['地址：', '物流园5栋'],
  ]) {
    await page.getByLabel(field).fill(text)
  }
  await press(page, '关联仓库')
  await page.getByRole('option', {name: 'CK002-冷链仓-冻品仓库'}).click()
  await press(page, '关联')
  await press(page, '添加')
  await press(page, '确定')
  const row = page.getByRole('button', {name: /冻品库.*CK002-冷链仓-冻品仓库/s})
  await expect(row).toBeInViewport()

  await row.click()
  await press(page, '修改合约')
  await page.getByLabel('名称：').fill('冻品仓')
  await press(page, '修改')
  await press(page, '确定')
  await expect(page.getByText('冻品仓', {exact: true}).last()).toBeVisible()
  await press(page, '返回')
  await page.getByText('冻品仓', {exact: true}).click()
  await press(page, '解除关系')
  await press(page, '解除')
  await press(page, '确定')
  await expect(page.getByText('湘江食品厂')).toBeVisible()
  await expect(page.getByText('冻品仓', {exact: true})).toBeHidden()
})
