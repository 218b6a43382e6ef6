import {Lost, Refusal} from '@/core/reply'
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
  try {
    await run(user).checkLoginStatus({token})
  } catch (error) {
    if (!(error instanceof Refusal)) return false
    // Else nobody could log in as long as the server refuses what is stored.
    if (stateOf('user').isLogin === undefined) run(user).saveUserInfo({isLogin: false})
  }
  return true
}

/** Whether somebody is signed in. Without an answer nobody knows, and this fails. */
export async function isSignedIn(): Promise<boolean> {
  if (stateOf('user').isLogin === undefined) await restoreLogin()
  const {isLogin} = stateOf('user')
  if (isLogin === undefined) throw new Lost('Nobody says who is signed in')
  return isLogin
}

/** Finds out who is signed in when the app starts: on a line that is down, as soon as it is back. */
export async function restoreSession() {
  if (!(await StorageUtil.getString('token'))) return run(user).saveUserInfo({isLogin: false})
  await restoreLogin()
  if (stateOf('user').isLogin === undefined) setTimeout(() => void restoreSession(), 5_000)
}
