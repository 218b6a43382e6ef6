import {auth} from '@/api/auth'
import {cooker} from '@/api/cooker'
import {cookManage} from '@/api/cookManage'
import {publishInfo} from '@/api/publishInfo'
import {user} from '@/api/user'
import {feastOrders} from '../feastOrders/records'
import {loginsOf, partnerIn} from '../partners'
import {posts} from '../posts/records'
import {testPlatform} from '../testPlatform'
import {accountOf} from './records'
import {samplePhones, sampleSmsCode} from './samples'

test.each(['厨师', '商户', '多重身份', '会员'] as const)(
  'who cancels his account is gone for everybody: %s',
  async who => {
    const {world, as} = testPlatform()
    const account = accountOf(world, samplePhones[who])!
    const [post] = posts(world)
    Object.assign(post, {writer: account})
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
  const applyFor = (certificateCode: string) =>
    as('代理商').send(cookManage.addCookApply, {
      ...application,
      ...{certificateCode, cookerCellphone: samplePhones.顾客},
    })
  const kept = async () => (await send(cooker.getApplyInfo, undefined)).data.certificateCode

  // An agent may correct what he has written himself.
  for (const code of ['1', '2']) expect(await applyFor(code)).toMatchObject({code: 200})
  expect(await kept()).toBe('2')
  await send(cooker.apply, application)
  expect(await applyFor('3')).not.toMatchObject({code: 200})
  expect(await kept()).toBe(application.certificateCode)
})

test('a chef’s page names the places of his banquets, but no door', async () => {
  const {world, as} = testPlatform()
  const cookerId = accountOf(world, samplePhones.厨师)!.id
  const {data} = await as().send(cooker.getFeastOrderList, {cookerId, page: 1, pageSize: 500})
  const shown = data.list.map(({addr}) => addr)
  expect(shown).toContain('云集街道清泉路36号清泉花园')
  expect(feastOrders(world).filter(({addr}) => shown.includes(addr))).toEqual([])
})
