import {account} from '@/api/account'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {
  profitShares as api,
  type ShareModelForm,
  shareModels,
  ShareStatus,
  ShareType,
} from '@/api/profitShares'
import {workbench} from '@/api/workbench'
import {cancellable, OrderStatus, UserType} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {feastOrders} from '../feastOrders/records'
import {settleOrder} from '../feastOrders/settling'
import {leads} from '../leads/records'
import {partnerIn} from '../partners'
import {find} from '../requests'
import {ship, signForAll} from '../takeBills/shipments'
import {testPlatform} from '../testPlatform'
import {profitShareDesk} from './desk'
import {shareOf} from './records'

const template: ShareModelForm = {
  shareModelName: '两人分',
  shareType: ShareType.fixed,
  saleManValue: 0,
  distributorManValue: 0,
  platinumMerchantValue: '12.5',
  // The first order to share has no gold store.
  merchantValue: 7,
  cookValue: 3,
  custValue: '',
}

function setUp() {
  const {world, as} = testPlatform()
  const {send} = as('代理商')
  return {
    world,
    as,
    send,
    async firstToShare() {
      const {data} = await send(api.getProfitPage, {page: 1, pageSize: 30})
      return data.list.find(({shareStatus}) => shareStatus === ShareStatus.toShare)!
    },
    load: async (profitId: number | string) => (await send(api.getDetail, {profitId})).data,
    async shareBy(id: number | string, form: ShareModelForm) {
      const {data: shareModelId} = await send(shareModels.add, form)
      return send(api.update, {id, shareModelId})
    },
  }
}

test.each<[type: number, amounts: (orderAmount: number) => number[]]>([
  [ShareType.fixed, () => [12.5, 3]],
  [ShareType.percent, amount => [12.5, 3].map(part => inHundredths((amount * part) / 100))],
])(
  'a template of type %i gives those who served the order their amounts',
  async (shareType, amounts) => {
    const {firstToShare, load, shareBy} = setUp()
    const {id, orderAmount} = await firstToShare()
    expect(await shareBy(id, {...template, shareType})).toMatchObject({code: 200})
    const {details, ...profit} = await load(id)
    const [store, cook] = amounts(orderAmount)
    expect(details).toMatchObject([
      {userType: 40, amount: store},
      {userType: 50, amount: cook},
    ])
    expect(profit).toMatchObject({shareStatus: ShareStatus.toPay, shareModelName: '两人分'})
    expect(profit.shareAmount).toBeCloseTo(store + cook)
  },
)

const all = {page: 1, pageSize: 99}

test.each([
  ['厨师', 'cook', UserType.chef, 'cookValue'],
  ['商户', 'merchant', UserType.merchant, 'merchantValue'],
  ['白金商户', 'merchant', UserType.merchant, 'platinumMerchantValue'],
] as const)('%s follows his order, and earns once its profit is paid', async (...row) => {
  const [who, role, userType, value] = row
  const {world, as} = testPlatform()
  const partner = as(who)
  const served = await partner.send(ordersApi[role].page, {startDate: '', endDate: '', ...all})
  const {id: feastOrderId} = served.data.list.find(({orderStatus}) => cancellable.has(orderStatus))!
  const order = find(feastOrders(world), feastOrderId, '订单')

  ship(order)
  signForAll(order)
  settleOrder(world, order, OrderStatus.settled)
  const agent = as('代理商')
  await agent.send(ordersApi.agent.assignDistributor, {feastOrderId, chargeMan: 401})
  const {id} = shareOf(world, order)
  const {data: shareModelId} = await agent.send(shareModels.add, {...template, [value]: 321})
  await agent.send(api.update, {id, shareModelId})

  const earned = async () => {
    const period = {dateFrom: '', dateTo: '', userType}
    const {data} = await partner.send(workbench.myIncomeList, {...period, ...all})
    return data.list.map(({amount}) => amount)
  }
  expect(await earned()).not.toContain(321)
  const wallet = async () => (await partner.send(account.amount, undefined)).data.amount
  const before = await wallet()
  const waiting = profitShareDesk.items(world).find(({text}) => text.includes(order.orderNo))!
  expect(waiting.actions.支付).toThrow('订单的款项或商品还未到齐，不能支付分润')
  await agent.send(ordersApi.agent.settle, {feastOrderId, realAmount: '5000'})
  waiting.actions.支付()
  expect(await earned()).toContain(321)
  expect(await wallet()).toBeCloseTo(before + 321)
})

test('a share stays with who has earned it, though he gives up his part before it is paid', async () => {
  const {world, as, firstToShare, shareBy} = setUp()
  const {id, feastOrderNo} = await firstToShare()
  const order = feastOrders(world).find(({orderNo}) => orderNo === feastOrderNo)!
  const [keeper, salesman, member] = (['商户', '业务员', '会员'] as const).map(
    who => accountOf(world, samplePhones[who])!,
  )
  Object.assign(order, {merchantId: partnerIn.merchant(world, keeper)!.id, handlePerson: 402})
  await as('业务员').send(workbench.applyCancellation, {userType: UserType.agent})
  // The member tells of the banquet when it is over.
  const {cellphone: masterCellphone, updateTime: createTime} = order
  leads(world).splice(0, Infinity, {...leads(world)[0], masterCellphone, createTime})
  const before = [keeper, salesman, member].map(({amount}) => amount)
  await shareBy(id, {...template, saleManValue: 5, custValue: 9})
  await as('商户').send(workbench.applyCancellation, {userType: UserType.merchant})
  const waiting = profitShareDesk.items(world).find(({text}) => text.includes(feastOrderNo))!
  waiting.actions.支付()
  const gained = [keeper, salesman, member].map(({amount}, index) => amount - before[index])
  expect(gained).toEqual([7, 5, 0])
})

