import {addOnCart as api} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import {LogType, SalesType} from '@/core/codes'
import {agentOf} from '../agents/records'
import {feastOrdersOf} from '../feastOrders/parties'
import {addSubOrder, checkExtendable, type KeptFeastOrder} from '../feastOrders/records'
import {isOnSale, productsOf, soldAs} from '../goods/records'
import type {Partners} from '../partners'
import {find, need, quantityOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, takeOut, type World} from '../world'
import {type AddingRole, addOnLines, showAddOn} from './records'

type OrderAsk = Wire<{feastOrderId: Id}>

const orderOf = <Each extends AddingRole>(
  world: World,
  role: Each,
  partner: Partners[Each],
  ask: OrderAsk,
): KeptFeastOrder => find(feastOrdersOf(world, role, partner), need(ask, 'feastOrderId'), '订单')

/** An order that can still get goods. */
function stillOpen(order: KeptFeastOrder): KeptFeastOrder {
  checkExtendable(order)
  return order
}

const adding = (
  role: AddingRole,
  operation = api[role].addItem,
  salesType: number = SalesType.goods,
) =>
  signedInAs(role, operation, (ask, partner, world) => {
    const order = stillOpen(orderOf(world, role, partner, ask))
    const sold = soldAs(productsOf(world, agentOf(world, order)), ask)
    const count = quantityOf(ask, 'count')
    addOnLines(world).push({id: newId(), role, order, ...sold, count, salesType, remark: null})
  })

function cartOf(role: 'cust' | 'agent'): Handler[] {
  const cart = api[role]
  const linesOf = (world: World, order: KeptFeastOrder) =>
    addOnLines(world).filter(line => line.role === role && line.order === order)
  const lineOf = (world: World, partner: Partners[typeof role], ask: Wire<{cartId: Id}>) => {
    const lines = feastOrdersOf(world, role, partner).flatMap(order => linesOf(world, order))
    return find(lines, need(ask, 'cartId'), '加单商品')
  }
  return [
    adding(role),
    signedInAs(role, cart.getFeastOrderAddCartList, (ask, partner, world) =>
      linesOf(world, orderOf(world, role, partner, ask)).map(showAddOn),
    ),
    signedInAs(role, cart.updateItemCount, (ask, partner, world) => {
      lineOf(world, partner, ask).count = quantityOf(ask, 'count')
    }),
    signedInAs(role, cart.updateItemRemark, (ask, partner, world) => {
      lineOf(world, partner, ask).remark = textOf(ask, 'remark')
    }),
    signedInAs(role, cart.delItem, (ask, partner, world) =>
      takeOut(addOnLines(world), [lineOf(world, partner, ask)]),
    ),
    signedInAs(role, cart.del, (ask, partner, world) =>
      takeOut(addOnLines(world), linesOf(world, orderOf(world, role, partner, ask))),
    ),
    signedInAs(role, cart.submit, (ask, partner, world) => {
      const order = stillOpen(orderOf(world, role, partner, ask))
      const lines = linesOf(world, order)
      if (lines.length === 0) throw refuse('请添加商品后提交')
      const gone = lines.find(({product}) => !isOnSale(product))
      if (gone) throw refuse(`${gone.product.name}已下架`)
      addSubOrder(order, LogType.added, lines.map(showAddOn))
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
