import type {FeastOrder, FeastOrderItem, FeastOrderLog} from '@/api/feastOrders'
import type {BilledGoods} from '@/api/takeBills'
import {ShipmentStatus, SubOrderTakeStatus, TakeStatus} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {agentWorkers} from '../agents/records'
import type {World} from '../world'
import {
  deliveriesOf,
  isSent,
  isSettled,
  type KeptFeastOrder,
  type OrderLine,
  receivedOf,
  returnedLines,
  returnedOf,
  settledAmountOf,
  shipmentStatusOf,
  type SubOrder,
  wantedOf,
  worthOfLines,
  worthOfSubOrders,
} from './records'

export function staffOf(world: World, {handlePerson, distributorName}: KeptFeastOrder) {
  const salesman = agentWorkers(world).find(({userId}) => userId === handlePerson)
  const distributor = agentWorkers(world).find(({userId}) => userId === distributorName)
  return {
    handlePersonName: salesman?.username ?? null,
    handlePersonPhone: salesman?.cellphone ?? null,
    distributorRealName: distributor?.username ?? null,
    distributorPhone: distributor?.cellphone ?? null,
  }
}

function takeStatusOf({bills}: SubOrder): number | null {
  const statuses = bills.map(({takeStatus}) => takeStatus)
  if (bills.length === 0 || statuses.includes(TakeStatus.preview)) return null
  const {open, taken} = SubOrderTakeStatus
  return statuses.every(status => status === TakeStatus.taken) ? taken : open
}

const amountsOf = (subOrders: SubOrder[]) => ({
  amount: worthOfSubOrders(subOrders, 'count') ?? 0,
  sendAmount: worthOfSubOrders(subOrders, 'shipmentNum'),
  signAmount: worthOfSubOrders(subOrders, 'signCount'),
})

function showItem(order: KeptFeastOrder, line: OrderLine): FeastOrderItem {
  const {shipmentNum, remark: _, returned: __, ...rest} = line
  const returned = returnedOf(order, line)
  return {
    ...rest,
    shippedCount: shipmentNum,
    sendFeastProductUnitName: line.unitName,
    returnCount: inHundredths(returned) || null,
    refundFeastProductUnitName: line.unitName,
    settleCount: isSettled(order) ? inHundredths(receivedOf(line) - returned) : null,
    settleFeastProductUnitName: line.unitName,
  }
}

/** A line as bills show it. */
export const showBilled = (line: OrderLine): Omit<BilledGoods, 'id'> => ({
  prodImgUrl: line.prodImgUrl,
  productName: line.productName,
  specification: line.specification,
  productUnitName: line.unitName,
  remark: line.remark,
})

/** A sub-order as clients get it, with what it repeats of its order. */
export function showSubOrder(
  world: World,
  order: KeptFeastOrder,
  subOrder: SubOrder,
): FeastOrderLog {
  const {lines, bills, shipment, rejectReason, ...rest} = subOrder
  const {orderNo, orderStatus, realName, cellphone, addr} = order
  const {handlePerson, distributorName, cookerId, cookerName, cookerCellphone} = order
  return {
    ...rest,
    ...{orderNo, orderStatus, realName, cellphone, addr},
    ...{handlePerson, distributorName, cookerId, cookerName, cookerCellphone},
    ...staffOf(world, order),
    ...amountsOf([subOrder]),
    shipmentId: shipment && shipment.id,
    shipmentStatus: shipment && shipmentStatusOf(shipment),
    takeStatus: takeStatusOf(subOrder),
    feastOrderLogItems: lines.map(({feastProductId, returned, ...line}) => line),
  }
}

/** The same by itself, where goods that came by take bills count as shipped, too. */
export function showSubOrderDetail(world: World, order: KeptFeastOrder, subOrder: SubOrder) {
  const shown = showSubOrder(world, order, subOrder)
  return {
    ...shown,
    shipmentStatus: shown.shipmentStatus ?? (isSent(subOrder) ? ShipmentStatus.signed : null),
  }
}

export function showFeastOrder(world: World, order: KeptFeastOrder): FeastOrder {
  const {owner, neighbourhood, platinumMerchantId, depositRate, subOrders, ...rest} = order
  const deliveries = deliveriesOf(order)
  return {
    ...rest,
    ...staffOf(world, order),
    ...amountsOf(deliveries),
    refundAmount: worthOfLines(returnedLines(order), 'count'),
    settleAmount: isSettled(order) ? settledAmountOf(order) : null,
    description: order.remark,
    orderItems: deliveries.flatMap(wantedOf).map(line => showItem(order, line)),
    feastOrderLogs: subOrders.map(subOrder => showSubOrder(world, order, subOrder)),
  }
}
