import type {FeastShipment} from '@/api/shipments'
import {OrderStatus, TakeStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import {
  checkWorkable,
  deliveriesOf,
  followGoods,
  isSent,
  type KeptFeastOrder,
  move,
  type Shipment,
  shipmentStatusOf,
  type SubOrder,
  wantedOf,
} from '../feastOrders/records'
import {showBilled, showSubOrder} from '../feastOrders/views'
import {refuse} from '../requests'
import {newId, type World} from '../world'
import {take} from './records'

/** The platform sends what nobody buys by take bills. */
export function isShippable(order: KeptFeastOrder) {
  const deliveries = deliveriesOf(order)
  const bills = deliveries.flatMap(subOrder => subOrder.bills)
  return (
    !deliveries.every(isSent) && bills.every(({takeStatus}) => takeStatus === TakeStatus.preview)
  )
}

/** Sends all goods of an order to the family that have not left yet. */
export function ship(order: KeptFeastOrder) {
  checkWorkable(order)
  for (const subOrder of deliveriesOf(order)) {
    if (isSent(subOrder)) continue
    const lines = wantedOf(subOrder)
    for (const line of lines) line.shipmentNum = line.count
    subOrder.bills = []
    subOrder.shipment = {
      id: newId(),
      signTime: null,
      items: lines.map(line => ({id: newId(), line, signCount: null, checkFlag: 0})),
    }
  }
  followGoods(order)
}

/** Somebody has taken over what he counted of a shipment, or else all of it. */
export function signFor(shipment: Shipment, time = new Date()) {
  if (shipment.signTime) throw refuse('发货单已签收')
  shipment.signTime = timeText(time)
  for (const item of shipment.items) {
    item.signCount ??= item.line.shipmentNum
    item.line.signCount = item.signCount
  }
}

/** The family has got its goods, whoever took them over. */
export function signForAll(order: KeptFeastOrder, time?: Date) {
  for (const {bills, shipment} of deliveriesOf(order)) {
    bills.filter(({takeStatus}) => takeStatus === TakeStatus.toPickUp).forEach(take)
    if (shipment && !shipment.signTime) signFor(shipment, time)
  }
  move(order, OrderStatus.signed)
}

/** The order's distributor is the one who signs. */
export function showShipment(
  world: World,
  order: KeptFeastOrder,
  subOrder: SubOrder,
  shipment: Shipment,
): FeastShipment {
  const {id, signTime, items} = shipment
  return {
    ...showSubOrder(world, order, subOrder),
    id,
    createTime: order.createTime,
    shipmentUserId: order.distributorName,
    shipmentStatus: shipmentStatusOf(shipment),
    signTime,
    items: items.map(({id: itemId, line, signCount, checkFlag}) => ({
      ...showBilled(line),
      id: itemId,
      shipmentNum: line.shipmentNum,
      signNum: signCount,
      checkFlag,
    })),
  }
}
