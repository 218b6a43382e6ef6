import type {Id} from '@/api/common'
import {useModel} from '@/models/store'

/** Who is at work here; those with the audit right decide what the others ask for. */
export function useAgentUser() {
  const {id = '', userLevel} = useModel('user', user => user.otherLoginRes.agUser) ?? {}
  return {
    id,
    hasAuditRight: userLevel?.id === 1 || userLevel?.id === 2,
    isOwn: ({agentUserId}: {agentUserId: Id}) => String(agentUserId) === String(id),
  }
}
