import type {Id} from '@/api/common'
import {TakeStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import type {TakeBill} from '../feastOrders/records'
import {send} from '../feastOrders/takeBills'
import type {KeptSupplier} from '../suppliers/records'
import {newId, share, type World} from '../world'

export const PurchaseStatus = {toShip: 20, shipped: 30} as const

/** Goods of an order, as they are asked for. */
export interface Wanted {
  prodImgUrl: string
  productName: string
  specification: string
  factoryProductUnitName: string
  price: number
  count: number
  remark: string | null
}

interface PurchaseLine extends Wanted {
  id: Id
  /** Null until the supplier has sent them. */
  sendCount: number | null
}

/** The banquet that a purchase is for, and the take bill behind it. */
interface Occasion {
  orderNo: string
  realName: string
  bill?: TakeBill
}

interface Plan {
  supplier: KeptSupplier
  /** Without one the goods are for the agent's stock. */
  feast?: Occasion
  pickUpTime: string | null
  goods: Wanted[]
}

/** What an agent has ordered from a supplier. */
export interface Purchase {
  id: number
  orderNo: string
  orderStatus: number
  createTime: string
  pickUpTime: string | null
  sendTime: string | null
  supplier: KeptSupplier
  feast: Occasion | null
  lines: PurchaseLine[]
}

/** The newest first. */
export const purchases = share((): Purchase[] => [])

/** Places an order with a supplier, who is to send the goods. */
export function purchase(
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
    supplier,
    feast: feast ?? null,
    lines: goods.map(wanted => ({...wanted, id: newId(), sendCount: null})),
  }
  purchases(world).unshift(order)
  return order
}

/** The goods leave the supplier as he has counted them, and the take bill moves on. */
export function ship(order: Purchase, time = new Date()) {
  Object.assign(order, {orderStatus: PurchaseStatus.shipped, sendTime: timeText(time)})
  for (const line of order.lines) line.sendCount ??= line.count
  const bill = order.feast?.bill
  if (bill?.takeStatus !== TakeStatus.toShip) return
  for (const item of bill.items) {
    const sent = order.lines.find(({productName}) => productName === item.line.productName)
    if (sent) item.procured = sent.sendCount
  }
  send(bill)
}
