import {agent} from '@/api/agent'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {shipments} from '@/api/shipments'
import {takeBills} from '@/api/takeBills'
import {workbench} from '@/api/workbench'
import {LogStatus, LogType, OrderStatus, ReserveStatus, TakeStatus, UserType} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {agentWorkers} from '../agents/records'
import {products} from '../goods/records'
import {find} from '../requests'
import {approve, reserveOrders} from '../reserveOrders/records'
import {ship} from '../takeBills/shipments'
import {testPlatform} from '../testPlatform'
import {feastOrderDesk} from './desk'
import {addSubOrder, feastOrders, isOver, type KeptFeastOrder} from './records'
import {depositOf} from './settling'
import {showFeastOrder} from './views'

const api = ordersApi.agent
const ok = {code: 200}

/** The sample order of a status, seen by the people of its service centre. */
function openOrder(status: number) {
  const {world, as} = testPlatform()
  const order = feastOrders(world).find(each => each.orderStatus === status)!
  return {
    world,
    order,
    feastOrderId: order.id,
    show: () => showFeastOrder(world, order),
    manager: as('代理商').send,
    salesman: as('业务员').send,
  }
}

const numberOf = {manager: 401, salesman: 402}

test('managers staff an order, and only its distributor settles it', async () => {
  const {feastOrderId, show, manager, salesman} = openOrder(OrderStatus.unpaid)
  const charge = {feastOrderId, chargeMan: numberOf.salesman}
  const refused = {msg: '您的级别不能执行此操作'}
  expect(await salesman(api.assignDistributor, charge)).toMatchObject(refused)
  expect(await manager(api.assignDistributor, {...charge, chargeMan: 405})).toMatchObject({
    msg: '业务员不存在',
  })
  expect(await manager(api.assignDistributor, charge)).toMatchObject(ok)
  expect(show()).toMatchObject({distributorRealName: '何志强', handlePerson: null})

  const settlement = {feastOrderId, realAmount: '6000.5'}
  expect(await manager(api.settle, settlement)).toMatchObject({
    msg: '只有该订单的配送员可以操作',
  })
  expect(await salesman(api.settle, settlement)).toMatchObject(ok)
  // Nothing was paid ahead of it.
  const done = {orderStatus: OrderStatus.done, depositAmount: 0, realAmount: 6000.5}
  expect(show()).toMatchObject(done)
  expect(await salesman(api.settle, settlement)).toMatchObject({msg: '订单当前状态不能结算'})
})

test('added goods count once they are approved', async () => {
  const {order, show, manager} = openOrder(OrderStatus.toShip)
  const [initial, added] = order.subOrders
  const {amount} = show()
  const audit = {feastOrderLogId: added.id, operateStatus: LogStatus.approved}
  expect(await manager(api.auditAddLog, {...audit, feastOrderLogId: initial.id})).toMatchObject({
    msg: '该子单不在待审核状态',
  })
  expect(await manager(api.auditAddLog, audit)).toMatchObject(ok)
  expect(show().amount).toBeCloseTo(amount + 172.8)
  expect(await manager(api.auditAddLog, {...audit, operateStatus: 30})).not.toMatchObject(ok)
})

test('nothing is added to an order that has been settled, but what waits can be rejected', async () => {
  const {order, show, manager} = openOrder(OrderStatus.toShip)
  const audit = {feastOrderLogId: order.subOrders[1].id, operateStatus: LogStatus.approved}
  const {amount} = show()
  Object.assign(order, {distributorName: numberOf.manager} satisfies Partial<KeptFeastOrder>)
  await manager(api.settle, {feastOrderId: order.id, realAmount: '500'})
  expect(await manager(api.auditAddLog, audit)).toMatchObject({msg: '订单当前状态不能加单'})
  expect(show().amount).toBe(amount)
  const rejection = {...audit, operateStatus: LogStatus.rejected}
  expect(await manager(api.auditAddLog, rejection)).toMatchObject(ok)
})

test('the deposit follows the goods until it is paid, and at 0 the order needs none', async () => {
  const {world, order, show, manager} = openOrder(OrderStatus.unpaid)
  const [subOrder] = order.subOrders
  const [kept, ...others] = subOrder.lines
  const due = () => depositOf(world, order.owner, String(order.id))
  const takeOff = (lines: typeof others) =>
    manager(api.subtract, {
      id: subOrder.id,
      feastOrderLogItems: lines.map(({id, count}) => ({id, subtractCount: count})),
    })
  const begun = due()
  await takeOff(others)
  const amount = inHundredths(kept.count * kept.price)
  const depositAmount = inHundredths(amount * 0.2)
  expect(show()).toMatchObject({amount, depositAmount, orderItems: [{id: kept.id}]})
  expect(begun.isOpen()).toBe(false)
  expect(due()).toMatchObject({amount: depositAmount})
  expect(due().isOpen()).toBe(true)

  await takeOff([kept])
  const nothing = {amount: 0, depositAmount: 0, orderItems: []}
  expect(show()).toMatchObject({...nothing, orderStatus: OrderStatus.toShip})
  expect(due().isOpen()).toBe(false)
})

