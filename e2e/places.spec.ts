import {posts} from '@/server/posts/records'
import {button, draw, expect, field, formsTo, openRoute, test, text} from './walk'

test.use({login: '顾客'})

test('the service place moves to a place around the middle of the map', async ({page}) => {
  await page.goto('/')
  await page.getByText('筵络通服务中心').first().click()
  await page.getByText('定位到当前位置').click()
  const nearest = page.getByRole('button', {name: /衡南县云集街道/}).first()
  await expect(nearest).toContainText('筵络通服务中心')

  // Drawn to the lower left, the map shows what lies north-east of the old place.
  await draw(page, [310, 110], [20, 260])
  await expect(nearest).toContainText('云集中心市场')

  const feeds = formsTo(page, '/home/index/v2')
  await nearest.click()
  await expect(page.getByText('云集中心市场').first()).toBeVisible()
  await expect.poll(() => feeds).toHaveLength(1)
  expect(feeds[0]).toMatchObject({latitude: '26.8898', longitude: '112.6197'})
})

test('an address is added, edited and deleted', async ({page, platform}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByText('收货地址', {exact: true}).click()
  await page.getByText('新增地址').click()
  await button(page, '确定').click()
  await expect(page.getByText('请完善地址信息')).toBeVisible()

  await page.getByText('点击选择').click()
  await page.getByRole('button', {name: /清泉大酒店/}).click()
  await page.getByLabel('联系人').fill('王小明')
  await page.getByLabel('电话').fill('13900001111')
  await button(page, '确定').click()
  await expect(page.getByText('请完善表单信息')).toBeVisible()

  await page.getByLabel('门牌号').fill('大堂')
  await button(page, '公司').click()
  platform.failNext('/addr/add', 'refuse')
  await button(page, '确定').click()
  await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
  const added = formsTo(page, '/addr/add')
  await button(page, '确定').click()
  const row = page.getByRole('button', {name: /王小明 13900001111/})
  await expect(row).toContainText('公司清泉大酒店')
  expect(added[0]).toMatchObject({
    id: '',
    tagId: '1',
    poi: '清泉大酒店',
    locationName: '衡南县',
    cityName: '衡阳市',
  })

  await row.click()
  await button(page, '公司').click()
  await page.getByLabel('联系人').fill('王大明')
  await button(page, '确定').click()
  const edited = page.getByRole('button', {name: '王大明 13900001111 清泉大酒店'})
  await expect(edited).toBeVisible()

  await edited.click()
  platform.failNext('/addr/delete', 'lose')
  await button(page, '删除地址').click()
  await button(page, '确认').click()
  await expect(edited).toBeHidden()
  await expect(page.getByRole('button', {name: /^周秀兰/})).toHaveCount(2)
})

test('a move counts at once, with nobody to name the place and no network', async ({
  page,
  platform,
}) => {
  await page.goto('/')
  await expect(page.getByText('云集惠民超市')).toBeVisible()
  await openRoute(page, 'Banquet')
  await expect(page.getByText('服务点：云集惠民超市')).toBeVisible()
  await button(page, '预购清单').waitFor()

  await page.route('**/map/reverse_geocoding/**', route => route.abort())
  platform.failNext('/home/index/v2', 'drop')
  const catalogues = formsTo(page, '/feast/productList/v2')
  await openRoute(page, 'SearchLocation', {type: 'ShowMapView'})
  await page.getByPlaceholder('选择城市、小区、写字楼、学校').fill('蒸湘')
  await page
    .getByRole('button', {name: /蒸湘区/})
    .first()
    .click()
  await expect(page.getByText('加载失败，点击重试')).toBeVisible()
  await expect.poll(() => catalogues).toMatchObject([{districtName: '蒸湘区'}])

  await page.getByRole('tab', {name: '宴席'}).click()
  await expect(page.getByText('服务点：云集惠民超市')).toBeHidden()
})

test.describe('a lost first load is offered again', () => {
  const cases = [
    ['Address', '/addr/list', '周秀兰'],
    ['SelectLocation', '/addr/list', '周秀兰'],
    ['SettlementAddr', '/addr/listAddrByDistanceType/v2', '周秀兰'],
    ['CustPublishDetail', '/publishInfo/getInfoDetail', '服务介绍'],
    ['CustPublishAdd', '/publishInfo/getInfoDetail', '身份证号：'],
  ] as const
  for (const [route, path, content] of cases) {
    test(route, async ({page, platform}) => {
      await page.goto('/')
      await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
      platform.failNext(path, 'drop')
      await openRoute(page, route, {type: 'edit', id: posts(platform.world)[0].id})
      await page.getByText('加载失败，点击重试').click()
      await expect(page.getByText(content).last()).toBeVisible()
    })
  }
})