test.each([
  ['it', '2026-11-20', 9],
  ['an earlier one', '2026-11-08', 0],
])('who has told of %s earns by a banquet: %s, %d', async (_, holdDate, earned) => {
  const {world, firstToShare, load, shareBy} = setUp()
  const {id, feastOrderNo} = await firstToShare()
  const order = feastOrders(world).find(({orderNo}) => orderNo === feastOrderNo)!
  order.orderedTime = '2026-11-09 10:00:00'
  const createTime = '2026-11-01 10:00:00'
  const {cellphone: masterCellphone} = order
  leads(world).splice(0, Infinity, {...leads(world)[0], masterCellphone, createTime, holdDate})
  await shareBy(id, {...template, custValue: 9})
  const {details} = await load(id)
  const share = details.find(({userType}) => userType === 60)
  expect(share?.amount ?? 0).toBe(earned)
})

test('who has both sold and delivered an order has earned by one', async () => {
  const {world, send, firstToShare, shareBy} = setUp()
  const {id, feastOrderNo, orderAmount} = await firstToShare()
  const order = feastOrders(world).find(({orderNo}) => orderNo === feastOrderNo)!
  Object.assign(order, {handlePerson: 401, distributorName: 401})
  await shareBy(id, {...template, saleManValue: 5, distributorManValue: 4.5})
  const period = {dateFrom: '', dateTo: '', userType: UserType.agent}
  const total = async () => (await send(workbench.myIncomeSummary, period)).data
  const before = await total()
  profitShareDesk
    .items(world)
    .find(({text}) => text.includes(feastOrderNo))!
    .actions.支付()
  expect(await total()).toEqual({
    orderTotalCount: before.orderTotalCount + 1,
    orderTotalAmount: inHundredths(before.orderTotalAmount + orderAmount),
  })
  const {data} = await send(workbench.myIncomeList, {...period, ...all})
  expect(data.list.map(({amount}) => amount)).toContain(9.5)
})

test('no more is shared out than an order has brought', async () => {
  const {world, send, firstToShare, load, shareBy} = setUp()
  const {id, orderAmount, feastOrderNo} = await firstToShare()
  const {percent, fixed} = ShareType
  const halves = {...template, platinumMerchantValue: 50, merchantValue: 0, cookValue: 50}
  const {data: modelId} = await send(shareModels.add, {...halves, cookValue: 200})
  const asParts = {...halves, id: modelId, cookValue: 50.01, shareType: percent}
  expect(await send(shareModels.update, asParts)).toMatchObject({msg: '分润比例合计不能超过100%'})
  const tooMuch = {msg: '分润总额不能超过结算金额'}
  expect(await shareBy(id, {...halves, shareType: fixed, cookValue: orderAmount})).toMatchObject(
    tooMuch,
  )
  expect(await load(id)).toMatchObject({shareStatus: ShareStatus.toShare, details: []})

  expect(await shareBy(id, {...halves, shareType: percent})).toMatchObject({code: 200})
  const {details, shareAmount} = await load(id)
  expect(shareAmount).toBeCloseTo(orderAmount, 1)
  const [{id: detailId, amount}] = details
  const raise = (by: number) =>
    send(api.updateDetail, {detailId, profitAmount: (amount + by).toFixed(2)})
  expect(await raise(1)).toMatchObject(tooMuch)
  expect(await raise(-1)).toMatchObject({code: 200})

  const order = feastOrders(world).find(({orderNo}) => orderNo === feastOrderNo)!
  order.realAmount = 1
  expect(await raise(-2)).toMatchObject({msg: '分润总额不能超过已收金额'})
  // Goods that never came have brought nothing.
  order.subOrders[0].lines[0].signCount = 0
  expect(await raise(-2)).toMatchObject(tooMuch)
})

test('a profit is shared once, until its last share is deleted', async () => {
  const {send, firstToShare, load, shareBy} = setUp()
  const {id} = await firstToShare()
  await shareBy(id, template)
  expect(await shareBy(id, template)).toMatchObject({msg: '请删除全部分润项'})

  const [store, cook] = (await load(id)).details
  for (const profitAmount of ['', '-1', 'x']) {
    const reply = await send(api.updateDetail, {detailId: store.id, profitAmount})
    expect(reply).toMatchObject({msg: '请输入正确的分润金额'})
  }
  await send(api.delDetail, {detailId: store.id})
  expect(await load(id)).toMatchObject({shareAmount: 3, shareStatus: ShareStatus.toPay})
  await send(api.delDetail, {detailId: cook.id})
  expect(await load(id)).toMatchObject({
    shareAmount: 0,
    shareStatus: ShareStatus.toShare,
    shareModelName: null,
  })
})