test('where no deposit is asked for, an order is served as soon as it is approved', () => {
  const {world} = testPlatform()
  const reserve = reserveOrders(world).find(
    ({orderStatus}) => orderStatus === ReserveStatus.inAudit,
  )!
  reserve.agent.batch.depositRate = 0
  const order = approve(world, reserve)
  expect(order).toMatchObject({orderStatus: OrderStatus.toShip, depositAmount: 0})
  const step = () => feastOrderDesk.items(world).find(({text}) => text.includes(order.orderNo))
  step()!.actions.发货()
  step()!.actions.签收()
  expect(order.orderStatus).toBe(OrderStatus.signed)
})

test('an order comes to what its carts have shown: two halves at 0.33 are 0.33', () => {
  const {order, show} = openOrder(OrderStatus.toShip)
  const [subOrder] = order.subOrders
  subOrder.lines = subOrder.lines.slice(0, 2).map(line => ({...line, price: 0.33, count: 0.5}))
  expect(show().amount).toBe(0.33)

  // A third one that is added later costs 0.17 by itself.
  const added = addSubOrder(order, LogType.added, [{...subOrder.lines[0], productUnitName: '瓶'}])
  added.operateStatus = LogStatus.approved
  const {amount, feastOrderLogs} = show()
  expect(amount).toBe(0.5)
  expect(feastOrderLogs.at(-1)!.amount).toBe(0.17)
})

/** Splits the first sub-order of an order by supplier. */
async function splitOrder({order, manager}: ReturnType<typeof openOrder>) {
  const [subOrder] = order.subOrders
  const ask = {feastOrderLogId: subOrder.id}
  expect(await manager(api.createTakeBillPreview, ask)).toMatchObject(ok)
  return {subOrder, ask}
}

test('goods are split by supplier again and again until somebody confirms', async () => {
  const opened = openOrder(OrderStatus.toShip)
  const {subOrder, ask} = await splitOrder(opened)
  const {manager, show} = opened
  const suppliers = () => subOrder.bills.map(({supplier}) => supplier.shortName)
  const [first] = suppliers()
  expect(new Set(suppliers()).size).toBe(suppliers().length)
  expect(show().feastOrderLogs[0].takeStatus).toBe(null)

  const [confirmed] = subOrder.bills
  confirmed.takeStatus = TakeStatus.toBuy
  await manager(api.createTakeBillPreview, ask)
  expect(subOrder.bills[0]).toBe(confirmed)
  expect(suppliers().filter(name => name === first)).toHaveLength(1)

  for (const bill of subOrder.bills) bill.takeStatus = TakeStatus.toBuy
  expect(show().feastOrderLogs[0].takeStatus).toBe(10)
  expect(await manager(api.createTakeBillPreview, ask)).toMatchObject({
    msg: '没有需要生成提货单的商品',
  })
})

test('goods are taken off as long as nobody has bought them', async () => {
  const opened = openOrder(OrderStatus.toShip)
  const {subOrder} = await splitOrder(opened)
  const {order, manager, show} = opened
  const [line, other] = subOrder.lines
  const {amount} = show()
  const reduce = (...feastOrderLogItems: {id: typeof line.id; subtractCount: number}[]) =>
    manager(api.subtract, {id: subOrder.id, feastOrderLogItems})

  const tooMuch = {id: other.id, subtractCount: other.count + 1}
  expect(await reduce({id: line.id, subtractCount: 2}, tooMuch)).not.toMatchObject(ok)
  const all = {id: line.id, subtractCount: line.count}
  expect(await reduce(all, all)).toMatchObject({msg: '商品重复'})
  expect(show().amount).toBe(amount)

  expect(await reduce({id: line.id, subtractCount: 2})).toMatchObject(ok)
  expect(show().amount).toBeCloseTo(amount - 2 * line.price)
  expect(order.subOrders.at(-1)).toMatchObject({operateType: LogType.reduced, lines: [{count: 2}]})

  for (const bill of subOrder.bills) bill.takeStatus = TakeStatus.toBuy
  expect(await reduce({id: line.id, subtractCount: 1})).not.toMatchObject(ok)
})

