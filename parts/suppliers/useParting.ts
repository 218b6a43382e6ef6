import type {Id} from '@/api/common'
import {type Held, useAction} from '@/components/useAction'
import {alert, confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {type SideName, partnerSides} from './partnerSides'

interface PartingOptions {
  /** The list that the relation stands in. */
  on: Held
  /** The user has read that it is over. */
  onDone: () => void
}

/** Ends a relation, after a question. */
export function useParting(side: SideName, {on, onDone}: PartingOptions) {
  return useAction(
    async (agentSupplierId: Id) => {
      const message = '取消关系后，将不能按照本关系来约定结算'
      if (!(await confirm({title: '警告', message, verb: '解除'}))) return false
      accept(await partnerSides[side].api.revoke({agentSupplierId}))
      void alert('提示', '关系解除成功').then(onDone)
    },
    {on},
  )
}
