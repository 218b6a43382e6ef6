import type {ListedReserveOrder} from '@/api/reserveOrders'

type Head = Partial<ListedReserveOrder>

/** Whether the server keeps a new order as it was sent. What was left empty it may have filled in. */
export const isKeptAs = (sent: Head, kept: Head) =>
  Object.entries(sent).every(
    ([field, value]) => (value ?? '') === '' || String(value) === String(kept[field as keyof Head]),
  )