test('the distributor counts what was sent, line by line, and signs', async () => {
  const {order, manager, salesman, show} = openOrder(OrderStatus.shipped)
  const [{bills}] = order.subOrders
  const [{id: takeBillId, items}] = bills
  const [{id}] = items
  Object.assign(order, {distributorName: numberOf.manager} satisfies Partial<KeptFeastOrder>)

  expect(await salesman(takeBills.updateSignNum, {id, signCount: 2.5})).not.toMatchObject(ok)
  expect(await manager(takeBills.updateSignNum, {id, signCount: 2.5})).toMatchObject(ok)
  expect(await manager(takeBills.locking, {id} as never)).toMatchObject(ok)
  expect(items[0]).toMatchObject({signCount: 2.5, checkFlag: 1})
  expect(await manager(takeBills.updateSignNum, {id, signCount: 3})).not.toMatchObject(ok)

  expect(await manager(takeBills.sign, {takeBillId})).toMatchObject(ok)
  expect(show().orderItems[0].signCount).toBe(2.5)
  expect(await manager(takeBills.sign, {takeBillId})).not.toMatchObject(ok)
  // A lock can still be taken off, but the count stands.
  expect(await salesman(takeBills.unlock, {id})).toMatchObject(ok)
  expect(await manager(takeBills.updateSignNum, {id, signCount: 3})).not.toMatchObject(ok)
})

test('signed goods are given back in one of their sales units, and no more than there were', async () => {
  const {world, order, show, manager} = openOrder(OrderStatus.signed)
  const coconut = '椰子汁'
  const line = order.subOrders[0].lines.find(({productName}) => productName === coconut)!
  const {id, count} = line
  // It was bought at half of today's price, and by the box the same goods cost less.
  line.price /= 2
  const {units} = products(world).find(({name}) => name === coconut)!
  const [bottle, box] = units.map(unit => unit.id)
  const giveBack = (returnCount: number, refundFeastProductUnitId: number) => {
    const orderItems = [{id, returnCount, refundFeastProductUnitId}]
    return manager(api.refundApiV2, {id: order.id, orderItems})
  }
  const tooMuch = {msg: `${coconut}的退货数超过了签收数`}
  expect(await giveBack(count + 1, bottle)).toMatchObject(tooMuch)
  expect(await giveBack(1, box)).toMatchObject(ok)
  expect(await giveBack(1, box)).toMatchObject(tooMuch)
  expect(await giveBack(1, bottle)).toMatchObject(ok)

  const {orderStatus, refundAmount, orderItems} = show()
  expect({orderStatus, refundAmount}).toEqual({
    orderStatus: OrderStatus.returned,
    refundAmount: inHundredths(7 * line.price),
  })
  const returned = {returnCount: 7, refundFeastProductUnitName: '瓶'}
  expect(orderItems.find(item => item.id === id)).toMatchObject(returned)
})

test('a signed order is settled at what its family has kept, and then collected', async () => {
  const {world, order, feastOrderId, show, manager} = openOrder(OrderStatus.signed)
  order.distributorName = numberOf.manager
  const [line] = order.subOrders[0].lines
  line.signCount! -= 1
  const {id, feastProductId, price, count} = line
  const {id: refundFeastProductUnitId} = find(products(world), feastProductId, '商品').mainUnit
  const orderItems = [{id, returnCount: 1.5, refundFeastProductUnitId}]
  expect(await manager(api.refundApiV2, {id: feastOrderId, orderItems})).toMatchObject(ok)
  const settlement = {feastOrderId, realAmount: '500'}
  expect(await manager(api.settle, settlement)).toMatchObject({msg: '订单当前状态不能结算'})

  feastOrderDesk
    .items(world)
    .find(({text}) => text.includes(order.orderNo))!
    .actions.结算()
  const settleAmount = inHundredths(show().amount - 2.5 * price)
  expect(show()).toMatchObject({orderStatus: OrderStatus.settled, settleAmount})
  expect(show().orderItems[0]).toMatchObject({id, settleCount: count - 2.5})
  expect(await manager(api.settle, settlement)).toMatchObject(ok)
  expect(show()).toMatchObject({orderStatus: OrderStatus.done, settleAmount, realAmount: 500})
})

/** Leaves one piece of its first goods of an order, for which a deposit on all has been paid. */
async function paidForMore() {
  const opened = openOrder(OrderStatus.toShip)
  const {order, manager} = opened
  order.distributorName = numberOf.manager
  const [{id, lines}] = order.subOrders
  const feastOrderLogItems = lines.map(line => ({id: line.id, subtractCount: line.count}))
  feastOrderLogItems[0].subtractCount -= 1
  expect(await manager(api.subtract, {id, feastOrderLogItems})).toMatchObject(ok)
  const {owner, depositAmount} = order
  const {amount} = owner
  return {
    ...opened,
    line: lines[0],
    deposit: () => ({kept: order.depositAmount, returned: inHundredths(owner.amount - amount)}),
    keeping: (kept: number) => ({kept, returned: inHundredths(depositAmount! - kept)}),
  }
}

