import {addOnCart as api} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import {LogType, OrderStatus, SalesType} from '@/core/codes'
import type {Account} from '../accounts/records'
import {quantity} from '../carts/records'
import {addSubOrder, feastOrders, type KeptFeastOrder} from '../feastOrders/records'
import {productIn} from '../goods/records'
import {find, need, refuse} from '../requests'
import {type Handler, signedIn} from '../service'
import {newId, takeOut, type World} from '../world'
import {addOnLines, type Role} from './records'

const isOrderOf: Record<Role, (order: KeptFeastOrder, account: Account) => boolean> = {
  cust: ({owner}, account) => owner === account,
  agent: ({agentName}, {partners}) => agentName === partners.agUser?.agentName,
  merchant: ({merchantId}, {partners}) => merchantId === partners.mcUser?.merchantId,
  cook: ({cookerId}, {id}) => cookerId === id,
}

function orderOf(world: World, role: Role, account: Account, id: Id | undefined) {
  const own = feastOrders(world).filter(order => isOrderOf[role](order, account))
  return find(own, need(id, 'feastOrderId'), '订单')
}

const linesOf = (world: World, role: Role, order: KeptFeastOrder) =>
  addOnLines(world).filter(line => line.role === role && line.order === order)

const closed: number[] = [OrderStatus.cancelled, OrderStatus.done]

/** An order that can still get goods. */
function openOrderOf(...which: Parameters<typeof orderOf>) {
  const order = orderOf(...which)
  if (closed.includes(order.orderStatus)) throw refuse('订单当前状态不能加单')
  return order
}

const adding = (role: Role, operation = api[role].addItem, salesType: number = SalesType.goods) =>
  signedIn(operation, ({feastOrderId, ...ask}, account, world) => {
    const order = openOrderOf(world, role, account, feastOrderId)
    const {id, name, imgUrl, specification, unitName, price} = productIn(
      world,
      ask.feastProductId,
      ask.feastProductUnitId,
    )
    addOnLines(world).push({
      id: newId(),
      role,
      order,
      feastProductId: id,
      prodImgUrl: imgUrl,
      productName: name,
      specification,
      price,
      count: quantity(ask.count),
      productUnitName: unitName,
      salesType,
      remark: null,
    })
  })

function cartOf(role: 'cust' | 'agent'): Handler[] {
  const cart = api[role]
  const ownLine = (world: World, account: Account, id: Id | undefined) =>
    find(
      addOnLines(world).filter(line => line.role === role && isOrderOf[role](line.order, account)),
      need(id, 'cartId'),
      '加单商品',
    )
  return [
    adding(role),
    signedIn(cart.getFeastOrderAddCartList, ({feastOrderId}, account, world) =>
      linesOf(world, role, orderOf(world, role, account, feastOrderId)).map(
        ({role: _role, order: _order, ...line}) => line,
      ),
    ),
    signedIn(cart.updateItemCount, ({cartId, count}, account, world) => {
      ownLine(world, account, cartId).count = quantity(count)
    }),
    signedIn(cart.updateItemRemark, ({cartId, remark = ''}, account, world) => {
      ownLine(world, account, cartId).remark = remark
    }),
    signedIn(cart.delItem, ({cartId}, account, world) =>
      takeOut(addOnLines(world), [ownLine(world, account, cartId)]),
    ),
    signedIn(cart.del, ({feastOrderId}, account, world) =>
      takeOut(addOnLines(world), linesOf(world, role, orderOf(world, role, account, feastOrderId))),
    ),
    signedIn(cart.submit, ({feastOrderId}, account, world) => {
      const order = openOrderOf(world, role, account, feastOrderId)
      const lines = linesOf(world, role, order)
      if (lines.length === 0) throw refuse('请添加商品后提交')
      addSubOrder(order, LogType.added, lines)
      takeOut(addOnLines(world), lines)
    }),
  ]
}

export const addOnCartHandlers: Handler[] = [
  ...cartOf('cust'),
  ...cartOf('agent'),
  adding('agent', api.agent.addBonusItem, SalesType.gift),
  adding('merchant'),
  adding('cook'),
]
