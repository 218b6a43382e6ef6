import type {Page} from '@playwright/test'
import type {Phone} from '@/core/device/phone'
import {button, draw, expect, formsTo, handedTo, pickPhoto, press, test, text} from './walk'

async function openFunction(page: Page, name: string) {
  await page.goto('/')
  await page.getByRole('tab', {name: '工作台'}).click()
  await press(page, name)
}

async function addPhoto(page: Page, slot: number | string, way: '拍照' | '从相册选择') {
  if (typeof slot === 'string') await press(page, slot)
  else await button(page, '上传图片').nth(slot).click()
  const uploaded = page.waitForResponse(/uploadImg/)
  await pickPhoto(page, 'store/1.jpg', way)
  await uploaded
}

const store = '三姐烟酒店'

test.describe('a new store', () => {
  test.use({login: '代理商'})

  test('is signed up, taken on, given to a salesman, upgraded, visited and sold to', async ({
    page,
    callPhone,
  }) => {
    const registered = formsTo(page, '/agent/merchantManage/apply')
    await openFunction(page, '门店管理')
    await press(page, '新门店注册')
    await press(page, '提交')
    await expect(text(page, '请输入店铺名称')).toBeVisible()
    await page.getByLabel('店铺名称').fill(store)
    await text(page, '点击选择').click()
    await press(page, /清泉大酒店/)
    for (const name of ['店铺类型', '服务半径', '证件类型']) {
      await text(page, name).click()
      await press(page, '确定')
    }
    await page.getByLabel('证件号码').fill('92430422MA4L0000XA')
    await page.getByLabel('联系电话').fill('0734-8550000')
    await page.getByLabel('负责人姓名').fill('肖三妹')
    await page.getByLabel('负责人手机').fill('1397340000')
    await addPhoto(page, '门店拍摄', '从相册选择')
    await addPhoto(page, '营业执照', '拍照')
    await press(page, '提交')
    await expect(text(page, '手机号格式错误')).toBeVisible()
    await page.getByLabel('负责人手机').fill('13973400001')
    await button(page, '提交').dblclick()
    await press(page, '确定')
    expect(registered).toEqual([
      {
        merchantName: store,
        poi: '清泉大酒店',
        latitude: expect.any(String),
        longitude: expect.any(String),
        addr: expect.any(String),
        locationName: '衡南县',
        cityName: '衡阳市',
        districtName: '衡南县',
        address: expect.stringContaining('清泉路12号'),
        hasSelectLocation: 'true',
        'curMerchantTypeData[0]': '1',
        'curMerchantTypeData[1]': '18',
        merchantType: '18',
        'currServRadius[0]': '1500',
        serviceRadius: '1500',
        'currCertiType[0]': '1',
        certificateType: '1',
        certificateCode: '92430422MA4L0000XA',
        telephone: '0734-8550000',
        legalPersonName: '肖三妹',
        cellphone: '13973400001',
        merchantImg: expect.stringContaining('uploads'),
        hashmerchantImg: 'true',
        businessImg: expect.stringContaining('uploads'),
        hashbusinessImg: 'true',
        merchantId: '',
        legalPerson: '',
        type: '2',
      },
    ])

    await press(page, '门店管理')
    await page.getByPlaceholder('请输入门店名称').fill('三姐')
    await press(page, '搜索')
    await page.getByRole('group').filter({hasText: store}).getByText('非门店客户').click()
    await press(page, '添加客户')
    await press(page, '添加')
    await press(page, '确定')
    await expect(text(page, '暂未分配')).toBeVisible()
    await press(page, '分配业务员')
    await page.getByRole('option', {name: /^何志强/}).click()
    await press(page, '设置')
    await press(page, '分配')
    await press(page, '确定')
    await expect(text(page, '何志强')).toBeVisible()

    await press(page, '申请升级金牌')
    await page.getByPlaceholder('添加申请说明').fill('位置好')
    await press(page, '提交')
    await press(page, '确定')
    await expect(text(page, '待审核')).toBeVisible()
    await press(page, '返回')
    await press(page, '返回')
    await press(page, '门店升降级')
    await text(page, store).click()
    await press(page, '审核通过')
    await press(page, '通过')
    await press(page, '确定')
    await expect(text(page, '审核通过')).toBeVisible()
    await expect(text(page, /级别：金牌/)).toBeVisible()

    const salesman = await callPhone('业务员')
    const visited = salesman.waitForRequest(/vist\/v2/)
    await salesman.addInitScript(() => Object.assign(globalThis, {phone: {position: undefined}}))
    await openFunction(salesman, '客户拜访')
    // A phone takes its time to find itself.
    await salesman.getByPlaceholder('请输入门店名称').fill(store)
    await press(salesman, '搜索')
    await salesman.evaluate(() => {
      const {phone} = globalThis as unknown as {phone: Phone}
      phone.position = {latitude: 26.889, longitude: 112.6185}
    })
    await expect(text(salesman, "你附近'客户'数量共1个")).toBeVisible()
    await press(salesman, /^拜\s+访$/)
    await press(salesman, '开单')
    await expect(text(salesman, '开单失败，请先完成拜访！')).toBeVisible()
    await addPhoto(salesman, 0, '拍照')
    await press(salesman, '完成拜访')
    await expect(text(salesman, '请先上传陈列照片')).toBeVisible()
    await addPhoto(salesman, 1, '拍照')
    await salesman.getByPlaceholder('请输入反馈').fill('货架已摆好')
    await press(salesman, '完成拜访')
    await press(salesman, '确定')
    await expect(text(salesman, '已成拜访')).toBeVisible()
    expect((await visited).postDataJSON()).toMatchObject({
      longitude: '112.61850000',
      adress: '湖南省衡阳市衡南县云集街道云集大道88号',
      vistType: 10,
      imgs: [
        {domain: expect.stringMatching(/\/pictures$/), path: '/uploads/', imgType: 10},
        {path: '/uploads/', imgType: 20},
      ],
    })

    await press(salesman, '开单')
    const [saved, session, opened] = (await handedTo(salesman, 'RNOldappInterface')).slice(-3)
    expect([saved.operation, session.operation]).toEqual(['agentSave', 'saveSession'])
    const {url} = session.argument as {url: string}
    expect(url).toMatch(/merchantName=%E4%B8%89.*&vistItemId=\w+$/)
    expect(opened).toMatchObject({operation: 'openUrl', argument: {url: `${url}&type=2`}})
  })
})

