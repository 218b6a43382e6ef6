import {BalanceStatus, balanceStatusMap} from '@/api/balances'
import {billStatus, billStatusMap} from '@/api/fee'
import {CheckStatus, checkStatusMap} from '@/api/merchantManage'
import {NoticeStatus, noticeStatusMap} from '@/api/notices'
import {ShareStatus, shareStatusMap} from '@/api/profitShares'
import {
  PurchaseStatus,
  purchaseStatusMap,
  ReturnStatus,
  returnStatusMap,
} from '@/api/purchaseOrders'
import {SupplierApplyStatus, supplierApplyStatusMap} from '@/api/suppliers'
import {Badge, type Tint} from '@/components/Badge'
import {color} from '@/components/theme'
import {
  followedOrderStatusMap,
  LogStatus,
  logStatusNameMap,
  OrderStatus,
  orderStatusMap,
  PointsOrderStatus,
  pointsOrderStatusMap,
  ReserveStatus,
  reserveStatusMap,
  ShipmentStatus,
  shipmentStatusMap,
  TakeStatus,
  takeStatusMap,
  type Texts,
} from '@/core/codes'

/** One colour for one meaning, whatever it is about. */
const {price: stopped, warn: waiting, link: underWay, ok: done} = color

interface Look {
  texts: Texts
  /** A status in which nothing more happens has no colour. */
  tints: Readonly<Record<number, Tint>>
}

const orderTints = {
  [OrderStatus.unpaid]: stopped,
  [OrderStatus.toPickUp]: underWay,
  [OrderStatus.toShip]: waiting,
  [OrderStatus.shipped]: underWay,
  [OrderStatus.signed]: done,
  [OrderStatus.done]: done,
  [OrderStatus.settled]: done,
}

const gradeTints = {
  [CheckStatus.inAudit]: waiting,
  [CheckStatus.approved]: done,
  [CheckStatus.rejected]: stopped,
}

const looks = {
  order: {texts: orderStatusMap, tints: orderTints},
  /** Without a word on the agent's settlement, for everybody whom it doesn't concern. */
  followedOrder: {texts: followedOrderStatusMap, tints: orderTints},
  reserve: {
    texts: reserveStatusMap,
    tints: {
      [ReserveStatus.draft]: underWay,
      [ReserveStatus.inAudit]: waiting,
      [ReserveStatus.approved]: done,
      [ReserveStatus.rejected]: stopped,
    },
  },
  subOrder: {
    texts: logStatusNameMap,
    tints: {
      [LogStatus.inAudit]: waiting,
      [LogStatus.approved]: done,
      [LogStatus.rejected]: stopped,
    },
  },
  supplierApply: {
    texts: supplierApplyStatusMap,
    tints: {
      [SupplierApplyStatus.open]: waiting,
      [SupplierApplyStatus.approved]: done,
      [SupplierApplyStatus.rejected]: stopped,
    },
  },
  points: {
    texts: pointsOrderStatusMap,
    tints: {
      [PointsOrderStatus.toShip]: waiting,
      [PointsOrderStatus.shipped]: underWay,
      [PointsOrderStatus.signed]: done,
    },
  },
  storeGrade: {texts: checkStatusMap, tints: gradeTints},
  /** The same on the store's own page. */
  ownGrade: {texts: {...checkStatusMap, [CheckStatus.rejected]: '审核拒绝'}, tints: gradeTints},
  takeBill: {
    texts: takeStatusMap,
    tints: {
      [TakeStatus.toBuy]: stopped,
      [TakeStatus.toShip]: waiting,
      [TakeStatus.toPickUp]: underWay,
      [TakeStatus.taken]: done,
    },
  },
  shipment: {
    texts: shipmentStatusMap,
    tints: {[ShipmentStatus.sent]: underWay, [ShipmentStatus.signed]: done},
  },
  profitShare: {
    texts: shareStatusMap,
    tints: {
      [ShareStatus.toShare]: stopped,
      [ShareStatus.toPay]: waiting,
      [ShareStatus.done]: done,
    },
  },
  purchase: {
    texts: purchaseStatusMap,
    tints: {
      [PurchaseStatus.unpaid]: stopped,
      [PurchaseStatus.toShip]: waiting,
      [PurchaseStatus.shipped]: underWay,
      [PurchaseStatus.received]: done,
    },
  },
  purchaseReturn: {
    texts: returnStatusMap,
    tints: {
      [ReturnStatus.inAudit]: waiting,
      [ReturnStatus.approved]: underWay,
      [ReturnStatus.rejected]: stopped,
      [ReturnStatus.refunding]: underWay,
      [ReturnStatus.refunded]: done,
      [ReturnStatus.failed]: stopped,
    },
  },
  balance: {
    texts: balanceStatusMap,
    tints: {
      [BalanceStatus.open]: waiting,
      [BalanceStatus.submitted]: underWay,
      [BalanceStatus.confirmed]: waiting,
      [BalanceStatus.paid]: underWay,
      [BalanceStatus.disputed]: stopped,
      [BalanceStatus.settled]: done,
    },
  },
  feeBill: {
    texts: billStatusMap,
    tints: {
      [billStatus.draft]: underWay,
      [billStatus.inAudit]: waiting,
      [billStatus.approved]: done,
      [billStatus.rejected]: stopped,
    },
  },
  notice: {
    texts: noticeStatusMap,
    tints: {[NoticeStatus.draft]: underWay, [NoticeStatus.published]: done},
  },
} satisfies Record<string, Look>

/** How an order's status is worded. */
export type OrderLook = 'order' | 'followedOrder'

interface StatusBadgeProps {
  of: keyof typeof looks
  status: number | null | undefined
}

/** How an order or whatever comes of it stands, in the colour that it has everywhere. */
export function StatusBadge({of, status}: StatusBadgeProps) {
  const {texts, tints}: Look = looks[of]
  return status == null ? null : <Badge text={texts[status]} tint={tints[status]} />
}
