import type {Locator} from '@playwright/test'
import {expect, holdBack, openRoute, test} from './walk'

test.use({login: '顾客'})
test.beforeEach(({page}) => page.goto('/'))

test('Back, Escape and Tab are about the question, not about the page behind it', async ({
  page,
}) => {
  const cancel = page.getByText('取消', {exact: true})
  await page.getByLabel('分享').first().click()
  await expect(cancel).toBeVisible()
  await page.goBack()
  await expect(cancel).toBeHidden()

  await openRoute(page, 'BanquetReserveOrderList')
  await openRoute(page, 'Setting')
  const question = page.getByText('是否确认退出')
  for (const leave of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await page.getByText('退出登录').click()
    await expect(question).toBeVisible()
    for (let tab = 0; tab < 5; tab += 1) {
      await page.keyboard.press('Tab')
      await expect(page.locator(':focus:not([role=dialog] *)')).toHaveCount(0)
    }
    await leave()
    await expect(question).toBeHidden()
    await expect(page.getByText('退出登录')).toBeVisible()
  }
  await page.goBack()
  await expect(page.getByText('退出登录')).toBeHidden()
  await expect(page.getByText('草稿订单')).toBeVisible()
})

test('the second tap of a double tap hits no new window or screen, nor what was below', async ({
  page,
}) => {
  // Within the page: between a busy machine's taps there would be too much time.
  const tapTwice = async (target: Locator) => {
    const {x, y, width, height} = (await target.boundingBox())!
    await page.evaluate(
      async ([left, top]) => {
        const tap = () => (document.elementFromPoint(left!, top!) as HTMLElement).click()
        tap()
        await new Promise(resolve => setTimeout(resolve, 100))
        tap()
      },
      [x + width / 2, y + height / 2],
    )
  }
  await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
  await tapTwice(page.getByLabel('分享').first())
  const cancel = page.getByText('取消', {exact: true})
  await cancel.click({trial: true})
  await expect(cancel).toBeVisible()

  await tapTwice(page.getByRole('tab', {name: '我的'}))
  await expect(cancel).toBeHidden()
  await expect(page.getByRole('tab', {name: '首页'})).toHaveAttribute('aria-selected', 'true')

  await openRoute(page, 'BanquetReserveOrderList')
  await openRoute(page, 'Setting')
  await expect(page.getByText('退出登录')).toBeVisible()
  await page.getByLabel('返回').last().click({trial: true})
  await tapTwice(page.getByLabel('返回').last())
  await expect(page.getByText('退出登录')).toBeHidden()
  await expect(page.getByText('草稿订单')).toBeVisible()
})

test('a window of a tab lies over the tab bar, too', async ({page}) => {
  const tab = (name: string) => page.getByRole('tab', {name})
  await tab('宴席').click()
  await page.getByRole('button', {name: '添加清蒸鲈鱼'}).click()
  await page.getByText('确定', {exact: true}).click({trial: true})
  await tab('我的').click({force: true})
  await expect(page.getByText('编辑数量')).toBeHidden()
  await expect(tab('宴席')).toHaveAttribute('aria-selected', 'true')
})

test.describe('a cook', () => {
  test.use({login: '厨师'})

  test('may tap a little beside small buttons', async ({page}) => {
    const tapAbove = async (target: Locator) => {
      await target.click({trial: true})
      const {x, y, width} = (await target.boundingBox())!
      await page.touchscreen.tap(x + width / 2, y - 5)
    }
    await openRoute(page, 'WorkbenchTab')
    await tapAbove(page.getByLabel('切换角色'))
    await page.getByRole('menuitem', {name: '厨师'}).click()

    await openRoute(page, 'CookFeastServeOrderDetail', {type: 'add'})
    const count = page.getByLabel('数量').first()
    const before = Number(await count.inputValue())
    await tapAbove(page.getByLabel('增加').first())
    await expect(count).toHaveValue(String(before + 1))
    await tapAbove(page.getByText('选择', {exact: true}).first())
    await expect(page.getByRole('dialog')).toBeVisible()
  })
})

test.describe('while something is being sent', () => {
  test.use({login: '厨师'})

  test('the app takes neither taps nor typing nor Back', async ({page, platform}) => {
    await openRoute(page, 'ChefIntro')
    const intro = page.getByPlaceholder('编辑个签，展示我的丰富人生。')
    await intro.fill('专做老人寿宴')
    const {x, y} = (await intro.boundingBox())!
    const answer = await holdBack(page, '/cooker/saveProfile')
    platform.failNext('/cooker/saveProfile', 'refuse')
    const sent = page.waitForRequest('**/cooker/saveProfile*')
    await page.getByText('保存', {exact: true}).click()
    await sent
    // Fingers and keyboards don't wait for a better moment as a walk's presses do.
    await page.touchscreen.tap(x + 9, y + 9)
    await page.keyboard.press('Tab')
    await page.keyboard.type('1234')
    await page.goBack()
    answer()
    await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
    await expect(intro).toHaveValue('专做老人寿宴')
  })
})
