import {useAction, type Wish} from '@/components/useAction'
import {emit, type EventName} from '@/core/events'
import {Code} from '@/core/reply'
import {useModel} from '@/models/store'

/**
 * Puts something into a cart, as often as it is pressed, and says with `change` that there is more
 * in it. Who isn't signed in, or no longer is for the server, goes to the login instead where one
 * is given; other refusals say nothing.
 */
export function useAddToCart<Args extends Wish[]>(
  change: EventName,
  work: (...args: Args) => Promise<unknown>,
  openLogin?: () => void,
) {
  const isLogin = useModel('user', user => user.isLogin)
  const add = useAction(
    async (...args: Args) => {
      await work(...args)
      emit(change)
    },
    {
      refused: ({code}) => void (code === Code.notLoggedIn && openLogin?.()),
      on: {reload: async () => emit(change)},
    },
  )
  return (...args: Args) => {
    if (isLogin || !openLogin) return add(...args)
    openLogin()
    // What was chosen is still there afterwards.
    return false
  }
}
