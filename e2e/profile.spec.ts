import type {Page} from '@playwright/test'
import {accountOf} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {feastOrders} from '@/server/feastOrders/records'
import {groupOrders} from '@/server/groupBuys/records'
import {uploads} from '@/server/uploads/records'
import {expect, pickPhoto, test, text} from './walk'

test.use({login: '顾客'})

async function openSetting(page: Page) {
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await expect(text(page, '周阿姨')).toBeVisible()
  await page.getByLabel('设置').click()
}

test('name, picture and WeChat identity change', async ({page, platform}) => {
  await openSetting(page)
  await text(page, '账户安全').click()
  await text(page, '昵称').click()
  await page.getByLabel('昵称').fill('周家大喜')
  await text(page, '确定').click()
  await expect(text(page, '周家大喜')).toBeVisible()

  await text(page, '头像').click()
  await pickPhoto(page, 'people/aunt-2.jpg')
  await expect.poll(() => uploads(platform.world).size).toBe(1)
  const [name] = uploads(platform.world).keys()
  await expect(page.locator(`img[src*="${name}"]`).last()).toBeAttached()
  platform.failNext('/user/updateUserAvastar', 'lose')
  await text(page, '头像').click()
  await pickPhoto(page, 'people/aunt-3.jpg')
  await expect.poll(() => uploads(platform.world).size).toBe(2)
  const newest = [...uploads(platform.world).keys()].at(-1)
  await expect(page.locator(`img[src*="${newest}"]`).last()).toBeAttached()

  await expect(text(page, '未绑定')).toBeVisible()
  await text(page, '微信').click()
  await expect(page.getByText('恭喜您绑定微信登录成功')).toBeVisible()
  await text(page, '确定').click()
  await text(page, '已绑定').click()
  await text(page, '解除绑定').click()
  await expect(text(page, '未绑定')).toBeVisible()
})

test('the account ends only for who types its whole number, and leaves no money behind', async ({
  page,
  platform: {world, failNext},
}) => {
  await openSetting(page)
  await page.getByRole('switch', {name: '定推'}).click()
  await text(page, '账户安全').click()
  await text(page, '注销账号').click()
  await page.getByLabel('手机完整号码').fill(`${samplePhones.顾客} `)
  await text(page, '注销').click()
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible()
  await page.getByLabel('手机完整号码').fill(samplePhones.顾客)
  await text(page, '注销').click()
  await expect(page.getByText('是否确认注销账户？')).toBeVisible()
  await text(page, '注销').click()
  await expect(page.getByText('钱包还有余额，暂时不能注销账户')).toBeVisible()

  accountOf(world, samplePhones.顾客)!.amount = 0
  feastOrders(world).length = 0
  groupOrders(world).length = 0
  await text(page, '注销').click()
  await expect(page.getByText('是否确认注销账户？')).toBeVisible()
  failNext('/user/cancellation', 'lose')
  await text(page, '注销').click()

  await expect(text(page, '退出登录')).toBeHidden()
  await expect(page.getByRole('switch', {name: '定推'})).toBeChecked()
  expect(accountOf(world, samplePhones.顾客)).toBeUndefined()
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('token'))).toBeNull()
})
