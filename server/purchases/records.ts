import type {FactoryBalance} from '@/api/balances'
import type {Id} from '@/api/common'
import {
  type PurchaseOrder,
  type PurchaseOrderItem,
  PurchaseStatus,
  PurchaseType,
  type Waybill,
} from '@/api/purchaseOrders'
import {timeText} from '@/core/dates'
import {totalOf} from '@/core/money'
import type {Agent, AgentWorker} from '../agents/records'
import {
  type Factory,
  factoryProducts,
  type FactoryWorker,
  type KeptProduct,
  priceFor,
} from '../factories/records'
import {refuse} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {newId, share, type World} from '../world'

export interface PurchaseLine extends Omit<PurchaseOrderItem, 'currPrice' | 'refundCount'> {
  /** What the supplier sells; undefined for goods of somebody who is not on the platform. */
  product: KeptProduct | undefined
  /** 1: nothing about it changes any more. */
  checkFlag: number
}

/** The banquet that a purchase is for. */
interface Occasion {
  orderNo: string
  realName: string
  /** Hears how much of each line has left the supplier. */
  onSent?: (lines: PurchaseLine[]) => void
  /** What the distributor has counted of each line by now. */
  counts?: () => (number | null)[]
}

/** A purchase as both sides know it; the rest follows from here. */
export interface Purchase
  extends Pick<PurchaseOrder, 'orderNo' | 'orderStatus' | 'createTime' | 'pickUpTime' | 'sendTime'>,
    Settled {
  id: number
  supplier: KeptSupplier
  feast: Occasion | null
  waybill: Waybill | null
  /** When the agent has taken the goods over. */
  signTime: string | null
  lines: PurchaseLine[]
  returns: GoodsReturn[]
}

/** Goods that the agent wants to send back. */
export interface GoodsReturn extends Settled {
  id: Id
  refundNo: string
  purchase: Purchase
  refundStatus: number
  createTime: string
  auditTime: string | null
  rejectReason: string
  items: {id: Id; line: PurchaseLine; refundCount: number}[]
}

type Derived = 'balanceDetails' | 'factoryName' | `agent${'Name' | 'Cellphone' | 'Address'}`

/** What an agent and a supplier of the platform owe each other for a period. */
export interface Balance extends Omit<FactoryBalance, Derived> {
  agent: Agent
  factory: Factory
  /** What the supplier has against it. */
  factoryRemark: string
  entries: Entry[]
}

/** What a bill can be about. */
export interface Settled {
  /** Null until it stands on one. */
  balance: Balance | null
}

export type Entry = Purchase | GoodsReturn

/** The newest first. */
export const purchases = share((): Purchase[] => [])

export const typeOf = ({feast}: Purchase) => (feast ? PurchaseType.feast : PurchaseType.ordinary)

/** What a worker's house has bought, or sold. */
export const purchasesOf = (world: World, worker: AgentWorker | FactoryWorker) =>
  purchases(world).filter(({supplier}) =>
    'agent' in worker ? supplier.agent === worker.agent : supplier.factoryId === worker.factory.id,
  )

/** Goods of an order, as they are asked for. */
export type Wanted = Pick<
  PurchaseLine,
  'prodImgUrl' | 'productName' | 'specification' | 'factoryProductUnitName' | 'count' | 'remark'
> & {
  /** What they cost where no supplier of the platform names a price. */
  price: number
}

/** What goods cost now. A supplier prices its products in one unit only. */
export function priceToday(line: Wanted & Pick<PurchaseLine, 'product'>): number {
  const {product, factoryProductUnitName, count, price} = line
  if (product?.startBatchUnitName !== factoryProductUnitName) return price
  return priceFor(product, count) ?? price
}

interface Plan {
  supplier: KeptSupplier
  /** Without one the goods are for the agent's stock. */
  feast?: Occasion
  pickUpTime: string | null
  goods: Wanted[]
}

/** Places an order with a supplier, who is to send the goods. */
export function placePurchase(
  world: World,
  {supplier, feast, pickUpTime, goods}: Plan,
  time = new Date(),
): Purchase {
  const id = 90_001 + purchases(world).length
  const order: Purchase = {
    id,
    orderNo: `CG${timeText(time).replace(/\D/g, '')}${id}`,
    orderStatus: PurchaseStatus.toShip,
    createTime: timeText(time),
    pickUpTime,
    sendTime: null,
    signTime: null,
    // What has been agreed by now holds for it, whatever the two agree on later.
    supplier: {...supplier},
    feast: feast ?? null,
    waybill: null,
    balance: null,
    returns: [],
    lines: goods.map(wanted => {
      const product = factoryProducts(world).find(
        ({factory, name}) => factory.id === supplier.factoryId && name === wanted.productName,
      )
      return {
        ...wanted,
        id: newId(),
        product,
        price: priceToday({...wanted, product}),
        sendPrice: null,
        sendCount: null,
        signCount: null,
        checkFlag: 0,
      }
    }),
  }
  purchases(world).unshift(order)
  return order
}

/** The goods leave the supplier as he has counted them. */
export function sendPurchase(order: Purchase, time = new Date(), waybill: Waybill | null = null) {
  Object.assign(order, {orderStatus: PurchaseStatus.shipped, sendTime: timeText(time), waybill})
  for (const line of order.lines) line.sendCount ??= line.count
  order.feast?.onSent?.(order.lines)
}

interface Arrival {
  productName: string
  unitName: string
  sent: number
  signed: number
}

/** Whoever counts goods on their arrival: nothing can undo a signature for more than there is. */
export function checkArrived({productName, unitName, sent, signed}: Arrival) {
  if (signed > sent) throw refuse(`${productName}只发了${sent}${unitName}，不能签收${signed}`)
}

/** The agent has the goods; what he has not counted is as much as was sent. */
export function receivePurchase(order: Purchase, time = new Date()) {
  if (order.orderStatus !== PurchaseStatus.shipped) throw refuse('订单当前状态不能确认收货')
  Object.assign(order, {orderStatus: PurchaseStatus.received, signTime: timeText(time)})
  const counts = order.feast?.counts?.() ?? []
  order.lines.forEach((line, index) => {
    line.signCount ??= counts[index] ?? line.sendCount ?? line.count
  })
}

/** What lines cost by one of their quantities, at the price at which they are sent. */
export const costOf = (lines: PurchaseLine[], countOf: (line: PurchaseLine) => number) =>
  totalOf(lines.map(line => ({count: countOf(line), price: line.sendPrice || line.price})))

/** What the goods cost that the agent has taken over; null until he has. */
export const signAmountOf = ({orderStatus, lines}: Purchase) =>
  orderStatus === PurchaseStatus.received ? costOf(lines, ({signCount}) => signCount!) : null
