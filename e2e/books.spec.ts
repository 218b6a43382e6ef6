import type {Page} from '@playwright/test'
import {expect, loseTrace, openRoute, pickPhoto, press, test, text} from './walk'

test.use({login: '代理商'})

/** How many bills the list counts, once they have come. */
async function billsIn(page: Page) {
  const total = page.getByText(/^费用单总数：[1-9]/)
  return Number((await total.textContent())!.match(/\d+/))
}

async function pickWorker(page: Page, row: string, name: string) {
  await text(page, row).click()
  await page.getByRole('option', {name, exact: true}).click()
  await press(page, '选择')
}

async function addEntry(page: Page, category: string, amount: string, note = '') {
  await press(page, '添加费用明细')
  await press(page, '选择')
  await page.getByPlaceholder('类别名称').last().fill(category)
  await press(page, '搜索')
  await text(page, category).click()
  await page.getByPlaceholder('请输入金额').fill(amount)
  await page.getByPlaceholder('备注信息').fill(note)
  await text(page, '添加').dblclick()
}

async function addReceipt(page: Page) {
  await page.getByLabel('上传图片').click()
  await pickPhoto(page, 'receipt/1.jpg')
  await expect(page.getByLabel('查看大图')).toBeVisible()
}

/** The bodies of all bills that go out from now on. */
function watchBills(page: Page) {
  const sent: Record<string, unknown>[] = []
  page.on('request', request => {
    if (/fee\/(save|submitAudit)\?/.test(request.url())) sent.push(request.postDataJSON())
  })
  return sent
}

for (const {name, codes, settler} of [
  {name: '费用单', codes: {billType: 10, feeType: 10}, settler: '廖晓燕'},
  {name: '现金费用单', codes: {billType: 20, feeType: 60}},
]) {
  test(`a ${name} is booked, changed, submitted, audited and counted`, async ({page}) => {
    const sent = watchBills(page)
    await page.goto('/')
    await openRoute(page, 'AgentFinance')
    await text(page, name).click()
    const before = await billsIn(page)

    await text(page, '新增').click()
    await press(page, '保存')
    await expect(text(page, '单据日期不能为空！')).toBeVisible()
    await text(page, '费用日期').click()
    await press(page, '确定')
    await press(page, '保存')
    await expect(text(page, '请选择经手人')).toBeVisible()
    await pickWorker(page, '选择经手人', '何志强')
    if (settler) await pickWorker(page, '选择结算经理', settler)
    await press(page, '保存')
    await expect(text(page, '费用明细不能为为空！')).toBeVisible()
    await page.getByPlaceholder('请输入摘要').fill('送喜宴物资')
    await addReceipt(page)
    await addEntry(page, '培训费', '0.1')
    await addEntry(page, '车辆油费', '120.5元', '加油站')
    await expect(text(page, '120.60')).toBeVisible()
    await page.getByLabel('删除').first().click()
    await text(page, '删除').click()
    await expect(text(page, '费用明细2')).toBeHidden()
    await text(page, '保存').dblclick()
    await expect(text(page, `费用单总数：${before + 1} 单`)).toBeVisible()
    await expect(text(page, '送喜宴物资')).toBeInViewport()
    expect(sent).toEqual([
      {
        id: '',
        empId: 402,
        ...(settler && {agentUserId: 403}),
        billDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
        remark: '送喜宴物资',
        originalImg: expect.stringMatching(/^\["http.*"\]$/),
        amount: 0.1 + 120.5 - 0.1,
        items: [
          {
            feeTypeId: 702,
            feeTypeCode: '6602',
            feeTypeName: '车辆油费',
            feeTypeNote: '送货车和业务用车',
            amount: 120.5,
            note: '加油站',
          },
        ],
        ...codes,
      },
    ])

    // The entries of a category lead to bills of both kinds.
    await openRoute(page, 'AgentFinanceFeeTypeSummary')
    await text(page, '车辆油费').click()
    await text(page, '加油站').click()
    await text(page, '编辑').click()
    await expect(text(page, `编辑${name}`)).toBeVisible()
    await addEntry(page, '过路停车费', '20')
    await press(page, '保存')
    await expect.poll(() => sent[1]).toMatchObject({amount: 140.5, ...codes})
    await expect(text(page, '140.50')).toBeVisible()
    await press(page, '提交审核')
    await expect(text(page, '待审核')).toBeVisible()
    await expect(text(page, '编辑')).toBeHidden()

    await page.goto('/desk')
    const item = page.getByRole('listitem').filter({hasText: '￥140.50'})
    await item.getByRole('button', {name: '通过'}).click()
    await expect(item).toBeHidden()

    await page.goto('/')
    await openRoute(page, 'AgentFinance')
    await text(page, name).click()
    await text(page, '送喜宴物资').click()
    await expect(text(page, '审核通过')).toBeVisible()
    await expect(text(page, '周敏')).toBeVisible()
  })
}

test('a bill is booked once, whatever becomes of the answers', async ({page, platform}) => {
  const sent = watchBills(page)
  await page.goto('/')
  await openRoute(page, 'AgentFinanceFee')
  const before = await billsIn(page)
  await text(page, '新增').click()
  await text(page, '费用日期').click()
  await press(page, '确定')
  await pickWorker(page, '选择经手人', '何志强')
  await addEntry(page, '培训费', '88')

  platform.failNext('/agent/fee/save', 'drop')
  await press(page, '保存')
  await expect(text(page, '❌网络错误')).toBeVisible()

  await loseTrace(page, platform.failNext, '/agent/fee/save', '/agent/fee/getListByPage', '保存')
  await expect(text(page, '❌网络错误')).toBeVisible()
  await addEntry(page, '车辆油费', '12')
  await press(page, '保存')
  await expect(text(page, /之后的修改没有计入/)).toBeVisible()
  // From now on the page is about the stored bill.
  await press(page, '确定', '保存')
  await expect(text(page, `费用单总数：${before + 1} 单`)).toBeVisible()
  await expect(text(page, '100.00')).toBeVisible()
  expect(sent.map(({amount}) => amount)).toEqual([88, 88, 100])
})
