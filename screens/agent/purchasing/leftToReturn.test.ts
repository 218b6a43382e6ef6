import type {PurchaseOrderItem} from '@/api/purchaseOrders'
import {leftToReturn} from './leftToReturn'

test.each([
  [5, 2, 3],
  [5.3, 2.1, 3.2],
  [5, null, 5],
  [null, null, 0],
])('of %s signed for and %s returned, %s can go back', (signCount, refundCount, left) => {
  expect(leftToReturn({signCount, refundCount} as PurchaseOrderItem)).toBe(left)
})
