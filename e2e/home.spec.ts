import type {Page} from '@playwright/test'
import {cookbooks} from '@/server/recipes/records'
import {expect, handedTo, test} from './walk'

const refused = {location: {state: 'denied', answer: 'denied'}} as const

/** The server's and the map provider's operations, in the order in which the page calls them. */
function listenTo(page: Page) {
  const calls: string[] = []
  page.on('request', request => {
    const path = new URL(request.url()).pathname
    if (/^\/(api|map)\//.test(path)) calls.push(path)
  })
  return calls
}

const feedOf = (calls: string[]) => calls.filter(path => path === '/api/home/index/v2').length

/** Pulls the feed down as far as a refresh needs. */
async function pull(page: Page) {
  const touch = await page.context().newCDPSession(page)
  const at = (y: number) => [{x: 180, y}]
  await touch.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: at(300)})
  for (let y = 320; y <= 480; y += 20) {
    await touch.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: at(y)})
  }
  await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

test('the first start: consent, position, feed', async ({page}) => {
  const calls = listenTo(page)
  await page.goto('/')
  await expect(page.getByText('感谢您下载筵络通')).toBeVisible()
  expect(calls).toEqual([])
  expect(await handedTo(page, 'WeChat')).toEqual([])

  await page.getByRole('button', {name: '同意', exact: true}).click()
  await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
  await expect(page.getByText('云集惠民超市')).toBeVisible()
  await expect(page.getByText('去设置')).toBeHidden()
  expect(calls.slice(0, 3)).toEqual([
    '/map/place/v2/search',
    '/map/reverse_geocoding/v3/',
    '/api/home/index/v2',
  ])
  const [registration] = await handedTo(page, 'WeChat')
  expect(registration).toMatchObject({operation: 'register'})
})

test.describe('with consent', () => {
  test.use({login: '顾客'})

  test('icons show although their font was lost at first', async ({page}) => {
    await page.route('**/*.ttf', route => route.abort(), {times: 1})
    await page.goto('/')
    await expect(page.getByLabel('分享')).toHaveText(/./)
  })

  test('the feed leads to the friends, the goods and the store', async ({page}) => {
    await page.goto('/')
    // What stands at the top comes first: after a scroll it glides on for a moment.
    await page.getByLabel('分享').click()
    await page.getByText('微信好友', {exact: true}).click()
    await expect
      .poll(async () => (await handedTo(page, 'WeChat')).at(-1)?.argument)
      .toMatchObject({path: 'pages/home/index'})

    const [request] = await Promise.all([
      page.waitForRequest('**/feast/productList/v2?*'),
      page.getByRole('button', {name: '血鸭', exact: true}).click(),
    ])
    expect(new URLSearchParams(request.postData()!).get('productName')).toBe('血鸭')

    await page.getByRole('tab', {name: '首页'}).click()
    await page.getByText('一 键 拨 打').click()
    await page.getByText('导航', {exact: true}).click()
    await page.getByText('打开百度地图').click()
    await expect
      .poll(() => handedTo(page, 'system'))
      .toMatchObject([
        {operation: 'dial', argument: '07348550610'},
        {argument: expect.stringMatching(/^baidumap:\/\/map\/navi\?location=26.8871,112.6226&/)},
      ])
  })

  test('a lost feed can be asked for again, also by a pull', async ({page, platform}) => {
    platform.failNext('/home/index/v2', 'drop')
    await page.goto('/')
    await page.getByText('加载失败，点击重试').click()
    await expect(page.getByText('梅菜扣肉', {exact: true})).toBeVisible()
    cookbooks(platform.world)[0].bookName = '腊味合蒸'
    platform.failNext('/home/index/v2', 'drop')
    await pull(page)
    await expect(page.getByText('❌网络错误')).toBeVisible()
    await expect(page.getByText('梅菜扣肉', {exact: true})).toBeVisible()
    await pull(page)
    await expect(page.getByText('腊味合蒸')).toBeVisible()
    await expect(page.getByLabel('正在刷新')).toBeHidden()
  })

  test('the store of the village is asked for until it is known', async ({page, platform}) => {
    platform.failNext('/merchant/getNearestVipMerchant', 'drop')
    await page.goto('/')
    await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
    await expect(page.getByText('云集惠民超市')).toBeVisible()
  })

  test.describe('on an iPhone that may not be located', () => {
    test.use({phone: {permissions: refused}})

    test('the default place shows until the user allows it', async ({page}) => {
      const calls = listenTo(page)
      await page.goto('/')
      await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
      await expect(page.getByText('您所在的区域暂未开通服务')).toBeHidden()
      expect(calls).not.toContain('/map/place/v2/search')

      await page.evaluate(() => {
        const {phone} = globalThis as unknown as {phone: {permissions: typeof refused}}
        Object.assign(phone.permissions.location, {answer: 'granted'})
      })
      await page.getByText('去设置').click()
      await expect(page.getByText('去设置')).toBeHidden()
      await expect.poll(() => feedOf(calls)).toBe(2)
    })
  })

  test.describe('on an Android phone that may not be located', () => {
    test.use({phone: {os: 'android', permissions: refused}})

    test('the question is asked once, the default place announced', async ({page}) => {
      await page.goto('/')
      for (const times of [1, 2]) {
        await page.getByText('确定', {exact: true}).click()
        await expect(page.getByText('加盟', {exact: true})).toBeVisible()
        const shown = (await handedTo(page, 'Dialog4RnModule')).filter(
          ({operation}) => operation === 'showPopNotification',
        )
        expect(shown).toHaveLength(times === 1 ? 1 : 0)
        await page.reload()
      }
    })
  })

  test.describe('where nobody serves', () => {
    test.use({phone: {position: {latitude: 28.2352, longitude: 112.9314}}})

    test('the default place takes over, and the user may join in', async ({page}) => {
      const calls = listenTo(page)
      await page.goto('/')
      await expect(page.getByText(/^您所在的区域暂未开通服务.*数据。$/).last()).toBeVisible()
      await page.getByText('确定', {exact: true}).click()
      await expect(page.getByText('筵络通服务中心').first()).toBeVisible()
      await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
      expect(feedOf(calls)).toBe(2)

      await page.getByText('加盟', {exact: true}).click()
      await page.getByRole('button', {name: '加入我们'}).click()
      expect(await handedTo(page, 'system')).toMatchObject([{operation: 'dial'}])
    })
  })
})
