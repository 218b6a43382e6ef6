import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {expect, handedTo, openRoute, pickPhoto, test} from './walk'

test.use({login: '顾客'})

test('a customer writes a post, the platform approves it and others see it', async ({
  page,
  platform,
}) => {
  const sent: URLSearchParams[] = []
  page.on('request', request => {
    if (/\/publishInfo\/(add|submit)/.test(request.url())) {
      sent.push(new URLSearchParams(request.postData()!))
    }
  })
  await page.goto('/')
  await page.getByText('我的', {exact: true}).click()
  await page.getByText('服务信息', {exact: true}).click()
  await page.getByText('发布信息').click()
  await page.getByText('保存', {exact: true}).click()
  await expect(page.getByText('请先上传图片')).toBeVisible()

  await page.getByLabel('上传图片').click()
  await pickPhoto(page, 'post/tent-1.jpg')
  await expect(page.getByLabel('删除图片')).toBeVisible()

  await page.getByLabel('标题：').fill('新棚出租')
  await page.getByText('请选择分类').click()
  await page.getByText('宴会场地').click()
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText('场地设备-宴会场地')).toBeVisible()
  await page.getByPlaceholder('输入价格').pressSequentially('12.5')
  await page.getByPlaceholder('输入单位').fill('顶')
  await expect(page.getByText('￥ 12.50 / 顶')).toBeVisible()
  await page.getByLabel('描述：').fill('含搭建\n含拆除')
  await page.getByLabel('联系人：').fill('周阿姨')
  await page.getByLabel('联系电话：').fill('13800000001')
  await page.getByText('选择地址').click()
  await page.getByRole('button', {name: /筵络通服务中心 ?衡南县/}).click()
  await page.getByText('保存', {exact: true}).click()
  await expect(page.getByText('保存成功')).toBeVisible()
  await expect(page.getByText('编辑信息')).toBeVisible()

  await page.getByText('提交', {exact: true}).click()
  await expect(page.getByText('提交成功，请稍等审核结果')).toBeVisible()
  await expect(page.getByText('提交', {exact: true})).toBeHidden()
  const [draft, submitted] = sent.map(form => Object.fromEntries(form))
  expect(draft).toMatchObject({price: '12.5', priceEnd: '', unitName: '顶', categoryId: '12'})
  expect(draft).not.toHaveProperty('id')
  expect(submitted).toEqual({...draft, id: expect.stringMatching(/^\w+$/)})

  await page.goto('/desk')
  await page.getByRole('listitem').filter({hasText: '新棚出租'}).getByText('通过').click()

  const {world} = platform
  const other = accountOf(world, samplePhones.厨师)!
  sessions(world).set('walk', other)
  await page.goto('/')
  await expect(page.getByText('推荐服务')).toBeVisible()
  await openRoute(page, 'CustPublish', {type: 'all'})
  await page.getByRole('button', {name: /新棚出租.*￥12.50元\/顶/}).click()
  await expect(page.getByText('含搭建')).toBeVisible()
  await expect(page.getByLabel('操作')).toBeHidden()
  await page.getByText('分享', {exact: true}).click()
  await page.getByText('分享给微信好友').click()
  await expect
    .poll(() => handedTo(page, 'WeChat'))
    .toContainEqual(
      expect.objectContaining({
        operation: 'shareMiniProgram',
        argument: expect.objectContaining({
          path: `pages/custpublish/detail?id=${submitted.id}&recommenderId=${other.id}`,
        }),
      }),
    )
})

test('a customer withdraws a post and deletes it', async ({page, platform}) => {
  await page.goto('/')
  await page.getByText('我的', {exact: true}).click()
  await page.getByText('服务信息', {exact: true}).click()
  const card = page.getByRole('button', {name: /闲置圆桌12张便宜出租/})
  await card.click()
  const act = async (verb: string, confirmation: string) => {
    await page.getByLabel('操作').click()
    await page.getByRole('menuitem', {name: verb}).click()
    await page.getByText(confirmation, {exact: true}).last().click()
  }
  platform.failNext('/publishInfo/revoke', 'refuse')
  await act('撤回编辑', '撤回')
  await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
  await expect(page.getByText('分享', {exact: true})).toBeVisible()

  await act('撤回编辑', '撤回')
  await expect(page.getByText('撤销成功')).toBeVisible()
  await page.getByText('取消', {exact: true}).last().click()
  await expect(page.getByText('分享', {exact: true})).toBeHidden()

  platform.failNext('/publishInfo/del', 'lose')
  await act('删除', '删除')
  await expect(page.getByText('删除成功')).toBeVisible()
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText('服务信息').last()).toBeVisible()
  await expect(card).toBeHidden()
})
