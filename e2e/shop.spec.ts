import type {Page} from '@playwright/test'
import {ProductStatus} from '@/core/codes'
import {feastCart} from '@/server/carts/records'
import {button, expect, handedTo, loseTrace, openRoute, press, test} from './walk'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}
const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true})

test.describe('a customer', () => {
  test.use({login: '顾客'})

  test('finds goods by category and by name', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'Banquet', {type: 2, categoryId: 7})
    await expect(tab(page, '白酒饮料')).toHaveAttribute('aria-selected', 'true')
    await expect(button(page, '老窖米酒')).toBeVisible()

    const box = page.getByPlaceholder('搜索商品').filter(visible)
    await box.fill('鱼')
    await expect(button(page, '老窖米酒')).toBeVisible()
    await button(page, '搜索').click()
    await expect(tab(page, '全部')).toHaveAttribute('aria-selected', 'true')
    await expect(button(page, '剁椒鱼头')).toHaveCount(2)
    await expect(button(page, '老窖米酒')).toHaveCount(0)

    await tab(page, '点心水果').click()
    await expect(box).toHaveValue('')
    await expect(button(page, '冰糖橙')).toBeVisible()

    // Coming back from another screen keeps what the user has chosen since.
    await button(page, '订购说明').click()
    await expect(page.getByText('宴席请至少提前三天下单')).toBeVisible()
    await button(page, '返回').click()
    await expect(tab(page, '点心水果')).toHaveAttribute('aria-selected', 'true')
  })

  test('puts a product and a combo into the cart', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'Banquet')
    await button(page, '清蒸鲈鱼').click()
    await expect(page.getByText('￥32.8', {exact: true})).toBeVisible()
    await page.getByLabel('数量').filter(visible).fill('2.5')
    await button(page, '加入预购清单').click()
    await expect(page.getByText('成功加入购物车')).toBeVisible()

    await openRoute(page, 'ComboList')
    await page.getByText('满月酒小宴套餐').filter(visible).click()
    await expect(page.getByText('合计：￥171.00')).toBeVisible()
    await button(page, '加入预购清单').click()
    await expect(page.getByText('商品已成功加入预购清单')).toBeVisible()

    await button(page, '首页').click()
    await tab(page, '宴席').click()
    await expect(page.getByText('￥240', {exact: true}).filter(visible)).toBeVisible()
  })

  test('on a poor line no product gets lost and the cart loads again', async ({page, platform}) => {
    await page.goto('/')
    await openRoute(page, 'Banquet')
    platform.failNext('/feast/addFeastCart', 'delay')
    for (const name of ['红烧草鱼块', '清蒸鲈鱼']) {
      await button(page, `添加${name}`).click()
      await button(page, '确定').click()
    }
    platform.failNext('/feast/getFeastCartList/v2', 'drop')
    await expect
      .poll(() => feastCart(platform.world).map(({product}) => product.name))
      .toEqual(['红烧草鱼块', '清蒸鲈鱼'])
    await button(page, '预购清单').click()
    await page.getByText('加载失败，点击重试').filter(visible).click()
    await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeVisible()

    // What is no longer sold can't be ordered, and leaves the cart.
    feastCart(platform.world)[0].product.productStatus = ProductStatus.offShelf
    await page.getByRole('checkbox', {name: '全选'}).click()
    await press(page, '去结算(2)')
    await expect(page.getByText('购物车商品不存在')).toBeVisible()
    await press(page, '返回')
    await expect(button(page, '去结算(1)')).toBeVisible()
  })

  test('comes back from a product to the search, and finds the box by the box', async ({page}) => {
    await page.goto('/')
    await openRoute(page, 'Banquet', {type: 2, categoryId: 7})
    await page.getByPlaceholder('搜索商品').filter(visible).fill('鱼头')
    await button(page, '搜索').click()
    await button(page, '剁椒鱼头').last().click()
    await expect(page.getByText('￥260', {exact: true})).toBeVisible()
    await expect(page.getByText('箱（6份）', {exact: true}).filter(visible)).toBeVisible()
    await button(page, '返回').click()
    await expect(button(page, '剁椒鱼头')).toHaveCount(2)
    await expect(button(page, '老窖米酒')).toHaveCount(0)

    // What another screen asks for may have been typed already, but not searched for.
    await page.getByPlaceholder('搜索商品').filter(visible).fill('鲈鱼')
    await openRoute(page, 'Banquet', {type: 1, keyword: '鲈鱼'})
    await expect(button(page, '剁椒鱼头')).toHaveCount(0)
  })

  test('sees the true cart after a bad line', async ({page, platform}) => {
    // Who is signed in stays so, though the server has no time to say it when the app starts.
    platform.failNext('/auth/checkLoginStatus', 'refuse')
    await page.goto('/')
    await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
    platform.failNext('/feast/sumFeastCart/v2', 'drop')
    await openRoute(page, 'Banquet')
    await expect(page.getByText('加载失败，点击重试').filter(visible)).toBeVisible()
    await button(page, '添加清蒸鲈鱼').click()
    await button(page, '确定').click()
    await button(page, '预购清单').click()
    await expect(page.getByRole('checkbox', {name: '清蒸鲈鱼'})).toBeVisible()
    await button(page, '返回').click()
    await expect(page.getByText('￥32.8', {exact: true}).filter(visible)).toBeVisible()

    // The answer gets lost: what the server has added shows all the same.
    platform.failNext('/feast/addFeastCart', 'lose')
    await button(page, '添加清蒸鲈鱼').click()
    await button(page, '确定').click()
    await expect(page.getByText('￥65.6', {exact: true}).filter(visible)).toBeVisible()

    // Nor does anybody know at first: who wants to add them again hears that they are there.
    await loseTrace(
      page,
      platform.failNext,
      '/feast/addFeastCart',
      '/feast/getFeastCartList/v2',
      '添加清蒸鲈鱼',
      '确定',
    )
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await press(page, '关闭', '添加清蒸鲈鱼')
    await expect(page.getByText('上次提交的内容已经收到，请核对。')).toBeVisible()
    await press(page, '确定', '关闭')
    await expect(page.getByText('￥98.4', {exact: true}).filter(visible)).toBeVisible()

    // A quantity that is still on its way shows when the cart is opened again.
    const count = page.getByLabel('数量').filter(visible)
    await button(page, '预购清单').click()
    platform.failNext('/feast/modifyFeastCart', 'delay')
    await button(page, '增加').click()
    await button(page, '返回').click()
    await button(page, '预购清单').click()
    await expect(count).toHaveValue('4')
  })

  test('shares the shop with the banner that its keyword stands for', async ({page}) => {
    await page.goto('/')
    await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
    await tab(page, '宴席').click()
    await page.getByPlaceholder('搜索商品').filter(visible).fill('扣肉')
    await button(page, '分享').click()
    await page.getByText('分享给微信好友').click()
    await expect
      .poll(async () => (await handedTo(page, 'WeChat')).at(-1)?.argument)
      .toMatchObject({path: 'pages/home/index?bannerId=902'})
  })
})

test('a guest is sent to the login and has added nothing', async ({page, platform}) => {
  await page.addInitScript(() => localStorage.setItem('agreeUserLicenseV6100', 'agree'))
  await page.goto('/')
  await openRoute(page, 'ComboDetail', {id: 2001})
  await expect(page.getByText('合计：￥250.30')).toBeVisible()
  await button(page, '加入预购清单').click()
  await expect(page.getByText('手机验证码登录')).toBeVisible()
  expect(feastCart(platform.world)).toHaveLength(0)
})
