import type {FeastOrder, FeastOrderItem, FeastOrderLog} from '@/api/feastOrders'
import type {BilledGoods} from '@/api/takeBills'
import {ShipmentStatus, SubOrderTakeStatus, TakeStatus} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {agentWorkers} from '../agents/records'
import {pick} from '../pick'
import type {World} from '../world'
import {
  agreed,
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

/** What a line says of itself wherever it is shown. */
const showLine = (line: OrderLine) => ({
  ...pick(line, 'id', 'prodImgUrl', 'productName', 'specification'),
  ...pick(line, 'price', 'count', 'unitName', 'salesType', 'signCount'),
})

function showItem(order: KeptFeastOrder, line: OrderLine): FeastOrderItem {
  const returned = returnedOf(order, line)
  return {
    ...showLine(line),
    feastProductId: line.feastProductId,
    shippedCount: line.shipmentNum,
    sendFeastProductUnitName: line.unitName,
    returnCount: inHundredths(returned) || null,
    refundFeastProductUnitName: line.unitName,
    settleCount: isSettled(order) ? inHundredths(receivedOf(line) - returned) : null,
    settleFeastProductUnitName: line.unitName,
  }
}

/** A line as bills show it. */
export const showBilled = (line: OrderLine): Omit<BilledGoods, 'id'> => ({
  ...pick(line, 'prodImgUrl', 'productName', 'specification', 'remark'),
  productUnitName: line.unitName,
})

/** A sub-order as clients get it, with what it repeats of its order. */
export function showSubOrder(
  world: World,
  order: KeptFeastOrder,
  subOrder: SubOrder,
): FeastOrderLog {
  const {lines, shipment} = subOrder
  return {
    ...pick(subOrder, 'id', 'createTime', 'operateType', 'operateStatus'),
    ...pick(order, 'orderNo', 'orderStatus', 'realName', 'cellphone', 'addr'),
    ...pick(order, 'handlePerson', 'distributorName', 'cookerId', 'cookerName', 'cookerCellphone'),
    ...staffOf(world, order),
    ...amountsOf([subOrder]),
    shipmentId: shipment && shipment.id,
    shipmentStatus: shipment && shipmentStatusOf(shipment),
    takeStatus: takeStatusOf(subOrder),
    feastOrderLogItems: lines.map(line => ({
      ...showLine(line),
      ...pick(line, 'shipmentNum', 'remark'),
    })),
  }
}

/**
 * The same by itself. Its page reads both states as done or not, whichever way the goods go: they are
 * sent once all have left, and those without take bills are taken once somebody has signed.
 */
export function showSubOrderDetail(world: World, order: KeptFeastOrder, subOrder: SubOrder) {
  const shown = showSubOrder(world, order, subOrder)
  const {shipment} = subOrder
  const {open, taken} = SubOrderTakeStatus
  return {
    ...shown,
    shipmentStatus: isSent(subOrder) ? ShipmentStatus.signed : null,
    takeStatus: shipment ? (shipment.signTime ? taken : open) : shown.takeStatus,
  }
}

export function showFeastOrder(world: World, order: KeptFeastOrder): FeastOrder {
  const deliveries = deliveriesOf(order)
  return {
    ...pick(order, 'id', 'orderNo', 'orderStatus', 'createTime', 'updateTime'),
    ...pick(order, 'provinceName', 'cityName', 'districtName', 'addr'),
    ...pick(order, ...agreed, 'distributorName', 'depositAmount', 'realAmount'),
    ...staffOf(world, order),
    ...amountsOf(deliveries),
    refundAmount: worthOfLines(returnedLines(order), 'count'),
    settleAmount: isSettled(order) ? settledAmountOf(order) : null,
    description: order.remark,
    orderItems: deliveries.flatMap(wantedOf).map(line => showItem(order, line)),
    feastOrderLogs: order.subOrders.map(subOrder => showSubOrder(world, order, subOrder)),
  }
}
