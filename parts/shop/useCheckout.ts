import type {Id} from '@/api/common'
import {useCreation} from '@/components/useCreation'
import {emit, type EventName} from '@/core/events'
import type {PageAsk, PageOf} from '@/core/reply'

interface Checkout<Order> {
  /** Sent after every attempt, so that other screens load their data again. */
  changes: EventName[]
  /** What the customer has ordered so far. */
  orders: (ask: PageAsk & {orderStatus: number}) => Promise<PageOf<Order>>
}

/** Turns settled lines of a cart into an order, once, and gives its id. */
export function useCheckout<Form, Order extends {id: Id}>(
  send: (form: Form) => Promise<{orderId: Id}>,
  {changes, orders}: Checkout<Order>,
) {
  const create = useCreation(async (form: Form) => (await send(form)).orderId, {
    list: async () => (await orders({page: 1, pageSize: 30, orderStatus: 0})).list,
  })

  return async (form: Form) => {
    try {
      return (await create(form)).id!
    } finally {
      changes.forEach(change => emit(change))
    }
  }
}
