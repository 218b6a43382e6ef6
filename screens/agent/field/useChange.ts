import {type Held, useAction} from '@/components/useAction'
import {alert} from '@/core/dialogs'
import {accept, type Envelope} from '@/core/reply'

export const lost = '网络错误，请稍后重试'

/** Sends what changes a record or a list: the user reads that it worked, then sees what it made. */
export function useChange(on: Held) {
  return useAction(
    async (send: () => Promise<Envelope>, message: string, onTaken?: () => void) => {
      accept(await send())
      onTaken?.()
      void alert('结果', message).then(() => on.reload())
    },
    {on, lost},
  )
}
