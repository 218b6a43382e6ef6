import {useFiltered} from '@/components/useFiltered'
import type {PageAsk, PageOf} from '@/core/reply'

interface OrderPagesOptions<Order> {
  /** The tab to open on: a status, or 0 for all orders. */
  status?: number
  /** Gets a copy of the orders whenever they change. */
  keep: (orders: Order[]) => void
}

/** The orders of the user, one status at a time. */
export const useOrderPages = <Order>(
  load: (ask: PageAsk & {orderStatus: number}) => Promise<PageOf<Order>>,
  {status = 0, keep}: OrderPagesOptions<Order>,
) => useFiltered(load, {orderStatus: status}, {pageSize: 8, refused: false, keep})
