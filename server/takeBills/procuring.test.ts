import {agentReserveOrder} from '@/api/agentReserveOrder'
import {feast} from '@/api/feast'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {feastProducts} from '@/api/feastProducts'
import {agentOrder, factoryAgentOrder, PurchaseStatus} from '@/api/purchaseOrders'
import {shipments} from '@/api/shipments'
import {takeBills} from '@/api/takeBills'
import {LogStatus, LogType, OrderStatus, SalesType, TakeStatus} from '@/core/codes'
import {reduce} from '../feastOrders/agentWork'
import {feastOrderDesk, takeBillDesk} from '../feastOrders/desk'
import {addSubOrder, feastOrders, type SubOrder, type TakeBill} from '../feastOrders/records'
import {goodsFor} from '../feastOrders/samples'
import {depositOf} from '../feastOrders/settling'
import {pricedGoods, products, rowsOf} from '../goods/records'
import {purchases} from '../purchases/records'
import {testPlatform} from '../testPlatform'
import {confirm, draftPurchase, sendOrdered, stock, stockOf, submit, transfer} from './procuring'
import {split} from './records'
import {ship} from './shipments'

const ok = {code: 200}
const pickUpTime = '2027-02-01 05:30:00'

/** The sample order of a status, with the sample agent to bring its goods. */
function openOrder(status: number = OrderStatus.toShip) {
  const {world, as} = testPlatform()
  const order = feastOrders(world).find(each => each.orderStatus === status)!
  order.distributorName = 401
  order.subOrders = [order.subOrders[0]]
  const [subOrder] = order.subOrders
  const [send, salesman, family] = [as('代理商').send, as('业务员').send, as('顾客').send]
  return {
    ...{world, order, subOrder, send, salesman, factory: as('供应商').send},
    cancel: () => family(feast.cancelOrder, {orderId: order.id}),
    /** One more sub-order, which the agent has approved. */
    add(goods: Parameters<typeof addSubOrder>[2]) {
      const added = addSubOrder(order, LogType.added, goods)
      added.operateStatus = LogStatus.approved
      return added
    },
    /** Orders the goods of a bill, wherever they come from. */
    get(bill: TakeBill) {
      confirm(bill, pickUpTime)
      if (bill.supplier.repositoryId) transfer(bill, [])
      else submit(world, draftPurchase(world, bill))
    },
    takeOff: (from: SubOrder, lines = from.lines) =>
      reduce(
        order,
        from,
        lines.map(({id, count}) => ({id, count})),
      ),
  }
}

test('goods are bought or moved once, sent, and taken over', async () => {
  const {world, order, subOrder, send, salesman} = openOrder()
  const [first] = subOrder.lines
  const log = {feastOrderLogId: subOrder.id}
  await send(ordersApi.agent.createTakeBillPreview, log)
  const confirm = {feastTakeBillId: subOrder.bills[0].id, pickUpTime}
  expect(await salesman(takeBills.submit, confirm)).not.toMatchObject(ok)
  for (const {id} of subOrder.bills) {
    expect(await send(takeBills.submit, {...confirm, feastTakeBillId: id})).toMatchObject(ok)
  }
  expect(await send(takeBills.submit, confirm)).toMatchObject({msg: '提货单已确认'})

  // Goods that aren't there yet can be locked, by colleagues, too, but not counted.
  const [{id}] = subOrder.bills[0].items
  expect(await salesman(takeBills.locking, {id})).toMatchObject(ok)
  expect(await send(takeBills.unlock, {id})).toMatchObject(ok)
  expect(await send(takeBills.locking, {id, signCount: 1})).not.toMatchObject(ok)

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
  const log = {feastOrderLogId: subOrder.id}
  const show = async () => (await send(ordersApi.agent.logDetail, log)).data
  ship(order)
  expect(await show()).toMatchObject({shipmentStatus: 20, takeStatus: 10})
  const {data: shipment} = await send(shipments.detail, {logId: subOrder.id})
  const [{id}] = shipment.items
  expect(shipment).toMatchObject({shipmentUserId: 401, shipmentStatus: 10})
  expect(await salesman(shipments.locking, {id, signNum: 2})).not.toMatchObject(ok)
  const {productName, count, unitName} = subOrder.lines[0]
  for (const operation of [shipments.updateSignNum, shipments.locking]) {
    expect(await send(operation, {id, signNum: 888})).toMatchObject({
      msg: `${productName}只发了${count}${unitName}，不能签收888`,
    })
  }
  expect(await send(shipments.locking, {id, signNum: 2})).toMatchObject(ok)
  expect(await send(shipments.updateSignNum, {id, signNum: 3})).not.toMatchObject(ok)
  expect(await send(shipments.sign, {shipmentId: shipment.id})).toMatchObject(ok)
  expect(await send(shipments.unlock, {id})).not.toMatchObject(ok)
  expect(subOrder.lines[0].signCount).toBe(2)
  expect(await show()).toMatchObject({takeStatus: 20})
})