test.describe('on the maps', () => {
  test.use({login: '业务员'})

  /** Draws the map to the left, so that it shows what lies so many pixels to the east. */
  const pull = (page: Page, pixels: number) => draw(page, [340, 600], [340 - pixels, 600])

  test('stores show by rank, and others come once the map has moved 500 metres', async ({page}) => {
    const asked = formsTo(page, '/agent/merchantManage/getMerchantByLntLat')
    await openFunction(page, '门店管理')
    await press(page, '门店地图')
    await expect(button(page, '阿芳副食店')).toBeVisible()
    for (let step = 0; step < 4; step += 1) await press(page, '缩小')
    await expect(text(page, '100米')).toBeVisible()
    await pull(page, 100)
    await page.getByPlaceholder('请输入门店名称').fill('店')
    await press(page, '搜索')
    await expect.poll(() => asked).toHaveLength(2)
    expect(asked[1]).toEqual({
      longitude: '112.6185',
      latitude: '26.889',
      merchantName: '店',
      merchantRank: '',
    })
    await pull(page, 300)
    await expect.poll(() => asked).toHaveLength(3)
    expect(Number(asked[2].longitude)).toBeGreaterThan(112.6235)
    expect(asked[2].merchantName).toBe('店')

    await press(page, '列表模式')
    await expect(page.getByPlaceholder('请输入门店名称')).toHaveValue('')
    await expect(text(page, '云集烟酒行')).toBeVisible()
    await draw(page, [200, 700], [200, 100])
    await draw(page, [200, 700], [200, 100])
    const passed = text(page, '大桥村喜事用品店')
    await passed.click()
    await expect(button(page, '拜访开单')).toBeVisible()
    await press(page, '返回')
    await expect(passed).toBeInViewport()
    await press(page, '返回')
    await expect(text(page, '新门店注册')).toBeVisible()
  })
})
