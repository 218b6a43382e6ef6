import type {Page} from '@playwright/test'
import {button, expect, test} from './walk'

test.use({login: '顾客'})

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true})

test('the browser’s Back goes back step by step and leaves only from the first tab', async ({
  page,
}) => {
  await page.goto('about:blank')
  await page.goto('/')
  await page.getByText('输入商品名称').first().click()
  await page.getByText('搜索历史').waitFor()
  await page.getByPlaceholder('请输入商品名称').fill('鱼')
  await button(page, '搜索').click()
  // The search has closed and another tab is shown: still one step.
  await button(page, '剁椒鱼头').first().click()
  await expect(page.getByText('商品详情').first()).toBeVisible()
  await expect(page).toHaveURL('/?2')

  await page.goBack()
  await expect(tab(page, '宴席')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByText('商品详情').first()).toBeHidden()
  await page.goBack()
  await expect(tab(page, '首页')).toHaveAttribute('aria-selected', 'true')
  await expect(page).toHaveURL('/')
  await page.goBack()
  await expect(page).toHaveURL('about:blank')
})

test('a screen that breaks down leaves the way back', async ({page}) => {
  await page.goto('/')
  let isBroken = true
  await page.route('**/feast/productDetail*', async route => {
    if (!isBroken) return route.continue()
    const body = await (await route.fetch()).json()
    await route.fulfill({json: {...body, data: {product: {name: {}}}}})
  })
  await tab(page, '宴席').click()
  await button(page, '清蒸鲈鱼').click()
  await expect(page.getByText('加载失败，点击重试')).toBeVisible()
  isBroken = false
  await page.getByText('加载失败，点击重试').click()
  await expect(button(page, '加入预购清单')).toBeVisible()
  await button(page, '返回').click()
  await expect(tab(page, '宴席')).toBeVisible()
})
