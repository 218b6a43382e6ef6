import {PurchaseStatus, ReturnStatus} from '@/api/purchaseOrders'
import {timeText} from '@/core/dates'
import {addUp, inHundredths} from '@/core/money'
import {refuse} from '../requests'
import {newId} from '../world'
import {costOf, type GoodsReturn, type Purchase, type PurchaseLine, signAmountOf} from './records'

/** What does not come back after all. */
const refused: number[] = [ReturnStatus.rejected, ReturnStatus.failed]

/** The supplier has agreed to pay for what comes back. */
const isAgreed = ({refundStatus}: GoodsReturn) =>
  refundStatus !== ReturnStatus.inAudit && !refused.includes(refundStatus)

/** The supplier still owes it: he pays it back by itself, or it is taken off the next bill. */
export const isDue = ({refundStatus}: GoodsReturn) =>
  refundStatus === ReturnStatus.approved || refundStatus === ReturnStatus.refunding

const sumOf = (values: number[]) => (values.length > 0 ? addUp(values) : null)

/** How much of a line is sent back or has been; null for nothing. */
export const refundCountOf = ({returns}: Purchase, line: PurchaseLine): number | null =>
  sumOf(
    returns
      .filter(({refundStatus}) => !refused.includes(refundStatus))
      .flatMap(({items}) => items.filter(item => item.line === line))
      .map(({refundCount}) => refundCount),
  )

export const refundAmountOf = ({items}: GoodsReturn) =>
  costOf(
    items.map(({line}) => line),
    line => items.find(item => item.line === line)!.refundCount,
  )

/** What the supplier has agreed to pay back for an order; null for nothing. */
export const agreedRefundOf = ({returns}: Purchase): number | null =>
  sumOf(returns.filter(isAgreed).map(refundAmountOf))

/** What an order is worth to both sides; null until the agent has taken the goods over. */
export function netAmountOf(order: Purchase): number | null {
  const signAmount = signAmountOf(order)
  return signAmount && inHundredths(signAmount - (agreedRefundOf(order) ?? 0))
}

/** Asks the supplier to take goods back, no more than the agent has of each. */
export function sendBack(
  purchase: Purchase,
  goods: {line: PurchaseLine; refundCount: number}[],
  time = new Date(),
): GoodsReturn {
  if (purchase.orderStatus !== PurchaseStatus.received) throw refuse('订单当前状态不能退货')
  for (const {line, refundCount} of goods) {
    const left = inHundredths(line.signCount! - (refundCountOf(purchase, line) ?? 0))
    if (refundCount > left) {
      throw refuse(`商品[${line.productName}]最多退货${left} ${line.factoryProductUnitName}`)
    }
  }
  const back: GoodsReturn = {
    id: newId(),
    refundNo: `TH${timeText(time).replace(/\D/g, '')}${purchase.id}`,
    purchase,
    refundStatus: ReturnStatus.inAudit,
    createTime: timeText(time),
    auditTime: null,
    rejectReason: '',
    balance: null,
    items: goods.map(each => ({id: newId(), ...each})),
  }
  purchase.returns.push(back)
  return back
}

/** The supplier's word on a return, once. */
export function decideReturn(back: GoodsReturn, refundStatus: number, time = new Date()) {
  if (back.refundStatus !== ReturnStatus.inAudit) throw refuse('该退货单已审核')
  Object.assign(back, {refundStatus, auditTime: timeText(time)})
}
