import type {Id} from '@/api/common'
import {type Held, useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {accept, type Envelope} from '@/core/reply'

/** Deletes one of the user's own works, once he has agreed. */
export const useRemoval = (works: Held, del: (ask: {id: Id}) => Promise<Envelope>) =>
  useAction(
    async (id: Id) => {
      if (!(await confirm({title: '确认删除？', message: '', verb: '确认'}))) return false
      accept(await del({id}))
      await works.reload()
    },
    {on: works},
  )
