import type {Id} from '@/api/common'
import {agentRights} from '@/core/rights'
import {useModel} from '@/models/store'

/** Who is at work for the agent here, and what that lets him do. */
export function useAgentUser() {
  const user = useModel('user', ({otherLoginRes}) => otherLoginRes.agUser)
  const id = user?.id ?? ''
  return {
    id,
    ...agentRights(user),
    isOwn: ({agentUserId}: {agentUserId: Id | null}) => String(agentUserId) === String(id),
    /** `distributorName` is a user id. */
    isDistributorOf: ({distributorName}: {distributorName: Id | null}) =>
      Boolean(id && distributorName) && String(id) === String(distributorName),
  }
}
