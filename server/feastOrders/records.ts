import type {DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import type {FeastOrder, FeastOrderLog, FeastOrderLogItem} from '@/api/feastOrders'
import type {FeastTakeBillItem} from '@/api/takeBills'
import {
  cancellable,
  deliveryTypes,
  extendable,
  LogStatus,
  LogType,
  OrderStatus,
  orderStatusMap,
  paidDepositOf,
  SalesType,
  ShipmentStatus,
  workable,
} from '@/core/codes'
import {timeText} from '@/core/dates'
import {cartTotal, inHundredths} from '@/core/money'
import type {Account} from '../accounts/records'
import {addressText} from '../addresses/records'
import {agents} from '../agents/records'
import type {PricedGoods} from '../goods/records'
import {pick} from '../pick'
import type {Purchase} from '../purchases/records'
import {find, refuse} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {newId, share, type World} from '../world'

/** What a feast order takes over from the reserve order behind it. */
export const agreed = [
  'orderSource',
  'realName',
  'cellphone',
  'arrivalTime',
  'fridgeCount',
  'tentCount',
  'handlePerson',
  'originalImg',
  'agentId',
  'agentName',
  'agentAddr',
  'agentCellphone',
  'merchantId',
  'merchantName',
  'merchantAddr',
  'merchantCellphone',
  'cookerId',
  'cookerName',
  'cookerCellphone',
  'remark',
] as const satisfies (keyof FeastOrder)[]

type Agreed = Pick<FeastOrder, (typeof agreed)[number]>

/** A reserve order when it is approved. The chef's id is that of the account. */
export interface ApprovedReserve extends Agreed {
  owner: Account
  createTime: string
  platinumMerchantId: Id | null
  userAddr: Pick<DeliveryAddress, 'cityName' | 'districtName' | 'addr' | 'poi' | 'detail'>
  items: PricedGoods[]
}

export interface OrderLine extends FeastOrderLogItem {
  feastProductId: Id
  /** The delivered line that goods were taken back from, and how many of its units. */
  returned?: {from: OrderLine; count: number}
}

/** Goods that somebody counts on their arrival. */
export interface CountedItem extends Pick<FeastTakeBillItem, 'id' | 'signCount' | 'checkFlag'> {
  line: OrderLine
}

interface BillItem extends CountedItem, Pick<FeastTakeBillItem, 'realCount'> {
  /** How much was bought or moved for it, once that is settled. */
  procured: number | null
}

/** What one supplier delivers of a sub-order. */
export interface TakeBill {
  id: Id
  order: KeptFeastOrder
  supplier: KeptSupplier
  takeStatus: number
  arrivalTime: string | null
  items: BillItem[]
  /** What the agent has ordered from the supplier for it. */
  purchase?: Purchase
}

/** The goods of a sub-order that go to the family at once, without take bills. */
export interface Shipment {
  id: Id
  /** Null until somebody has signed. */
  signTime: string | null
  items: CountedItem[]
}

/** A sub-order as the platform keeps it; the rest follows from its lines and its order. */
export interface SubOrder
  extends Pick<FeastOrderLog, 'id' | 'createTime' | 'operateType' | 'operateStatus'> {
  lines: OrderLine[]
  bills: TakeBill[]
  shipment: Shipment | null
  rejectReason?: string
}

type Derived =
  | 'handlePersonName'
  | 'handlePersonPhone'
  | 'distributorRealName'
  | 'distributorPhone'
  | 'amount'
  | 'sendAmount'
  | 'signAmount'
  | 'refundAmount'
  | 'settleAmount'
  | 'description'
  | 'orderItems'
  | 'feastOrderLogs'

export interface KeptFeastOrder extends Omit<FeastOrder, Derived> {
  owner: Account
  /** `addr` without the door, for those who don't have to find it. */
  neighbourhood: string
  /** The platinum store; `merchantId` is the gold one. */
  platinumMerchantId: Id | null
  /** When the reserve order behind it was opened. */
  orderedTime: string
  /** The part of its amount that is due before it is served, in percent. */
  depositRate: number
  subOrders: SubOrder[]
}

export const feastOrders = share((): KeptFeastOrder[] => [])

/** Turns an approved reserve order into a feast order that waits for its deposit. */
export function createFeastOrder(
  world: World,
  reserve: ApprovedReserve,
  time = new Date(),
): KeptFeastOrder {
  const {owner, platinumMerchantId, userAddr, items} = reserve
  const {cityName, districtName} = userAddr
  const id = 70_001 + feastOrders(world).length
  const order: KeptFeastOrder = {
    ...pick(reserve, ...agreed),
    id,
    owner,
    platinumMerchantId,
    orderedTime: reserve.createTime,
    orderNo: `${timeText(time).replace(/\D/g, '')}${id}`,
    orderStatus: OrderStatus.unpaid,
    createTime: timeText(time),
    updateTime: timeText(time),
    provinceName: '湖南省',
    cityName,
    districtName,
    addr: addressText(userAddr),
    neighbourhood: addressText({...userAddr, detail: ''}),
    distributorName: null,
    depositRate: find(agents(world), reserve.agentId!, '代理商').batch.depositRate,
    depositAmount: null,
    realAmount: null,
    subOrders: [],
  }
  const initial = addSubOrder(order, LogType.initial, items, time)
  initial.operateStatus = LogStatus.approved
  followGoods(order)
  feastOrders(world).push(order)
  return order
}

type Goods = Omit<OrderLine, 'id' | 'unitName' | 'shipmentNum' | 'signCount'> & {
  productUnitName: string
}

/** One more operation on an order's goods. It waits for the agent's audit. */
export function addSubOrder(
  order: KeptFeastOrder,
  operateType: number,
  goods: Goods[],
  time = new Date(),
): SubOrder {
  const createTime = timeText(time)
  const subOrder: SubOrder = {
    id: newId(),
    createTime,
    operateType,
    operateStatus: LogStatus.inAudit,
    shipment: null,
    bills: [],
    lines: goods.map(line => ({
      id: newId(),
      feastProductId: line.feastProductId,
      prodImgUrl: line.prodImgUrl,
      productName: line.productName,
      specification: line.specification,
      price: line.price,
      count: line.count,
      unitName: line.productUnitName,
      salesType: line.salesType,
      remark: line.remark,
      shipmentNum: null,
      signCount: null,
      returned: line.returned,
    })),
  }
  order.subOrders.push(subOrder)
  order.updateTime = createTime
  return subOrder
}

type Quantity = 'count' | 'shipmentNum' | 'signCount'

/** What lines cost by one of their quantities; null while none has it. Gifts cost nothing. */
export function worthOfLines(lines: OrderLine[], quantity: Quantity): number | null {
  const counted = lines.filter(line => line[quantity] !== null)
  if (counted.length === 0) return null
  const goods = counted.filter(({salesType}) => salesType === SalesType.goods)
  return cartTotal(
    goods.map(({returned, price, ...line}) =>
      // What comes back is worth its part of what was delivered, also where that is no round price.
      returned
        ? {count: returned.count, price: returned.from.price}
        : {count: line[quantity]!, price},
    ),
  )
}

/** What lines cost as they were ordered. */
export const amountOfLines = (lines: OrderLine[]) => worthOfLines(lines, 'count') ?? 0

/** The same for sub-orders. Each shows its own sum, rounded, and an order comes to what they show. */
export function worthOfSubOrders(
  subOrders: Pick<SubOrder, 'lines'>[],
  quantity: Quantity,
): number | null {
  const sums = subOrders.flatMap(({lines}) => worthOfLines(lines, quantity) ?? [])
  return sums.length > 0 ? inHundredths(sums.reduce((total, sum) => total + sum)) : null
}

const isApproved = ({operateStatus}: SubOrder) => operateStatus === LogStatus.approved

/** The sub-orders whose goods are delivered. */
export const isDelivery = (subOrder: SubOrder) =>
  isApproved(subOrder) && deliveryTypes.has(subOrder.operateType)

export const deliveriesOf = ({subOrders}: KeptFeastOrder) => subOrders.filter(isDelivery)

/** What an order comes to as it stands. */
export const amountOfOrder = (order: KeptFeastOrder) =>
  worthOfSubOrders(deliveriesOf(order), 'count') ?? 0

export const shipmentStatusOf = ({signTime}: Shipment) =>
  signTime ? ShipmentStatus.signed : ShipmentStatus.sent

/** Whoever adds goods to an order, or approves what others want to add, asks this first. */
export function checkExtendable({orderStatus}: KeptFeastOrder) {
  if (!extendable.has(orderStatus)) throw refuse('订单当前状态不能加单')
}

/** Whoever audits, buys, moves or sends an order's goods asks this first. */
export function checkWorkable({orderStatus}: KeptFeastOrder) {
  if (!workable.has(orderStatus)) throw refuse(`订单${orderStatusMap[orderStatus]}，不能操作`)
}

/** What has not been taken off again. */
export const wantedOf = ({lines}: SubOrder) => lines.filter(({count}) => count > 0)

const hasLeft = ({shipmentNum}: OrderLine) => shipmentNum !== null

/** All goods have left for the family, whoever brings them; also where none are wanted any more. */
export const isSent = (subOrder: SubOrder) => wantedOf(subOrder).every(hasLeft)

function isOnItsWay(order: KeptFeastOrder) {
  const wanted = deliveriesOf(order).flatMap(wantedOf)
  return wanted.length > 0 && wanted.every(hasLeft)
}

/**
 * Whoever changes an order's goods calls this. The deposit follows them until it is paid; without
 * one the order needn't wait. A paid order reads shipped once its goods are on their way, while an
 * unpaid one stays payable.
 */
export function followGoods(order: KeptFeastOrder) {
  const {unpaid, toPickUp, toShip, shipped} = OrderStatus
  if (order.orderStatus === unpaid) {
    order.depositAmount = inHundredths((order.depositRate / 100) * amountOfOrder(order))
    if (order.depositAmount === 0) move(order, toShip)
  }
  const isWaiting = order.orderStatus === toPickUp || order.orderStatus === toShip
  if (isWaiting && isOnItsWay(order)) move(order, shipped)
}

/** The family can call an order off until its goods have left, or some have been signed for. */
export function checkCancellable(order: KeptFeastOrder) {
  if (!cancellable.has(order.orderStatus)) throw refuse('订单当前状态不能取消')
  const isSignedFor = ({lines}: SubOrder) => lines.some(({signCount}) => signCount !== null)
  if (isOnItsWay(order) || order.subOrders.some(isSignedFor)) {
    throw refuse('商品已发出，不能取消订单')
  }
}

export const returnedLines = ({subOrders}: KeptFeastOrder) =>
  subOrders.filter(({operateType}) => operateType === LogType.returned).flatMap(({lines}) => lines)

/** How much of a delivered line has been taken back, in its own unit: a bottle is part of a box. */
export const returnedOf = (order: KeptFeastOrder, line: OrderLine): number =>
  returnedLines(order)
    .filter(({returned}) => returned?.from === line)
    .reduce((sum, {returned}) => sum + returned!.count, 0)

export const isSettled = ({orderStatus}: KeptFeastOrder) =>
  orderStatus === OrderStatus.done || orderStatus === OrderStatus.settled

/** The family owes nothing more: the rest has been collected, or there was none. */
const isPaid = (order: KeptFeastOrder) =>
  order.orderStatus === OrderStatus.done ||
  (order.orderStatus === OrderStatus.settled && paidDepositOf(order) >= settledAmountOf(order))

/** Nothing of it is still to come: it was called off, or its money and all its goods are there. */
export const isOver = (order: KeptFeastOrder) =>
  !workable.has(order.orderStatus) ||
  (isPaid(order) &&
    deliveriesOf(order)
      .flatMap(wantedOf)
      .every(({signCount}) => signCount !== null))

/** How much of a line the family has got, or is to get. */
export const receivedOf = ({count, shipmentNum, signCount}: OrderLine) =>
  signCount ?? shipmentNum ?? count

/** What an order has brought once it is settled: its goods without those that never came or went back. */
export function settledAmountOf(order: KeptFeastOrder): number {
  const received = deliveriesOf(order).map(({lines}) => ({
    lines: lines.map(line => ({...line, count: receivedOf(line)})),
  }))
  const left = (worthOfSubOrders(received, 'count') ?? 0) - amountOfLines(returnedLines(order))
  // What comes back is rounded over all sub-orders, and may so be a cent more than they are.
  return Math.max(0, inHundredths(left))
}

export function move(order: KeptFeastOrder, status: number) {
  order.orderStatus = status
  order.updateTime = timeText(new Date())
}
