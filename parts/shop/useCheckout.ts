import {useNavigation} from '@react-navigation/native'
import {useAction, type Wish} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {emit, type EventName} from '@/core/events'
import {Code, type Envelope} from '@/core/reply'

interface Checkout {
  /** Says that lines have left the cart. */
  change: EventName
  /** Has the server settle the same lines again. */
  settle: () => Promise<Envelope>
  /** Shows where an order is to be found whose answer was lost. */
  findOrder: () => void
}

/** Turns settled lines of a cart into an order, once. */
export function useCheckout<Args extends Wish[]>(
  order: (...args: Args) => Promise<unknown>,
  {change, settle, findOrder}: Checkout,
) {
  const navigation = useNavigation()
  return useAction(
    async (...args: Args) => {
      await order(...args)
      emit(change)
    },
    {
      refused: ({msg}) => toast.fail(msg, 1),
      on: {
        async reload() {
          emit(change)
          // Goods that can no longer be settled have been ordered all the same.
          const reply = await settle().catch(() => undefined)
          if (reply && reply.code !== Code.ok && navigation.isFocused()) findOrder()
        },
      },
    },
  )
}
