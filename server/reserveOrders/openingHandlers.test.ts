import {reserveOrders as api} from '@/api/reserveOrders'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {Code} from '@/core/reply'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {addresses, addressesOf} from '../addresses/records'
import {feastOrders} from '../feastOrders/records'
import {testPlatform} from '../testPlatform'
import {takeOut} from '../world'
import {reserveOrderDesk} from './desk'
import {reserveOrders} from './records'

const {draft, inAudit, approved, rejected} = ReserveStatus

function platform() {
  const {world, as} = testPlatform()
  const newest = (source: number, status: number) =>
    reserveOrders(world).findLast(
      ({orderSource, orderStatus}) => orderSource === source && orderStatus === status,
    )!
  return {world, as, newest}
}

test.each([
  ['商户', 'merchant', OrderSource.goldStore, draft, '成功'],
  ['商户', 'merchant', OrderSource.goldStore, rejected, '成功'],
  ['商户', 'merchant', OrderSource.goldStore, inAudit, '开单当前状态不能修改'],
  ['商户', 'merchant', OrderSource.cook, draft, '开单不存在'],
  ['白金商户', 'merchant', OrderSource.merchant, draft, '开单当前状态不能修改'],
  ['厨师', 'cook', OrderSource.cook, rejected, '成功'],
  ['厨师', 'cook', OrderSource.cook, approved, '开单当前状态不能修改'],
  ['业务员', 'agent', OrderSource.cook, inAudit, '成功'],
  ['业务员', 'agent', OrderSource.agent, approved, '开单当前状态不能修改'],
  ['多重身份', 'agent', OrderSource.agent, draft, '开单不存在'],
] as const)('%s as a %s adds goods to an order of source %i in status %i: %s', async (...row) => {
  const [who, role, source, status, msg] = row
  const {as, newest} = platform()
  const {id, items} = newest(source, status)
  const before = items.length
  const goods = {orderId: id, count: 1, feastProductId: 1001, feastProductUnitId: 5001}
  expect(await as(who).send(api[role].addProduct, goods)).toMatchObject({msg})
  expect(items).toHaveLength(msg === '成功' ? before + 1 : before)
})

test.each([
  [{merchantId: 305}, '店铺不存在'],
  [{merchantId: 306}, '店铺不存在'],
  [{platinumMerchantId: 306, handlePerson: 402}, '成功'],
  [{handlePerson: 405}, '业务员不存在'],
])('an agent puts %j in charge, if they are of his centre and rank', async (staff, msg) => {
  const {as, newest} = platform()
  const {id, owner} = newest(OrderSource.agent, draft)
  const head = {id, userId: owner.id, orderType: 1, tentCount: 0, fridgeCount: 0}
  expect(await as('业务员').send(api.agent.save, {...head, ...staff})).toMatchObject({msg})
})

test('an order goes to an address as its host has corrected it, also once that is deleted', async () => {
  const {world, as, newest} = platform()
  const order = newest(OrderSource.goldStore, draft)
  const host = accountOf(world, samplePhones.顾客)!
  const [address] = addressesOf(world, host)
  const head = {id: order.id, userId: host.id, addr: address.id, tentCount: 0, fridgeCount: 0}
  const save = async () => (await as('商户').send(api.merchant.save, head)).msg
  await save()
  address.detail = '2栋601'
  await save()
  takeOut(addresses(world), [address])
  expect(await save()).toBe('成功')
  expect(order.userAddr).toMatchObject({detail: '2栋601'})
})

test('a locked line keeps its quantity and its place', async () => {
  const {as, newest} = platform()
  const {items} = newest(OrderSource.cook, draft)
  const [{id: itemId, count}] = items
  const {send} = as('厨师')
  await send(api.cook.modifyProductStatus, {itemId, checkStatus: 1})
  const isLocked = {code: Code.failed, msg: '商品已锁定'}
  expect(await send(api.cook.modifyProduct, {itemId, count: count + 1})).toMatchObject(isLocked)
  expect(await send(api.cook.delProduct, {itemId})).toMatchObject(isLocked)
  expect(items[0]).toMatchObject({id: itemId, count})
})

test('an order that loses its goods in audit is approved by nobody', async () => {
  const {world, as, newest} = platform()
  const order = newest(OrderSource.cook, inAudit)
  const {send} = as('代理商')
  for (const {id} of [...order.items]) await send(api.agent.delProduct, {itemId: id})
  const verdict = {reserveOrderId: order.id, status: approved, rejectReason: ''}
  expect(await send(api.agent.audit, verdict)).toMatchObject({msg: '请先添加商品'})
  const waiting = reserveOrderDesk.items(world).find(({text}) => text.includes(String(order.id)))!
  expect(waiting.actions.通过).toThrow('请先添加商品')
  expect(order).toMatchObject({orderStatus: inAudit, feastOrderId: null})
})

test('an order is approved once, by a manager, and becomes the feast order of its host', async () => {
  const {world, as, newest} = platform()
  const order = newest(OrderSource.cook, inAudit)
  const verdict = {reserveOrderId: order.id, status: approved, rejectReason: ''}
  const before = feastOrders(world).length
  const audit = async (who: '业务员' | '代理商') =>
    (await as(who).send(api.agent.audit, verdict)).msg
  expect(await audit('业务员')).toBe('没有审核权限')
  expect(await audit('代理商')).toBe('成功')
  expect(await audit('代理商')).toBe('开单不在审核中')
  expect(feastOrders(world)).toHaveLength(before + 1)
  expect(feastOrders(world).at(-1)).toMatchObject({
    id: order.feastOrderId,
    owner: order.owner,
    orderSource: OrderSource.cook,
    cookerName: '刘大勇',
  })
})
