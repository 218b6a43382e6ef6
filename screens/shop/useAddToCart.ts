import {useAction} from '@/components/useAction'
import {emit} from '@/core/events'
import {Code} from '@/core/reply'
import {useModel} from '@/models/store'

/**
 * Puts something into the banquet cart, as often as it is pressed. Who isn't signed in, or no
 * longer is for the server, goes to the login instead; other refusals say nothing.
 */
export function useAddToCart<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  openLogin: () => void,
) {
  const isLogin = useModel('user', user => user.isLogin)
  const add = useAction(work, {
    refused: ({code}) => void (code === Code.notLoggedIn && openLogin()),
    isParallel: true,
    on: {reload: async () => emit('FeastCartChangeEvent')},
  })
  return (...args: Args) => (isLogin ? void add(...args) : openLogin())
}
