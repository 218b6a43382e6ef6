import type {Page} from '@playwright/test'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {cookbooks} from '@/server/recipes/records'
import {expect, handedTo, openRoute, pickPhoto, press, test} from './walk'

test.use({login: '顾客'})

/** Takes a photo from the album for the first place that still wants one. */
async function takePhoto(page: Page, label: string) {
  await page.getByLabel(label).first().click()
  await pickPhoto(page, 'goods/duck-1.jpg')
}

test('a customer becomes a chef and publishes; another one finds, likes, comments and shares', async ({
  page,
  platform: {world, failNext, url},
}) => {
  const cook = accountOf(world, samplePhones.顾客)!
  await page.goto('/')
  await page.getByText('工作台', {exact: true}).click()
  await page.getByLabel('申请成为厨师').click()
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText('请填写姓名')).toBeVisible()
  await page.getByLabel('姓名').fill('周桂英')
  await page.getByText('点击选择').click()
  await page.getByRole('button', {name: /筵络通服务中心 ?衡南县/}).click()
  await page.getByLabel('身份证号').fill('430422197001010028')
  await takePhoto(page, '点击上传身份证照片')
  await takePhoto(page, '点击上传厨师头像')
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText('厨师申请信息')).toBeVisible()
  await expect(page.getByText('430422197001010028')).toBeVisible()
  await page.getByLabel('返回').last().click()
  await expect(page.getByLabel('申请成为厨师')).toBeVisible()

  await page.goto('/desk')
  await page.getByRole('listitem').filter({hasText: '周桂英'}).getByText('通过').click()
  await page.goto('/')
  await openRoute(page, 'CreatCookbook')
  await takePhoto(page, '+ 添加菜谱封面')
  await page.getByPlaceholder('编辑菜谱名称').fill('米酒炖鸭')
  await page.getByPlaceholder('输入食材名称').fill('麻鸭')
  await page.getByPlaceholder('编辑用量多少').fill('1只')
  for (const step of ['斩块', '写错了', '炖一小时']) {
    await page.getByPlaceholder('添加步骤说明').last().fill(step)
    await page.getByText('添加新步骤').click()
  }
  await page.getByText('编辑', {exact: true}).last().click()
  await page.getByLabel('删除').nth(3).click()
  await page.getByLabel('删除').nth(1).click()
  const published = page.waitForRequest(/cookbook\/add/)
  await page.getByText('发布新菜').click()
  expect((await published).postDataJSON()).toEqual({
    bookName: '米酒炖鸭',
    imgUrl: expect.stringContaining('/pictures/uploads/'),
    profile: '',
    remark: '',
    steps: [
      {stepDesc: '斩块', stepImg: ''},
      {stepDesc: '炖一小时', stepImg: ''},
    ],
    substances: [{substanceCount: '1只', substanceName: '麻鸭'}],
  })
  await expect(page.getByText('创建菜谱')).toBeHidden()

  await openRoute(page, 'CreatMenu')
  await page.getByText('提交', {exact: true}).click()
  await expect(page.getByText('菜单名和简介不能为空')).toBeVisible()
  await page.getByPlaceholder('输入菜单名称').fill('秋收谢客六菜')
  await page.getByPlaceholder('请输入菜单的介绍').fill('自家菜地')
  await takePhoto(page, '+ 添加图片')
  await page.getByPlaceholder('添加说明').fill('米酒炖鸭')
  await page.getByText('提交', {exact: true}).click()
  await expect(page.getByText('创建菜单')).toBeHidden()

  const reader = accountOf(world, samplePhones.会员)!
  sessions(world).set('walk', reader)
  await page.goto('/')
  await openRoute(page, 'ChefList')
  await page
    .getByRole('button', {name: /周桂英/})
    .last()
    .click()
  await expect(page.getByText('厨师最近暂无接单')).toBeVisible()
  await page.getByRole('tab', {name: '菜谱'}).click()
  await page
    .getByRole('button', {name: /米酒炖鸭/})
    .last()
    .click()
  // Who changes his mind before the server has heard of the first is heard, too.
  failNext('/cookbook/like', 'delay')
  const isTakenBack = page.waitForResponse(/cookbook\/notlike/)
  await press(page, '点赞', '取消')
  await isTakenBack
  const [book] = cookbooks(world)
  expect(book.likedBy.size).toBe(0)
  await page.getByText('点赞', {exact: true}).last().dblclick()
  await expect(page.getByText('取消', {exact: true})).toBeVisible()
  const comment = page.getByLabel('评论内容')
  await page.getByText('评论', {exact: true}).click()
  await expect(page.getByText('请输入评论内容')).toBeVisible()
  await comment.fill('鸭子要炖多久？')
  await page.getByText('评论', {exact: true}).click()
  await expect(comment).toHaveValue('')
  await expect(page.getByText('鸭子要炖多久？')).toBeVisible()
  await page.getByLabel('分享').last().click()
  await page.getByText('分享给微信好友').click()
  await expect
    .poll(() => handedTo(page, 'WeChat'))
    .toContainEqual(
      expect.objectContaining({
        operation: 'shareMiniProgram',
        argument: expect.objectContaining({
          title: '米酒炖鸭',
          path: `/pages/cookbook/detail?id=${book.id}&recommenderId=${reader.id}`,
          thumbImageUrl: `${url}${book.imgUrl}?x-oss-process=style/wh_100`,
        }),
      }),
    )
  expect(book).toMatchObject({author: cook, likedBy: new Set([reader.id])})
})

test('a chef deletes a work of his; his intro stays open until it is saved', async ({
  page,
  platform,
}) => {
  sessions(platform.world).set('walk', accountOf(platform.world, samplePhones.厨师)!)
  await page.goto('/')
  await openRoute(page, 'MyCookBookList')
  const book = page.getByRole('button', {name: /梅菜扣肉/}).last()
  await expect(book).toBeVisible()
  platform.failNext('/cookbook/delete', 'lose')
  await page.getByLabel('删除').first().click()
  await expect(page.getByRole('dialog')).toContainText('梅菜扣肉')
  await page.getByText('确认', {exact: true}).click()
  await expect(book).toBeHidden()

  await openRoute(page, 'ChefIntro')
  const intro = page.getByPlaceholder('编辑个签，展示我的丰富人生。')
  await expect(intro).toHaveValue(/掌勺二十二年/)
  await intro.fill('专做老人寿宴')
  platform.failNext('/cooker/saveProfile', 'refuse')
  await page.getByText('保存', {exact: true}).click()
  await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
  await expect(intro).toHaveValue('专做老人寿宴')
  await page.getByText('保存', {exact: true}).click()
  await expect(intro).toBeHidden()
  await openRoute(page, 'ChefInfo')
  await expect(page.getByText('简介：专做老人寿宴')).toBeVisible()
})
