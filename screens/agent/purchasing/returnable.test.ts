import type {PurchaseOrderItem} from '@/api/purchaseOrders'
import {returnable} from './returnable'

test.each([
  [5, 2, 3],
  [5.3, 2.1, 3.2],
  [5, null, 5],
  [null, null, 0],
])('of %s signed for and %s returned, %s can go back', (signCount, refundCount, left) => {
  expect(returnable({signCount, refundCount} as PurchaseOrderItem)).toBe(left)
})