test('what was paid ahead for more than is left goes back when the order is settled', async () => {
  const {world, order, line, deposit, keeping} = await paidForMore()
  for (const action of ['发货', '签收', '结算']) {
    expect(deposit().returned).toBe(0)
    const step = feastOrderDesk.items(world).find(({text}) => text.includes(order.orderNo))
    step!.actions[action]()
  }
  expect(deposit()).toEqual(keeping(line.price))
  // Nobody can collect the rest, for there is none.
  expect(isOver(order)).toBe(true)
})

test('the same holds for goods that come after the settlement, and are fewer', async () => {
  const {order, feastOrderId, line, manager, deposit, keeping} = await paidForMore()
  ship(order)
  const {id: shipmentId, items} = order.subOrders[0].shipment!
  await manager(api.settle, {feastOrderId, realAmount: '0.01'})
  expect(deposit()).toEqual(keeping(line.price))
  await manager(shipments.updateSignNum, {id: items[0].id, signNum: 0.5})
  expect(await manager(shipments.sign, {shipmentId})).toMatchObject(ok)
  expect(deposit()).toEqual(keeping(inHundredths(line.price / 2)))
})

test('an order that was paid before anything was sent is over once its goods have come', async () => {
  const {world, order, feastOrderId, manager} = openOrder(OrderStatus.toShip)
  order.distributorName = numberOf.manager
  await manager(api.settle, {feastOrderId, realAmount: '500'})
  expect(isOver(order)).toBe(false)
  const step = feastOrderDesk.items(world).find(({text}) => text.includes(order.orderNo))
  step!.actions.发货()
  const {id: shipmentId} = order.subOrders[0].shipment!
  expect(await manager(shipments.sign, {shipmentId})).toMatchObject(ok)
  expect(order.orderStatus).toBe(OrderStatus.done)
  expect(isOver(order)).toBe(true)
})

test('whoever gives his work up leaves his open orders to his colleagues', async () => {
  const {world, order, feastOrderId, show, manager, salesman} = openOrder(OrderStatus.toShip)
  const leaver = agentWorkers(world).find(({userId}) => userId === numberOf.salesman)!
  const reserve = reserveOrders(world).find(
    ({agent, orderStatus}) => agent === leaver.agent && orderStatus === ReserveStatus.inAudit,
  )!
  reserve.worker = leaver
  // It was settled before its goods have come.
  order.distributorName = numberOf.salesman
  await salesman(api.settle, {feastOrderId, realAmount: '500'})
  const past = feastOrders(world).find(each => isOver(each) && each.handlePerson === leaver.userId)!

  await salesman(workbench.applyCancellation, {userType: UserType.agent})
  expect(show()).toMatchObject({handlePerson: null, distributorName: null})
  expect(approve(world, reserve).handlePerson).toBe(null)
  expect(showFeastOrder(world, past).handlePersonName).toBe('何志强')

  const {data} = await manager(agent.getAgentWorkerList, {})
  expect(data.map(({userId}) => userId)).toEqual([401, 403, 404])
  const charge = {feastOrderId, chargeMan: numberOf.salesman}
  expect(await manager(api.assignDistributor, charge)).toMatchObject({msg: '该业务员已离职'})
})

test.each([
  ['a part of a bottle', '瓶', 13.8, 1.2, [0.1, 0.2, 0.8, 0.1], '瓶'],
  ['a bottle of a box', '箱（6瓶）', 78, 1, [1, 1, 1, 1, 1, 1], '瓶'],
  ['a bottle of a box without a round price', '箱（6瓶）', 77, 1, [1, 1, 1, 1, 1, 1], '瓶'],
])(
  'the last of what was signed for goes back, too, for what it has cost: %s',
  async (_, unitName, price, signCount, ...rest) => {
    const [counts, backUnit] = rest
    const {world, order, show, manager} = openOrder(OrderStatus.signed)
    const {units} = products(world).find(({name}) => name === '椰子汁')!
    const line = order.subOrders[0].lines.find(({productName}) => productName === '椰子汁')!
    Object.assign(line, {unitName, price, signCount})
    const unit = units.find(each => each.unitName === backUnit)!
    const giveBack = (returnCount: number) => {
      const orderItems = [{id: line.id, returnCount, refundFeastProductUnitId: unit.id}]
      return manager(api.refundApiV2, {id: order.id, orderItems})
    }
    for (const count of counts) expect(await giveBack(count)).toMatchObject(ok)
    expect(show().orderItems.find(({id}) => id === line.id)!.returnCount).toBe(signCount)
    expect(show().refundAmount).toBe(inHundredths(signCount * price))
    expect(await giveBack(0.01)).not.toMatchObject(ok)
  },
)
