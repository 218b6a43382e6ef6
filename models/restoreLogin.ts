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
  // A busy server may have refused to say so before. Whose session is over has no token any more.
  const isOpen = !stateOf('user').isLogin && (await StorageUtil.getString('token'))
  if (isOpen && !(await restoreLogin())) throw new Lost('Nobody says who is signed in')
  return stateOf('user').isLogin === true
}

/**
 * Finds out who is signed in when the app starts: on a line that is down, soon after it is back; from
 * a busy server, later.
 */
export async function restoreSession(wait = 5_000) {
  if (!(await StorageUtil.getString('token'))) return run(user).saveUserInfo({isLogin: false})
  await restoreLogin()
  const {isLogin} = stateOf('user')
  if (isLogin) return
  const next = isLogin === undefined ? wait : Math.min(2 * wait, 30_000)
  setTimeout(() => void restoreSession(next), wait)
}
