import {addOnCart} from '@/api/addOnCart'
import {addr} from '@/api/addr'
import {agent as agentApi} from '@/api/agent'
import {agentReserveOrder} from '@/api/agentReserveOrder'
import {assortment} from '@/api/assortment'
import {feast} from '@/api/feast'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {agentOrder} from '@/api/purchaseOrders'
import {reserveOrders as reserveApi} from '@/api/reserveOrders'
import {takeBills} from '@/api/takeBills'
import {LogStatus, OrderStatus, ReserveStatus} from '@/core/codes'
import type {Envelope} from '@/core/reply'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {addresses} from '../addresses/records'
import {homeOf} from '../addresses/samples'
import {testPlatform} from '../testPlatform'
import {feastOrders, move} from './records'

const page = {page: 1, pageSize: 500}
const everything = {...page, categoryId: '', productName: ''}

async function dataOf<Data>(reply: Promise<Envelope<Data>>): Promise<Data> {
  const {code, msg, data} = await reply
  expect({code, msg}).toEqual({code: 200, msg: '成功'})
  return data
}

test.each([
  ['衡南县', '顾客', '代理商', '联合新村', 100_000],
  ['蒸湘区', '会员', '多重身份', '清泉花园', 0],
] as const)(
  'an order of %s holds its centre’s goods, from the cart to the supplier',
  async (...row) => {
    const [districtName, host, manager, farAway, otherIds] = row
    const {world, as} = testPlatform()
    const [family, agent] = [as(host).send, as(manager).send]
    const place = {cityName: '衡阳市', districtName}
    const foreign = {feastProductId: otherIds + 1001, feastProductUnitId: otherIds + 5001, count: 5}
    const notThere = {msg: '商品不存在'}

    // A family orders what is sold at its place, to be brought there.
    const {list} = (await dataOf(family(feast.productList, {...everything, ...place}))).pageList
    for (const {id: feastProductId, feastProdUnitId: feastProductUnitId} of list.slice(0, 3)) {
      await dataOf(family(feast.addFeastCart, {feastProductId, feastProductUnitId, count: 5}))
    }
    await dataOf(family(feast.addFeastCart, foreign))
    const {cartList} = await dataOf(family(feast.getFeastCartList, place))
    expect(cartList).toHaveLength(3)
    const away = {owner: accountOf(world, samplePhones[host])!, ...homeOf(world, '周秀兰', farAway)}
    addresses(world).push(away)
    const near = await dataOf(
      family(addr.listByDistance, {...place, latitude: 26.9, longitude: 112.6}),
    )
    expect(near.availableAddr.map(address => address.districtName)).toContain(districtName)
    expect(near.unavailableAddr.map(({id}) => id)).toContain(away.id)
    const orderTo = (custUserAddrId: (typeof away)['id']) =>
      family(feast.createReserveOrder, {
        ...place,
        custUserAddrId,
        feastCartIdList: cartList.map(({id}) => id),
        arrivalTime: '2099-05-01',
        cookerId: '',
        cookCellphone: '',
        merchantId: '',
        remark: '',
      })
    expect(await orderTo(away.id)).toMatchObject({msg: '该地址超出配送范围'})
    const {orderId} = await dataOf(orderTo(near.availableAddr[0].id))

    // Its agent approves, and takes charge.
    expect(await agent(reserveApi.agent.addProduct, {orderId, ...foreign})).toMatchObject(notThere)
    const verdict = {reserveOrderId: orderId, status: ReserveStatus.approved, rejectReason: ''}
    await dataOf(agent(reserveApi.agent.audit, verdict))
    const order = feastOrders(world).at(-1)!
    const feastOrderId = order.id
    move(order, OrderStatus.toShip)
    const [{userId: chargeMan}] = await dataOf(agent(agentApi.getAgentWorkerList, {}))
    await dataOf(agent(ordersApi.agent.assignDistributor, {feastOrderId, chargeMan}))

    // Both add to it out of the same catalogue.
    for (const [send, cart] of [
      [family, addOnCart.cust],
      [agent, addOnCart.agent],
    ] as const) {
      const ask = {...everything, ...(send === family && {feastOrderId})}
      const {pageList} = await dataOf(send(assortment.agent.getProductList, ask))
      const {id: feastProductId, feastProdUnitId: feastProductUnitId} = pageList.list[0]
      expect(feastProductId).toBe(list[0].id)
      const goods = {feastOrderId, feastProductId, feastProductUnitId, count: 2}
      expect(await send(cart.addItem, {...goods, ...foreign})).toMatchObject(notThere)
      await dataOf(send(cart.addItem, goods))
      await dataOf(send(cart.submit, {feastOrderId}))
    }

    // He buys it all on his own books.
    const purchases = async () =>
      (await dataOf(agent(agentOrder.getPage, {...page, orderType: 0}))).list.length
    const before = await purchases()
    for (const {id: feastOrderLogId, operateStatus} of order.subOrders) {
      if (operateStatus === LogStatus.inAudit) {
        const approval = {feastOrderLogId, operateStatus: LogStatus.approved, rejectReason: ''}
        await dataOf(agent(ordersApi.agent.auditAddLog, approval))
      }
      await dataOf(agent(ordersApi.agent.createTakeBillPreview, {feastOrderLogId}))
    }
    const bills = order.subOrders.flatMap(subOrder => subOrder.bills)
    for (const {id} of bills) {
      await dataOf(
        agent(takeBills.submit, {feastTakeBillId: id, pickUpTime: '2099-04-30 05:30:00'}),
      )
      const reserveOrderId = await dataOf(
        agent(takeBills.createAgentReserveOrder, {takeBillId: id}),
      )
      await dataOf(agent(agentReserveOrder.submit, {reserveOrderId}))
    }
    expect(await purchases()).toBe(before + bills.length)
  },
)
