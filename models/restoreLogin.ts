import {StorageUtil} from '@/core/StorageUtil'
import {run} from './run'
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
