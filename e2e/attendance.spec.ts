import type {Page} from '@playwright/test'
import {addDays, dayText} from '@/core/dates'
import type {Phone} from '@/core/device/phone'
import {expect, formsTo, pickPhoto, press, test, text} from './walk'

test.use({login: '业务员'})

async function openFunction(page: Page, name: string) {
  await page.goto('/')
  await page.getByRole('tab', {name: '工作台'}).click()
  await press(page, name)
}

async function takePhoto(page: Page) {
  await press(page, '上传图片')
  await pickPhoto(page, 'store/1.jpg', '拍照')
  await expect(page.getByRole('button', {name: '上传图片'}).locator('img')).toBeVisible()
}

test('a manager sets the rules, and a salesman clocks in by them', async ({
  page,
  callPhone,
  platform,
}) => {
  const manager = await callPhone('代理商')
  await openFunction(manager, '外勤考勤')
  const saved = formsTo(manager, '/agent/attendBaseParam/saveBaseSetting')
  await press(manager, '考核参数')
  await manager.getByText('08:30').click()
  await manager.getByRole('option', {name: '09', exact: true}).first().click()
  await manager.getByRole('option', {name: '32', exact: true}).click()
  await press(manager, '确定')
  await manager.getByLabel('签到距离：').fill('50')
  await press(manager, '保存')
  await press(manager, '确定')
  await expect(manager.getByText('考核管理')).toBeVisible()
  expect(saved).toMatchObject([{signInTime: '09:32', signOutTime: '17:30', distance: '50'}])

  const [comings, leavings] = ['signIn', 'signOut'].map(part =>
    formsTo(page, `/agent/attendInfo/${part}`),
  )
  await openFunction(page, '考勤打卡')
  await expect(page.getByText('09:32')).toBeVisible()
  await expect(page.getByText('地址：湖南省衡阳市衡南县云集街道云集大道88号')).toBeVisible()
  await press(page, '上午签到')
  await takePhoto(page)
  await page.getByLabel('备注：').fill('开门')
  platform.failNext('/agent/attendInfo/signIn', 'lose')
  await page.getByRole('button', {name: '提交', exact: true}).dblclick()
  await expect(page.getByText('签到成功')).toBeVisible()
  await press(page, '确定')
  await expect(page.getByText('暂未签到')).toBeHidden()
  await expect(page.getByText('暂未签退')).toBeVisible()
  expect(comings).toEqual([
    {
      longitude: '112.61850000',
      latitude: '26.88900000',
      address: '湖南省衡阳市衡南县云集街道云集大道88号',
      imgUrl: expect.stringMatching(/uploads/),
      description: '开门',
      signType: '10',
    },
  ])

  // In the afternoon he is out in a village, too far away for the company's sign.
  await page.evaluate(() => {
    const {phone} = globalThis as unknown as {phone: Phone}
    phone.position = {latitude: 26.8799, longitude: 112.6102}
  })
  await press(page, '重新定位')
  await expect(page.getByText(/地址：.*大桥村3组/)).toBeVisible()
  await press(page, '下午签退')
  await press(page, '提交')
  await expect(page.getByText(/超出签到范围/)).toBeVisible()
  await press(page, '关闭')
  await press(page, '外出签到签退')
  await press(page, '签退')
  await press(page, '提交')
  await expect(page.getByText('签退成功')).toBeVisible()
  await press(page, '确定')
  await expect(page.getByText('暂未签退')).toBeHidden()
  expect(leavings.map(({signType}) => signType)).toEqual(['10', '20'])
})

