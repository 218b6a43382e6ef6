import {agentBalance, BalanceStatus, factoryBalance} from '@/api/balances'
import {
  agentOrder,
  factoryAgentOrder,
  PurchaseStatus,
  PurchaseType,
  ReturnStatus,
} from '@/api/purchaseOrders'
import {workbench} from '@/api/workbench'
import {TakeStatus, UserType} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {factoryProducts} from '../factories/records'
import {feastOrders} from '../feastOrders/records'
import {products} from '../goods/records'
import {suppliers} from '../suppliers/records'
import {draftPurchase, submit} from '../takeBills/procuring'
import {testPlatform} from '../testPlatform'
import {balanceDesk, returnDesk} from './desk'
import {placePurchase, purchases, receivePurchase, sendPurchase, signAmountOf} from './records'
import {decideReturn, refundAmountOf, sendBack} from './returns'

const ok = {code: 200}
const page = {page: 1, pageSize: 30}

/** The sample agent and the sample supplier over an order that waits to be sent. */
function setUp() {
  const {world, as} = testPlatform()
  const [agent, factory] = [as('代理商').send, as('供应商').send]
  const order = purchases(world).find(
    ({supplier, orderStatus, feast}) =>
      supplier.agent.agentName === '衡南县服务中心' &&
      supplier.factoryId === 501 &&
      orderStatus === PurchaseStatus.toShip &&
      feast,
  )!
  const ask = {orderId: order.id}
  const show = async () => (await agent(agentOrder.getDetail, ask)).data
  return {world, as, agent, factory, order, ask, show}
}

test('goods are sent, counted, received and sent back, no more than there are', async () => {
  const {as, agent, factory, order, ask, show} = setUp()
  const [{id: orderItemId}] = order.lines
  expect(await agent(agentOrder.updateSignStatus, ask)).not.toMatchObject(ok)
  expect(await as('多重身份').send(factoryAgentOrder.updateSendStatus, ask)).toMatchObject({
    msg: '订单不存在',
  })
  await factory(factoryAgentOrder.updateSendCount, {orderItemId, sendCount: 5.5})
  await factory(factoryAgentOrder.updateSendPrice, {orderItemId, sendPrice: 30})
  expect(await factory(factoryAgentOrder.updateSendStatus, ask)).toMatchObject(ok)
  expect(await factory(factoryAgentOrder.updateSendStatus, ask)).not.toMatchObject(ok)
  expect(await show()).toMatchObject({
    orderStatus: PurchaseStatus.shipped,
    amount: 165,
    signAmount: null,
  })

  const count = (signCount: number) => agent(agentOrder.updateSignCount, {orderItemId, signCount})
  expect(await count(5.6)).toMatchObject({msg: expect.stringContaining('不能签收5.6')})
  expect(await count(5.3)).toMatchObject(ok)
  await factory(factoryAgentOrder.updateCheckFlag, {orderItemId, checkFlag: 1})
  expect(await count(5)).toMatchObject({msg: '该商品已锁定'})
  expect(await agent(agentOrder.updateSignStatus, ask)).toMatchObject(ok)

  const sendBack = (refundCount: number) =>
    agent(agentOrder.createRefund, {id: order.id, items: [{id: orderItemId, refundCount}]})
  expect(await sendBack(2.1)).toMatchObject(ok)
  expect(await sendBack(3.3)).toMatchObject({msg: expect.stringContaining('最多退货3.2')})
  expect(await sendBack(3.2)).toMatchObject(ok)
  expect(await show()).toMatchObject({refundAmount: null, items: [{refundCount: 5.3}]})

  const returns = (await factory(factoryAgentOrder.getReturnPage, page)).data.list
  const [second, first] = returns.map(({id}) => ({refundId: id}))
  await factory(factoryAgentOrder.reject, {...first, rejectReason: '已拆封'})
  expect(await factory(factoryAgentOrder.approve, first)).toMatchObject({msg: '该退货单已审核'})
  expect(await factory(factoryAgentOrder.approve, second)).toMatchObject(ok)
  const {data: seen} = await agent(agentOrder.getReturnDetail, second)
  expect(seen.refundStatus).toBe(ReturnStatus.approved)
  const returned = seen.agentOrderRefundItems[0].refundCount!
  expect(await show()).toMatchObject({items: [{refundCount: returned}]})
  expect((await show()).refundAmount).toBeCloseTo(returned * 30)
})

test('a supplier has earned what agents took over and kept, whoever supplies the goods now', async () => {
  const {world, factory, order} = setUp()
  const earned = async () => {
    const {data} = await factory(workbench.refreshWorkbench, {userType: UserType.factory})
    return data.totalAmount
  }
  const before = await earned()
  sendPurchase(order)
  expect(await earned()).toBe(before)
  receivePurchase(order)
  const received = inHundredths(before + signAmountOf(order)!)
  expect(await earned()).toBe(received)

  const back = sendBack(order, [{line: order.lines[0], refundCount: 1}])
  expect(await earned()).toBe(received)
  decideReturn(back, ReturnStatus.approved)
  const kept = inHundredths(received - refundAmountOf(back))
  const other = suppliers(world).find(({factoryId}) => factoryId !== 501)!
  for (const product of products(world)) product.supplier = other
  expect(await earned()).toBe(kept)
})

