import {StorageUtil} from '@/core/StorageUtil'
import {dispatch} from './store'

/** Asks the server who the stored session belongs to and how the account stands by now. */
export async function restoreLogin() {
  const token = (await StorageUtil.getString('token')) ?? ''
  return dispatch({type: 'user/checkLoginStatus', payload: {token}})
}
