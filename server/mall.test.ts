import {groupbuy} from '@/api/groupbuy'
import {heepay, payTypes} from '@/api/heepay'
import {integral} from '@/api/integral'
import {GroupOrderStatus} from '@/core/codes'
import {accountOf} from './accounts/records'
import {samplePhones} from './accounts/samples'
import {addresses} from './addresses/records'
import {groupBuyDesk} from './groupBuys/desk'
import {groupCart, groupOrders} from './groupBuys/records'
import {payments, takePayment} from './payments/records'
import {pointsDesk} from './points/desk'
import {pointsCart, pointsChanges} from './points/records'
import {testPlatform} from './testPlatform'

const {world, as} = testPlatform()
const customer = accountOf(world, samplePhones.顾客)!
const {send} = as('顾客')
const userAddrId = addresses(world)[0].id

/** Puts goods into the points cart and orders them. */
async function spend(integralProductId: number, count: number) {
  expect((await send(integral.addCart, {integralProductId, count})).code).toBe(200)
  const cartIds = pointsCart.linesOf(world, customer).map(({id}) => id)
  return send(integral.createOrder, {cartIds, remark: '', userAddrId})
}

test('a parcel costs its points, and gives them back when it is cancelled', async () => {
  const before = customer.integralCount
  expect(await spend(6002, 2)).toMatchObject({code: 200})
  expect(customer.integralCount).toBe(before - 520)
  expect(pointsCart.linesOf(world, customer)).toEqual([])
  expect(pointsChanges(world)[0]).toMatchObject({isGain: false, integralCount: 520})

  pointsDesk.items(world)[0].actions.取消()
  expect(customer.integralCount).toBe(before)
})

test('nobody spends more points than there are, or what lies in another cart', async () => {
  const before = customer.integralCount
  expect(await spend(6002, 90)).toMatchObject({code: 400, msg: '积分不足'})
  expect(customer.integralCount).toBe(before)

  const [{id}] = pointsCart.linesOf(world, customer)
  const theft = {cartIds: [id], remark: '', userAddrId}
  expect((await as('厨师').send(integral.createOrder, theft)).code).toBe(400)
})

test('a group order is paid once, fetched, and earns points', async () => {
  await send(groupbuy.addCart, {groupbuyProductId: 3001, count: 3})
  const [{id}] = groupCart.linesOf(world, customer)
  const receiver = {realName: '周秀兰', cellphone: customer.cellphone, remark: ''}
  const order = (merchantId: number | string) =>
    send(groupbuy.createOrder, {groupbuyCartIdList: [id], merchantId, ...receiver})
  expect((await order('')).msg).toBe('请先选择提货点')
  // A store of another district.
  expect((await order(305)).code).toBe(400)
  const {orderId} = (await order(301)).data

  const ask = {orderId, payType: payTypes.wechat, orderType: 'groupbuy'} as const
  await send(heepay.pay, ask)
  await send(heepay.pay, ask)
  expect(payments(world).map(takePayment)).toEqual([true, false])
  const kept = groupOrders(world)[0]
  expect(kept).toMatchObject({amount: 158.4, orderStatus: GroupOrderStatus.toFetch})
  expect((await send(groupbuy.cancelOrder, {orderId})).code).toBe(400)

  const before = customer.integralCount
  groupBuyDesk.items(world)[0].actions.已提货()
  expect(kept.orderStatus).toBe(GroupOrderStatus.done)
  expect(customer.integralCount).toBe(before + 158)
})
