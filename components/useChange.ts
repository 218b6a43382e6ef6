import {alert, confirm} from '@/core/dialogs'
import {type Reloadable, useAction} from './useAction'

export const tryLater = '网络错误，请稍后重试'

interface Change<Args extends unknown[]> {
  /** What the user is asked first. */
  ask?: Parameters<typeof confirm>[0]
  send: (...args: Args) => Promise<unknown>
  /** What he reads when it has worked. */
  done: string
  /** What a lost request shows. */
  lost?: string
}

/** Sends what changes a record or a list: the user reads that it worked, and sees what it made. */
export function useChange<Args extends unknown[]>(
  on: Reloadable,
  {ask, send, done, lost = tryLater}: Change<Args>,
) {
  return useAction(
    async (...args: Args) => {
      if (ask && !(await confirm(ask))) return false
      await send(...args)
      void alert('结果', done)
      await on.loadAnew?.()
    },
    {on, lost},
  )
}
