import type {Page} from '@playwright/test'
import {captchas, sessions} from '@/server/accounts/records'
import {samplePhones, sampleSmsCode} from '@/server/accounts/samples'
import type {Platform} from '@/server/platform'
import {button, expect, formsTo, handedTo, openRoute, test, text} from './walk'

// Screens below the one in front stay in the page, unseen.
const visible = {visible: true}
const field = (page: Page, placeholder: string) =>
  page.getByPlaceholder(placeholder, {exact: true}).filter(visible)

/** Agrees as a new user does, and goes to the tab "我的". */
async function openMyTab(page: Page) {
  await page.goto('/')
  await button(page, '同意').click()
  await page.getByRole('tab', {name: '我的'}).click()
  await expect(button(page, '登录')).toBeVisible()
}

const sessionOf = async (page: Page, path: string, act: () => Promise<void>) => {
  const [request] = await Promise.all([page.waitForRequest(`**/api${path}?*`), act()])
  return request.headers()['du-dad-session']
}

/** What stands in the picture that the page shows. */
async function readPicture(page: Page, {world}: Platform) {
  await page.getByLabel('图片验证码').filter(visible).locator('img').waitFor({state: 'attached'})
  return [...captchas(world).values()].at(-1)!
}

test('nothing starts before the consent, which is asked for once', async ({page}) => {
  const requests: string[] = []
  page.on('request', request => {
    if (request.url().includes('/api/')) requests.push(request.url())
  })
  await page.goto('/')
  await button(page, '拒绝').click()
  await page.getByText('退出应用').click()
  expect(await handedTo(page, 'system')).toMatchObject([{operation: 'exitApp'}])

  await page.reload()
  const question = page.getByText('您需要同意本隐私政策，才能继续使用筵络通')
  await expect(page.getByText('感谢您下载筵络通')).toBeVisible()
  await page.goBack()
  await expect(question).toBeVisible()
  expect(requests).toEqual([])
  await page.getByText('同意', {exact: true}).last().click()
  await expect.poll(() => requests.length).toBeGreaterThan(0)
  await expect(question).toBeHidden()

  await page.reload()
  await expect(page.getByText('筵络通服务中心').first()).toBeVisible()
  await expect(page.getByText('感谢您下载筵络通')).toBeHidden()
})

test('login by SMS, and logout', async ({page, platform}) => {
  await openMyTab(page)
  await button(page, '登录').click()
  await field(page, '请输入手机号码').fill('12800000001')
  await button(page, '获取短信验证码').click()
  await expect(page.getByText('手机号格式错误')).toBeVisible()

  // The server has forgotten the picture: another one takes its place.
  await field(page, '请输入手机号码').fill(samplePhones.顾客)
  await readPicture(page, platform)
  captchas(platform.world).clear()
  await field(page, '请输入验证码').fill('ABCD')
  await button(page, '获取短信验证码').click()
  await expect(page.getByText('验证码不存在，请重新输入')).toBeVisible()
  await expect(field(page, '请输入验证码')).toHaveValue('')
  await field(page, '请输入验证码').fill(await readPicture(page, platform))
  await button(page, '获取短信验证码').click()
  await expect(page.getByText('S后重新获取')).toBeVisible()

  await field(page, '请输入短信验证码').fill('000000')
  await button(page, '登录').click()
  await expect(page.getByText('请先同意筵络通隐私协议。')).toBeVisible()
  await page.getByRole('checkbox').click()
  await button(page, '登录').click()
  await expect(page.getByText('登录失败：短信验证码错误')).toBeVisible()
  platform.failNext('/auth/loginWithCaptcha', 'drop')
  await button(page, '登录').click()
  await expect(page.getByText('❌网络错误')).toBeVisible()
  await field(page, '请输入短信验证码').fill(sampleSmsCode)
  await button(page, '登录').click()
  await expect(page.getByText('138****0001')).toBeVisible()
  await expect(page.getByText('1286.5 元')).toBeVisible()

  // Another tab is another phone.
  const other = await page.context().newPage()
  await other.goto('/')
  await other.getByRole('tab', {name: '我的'}).click()
  await expect(button(other, '登录')).toBeVisible()
  await other.close()

  const logOut = async () => {
    await page.getByText('退出登录').click()
    await page.getByText('退出', {exact: true}).click()
  }
  platform.failNext('/auth/logout', 'drop')
  await logOut()
  await expect(page.getByText('❌网络错误')).toBeVisible()
  await expect(page.getByText('138****0001')).toBeVisible()
  expect(await sessionOf(page, '/auth/logout', logOut)).toMatch(/^\w{32}$/)
  await expect(page.getByText('138****0001')).toBeHidden()
  const open = () => page.getByText('我的钱包').click()
  expect(await sessionOf(page, '/auth/captcha', open)).toBeUndefined()
})

