import type {Page} from '@playwright/test'
import {sampleSmsCode} from '@/server/accounts/samples'
import {expect, test, text} from './walk'

async function openWallet(page: Page) {
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await text(page, '我的钱包').click()
}

async function fillCode(page: Page) {
  await text(page, '获取验证码').click()
  await expect(page.getByText('S后重新获取')).toBeVisible()
  await page.getByLabel('短信验证码').fill(sampleSmsCode)
}

/** What the platform does with the withdrawal of that sum, which waits on its desk. */
async function decide(page: Page, sum: string, action: string) {
  const desk = await page.context().newPage()
  await desk.goto('/desk')
  const item = desk.getByRole('listitem').filter({hasText: `${sum} 到`})
  await item.getByRole('button', {name: action}).click()
  await expect(item).toBeHidden()
  await desk.close()
}

test.describe('without a bank card', () => {
  test.use({login: '顾客'})

  test('a card is bound, and money goes out to it', async ({page, platform}) => {
    const sent: URLSearchParams[] = []
    page.on('request', request => {
      if (/updateBankInfo|doFetch/.test(request.url())) {
        sent.push(new URLSearchParams(request.postData()!))
      }
    })
    await openWallet(page)
    await text(page, '提现').click()
    await expect(page.getByText('您还没有绑定银行卡')).toBeVisible()

    await page.getByLabel('开户人姓名').fill('周桂兰')
    await page.getByLabel('开户人账号').fill('6228480000000000019')
    await page.getByLabel('银行支行').fill('衡南支行')
    await text(page, '确定').click()
    await expect(page.getByText('请选择账户类型')).toBeVisible()
    for (const [field, option] of [
      ['账号类型', '公司账户'],
      ['银行地区', '天津市'],
      ['开户行名称', '中国农业银行'],
    ] as const) {
      await text(page, field).click()
      await page.getByText(option, {exact: true}).first().click()
      await text(page, '确定').click()
    }
    await fillCode(page)
    platform.failNext('/account/updateBankInfo', 'refuse')
    await text(page, '确定').click()
    await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
    await text(page, '确定').click()

    await text(page, '提现').click()
    await expect(page.getByText('6228480000000000019')).toBeVisible()
    await fillCode(page)
    await page.getByLabel('提现金额').fill('1286.51')
    await text(page, '提交').click()
    await expect(page.getByText('可提现金额不足')).toBeVisible()
    await page.getByLabel('提现金额').fill('86.5')
    await text(page, '提交').dblclick()
    await expect(text(page, '￥1200')).toBeVisible()

    expect(sent.map(form => Object.fromEntries(form))).toEqual([
      expect.anything(),
      {
        bankAccType: '1',
        bankCode: '3',
        bankAccBank: '中国农业银行',
        bankProvince: '天津市',
        bankCity: '天津市',
        bankBranch: '衡南支行',
        bankAccName: '周桂兰',
        bankAccNo: '6228480000000000019',
        captcha: sampleSmsCode,
      },
      {amount: '1286.51', captcha: sampleSmsCode},
      {amount: '86.5', captcha: sampleSmsCode},
    ])

    await text(page, '账单明细').click()
    await expect(page.getByText('-86.50')).toBeVisible()
    await expect(page.getByText('审核中')).toBeVisible()
    await decide(page, '￥86.50', '打款')
    await page.getByLabel('返回').last().click()
    await text(page, '账单明细').click()
    await expect(page.getByText('-86.50')).toBeVisible()
    await expect(page.getByText('审核中')).toBeHidden()
  })
})

test.describe('with a bank card', () => {
  test.use({login: '厨师'})

  test('what the platform refuses to pay comes back', async ({page, platform}) => {
    await openWallet(page)
    await text(page, '提现').click()
    await fillCode(page)
    await page.getByLabel('提现金额').fill('20')
    platform.failNext('/account/doFetch', 'drop')
    await text(page, '提交').click()
    await expect(page.getByText('❌网络错误')).toBeVisible()
    // This time only the answer gets lost: the money has gone, and the page says so.
    platform.failNext('/account/doFetch', 'lose')
    await text(page, '提交').click()
    await expect(text(page, '￥3400')).toBeVisible()

    await decide(page, '￥20.00', '拒绝')
    await openWallet(page)
    await expect(text(page, '￥3420')).toBeVisible()
    await text(page, '账单明细').click()
    await expect(page.getByText('提现拒绝').first()).toBeVisible()
  })
})
