import type {PurchaseOrderItem} from '@/api/purchaseOrders'
import {inHundredths} from '@/core/money'

/** How much of a line can still go back; without its rounding 5.3 − 2.1 would refuse 3.2. */
export const leftToReturn = ({signCount, refundCount}: PurchaseOrderItem) =>
  inHundredths((signCount ?? 0) - (refundCount ?? 0))
