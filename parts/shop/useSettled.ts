import {useRecord} from '@/components/useRecord'
import {emit, type EventName} from '@/core/events'

/**
 * What the chosen lines of a cart come to. A refusal means that one of them is no longer sold: the cart
 * below, which hears of it by `change`, loads again.
 */
export const useSettled = <Settled>(load: () => Promise<Settled>, change: EventName) =>
  useRecord(load, {loading: false, refused: () => emit(change)})
