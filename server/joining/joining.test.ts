import {partner as api} from '@/api/partner'
import {UserType} from '@/core/codes'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {feastOrdersOf} from '../feastOrders/parties'
import {feastOrders} from '../feastOrders/records'
import {leaveRole, partnerIn} from '../partners'
import {addStore, stores} from '../stores/records'
import {testPlatform} from '../testPlatform'
import {joiningDesk} from './desk'

const ok = {code: 200}

const form = {
  type: 2,
  captcha: '123456',
  certificateType: '1',
  certificateCode: '43042219800101001X',
  address: '桂花村',
  cityName: '衡阳市',
  districtName: '衡南县',
  latitude: 26.889,
  longitude: 112.6185,
  telephone: '8551001',
  chargePerson: '周大姐',
  legalPerson: '周大姐',
  merchantName: '桂花村小卖部',
  merchantImg: 'store.jpg',
  agentName: '桂花村服务中心',
  factoryName: '桂花村豆腐坊',
}

test.each([
  ['merchant', samplePhones.商户],
  ['agent', samplePhones.代理商],
  ['factory', samplePhones.供应商],
] as const)('a new %s brings a phone of its own', async (role, taken) => {
  const {world, as} = testPlatform()
  const apply = async (who: '顾客' | '会员', cellphone: string) => {
    const {send} = as(who)
    await send(api[role].sendRegisterSms, {cellphone})
    return send(api[role].apply, {...form, cellphone})
  }
  expect(await apply('顾客', taken)).toMatchObject({msg: '该手机号已注册'})
  expect(await apply('顾客', '13911110000')).toMatchObject(ok)
  expect(await apply('会员', '13911110000')).toMatchObject(ok)
  const [first, second] = joiningDesk.items(world)
  first.actions.通过()
  expect(second.actions.通过).toThrow('该手机号已注册')
})

test('a new store finds no orders of one that has closed', () => {
  const {world} = testPlatform()
  const closed = stores(world).at(-1)!
  feastOrders(world)[0].merchantId = closed.id
  leaveRole(world, closed.account, UserType.merchant)
  const keeper = accountOf(world, samplePhones.顾客)!
  addStore(world, {...closed, account: keeper})
  expect(feastOrdersOf(world, 'merchant', partnerIn.merchant(world, keeper)!)).toEqual([])
})