test('the same product in two units and as a gift arrives line by line in what was sent', async () => {
  const {world, order, send, factory, add, get} = openOrder()
  const pork = products(world).find(({name}) => name === '梅菜扣肉')!
  const [bowl, box] = rowsOf(pork)
  const gift = pricedGoods(bowl, 1, SalesType.gift)
  const added = add([pricedGoods(bowl, 8), pricedGoods(box, 2), gift])
  split(world, order, added)
  const [bill] = added.bills
  get(bill)
  const {id: orderId, lines} = bill.purchase!
  await factory(factoryAgentOrder.updateSendCount, {orderItemId: lines[1].id, sendCount: 1.5})
  expect(await factory(factoryAgentOrder.updateSendStatus, {orderId})).toMatchObject(ok)
  expect(await send(takeBills.sign, {takeBillId: bill.id})).toMatchObject(ok)

  const log = {feastOrderLogId: added.id}
  const {data: subOrder} = await send(ordersApi.agent.logDetail, log)
  expect(subOrder.feastOrderLogItems.map(({signCount}) => signCount)).toEqual([8, 1.5, 1])
  expect(subOrder).toMatchObject({
    amount: 8 * 23.8 + 2 * 228,
    sendAmount: 8 * 23.8 + 1.5 * 228,
    signAmount: 8 * 23.8 + 1.5 * 228,
  })

  const all = {startDate: '', endDate: '', page: 1, pageSize: 999}
  const ask = {...all, feastProductId: pork.id}
  const {data: items} = await send(takeBills.sumCustFeastTakeBillItemPageList, ask)
  const own = items.list.filter(({orderNo}) => orderNo === order.orderNo)
  expect(own.map(line => line.orderLogItemAmount)).toEqual([8 * 23.8, 2 * 228, 0])
  const {data: sums} = await send(takeBills.sumCustFeastTakeBillPageList, all)
  const sum = sums.list.find(({feastProductId}) => feastProductId === pork.id)!
  const total = items.list.reduce((amount, line) => amount + line.orderLogItemAmount, 0)
  expect(sum.orderLogItemAmount).toBeCloseTo(total)
})

test.each([
  ['the bill', [takeBills.sign, agentOrder.updateSignStatus]],
  ['the purchase', [agentOrder.updateSignStatus, takeBills.sign]],
])('goods for a banquet are counted once, though %s is signed first', async (_, steps) => {
  const {world, order, send, add, get} = openOrder()
  const pork = products(world).find(({name}) => name === '梅菜扣肉')!
  const added = add(rowsOf(pork).map(row => pricedGoods(row, 6)))
  split(world, order, added)
  const [bill] = added.bills
  get(bill)
  sendOrdered(world, bill)
  const {id: orderId, lines} = bill.purchase!
  await send(takeBills.updateSignNum, {id: bill.items[0].id, signCount: 1})
  await send(agentOrder.updateSignCount, {orderItemId: lines[1].id, signCount: 5})
  for (const sign of steps) {
    expect(await send(sign, {takeBillId: bill.id, orderId})).toMatchObject(ok)
  }
  for (const counted of [added.lines, lines]) {
    expect(counted.map(({signCount}) => signCount)).toEqual([1, 5])
  }
})

test('the warehouse sends no more than it has, in whichever unit', async () => {
  const {world, order, send, add} = openOrder()
  const cloth = products(world).find(({name}) => name === '红色台布')!
  const [piece, bundle] = rowsOf(cloth)
  const perBundle = bundle.unit.convertRate / piece.unit.convertRate
  const sendOf = (goods: typeof piece, asked: number) => {
    const added = add([pricedGoods(goods, 10)])
    split(world, order, added)
    const [bill] = added.bills
    confirm(bill, pickUpTime)
    transfer(bill, [{id: bill.items[0].id, count: asked}])
    sendOrdered(world, bill)
    return bill.items[0].realCount
  }
  stock(world).set(cloth.id, 3 * perBundle + 7)
  expect(sendOf(piece, 7)).toBe(7)
  // Another main unit makes no more goods.
  const ask = {feastProductId: cloth.id}
  const {data: product} = await send(feastProducts.detail, ask)
  const units = product.units.map(unit => ({...unit, defaultUnit: 1 - unit.defaultUnit}))
  expect(await send(feastProducts.updateProduct, {...product, ...ask, units})).toMatchObject(ok)
  expect(stockOf(world, cloth)).toBe(3)
  expect(sendOf(bundle, 5000)).toBe(3)
  expect(stockOf(world, cloth)).toBe(0)
})

