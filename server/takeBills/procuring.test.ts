import {agentReserveOrder} from '@/api/agentReserveOrder'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {shipments} from '@/api/shipments'
import {takeBills} from '@/api/takeBills'
import {OrderStatus, TakeStatus} from '@/core/codes'
import {takeBillDesk} from '../feastOrders/desk'
import {feastOrders} from '../feastOrders/records'
import {purchases} from '../purchases/records'
import {testPlatform} from '../testPlatform'
import {ship} from './shipments'

const ok = {code: 200}

/** The sample order that waits for its goods, with the sample agent to bring them. */
function openOrder() {
  const {world, as} = testPlatform()
  const order = feastOrders(world).find(each => each.orderStatus === OrderStatus.toShip)!
  order.distributorName = 401
  order.subOrders = [order.subOrders[0]]
  const [subOrder] = order.subOrders
  return {world, order, subOrder, send: as('代理商').send, salesman: as('业务员').send}
}

test('goods are bought or moved once, sent, and taken over', async () => {
  const {world, order, subOrder, send, salesman} = openOrder()
  const [first] = subOrder.lines
  const log = {feastOrderLogId: subOrder.id}
  await send(ordersApi.agent.createTakeBillPreview, log)
  const confirm = {feastTakeBillId: subOrder.bills[0].id, pickUpTime: '2027-02-01 05:30:00'}
  expect(await salesman(takeBills.submit, confirm)).not.toMatchObject(ok)
  for (const {id} of subOrder.bills) {
    expect(await send(takeBills.submit, {...confirm, feastTakeBillId: id})).toMatchObject(ok)
  }
  expect(await send(takeBills.submit, confirm)).toMatchObject({msg: '提货单已确认'})

  const before = purchases(world).length
  for (const {id: takeBillId, supplier, items} of subOrder.bills) {
    const create = () => send(takeBills.createAgentReserveOrder, {takeBillId})
    if (supplier.repositoryId) {
      expect(await create()).not.toMatchObject(ok)
      const counts = items.map(({id, line}) => ({id, count: line.count}))
      const ask = {id: takeBillId, items: counts}
      expect(await send(takeBills.createAllocaiton, ask)).toMatchObject(ok)
      expect(await send(takeBills.createAllocaiton, ask)).not.toMatchObject(ok)
      continue
    }
    const {data: reserveOrderId} = await create()
    expect(await create()).toMatchObject({data: reserveOrderId})
    const {data: draft} = await send(agentReserveOrder.detail, {reserveOrderId})
    for (const {id: itemId, productName} of draft.items) {
      if (productName !== first.productName) continue
      await send(agentReserveOrder.updateItemCount, {itemId, count: 7.5})
    }
    expect(await send(agentReserveOrder.submit, {reserveOrderId})).toMatchObject(ok)
    expect(await send(agentReserveOrder.submit, {reserveOrderId})).not.toMatchObject(ok)
  }
  const bought = subOrder.bills.filter(({supplier}) => !supplier.repositoryId)
  expect(purchases(world)).toHaveLength(before + bought.length)

  const waiting = () => takeBillDesk.items(world).filter(({text}) => text.includes(order.orderNo))
  expect(waiting()).toHaveLength(subOrder.bills.length)
  for (const {actions} of waiting()) actions.发货()
  expect(order.orderStatus).toBe(OrderStatus.shipped)
  expect(subOrder.bills.every(({takeStatus}) => takeStatus === TakeStatus.toPickUp)).toBe(true)
  expect(first.shipmentNum).toBe(7.5)

  const show = async () => (await send(ordersApi.agent.logDetail, log)).data
  for (const {id: takeBillId} of subOrder.bills) {
    expect(await show()).toMatchObject({takeStatus: 10})
    expect(await send(takeBills.sign, {takeBillId})).toMatchObject(ok)
  }
  expect(await show()).toMatchObject({takeStatus: 20, shipmentStatus: 20})
})

test('a shipment is signed for by who brings it, line by line', async () => {
  const {order, subOrder, send, salesman} = openOrder()
  ship(order)
  const {data: shipment} = await send(shipments.detail, {logId: subOrder.id})
  const [{id}] = shipment.items
  expect(shipment).toMatchObject({shipmentUserId: 401, shipmentStatus: 10})
  expect(await salesman(shipments.locking, {id, signNum: 2})).not.toMatchObject(ok)
  expect(await send(shipments.locking, {id, signNum: 2})).toMatchObject(ok)
  expect(await send(shipments.updateSignNum, {id, signNum: 3})).not.toMatchObject(ok)
  expect(await send(shipments.sign, {shipmentId: shipment.id})).toMatchObject(ok)
  expect(await send(shipments.unlock, {id})).not.toMatchObject(ok)
  expect(subOrder.lines[0].signCount).toBe(2)
})