test('a forgotten sign is made up for', async ({page, callPhone}) => {
  const yesterday = dayText(addDays(new Date(), -1))
  await openFunction(page, '外勤考勤')
  await expect(page.getByText('考核参数')).toBeHidden()
  await press(page, '签到记录')
  await page.getByText(yesterday, {exact: true}).click()
  await press(page, '补签')
  await expect(page.getByText('补签(签退)')).toBeVisible()
  await expect(page.getByText(/^地址：.*云集大道88号/)).toBeVisible()
  await press(page, '提交')
  await expect(page.getByText('请选择补签时间')).toBeVisible()
  await page.getByText('补签时间：').click()
  await press(page, '确定')
  await page.getByLabel('备注：').fill('送货回来晚了')
  const time = `${yesterday} ${await page
    .getByText(/^\d\d:\d\d$/)
    .last()
    .innerText()}`
  const filed = formsTo(page, '/agent/attendRepairApply/add')
  await press(page, '提交')
  await press(page, '确定')
  await expect(page.getByText('待审核')).toBeVisible()
  expect(filed).toMatchObject([
    {repairTime: time, repairType: '20', longitude: '112.61850000', imgUrl: ''},
  ])

  const manager = await callPhone('代理商')
  await openFunction(manager, '外勤考勤')
  await press(manager, '补签记录')
  await manager.getByPlaceholder('请输入姓名').fill('何志强')
  await press(manager, '搜索')
  await manager.getByText(time).click()
  await press(manager, '审核通过')
  await press(manager, '确定')
  await expect(manager.getByText('提交成功')).toBeVisible()
  await press(manager, '确定')
  await expect(manager.getByText('审核理由：')).toBeHidden()

  await press(page, '返回')
  await page.getByText(yesterday, {exact: true}).click()
  await expect(page.getByText(`${time}:00`)).toBeVisible()
  await expect(page.getByText('审核通过')).toBeVisible()
})

test('leave is asked for, changed and approved, or refused', async ({
  page,
  callPhone,
  platform,
}) => {
  const manager = await callPhone('代理商')
  await openFunction(manager, '外勤考勤')
  const leaveDays = async () => {
    await press(manager, '考勤管理')
    const total = await manager.getByRole('button', {name: /^何志强/}).innerText()
    await press(manager, '返回')
    return Number(total.split(/\s+/).at(-1))
  }
  const before = await leaveDays()

  const sent = formsTo(page, '/agent/attendLeave/add')
  await openFunction(page, '考勤打卡')
  await press(page, '请假')
  await press(page, '申请请假')
  await press(page, '提交')
  await expect(page.getByText('请先选择开始日期')).toBeVisible()
  for (const name of ['开始日期', '结束日期']) {
    await page.getByText(name, {exact: true}).click()
    await press(page, '确定')
  }
  for (let tenth = 0; tenth < 3; tenth += 1) await press(page, '增加')
  await press(page, '提交')
  await page.getByRole('dialog').getByText('提交').click()
  await press(page, '确定')
  const today = dayText(new Date())
  const hours = {beginTime: `${today} 08:00:00`, endTime: `${today} 18:00:00`}
  expect(sent).toMatchObject([{...hours, leaveDays: '0.3', leaveType: '10', applyId: ''}])

  await page.getByText(hours.beginTime).click()
  await press(page, '修改申请')
  await page.getByLabel('数量').fill('1')
  await press(page, '提交')
  await page.getByRole('dialog').getByText('提交').click()
  await press(page, '确定')
  await expect(text(page, '1天')).toBeVisible()

  await press(manager, '请假记录')
  const ways = {审核通过: 'approve', 审核拒绝: 'reject'}
  const decide = async (beginTime: string, decision: keyof typeof ways, status: string) => {
    await manager.getByText(beginTime).click()
    await press(manager, '审核')
    await manager.getByLabel('审核说明：').fill('再想想')
    await press(manager, '关闭', '审核')
    await expect(manager.getByLabel('审核说明：')).toHaveValue('')
    await manager.getByLabel('审核说明：').fill('已安排好')
    // The line is down for a while: neither the decision gets through nor the page after it.
    platform.failNext(`/agent/attendLeave/${ways[decision]}`, 'drop')
    platform.failNext('/agent/attendLeave/getAgentAttendLeaveDetail', 'drop')
    await press(manager, decision, '加载失败，点击重试', decision, '确定')
    await expect(manager.getByText('已安排好')).toBeVisible()
    await expect(text(manager, '状态：').locator('..')).toContainText(status)
    await press(manager, '返回')
  }
  await decide(hours.beginTime, '审核通过', '审批通过')
  await decide(`${dayText(addDays(new Date(), 6))} 08:00:00`, '审核拒绝', '审批拒绝')
  await press(manager, '返回')
  expect(await leaveDays()).toBe(before + 1)
})
