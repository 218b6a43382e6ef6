import type {Id} from '@/api/common'
import {stateOf} from './store'

/** The store of who is signed in, if they keep one. A logout leaves the partner roles in the state. */
export function ownMerchantId(): Id | undefined {
  const {isLogin, otherLoginRes} = stateOf('user')
  return isLogin && otherLoginRes?.mcUserStatus === 1 ? otherLoginRes.mcUser?.merchantId : undefined
}