test('two screens that close at once are one step for the browser, too', async ({page}) => {
  await page.goto('/')
  await openRoute(page, 'Address', {})
  await page.getByText('新增地址').click()
  await page.getByText('点击选择').click()
  await page.getByText('选择城市、小区、写字楼、学校').click()
  await page.getByPlaceholder('选择城市、小区、写字楼、学校').fill('酒店')
  await page.getByRole('button', {name: /清泉大酒店/}).click()
  await expect(page.getByText('门牌号')).toBeVisible()
  await expect(page).toHaveURL('/?2')
  await page.goBack()
  await expect(page.getByRole('button', {name: /^周秀兰/})).toHaveCount(2)
})

test('who looks for another place meanwhile gets that one, and keeps what he has written', async ({
  page,
}) => {
  await page.goto('/')
  await openRoute(page, 'Address', {})
  await page.getByText('新增地址').click()
  await page.getByLabel('联系人').fill('王小明')
  await page.getByText('点击选择').click()
  let nameFirst = () => {}
  const isDue = new Promise<void>(resolve => (nameFirst = resolve))
  await page.route('**/map/reverse_geocoding/**', async route => {
    await isDue
    await route.continue()
  })
  const first = page.waitForResponse(/reverse_geocoding/)
  await page.getByRole('button', {name: /云集中心小学/}).click()
  await page.getByText('选择城市、小区、写字楼、学校').click()
  await page.getByPlaceholder('选择城市、小区、写字楼、学校').fill('酒店')
  const other = page.getByRole('button', {name: /清泉大酒店/}).last()
  await other.waitFor()
  nameFirst()
  await (await first).finished()
  // The app has to hear of it, too.
  await page.waitForTimeout(200)
  // Where the map provider names nothing, the names of the search count.
  await page.route('**/map/reverse_geocoding/**', route => route.fulfill({json: {status: 1}}))
  await other.click()
  await expect(field(page, '联系人')).toHaveValue('王小明')
  await expect(text(page, '清泉大酒店')).toBeVisible()
  const added = formsTo(page, '/addr/add')
  await field(page, '电话').fill('13900001111')
  await field(page, '门牌号').fill('大堂')
  await button(page, '确定').click()
  await expect.poll(() => added).toMatchObject([{locationName: '衡南县', districtName: '衡南县'}])
})

test('a late answer to an older keyword never replaces a newer one', async ({page}) => {
  let answerOlder = () => {}
  const isDue = new Promise<void>(resolve => (answerOlder = resolve))
  await page.route('**/qqmap/search?*', async route => {
    if (new URL(route.request().url()).searchParams.get('keyword') === '学') await isDue
    await route.continue()
  })
  await page.goto('/')
  await expect(page.getByText('八大碗喜宴套餐')).toBeVisible()
  await openRoute(page, 'SearchLocation', {type: 'ShowMapView'})
  const box = page.getByPlaceholder('选择城市、小区、写字楼、学校')
  await box.fill('学')
  await box.fill('酒店')
  await expect(page.getByText('清泉大酒店')).toBeVisible()

  const older = page.waitForResponse(/qqmap/)
  answerOlder()
  await (await older).finished()
  await expect(page.getByText('云集中心小学')).toBeHidden()

  // The search answers in other coordinates than the app's own.
  const feeds = formsTo(page, '/home/index/v2')
  await page.getByText('清泉大酒店').click()
  await expect.poll(() => feeds).toHaveLength(1)
  expect(Number(feeds[0].latitude)).toBeCloseTo(26.8876, 4)
  expect(Number(feeds[0].longitude)).toBeCloseTo(112.6171, 4)
})

test('a checkout gets only an address that is delivered to', async ({page}) => {
  await page.goto('/')
  await openRoute(page, 'SettlementAddr', {})
  await expect(page.getByText('销售区域：衡南县')).toBeVisible()
  await page
    .getByRole('button', {name: /洪桥中学/})
    .first()
    .click()
  await expect(page.getByText('该地址超出配送范围')).toBeVisible()
  await page
    .getByRole('button', {name: /清泉花园/})
    .first()
    .click()
  await expect(page.getByText('销售区域：衡南县')).toBeHidden()
})