test('nobody works on a cancelled order, and what was ordered for it is called off', async () => {
  const {world, order, subOrder, send, factory, cancel, add, get} = openOrder()
  split(world, order, subOrder)
  const [preview, confirmed, drafted, ordered] = subOrder.bills
  const stocked = add(goodsFor(world, {红色台布: 10}))
  split(world, order, stocked)
  const [toMove] = stocked.bills
  for (const bill of [confirmed, drafted, toMove]) confirm(bill, pickUpTime)
  const {id: reserveOrderId} = draftPurchase(world, drafted)
  get(ordered)
  const added = addSubOrder(order, LogType.added, goodsFor(world, {椰子汁: 6}))
  expect(await cancel()).toMatchObject(ok)

  const approval = {feastOrderLogId: added.id, operateStatus: LogStatus.approved}
  const counts = toMove.items.map(({id, line}) => ({id, count: line.count}))
  const refusals = await Promise.all([
    send(ordersApi.agent.auditAddLog, approval),
    send(ordersApi.agent.createTakeBillPreview, {feastOrderLogId: subOrder.id}),
    send(takeBills.submit, {feastTakeBillId: preview.id, pickUpTime}),
    send(takeBills.createAgentReserveOrder, {takeBillId: confirmed.id}),
    send(agentReserveOrder.submit, {reserveOrderId}),
    send(takeBills.createAllocaiton, {id: toMove.id, items: counts}),
  ])
  expect(refusals.map(({msg}) => msg)).toEqual(refusals.map(() => '订单已取消，不能操作'))

  const {id: orderId, orderStatus} = ordered.purchase!
  expect(orderStatus).toBe(PurchaseStatus.cancelled)
  expect(await factory(factoryAgentOrder.updateSendStatus, {orderId})).not.toMatchObject(ok)
  // All that is left to do is to return the deposit.
  const {amount} = order.owner
  const waiting = () =>
    [feastOrderDesk, takeBillDesk]
      .flatMap(({items}) => items(world))
      .filter(({text}) => text.includes(order.orderNo))
  const [{actions}, ...more] = waiting()
  expect([Object.keys(actions), more]).toEqual([['退款'], []])
  actions.退款()
  expect(order.orderStatus).toBe(OrderStatus.refunded)
  expect(order.owner.amount).toBeCloseTo(amount + order.depositAmount!)
  expect(waiting()).toEqual([])
})

test('an unpaid order is prepared and stays payable, and once paid it reads shipped', async () => {
  const {world, order, subOrder, cancel, get} = openOrder(OrderStatus.unpaid)
  split(world, order, subOrder)
  const deposit = depositOf(world, order.owner, String(order.id))
  for (const bill of subOrder.bills) {
    expect(deposit.isOpen()).toBe(true)
    get(bill)
    sendOrdered(world, bill)
  }
  expect(order.orderStatus).toBe(OrderStatus.unpaid)
  expect(await cancel()).toMatchObject({msg: '商品已发出，不能取消订单'})
  deposit.onPaid()
  expect(order.orderStatus).toBe(OrderStatus.shipped)
})

test('what has no goods left keeps no order waiting', async () => {
  const {world, order, subOrder, cancel, add, get, takeOff} = openOrder()
  const added = add(goodsFor(world, {椰子汁: 6}))
  split(world, order, subOrder)
  const [bill, ...others] = subOrder.bills
  get(bill)
  sendOrdered(world, bill)
  takeOff(
    subOrder,
    others.flatMap(({items}) => items.map(({line}) => line)),
  )
  expect(subOrder.bills).toEqual([bill])
  expect(order.orderStatus).toBe(OrderStatus.toShip)
  takeOff(added)
  expect(order.orderStatus).toBe(OrderStatus.shipped)
  expect(await cancel()).not.toMatchObject(ok)
})
