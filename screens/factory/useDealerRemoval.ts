import type {Id} from '@/api/common'
import {type Held, useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'

/** Takes an agent off the dealers, after a question. */
export function useDealerRemoval(on: Held, onDone: () => void) {
  return useAction(
    async (id: Id) => {
      if (!(await confirm({title: '确认删除？', message: '', verb: '确认'}))) return false
      accept(await run(factoryUserAgent).del({id}))
      onDone()
    },
    {on},
  )
}
