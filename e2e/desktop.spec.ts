import {draw, expect, test} from './walk'

test.use({viewport: {width: 1280, height: 900}, isMobile: false, hasTouch: false, login: '顾客'})

test('in a wide window a mouse drags the framed app without pressing it', async ({page}) => {
  await page.goto('/')
  const app = page.frameLocator('iframe')
  await app.getByText('我的', {exact: true}).click()
  await app.getByText('全部订单').click()
  const order = app.getByRole('button', {name: /￥ 6291/})
  const top = async () => (await order.boundingBox())!.y
  const start = await top()

  await draw(page, [640, 500], [490, 500])
  await draw(page, [640, 500], [640, 460])
  await expect.poll(top).toBe(start - 40)
  await expect(app.getByText('宴席订单详情')).toBeHidden()

  await order.click()
  await expect(app.getByText('宴席订单详情')).toBeVisible()
  await page.evaluate(() => history.back())
  await expect(app.getByText('宴席订单详情')).toBeHidden()
})