test('a new WeChat identity is bound to a phone number and then logs in by itself', async ({
  page,
  platform,
}) => {
  await openMyTab(page)
  await button(page, '登录').click()
  await button(page, '微信登录').click()
  await expect(page.getByText('请先同意筵络通隐私协议')).toBeVisible()
  await page.getByRole('checkbox').click()
  await button(page, '微信登录').click()

  await field(page, '请输入手机号').fill(samplePhones.商户)
  await field(page, '请输入验证码')
    .first()
    .fill(await readPicture(page, platform))
  await button(page, '获取验证码').click()
  await expect(page.getByText('S后重新获取')).toBeVisible()
  await field(page, '请输入验证码').last().fill(sampleSmsCode)
  await button(page, '确定').click()
  await expect(page.getByText('138****0003')).toBeVisible()
  expect(await handedTo(page, 'RNOldappInterface')).toEqual([])

  await page.getByText('退出登录').click()
  await page.getByText('退出', {exact: true}).click()
  await button(page, '登录').click()
  await page.getByRole('checkbox').click()
  await button(page, '微信登录').click()
  await expect(page.getByRole('tab', {name: '首页'})).toHaveAttribute('aria-selected', 'true')
  expect(await handedTo(page, 'RNOldappInterface')).toMatchObject([
    {operation: 'merchantSave', argument: expect.stringContaining('向阳村服务站')},
    {operation: 'saveSession', argument: {url: expect.stringContaining('/mc/1/user/login.json')}},
  ])
})

test.describe('with the phone’s own number', () => {
  test.use({phone: {oneKey: {isReady: true, number: samplePhones.顾客}}})

  test('one key logs in, and other ways stay open', async ({page, platform}) => {
    await openMyTab(page)
    await page.getByText('我的钱包').click()
    await page.getByText('其他登录方式').click()
    await expect(page.getByText('手机验证码登录')).toBeVisible()
    await button(page, '返回').click()

    await page.getByText('我的钱包').click()
    await page.getByText('138****0001 一键登录').click()
    await expect(page.getByText('周阿姨')).toBeVisible()

    await page.reload()
    await page.getByRole('tab', {name: '我的'}).click()
    await expect(page.getByText('周阿姨')).toBeVisible()
    sessions(platform.world).clear()
    await page.getByText('收货地址').click()
    await button(page, '返回').click()
    await button(page, '登录').click()
    await expect(page.getByText('138****0001 一键登录')).toBeVisible()
  })
})

test('an account is registered, and a forgotten password replaced', async ({page, platform}) => {
  const prove = async (phone: string) => {
    await field(page, '请输入手机号').fill(phone)
    await button(page, '获取验证码').click()
    await expect(page.getByText('S后重新获取')).toBeVisible()
    await field(page, '请输入验证码').fill(sampleSmsCode)
    await button(page, '下一步').click()
  }
  const choosePassword = async (password: string) => {
    await field(page, '密码').fill(password)
    await field(page, '确认密码').fill(`${password}x`)
    await button(page, '完成').click()
    await expect(page.getByText('两次输入的密码不一致')).toBeVisible()
    await field(page, '确认密码').fill(password)
    await button(page, '完成').click()
  }
  await openMyTab(page)
  await openRoute(page, 'Login')
  await page.getByText('免费注册').click()
  await prove('13911112222')
  const logins = formsTo(page, '/auth/login')
  platform.failNext('/auth/registerWithSms', 'refuse')
  await choosePassword('first')
  await expect(page.getByText('服务器繁忙，请稍后再试')).toBeVisible()
  expect(logins).toEqual([])
  platform.failNext('/auth/registerWithSms', 'lose')
  await button(page, '完成').click()
  await expect(page.getByText('注册成功')).toBeVisible()
  await page.getByRole('tab', {name: '我的'}).click()
  await expect(page.getByText('139****2222')).toBeVisible()

  await page.getByText('退出登录').click()
  await page.getByText('退出', {exact: true}).click()
  await openRoute(page, 'Login')
  await page.getByText('忘记密码').click()
  await prove('13911112222')
  await choosePassword('second')
  await expect(page.getByText('手机验证码登录')).toBeVisible()

  await openRoute(page, 'Login')
  await field(page, '请输入用户名').fill('13911112222')
  await field(page, '请输入密码').fill('first')
  await button(page, '登录').click()
  await expect(page.getByText('登录失败：用户名或密码错误')).toBeVisible()
  await field(page, '请输入密码').fill('second')
  await button(page, '登录').click()
  await expect(field(page, '请输入密码')).toBeHidden()
})

test.describe('with a dead line at the start', () => {
  test.use({login: '代理商'})

  test('nobody is taken for a guest, and all comes back with the line', async ({page}) => {
    const openTab = (name: string) => page.getByRole('tab', {name}).click()
    const retry = text(page, '加载失败，点击重试')
    await page.goto('/')
    await openTab('宴席')
    await button(page, '添加清蒸鲈鱼').click()
    await button(page, '确定').click()
    await expect(text(page, '￥32.8')).toBeVisible()

    await page.route('**/api/**', route => route.abort())
    await page.reload()
    await openTab('我的')
    await expect(retry).toBeVisible()
    await openTab('宴席')
    await expect(text(page, /^￥/)).toBeHidden()
    await button(page, '预购清单').click()
    await expect(page.getByText('网络错误')).toBeVisible()
    await openTab('工作台')
    await expect(retry).toBeVisible()

    await page.unrouteAll()
    await expect(page.getByText('总经理 - 陈建国')).toBeVisible()
    await openTab('宴席')
    await expect(text(page, '￥32.8')).toBeVisible()
  })
})
