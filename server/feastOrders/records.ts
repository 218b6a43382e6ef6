import type {DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import type {FeastOrder, FeastOrderItem, FeastOrderLog, FeastOrderLogItem} from '@/api/feastOrders'
import type {BilledGoods, FeastTakeBillItem} from '@/api/takeBills'
import {
  cancellable,
  deliveryTypes,
  extendable,
  LogStatus,
  LogType,
  OrderStatus,
  orderStatusMap,
  SalesType,
  ShipmentStatus,
  SubOrderTakeStatus,
  TakeStatus,
  workable,
} from '@/core/codes'
import {timeText} from '@/core/dates'
import {cartTotal, inHundredths} from '@/core/money'
import type {Account} from '../accounts/records'
import {addressText} from '../addresses/records'
import {agents, agentWorkers} from '../agents/records'
import type {PricedGoods} from '../goods/records'
import type {Partners, Role} from '../partners'
import type {Due} from '../payments/records'
import type {Purchase} from '../purchases/records'
import {find, refuse} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {notePayment} from '../wallets/records'
import {newId, share, type World} from '../world'

/** What a feast order takes over from the reserve order behind it. */
const agreed = [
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
    ...(Object.fromEntries(agreed.map(field => [field, reserve[field]])) as unknown as Agreed),
    id,
    owner,
    platinumMerchantId,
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
function worthOfLines(lines: OrderLine[], quantity: Quantity): number | null {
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
function worthOfSubOrders(subOrders: Pick<SubOrder, 'lines'>[], quantity: Quantity): number | null {
  const sums = subOrders.flatMap(({lines}) => worthOfLines(lines, quantity) ?? [])
  return sums.length > 0 ? inHundredths(sums.reduce((total, sum) => total + sum)) : null
}

const isApproved = ({operateStatus}: SubOrder) => operateStatus === LogStatus.approved

/** The sub-orders whose goods are delivered. */
export const isDelivery = (subOrder: SubOrder) =>
  isApproved(subOrder) && deliveryTypes.has(subOrder.operateType)

export const deliveriesOf = ({subOrders}: KeptFeastOrder) => subOrders.filter(isDelivery)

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
    const amount = worthOfSubOrders(deliveriesOf(order), 'count') ?? 0
    order.depositAmount = inHundredths((order.depositRate / 100) * amount)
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

function takeStatusOf({bills}: SubOrder): number | null {
  const statuses = bills.map(({takeStatus}) => takeStatus)
  if (bills.length === 0 || statuses.includes(TakeStatus.preview)) return null
  const {open, taken} = SubOrderTakeStatus
  return statuses.every(status => status === TakeStatus.taken) ? taken : open
}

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

const returnedLines = ({subOrders}: KeptFeastOrder) =>
  subOrders.filter(({operateType}) => operateType === LogType.returned).flatMap(({lines}) => lines)

/** How much of a delivered line has been taken back, in its own unit: a bottle is part of a box. */
export const returnedOf = (order: KeptFeastOrder, line: OrderLine): number =>
  returnedLines(order)
    .filter(({returned}) => returned?.from === line)
    .reduce((sum, {returned}) => sum + returned!.count, 0)

export const isSettled = ({orderStatus}: KeptFeastOrder) =>
  orderStatus === OrderStatus.done || orderStatus === OrderStatus.settled

/** Nothing of it is still to come: it was called off, or its money and all its goods are there. */
export const isOver = (order: KeptFeastOrder) =>
  !workable.has(order.orderStatus) ||
  (order.orderStatus === OrderStatus.done &&
    deliveriesOf(order)
      .flatMap(wantedOf)
      .every(({signCount}) => signCount !== null))

/** How much of a line the family has got, or is to get. */
const receivedOf = ({count, shipmentNum, signCount}: OrderLine) => signCount ?? shipmentNum ?? count

/** What an order has brought once it is settled: its goods without those that never came or went back. */
export function settledAmountOf(order: KeptFeastOrder): number {
  const received = deliveriesOf(order).map(({lines}) => ({
    lines: lines.map(line => ({...line, count: receivedOf(line)})),
  }))
  const left = (worthOfSubOrders(received, 'count') ?? 0) - amountOfLines(returnedLines(order))
  // What comes back is rounded over all sub-orders, and may so be a cent more than they are.
  return Math.max(0, inHundredths(left))
}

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

const amountsOf = (subOrders: SubOrder[]) => ({
  amount: worthOfSubOrders(subOrders, 'count') ?? 0,
  sendAmount: worthOfSubOrders(subOrders, 'shipmentNum'),
  signAmount: worthOfSubOrders(subOrders, 'signCount'),
})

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

export function move(order: KeptFeastOrder, status: number) {
  order.orderStatus = status
  order.updateTime = timeText(new Date())
}

/** Who has to do with an order, by role. */
const isPartyTo: {
  [Each in Exclude<Role, 'factory'>]: (order: KeptFeastOrder, partner: Partners[Each]) => boolean
} = {
  cust: ({owner}, account) => owner === account,
  cook: ({cookerId}, {account}) => cookerId === account.id,
  merchant: ({merchantId, platinumMerchantId}, {id}) =>
    merchantId === id || platinumMerchantId === id,
  agent: ({agentId}, worker) => agentId === worker.agent.id,
}

/** The orders of a customer, and those that a cook, a store or an agent serves. */
export const feastOrdersOf = <Each extends keyof typeof isPartyTo>(
  world: World,
  role: Each,
  partner: Partners[Each],
) => feastOrders(world).filter(order => isPartyTo[role](order, partner))

/** A sub-order that somebody has to do with, and the order that it belongs to. */
export function subOrderOf<Each extends keyof typeof isPartyTo>(
  world: World,
  role: Each,
  partner: Partners[Each],
  id: Id,
) {
  for (const order of feastOrdersOf(world, role, partner)) {
    const subOrder = order.subOrders.find(each => each.id === id)
    if (subOrder) return {order, subOrder}
  }
  throw refuse('子订单不存在')
}

/** The deposit of a customer's order that waits for it. */
export function depositOf(world: World, payer: Account, orderId: string): Due {
  const order = find(feastOrdersOf(world, 'cust', payer), orderId, '订单')
  const amount = order.depositAmount ?? 0
  return {
    amount,
    // Goods may have been taken off or added while somebody was paying.
    isOpen: () => order.orderStatus === OrderStatus.unpaid && order.depositAmount === amount,
    onPaid() {
      notePayment(world, payer, amount, '宴席订单支付')
      move(order, OrderStatus.toShip)
      followGoods(order)
    },
  }
}
