import type {Reloadable} from '@/components/useAction'
import {useRemoval} from '@/components/useRemoval'
import {alert} from '@/core/dialogs'
import {type SideName, partnerSides} from './partnerSides'

interface PartingOptions {
  /** The list that the relation stands in. */
  on: Reloadable
  /** The user has read that it is over. */
  onDone?: () => void
}

/** Ends a relation, after a question. */
export function useParting(side: SideName, {on, onDone}: PartingOptions) {
  return useRemoval(on, {
    ask: {title: '警告', message: '取消关系后，将不能按照本关系来约定结算', verb: '解除'},
    send: agentSupplierId => partnerSides[side].api.revoke({agentSupplierId}),
    done() {
      void alert('提示', '关系解除成功').then(onDone)
      return on.loadInPlace?.()
    },
  })
}
