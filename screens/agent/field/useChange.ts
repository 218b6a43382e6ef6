import {type Held, useAction, type Wish} from '@/components/useAction'
import {alert, confirm} from '@/core/dialogs'
import {accept, type Envelope} from '@/core/reply'

export const lost = '网络错误，请稍后重试'

interface Change<Args extends Wish[]> {
  ask?: Parameters<typeof confirm>[0]
  send: (...args: Args) => Promise<Envelope>
  /** What the user reads when it has worked. */
  done: string
}

/** Sends what changes a record or a list: the user reads that it worked, then sees what it made. */
export function useChange<Args extends Wish[]>(on: Held, {ask, send, done}: Change<Args>) {
  return useAction(
    async (...args: Args) => {
      if (ask && !(await confirm(ask))) return false
      accept(await send(...args))
      void alert('结果', done).then(() => on.reload())
    },
    {on, lost},
  )
}
