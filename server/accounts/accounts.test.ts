import {account as accountApi} from '@/api/account'
import {auth} from '@/api/auth'
import {cooker} from '@/api/cooker'
import {cookManage} from '@/api/cookManage'
import {feast} from '@/api/feast'
import {publishInfo} from '@/api/publishInfo'
import {user} from '@/api/user'
import {OrderStatus} from '@/core/codes'
import {feastOrders, type KeptFeastOrder} from '../feastOrders/records'
import {loginsOf, partnerIn} from '../partners'
import {posts} from '../posts/records'
import {profitShareDesk} from '../profitShares/desk'
import {testPlatform} from '../testPlatform'
import {walletDesk} from '../wallets/desk'
import {accountOf, smsCodes} from './records'
import {samplePhones, sampleSmsCode} from './samples'

test.each(['厨师', '商户', '多重身份', '会员'] as const)(
  'who cancels his account is gone for everybody: %s',
  async who => {
    const {world, as} = testPlatform()
    const account = accountOf(world, samplePhones[who])!
    const [post] = posts(world)
    Object.assign(post, {writer: account})
    // He has no money, and none to come.
    account.amount = 0
    for (const {actions} of profitShareDesk.items(world)) actions.撤销()
    feastOrders(world).length = 0
    expect(await as(who).send(user.cancellation, undefined)).toMatchObject({code: 200})

    expect(accountOf(world, samplePhones[who])).toBeUndefined()
    expect(loginsOf(world, account)).toMatchObject({
      mcUserStatus: 0,
      agUserStatus: 0,
      factoryUserStatus: 0,
    })
    expect(partnerIn.cook(world, account)).toBeUndefined()
    const {send} = as()
    expect(await send(cooker.detail, {cookerId: account.id})).toMatchObject({msg: '厨师不存在'})
    expect(await send(publishInfo.getInfoDetail, {infoId: post.id})).toMatchObject({
      msg: '信息不存在',
    })
  },
)

test('with a new password, whoever knew the old one is signed out', async () => {
  const {as} = testPlatform()
  const {send} = as('顾客')
  const cellphone = samplePhones.顾客
  await send(auth.sendForgetSms, {cellphone})
  const reset = {cellphone, captcha: sampleSmsCode, password: '新密码'}
  expect(await as().send(auth.resetPassword, reset)).toMatchObject({code: 200})
  expect(await send(user.updateNickName, {nickName: '王五'})).toMatchObject({code: 300})
})

test('an application that somebody has handed in himself stays his', async () => {
  const {as} = testPlatform()
  const {send} = as('顾客')
  const application = {
    ...{applyType: 1, realName: '周桂英', certificateCode: '430422197503120023'},
    ...{address: '', poi: '', cityName: '', districtName: '', latitude: 26.9, longitude: 112.6},
    ...{certificateImgUrl: '', profileImgUrl: ''},
  }
  const applyFor = (certificateCode: string, cookerCellphone = samplePhones.顾客) =>
    as('代理商').send(cookManage.addCookApply, {...application, certificateCode, cookerCellphone})
  const kept = async () => (await send(cooker.getApplyInfo, undefined)).data.certificateCode

  expect(await applyFor('1', '12345678901')).toMatchObject({msg: '请输入正确的手机号码'})
  // An agent may correct what he has written himself.
  for (const code of ['1', '2']) expect(await applyFor(code)).toMatchObject({code: 200})
  expect(await kept()).toBe('2')
  await send(cooker.apply, application)
  expect(await applyFor('3')).not.toMatchObject({code: 200})
  expect(await kept()).toBe(application.certificateCode)
})

test('nobody leaves money behind with his account', async () => {
  const {world, as} = testPlatform()
  const [cook, family] = [samplePhones.厨师, samplePhones.顾客].map(
    phone => accountOf(world, phone)!,
  )
  const cancel = async (who: '厨师' | '顾客') =>
    (await as(who).send(user.cancellation, undefined)).msg.replace('，暂时不能注销账户', '')
  expect(await cancel('厨师')).toBe('钱包还有余额')
  smsCodes(world).set(cook.cellphone, '1234')
  await as('厨师').send(accountApi.doFetch, {amount: String(cook.amount), captcha: '1234'})
  expect(await cancel('厨师')).toBe('还有提现在审核中')
  walletDesk.items(world)[0].actions.打款()
  expect(await cancel('厨师')).toBe('还有分润未到账')
  for (const {actions} of profitShareDesk.items(world)) actions.撤销()
  expect(await cancel('厨师')).toBe('成功')

  family.amount = 0
  expect(await cancel('顾客')).toBe('还有未完成的订单')
  const isOwn = ({owner, orderStatus}: KeptFeastOrder) =>
    owner === family && orderStatus === OrderStatus.toShip
  await as('顾客').send(feast.cancelOrder, {orderId: feastOrders(world).find(isOwn)!.id})
  expect(await cancel('顾客')).toBe('还有订单等待退款')
})

test('a chef’s page names the places of his banquets, but no door', async () => {
  const {world, as} = testPlatform()
  const cookerId = accountOf(world, samplePhones.厨师)!.id
  const {data} = await as().send(cooker.getFeastOrderList, {cookerId, page: 1, pageSize: 500})
  const shown = data.list.map(({addr}) => addr)
  expect(shown).toContain('云集街道清泉路36号清泉花园')
  expect(feastOrders(world).filter(({addr}) => shown.includes(addr))).toEqual([])
})
