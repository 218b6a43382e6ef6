import type {Id} from '@/api/common'
import {useCreation} from '@/components/useCreation'
import {alert} from '@/core/dialogs'
import {emit, type EventName} from '@/core/events'
import {accept, type Envelope, type PageAsk, type PageOf} from '@/core/reply'

interface Checkout<Form, Order> {
  /** Sent after every attempt, so that other screens load their data again. */
  changes: EventName[]
  /** What the customer has ordered so far. */
  orders: (ask: PageAsk & {orderStatus: number}) => Promise<Envelope<PageOf<Order>>>
  /** Whether a new order is the one that the form asks for. */
  isMadeOf: (order: Order, form: Form) => boolean
}

/** Turns settled lines of a cart into an order, once, and gives its id. */
export function useCheckout<Form, Order extends {id: Id}>(
  send: (form: Form) => Promise<Envelope<{orderId: Id}>>,
  {changes, orders, isMadeOf}: Checkout<Form, Order>,
) {
  const {create} = useCreation(async (form: Form) => accept(await send(form)).orderId, {
    list: async () => accept(await orders({page: 1, pageSize: 30, orderStatus: 0})).list,
    isMadeOf,
    // The lines have left the cart: there is nothing that could be ordered once more.
    update: () => alert('提示', '上次提交的订单已经生成，之后修改的内容没有计入。'),
  })

  return async (form: Form) => {
    try {
      return (await create(form))!
    } finally {
      changes.forEach(change => emit(change))
    }
  }
}
