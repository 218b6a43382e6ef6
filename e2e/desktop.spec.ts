import {expect, test} from './walk'

test.use({viewport: {width: 1280, height: 900}, isMobile: false, hasTouch: false, login: '顾客'})

test('in a wide window a mouse drags the framed app without pressing it', async ({page}) => {
  await page.goto('/')
  const app = page.frameLocator('iframe')
  await app.getByText('我的', {exact: true}).click()
  await app.getByText('全部订单').click()
  const order = app.getByRole('button', {name: /￥ 6291/})
  const top = async () => (await order.boundingBox())!.y
  const start = await top()

  const drag = async (x: number, y: number) => {
    await page.mouse.move(640, 500)
    await page.mouse.down()
    await page.mouse.move(640 + x, 500 + y, {steps: 5})
    await page.mouse.up()
  }
  await drag(-150, 0)
  await drag(0, -40)
  await expect.poll(top).toBe(start - 40)
  await expect(app.getByText('宴席订单详情')).toBeHidden()

  await order.click()
  await expect(app.getByText('宴席订单详情')).toBeVisible()
  await page.evaluate(() => history.back())
  await expect(app.getByText('宴席订单详情')).toBeHidden()
})
