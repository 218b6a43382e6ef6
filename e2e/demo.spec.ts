import type {Page} from '@playwright/test'
import type {Phone} from '@/core/device/phone'
import {expect, formsTo, openRoute, test} from './walk'

test.use({login: '顾客'})

const setCamera = (page: Page, answer: 'blocked' | 'granted') =>
  page.evaluate(value => {
    const {phone} = globalThis as unknown as {phone: Phone}
    phone.permissions.camera = {state: 'denied', answer: value}
  }, answer)

test('the scanner opens only for an app that may use the camera, and tells what it reads', async ({
  page,
}) => {
  await page.goto('/')
  await openRoute(page, 'Feast')
  await setCamera(page, 'blocked')
  await page.getByRole('button', {name: '二维码'}).click()
  await page.getByRole('button', {name: '我知道了'}).click()
  await expect(page.getByText('扫描二维码')).toBeHidden()

  await setCamera(page, 'granted')
  await page.getByRole('button', {name: '二维码'}).click()
  await page.getByText('点击画面，模拟扫到一个二维码').click()
  await expect(page.getByText('类型：qr, 条码：https://example.com/banquet')).toBeVisible()
})

test('the draft of the product search fills the cart', async ({page}) => {
  const added = formsTo(page, '/feast/addFeastCart')
  await page.goto('/')
  await openRoute(page, 'SearchResult')
  await page.getByRole('button', {name: /^添加/}).nth(2).click()
  await page.getByRole('button', {name: '增加'}).click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByText('成功加入购物车')).toBeVisible()
  expect(added).toMatchObject([{count: '2'}])
})
