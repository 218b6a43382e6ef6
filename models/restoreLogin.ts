import {Lost} from '@/core/reply'
import {StorageUtil} from '@/core/StorageUtil'
import {run} from './run'
import {stateOf} from './store'
import {user} from './user'

/**
 * Asks the server who the stored session belongs to and how the account stands by now; false when
 * it hasn't answered. Mostly nobody has asked for it, so a loss is told to nobody but the caller.
 */
export async function restoreLogin(): Promise<boolean> {
  const token = (await StorageUtil.getString('token')) ?? ''
  return run(user)
    .checkLoginStatus({token})
    .then(
      () => true,
      () => false,
    )
}

/**
 * Whether somebody is signed in. When the app has just started, the server may still have to say whose
 * the stored session is: without an answer nobody knows, and this fails.
 */
export async function isSignedIn(): Promise<boolean> {
  const isStored = !stateOf('user').isLogin && (await StorageUtil.getString('token'))
  if (isStored && !(await restoreLogin())) throw new Lost('Nobody says who is signed in')
  return stateOf('user').isLogin
}
