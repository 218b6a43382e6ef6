import type {CustUser} from '@/api/auth'
import {dispatch, stateOf} from '@/models/store'

/** Takes over what the server has changed of the signed-in customer. */
export function saveCustUser(patch: Partial<CustUser>) {
  const custUser = {...stateOf('user').custUser, ...patch}
  dispatch({type: 'user/saveUserInfo', payload: {custUser}})
}
