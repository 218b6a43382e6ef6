import type {Id} from '@/api/common'
import {
  deliveryTypes,
  LogStatus,
  LogType,
  OrderStatus,
  reducible,
  returnable,
  settleable,
  TakeStatus,
} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {type AgentWorker, appoint, checkManager} from '../agents/records'
import {products} from '../goods/records'
import {find, refuse} from '../requests'
import type {World} from '../world'
import {
  addSubOrder,
  checkExtendable,
  checkWorkable,
  deliveriesOf,
  followGoods,
  type KeptFeastOrder,
  move,
  type OrderLine,
  returnedOf,
  type SubOrder,
} from './records'
import {settleOrder} from './settling'

export function checkDistributor({distributorName}: KeptFeastOrder, worker: AgentWorker) {
  if (distributorName !== worker.userId) throw refuse('只有该订单的配送员可以操作')
}

/** Puts a colleague in charge of an order. */
export function assign(
  world: World,
  order: KeptFeastOrder,
  by: AgentWorker,
  job: 'handlePerson' | 'distributorName',
  userId: Id,
) {
  checkManager(by)
  order[job] = appoint(world, by, userId).userId
}

/** Ends an order with what its distributor has collected. */
export function collectRest(
  world: World,
  order: KeptFeastOrder,
  by: AgentWorker,
  realAmount: number,
) {
  checkDistributor(order, by)
  if (!settleable.has(order.orderStatus)) throw refuse('订单当前状态不能结算')
  if (realAmount <= 0) throw refuse('结算金额必须大于0')
  order.realAmount = realAmount
  settleOrder(world, order, OrderStatus.done)
}

/** Decides whether goods that somebody wants to add become part of the order. */
export function audit(
  order: KeptFeastOrder,
  subOrder: SubOrder,
  status: number,
  rejectReason: string,
) {
  checkWorkable(order)
  const {operateType, operateStatus} = subOrder
  if (operateType !== LogType.added || operateStatus !== LogStatus.inAudit) {
    throw refuse('该子单不在待审核状态')
  }
  if (status !== LogStatus.approved && status !== LogStatus.rejected) throw refuse('审核结果不正确')
  if (status === LogStatus.approved) checkExtendable(order)
  Object.assign(subOrder, {operateStatus: status, rejectReason})
  followGoods(order)
}

const copyOf = (line: OrderLine, count: number) => ({
  ...line,
  count,
  productUnitName: line.unitName,
})

interface Part {
  id: Id
  count: number
}

/** Of a line that is named twice, more could be taken than there is. */
function checkOnce(parts: Part[]) {
  if (new Set(parts.map(({id}) => String(id))).size < parts.length) throw refuse('商品重复')
}

/** Takes goods off a sub-order that nobody has bought yet; a sub-order of its own tells of it. */
export function reduce(order: KeptFeastOrder, subOrder: SubOrder, parts: Part[]) {
  const {operateType, operateStatus} = subOrder
  const isOpen = deliveryTypes.has(operateType) && operateStatus !== LogStatus.rejected
  if (!isOpen || !reducible.has(order.orderStatus)) {
    throw refuse('订单当前状态不能减单')
  }
  checkOnce(parts)
  const isBought = (line: OrderLine) =>
    subOrder.shipment !== null ||
    subOrder.bills.some(
      ({takeStatus, items}) =>
        takeStatus !== TakeStatus.preview && items.some(item => item.line === line),
    )
  const reductions = parts.map(({id, count}) => {
    const line = find(subOrder.lines, id, '商品')
    if (isBought(line)) throw refuse(`${line.productName}已确认提货，不能减货`)
    if (count > line.count) throw refuse(`${line.productName}最多减${line.count}${line.unitName}`)
    return {line, count}
  })
  const reduced = addSubOrder(
    order,
    LogType.reduced,
    reductions.map(({line, count}) => copyOf(line, count)),
  )
  reduced.operateStatus = LogStatus.approved
  for (const {line, count} of reductions) line.count = inHundredths(line.count - count)
  // What is gone must not wait to be bought.
  for (const bill of subOrder.bills) bill.items = bill.items.filter(({line}) => line.count > 0)
  subOrder.bills = subOrder.bills.filter(({items}) => items.length > 0)
  followGoods(order)
}

/** Takes goods back after they were signed for, each in a sales unit of its product. */
export function takeBack(world: World, order: KeptFeastOrder, parts: (Part & {unitId: Id})[]) {
  if (!returnable.has(order.orderStatus)) throw refuse('订单当前状态不能退货')
  checkOnce(parts)
  const delivered = deliveriesOf(order).flatMap(({lines}) => lines)
  const goods = parts.map(({id, count, unitId}) => {
    const line = find(delivered, id, '商品')
    const {units} = find(products(world), line.feastProductId, '商品')
    const unit = find(units, unitId, '退货单位')
    const own = units.find(({unitName}) => unitName === line.unitName)!
    const part = unit.convertRate / own.convertRate
    const returned = {from: line, count: count * part}
    // Parts of a box are no round numbers, but the bottles in it are.
    const inSmallest = (quantity: number) => inHundredths(quantity * own.convertRate)
    const total = returnedOf(order, line) + returned.count
    if (inSmallest(total) > inSmallest(line.signCount ?? 0)) {
      throw refuse(`${line.productName}的退货数超过了签收数`)
    }
    const price = inHundredths(line.price * part)
    return {...line, returned, count, price, productUnitName: unit.unitName}
  })
  addSubOrder(order, LogType.returned, goods).operateStatus = LogStatus.approved
  move(order, OrderStatus.returned)
}
