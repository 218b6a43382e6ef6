import type {CustUser} from '@/api/auth'
import {run} from '@/models/run'
import {thisSession} from '@/models/session'
import {stateOf} from '@/models/store'
import {user} from '@/models/user'

/**
 * Call it before a request that changes something of the signed-in customer. The returned function
 * takes the change over, unless somebody else has signed in meanwhile.
 */
export function startCustUserChange() {
  const isSame = thisSession()
  return (patch: Partial<CustUser>) => {
    if (!isSame()) return
    const custUser = {...stateOf('user').custUser, ...patch}
    run(user).saveUserInfo({custUser})
  }
}
