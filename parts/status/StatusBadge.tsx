import {LeaveStatusMap, repairStatusMap} from '@/api/attendance'
import {balanceStatusMap} from '@/api/balances'
import {billStatusMap} from '@/api/fee'
import {CheckStatus, checkStatusMap} from '@/api/merchantManage'
import {noticeStatusMap} from '@/api/notices'
import {shareStatusMap} from '@/api/profitShares'
import {purchaseStatusMap, returnStatusMap} from '@/api/purchaseOrders'
import {supplierApplyStatusMap} from '@/api/suppliers'
import {Badge} from '@/components/Badge'
import {
  followedOrderStatusMap,
  logStatusNameMap,
  orderStatusMap,
  pointsOrderStatusMap,
  reserveStatusMap,
  shipmentStatusMap,
  takeStatusMap,
  type Texts,
} from '@/core/codes'
import {tintOf} from './statusTints'

/** How each kind of record words its status. */
export const statusTexts = {
  order: orderStatusMap,
  /** Without a word on the agent's settlement, for everybody whom it doesn't concern. */
  followedOrder: followedOrderStatusMap,
  reserve: reserveStatusMap,
  subOrder: logStatusNameMap,
  supplierApply: supplierApplyStatusMap,
  points: pointsOrderStatusMap,
  storeGrade: checkStatusMap,
  /** The same on the store's own page. */
  ownGrade: {...checkStatusMap, [CheckStatus.rejected]: '审核拒绝'},
  takeBill: takeStatusMap,
  shipment: shipmentStatusMap,
  profitShare: shareStatusMap,
  purchase: purchaseStatusMap,
  purchaseReturn: returnStatusMap,
  balance: balanceStatusMap,
  feeBill: billStatusMap,
  notice: noticeStatusMap,
  leave: LeaveStatusMap,
  repair: repairStatusMap,
} satisfies Record<string, Texts>

/** How an order's status is worded. */
export type OrderLook = 'order' | 'followedOrder'

interface StatusBadgeProps {
  of: keyof typeof statusTexts
  status: number | null | undefined
}

/** How an order or whatever comes of it stands. */
export function StatusBadge({of, status}: StatusBadgeProps) {
  const texts: Texts = statusTexts[of]
  return status == null ? null : <StatusWord text={texts[status]} />
}

/** A status that has no code of its own. */
export const StatusWord = ({text}: {text: string | undefined}) => (
  <Badge text={text} tint={tintOf(text)} />
)