test('a bill over all that was received goes back and forth until it is paid', async () => {
  const {world, agent, factory, order, ask} = setUp()
  const desk = () =>
    balanceDesk.items(world).find(({text}) => text.startsWith('衡南县服务中心 – 湘江食品厂'))
  desk()?.actions.出账()
  expect(desk()).toBeUndefined()
  await factory(factoryAgentOrder.updateSendStatus, ask)
  await agent(agentOrder.updateSignStatus, ask)
  desk()!.actions.出账()

  const days = {...page, dateFrom: '', dateTo: '', status: 0}
  const newest = async () =>
    (await agent(agentBalance.getPage, {...days, factoryId: 501})).data.list[0]
  const {id: balanceId, balanceDetails, amount} = await newest()
  expect(balanceDetails).toMatchObject([{orderNo: order.orderNo, amount}])

  const bill = {balanceId}
  const {submitBalanceBill, cashBalance} = agentBalance
  const {confirmBalanceBill, confirmBalanceBillError, confirmBalanceSettle} = factoryBalance
  const payment = {...bill, settleVoucher: '/pictures/voucher.png', actualAmount: '700.5'}
  const steps = {
    submit: () => agent(submitBalanceBill, bill),
    dispute: () => factory(confirmBalanceBillError, {...bill, factoryRemark: '少算一单'}),
    agree: () => factory(confirmBalanceBill, bill),
    pay: () => agent(cashBalance, payment),
    acknowledge: () => factory(confirmBalanceSettle, bill),
  }
  const road: (keyof typeof steps)[] = [
    'submit',
    'dispute',
    'submit',
    'agree',
    'pay',
    'acknowledge',
  ]
  for (const step of road) {
    expect(await steps[step]()).toMatchObject(ok)
    expect(await steps[step]()).not.toMatchObject(ok)
  }
  expect(await newest()).toMatchObject({status: BalanceStatus.settled, actualAmount: 700.5})
  const {data: settled} = await agent(agentOrder.getDetail, ask)
  expect(settled).toMatchObject({status: 20, factoryBalance: {}})
})

test('a return is paid back once: by itself, or with a bill that it can be taken off', () => {
  const {world, order} = setUp()
  const actionsOn = (text: string) =>
    [returnDesk, balanceDesk]
      .flatMap(({items}) => items(world))
      .find(item => item.text.includes(text))?.actions ?? {}
  const draw = () => actionsOn('衡南县服务中心 – 湘江食品厂').出账?.()
  sendPurchase(order)
  receivePurchase(order)
  draw()

  const back = sendBack(order, [{line: order.lines[0], refundCount: 1}])
  decideReturn(back, ReturnStatus.approved)
  draw()
  expect(back.balance).toBe(null)
  expect(Object.keys(actionsOn(back.refundNo))).toEqual(['退款成功', '退款失败'])

  const receiveMore = () => {
    const {supplier, lines: goods} = order
    const more = placePurchase(world, {supplier, pickUpTime: null, goods})
    sendPurchase(more)
    receivePurchase(more)
    return more
  }
  const next = receiveMore()
  draw()
  expect(back.balance).toMatchObject({
    amount: inHundredths(signAmountOf(next)! - refundAmountOf(back)),
    entries: expect.arrayContaining([next, back]),
  })
  expect([back.refundStatus, actionsOn(back.refundNo)]).toEqual([ReturnStatus.refunded, {}])

  const paid = sendBack(next, [{line: next.lines[0], refundCount: 1}])
  decideReturn(paid, ReturnStatus.approved)
  actionsOn(paid.refundNo).退款成功()
  receiveMore()
  draw()
  expect(paid.balance).toBe(null)
})

test('sums of what was sent lead to its lines, also of goods that the supplier does not list', async () => {
  const {factory, order} = setUp()
  const productName = '手工米粉'
  Object.assign(order.lines[0], {productName, product: undefined})
  sendPurchase(order)
  const all = {page: 1, pageSize: 999}
  const {data: sums} = await factory(factoryAgentOrder.sumShipped, all)
  const {factoryProductId} = sums.list.find(sum => sum.productName === productName)!
  const ask = {...all, factoryProductId}
  expect(await factory(factoryAgentOrder.getShippedItems, ask)).toMatchObject({
    data: {list: [{productName, orderNo: order.orderNo}]},
  })
})

test('what is bought for a take bill stands at its supplier, whose shipping moves the bill on', async () => {
  const {world, factory} = setUp()
  const bill = feastOrders(world)
    .flatMap(({subOrders}) => subOrders.flatMap(({bills}) => bills))
    .find(
      ({supplier, takeStatus}) => supplier.factoryId === 501 && takeStatus === TakeStatus.toBuy,
    )!
  const {orderNo} = submit(world, draftPurchase(world, bill))
  const ofStatus = {...page, orderStatus: PurchaseStatus.toShip}
  const {data} = await factory(factoryAgentOrder.getPage, ofStatus)
  const sold = data.list.find(each => each.orderNo === orderNo)!
  expect(sold).toMatchObject({
    orderType: PurchaseType.feast,
    feastOrderNo: bill.order.orderNo,
    feastRealName: bill.order.realName,
  })
  const [{id: orderItemId}] = sold.items
  await factory(factoryAgentOrder.updateSendCount, {orderItemId, sendCount: 4})
  await factory(factoryAgentOrder.updateSendStatus, {orderId: sold.id})
  expect(bill.takeStatus).toBe(TakeStatus.toPickUp)
  expect(bill.items[0].realCount).toBe(4)
})

test('orders say when the price has changed since', async () => {
  const {world, order, show} = setUp()
  const [line] = order.lines
  const product = factoryProducts(world).find(({name}) => name === line.productName)!
  Object.assign(product, {minBatchPrice: 99, middleValue: null, maxValue: null})
  expect(await show()).toMatchObject({items: [{price: line.price, currPrice: 99}]})
})
