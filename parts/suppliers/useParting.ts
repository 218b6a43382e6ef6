import type {Reloadable} from '@/components/useAction'
import {useRemoval} from '@/components/useRemoval'
import {alert} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {type SideName, partnerSides} from './partnerSides'

interface PartingOptions {
  /** The list that the relation stands in. */
  on: Reloadable
  /** The user has read that it is over. */
  onDone: () => void
}

/** Ends a relation, after a question. */
export function useParting(side: SideName, {on, onDone}: PartingOptions) {
  const {revoke, getPage} = partnerSides[side].api
  return useRemoval(on, {
    ask: {title: '警告', message: '取消关系后，将不能按照本关系来约定结算', verb: '解除'},
    send: agentSupplierId => revoke({agentSupplierId}),
    isThere: async id =>
      accept(await getPage({page: 1, pageSize: 999})).list.some(relation => relation.id === id),
    done: () => void alert('提示', '关系解除成功').then(onDone),
  })
}
