import {addOnCart as api} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import {LogType, OrderStatus, SalesType} from '@/core/codes'
import {newId} from './accounts'
import {productIn, quantity} from './feast'
import {addSubOrder, type KeptFeastOrder, type OrderedGoods} from './feastOrders'
import {find, type Handler, need, refuse, signedIn} from './service'
import type {Account, World} from './world'

type Role = keyof typeof api

/** Goods gathered to be added to a feast order. Each role has a cart of its own for each order. */
export interface AddOnLine extends OrderedGoods {
  id: string
  role: Role
  order: KeptFeastOrder
  salesType: number
}

const isOrderOf: Record<Role, (order: KeptFeastOrder, account: Account) => boolean> = {
  cust: ({owner}, account) => owner === account,
  agent: ({agentName}, {partners}) => agentName === partners.agUser?.agentName,
  merchant: ({merchantId}, {partners}) => merchantId === partners.mcUser?.merchantId,
  cook: ({cookerId}, {id}) => cookerId === id,
}

function orderOf({feastOrders}: World, role: Role, account: Account, id: Id | undefined) {
  const own = feastOrders.filter(order => isOrderOf[role](order, account))
  return find(own, need(id, 'feastOrderId'), '订单')
}

const linesOf = ({addOnLines}: World, role: Role, order: KeptFeastOrder) =>
  addOnLines.filter(line => line.role === role && line.order === order)

const takeOut = (world: World, lines: AddOnLine[]) =>
  void (world.addOnLines = world.addOnLines.filter(line => !lines.includes(line)))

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
      ask.feastProductId,
      ask.feastProductUnitId,
    )
    world.addOnLines.push({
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
      world.addOnLines.filter(line => line.role === role && isOrderOf[role](line.order, account)),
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
      takeOut(world, [ownLine(world, account, cartId)]),
    ),
    signedIn(cart.del, ({feastOrderId}, account, world) =>
      takeOut(world, linesOf(world, role, orderOf(world, role, account, feastOrderId))),
    ),
    signedIn(cart.submit, ({feastOrderId}, account, world) => {
      const order = openOrderOf(world, role, account, feastOrderId)
      const lines = linesOf(world, role, order)
      if (lines.length === 0) throw refuse('请添加商品后提交')
      addSubOrder(order, LogType.added, lines)
      takeOut(world, lines)
    }),
  ]
}

export const addOnCart: Handler[] = [
  ...cartOf('cust'),
  ...cartOf('agent'),
  adding('agent', api.agent.addBonusItem, SalesType.gift),
  adding('merchant'),
  adding('cook'),
]
