import type {Id} from '@/api/common'
import {isManaging} from '@/core/codes'
import {useModel} from '@/models/store'

/** Who is at work for the agent here, and what that lets him do. */
export function useAgentUser() {
  const {id = '', userLevel} = useModel('user', user => user.otherLoginRes.agUser) ?? {}
  return {
    id,
    /** Decides what colleagues ask for. */
    hasAuditRight: userLevel?.id === 1 || userLevel?.id === 2,
    isOwn: ({agentUserId}: {agentUserId: Id | null}) => String(agentUserId) === String(id),
    /** Staffs orders and confirms their take bills. */
    isManaging: isManaging(userLevel?.id),
    /** `distributorName` is a user id. */
    isDistributorOf: ({distributorName}: {distributorName: Id | null}) =>
      Boolean(id && distributorName) && String(id) === String(distributorName),
  }
}
