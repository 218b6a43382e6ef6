import type {CustUser, LoginReply} from '@/api/auth'
import {Code, type Envelope, Lost} from '@/core/reply'
import {StorageUtil} from '@/core/StorageUtil'
import {forgetUser, merge} from './states'

export const signedOut = {
  isLogin: false,
  custUser: {} as Partial<CustUser>,
  token: '',
  /** 0 no chef application, 1 under review, 2 approved, anything else refused. */
  cookerApplyStatus: 0,
}

/** What the state takes over of a login; an answer that names no user counts as lost. */
export function loginState(reply: LoginReply) {
  if (!reply?.custUser) throw new Lost('The reply names no user')
  return {...reply, isLogin: true}
}

/** Every login and logout makes a new one; it knows which login was the last. */
let session = {login: 0}
let logins = 0

/**
 * Remembers who is signed in. The returned function says whether they still are, once an answer has
 * come.
 */
export function thisSession(): () => boolean {
  const asked = session
  return () => asked === session
}

/**
 * Call it before any login request. The returned function signs in the user of the server's reply
 * and says whether it did: the reply to an earlier login never replaces that of a later one. The
 * token is still being written when it returns, but every later request carries it.
 */
export function startLogin(): (reply: LoginReply) => boolean {
  const login = (logins += 1)
  return reply => {
    const state = loginState(reply)
    if (login < session.login) return false
    session = {login}
    merge('user', state)
    forgetUser()
    void StorageUtil.saveString('token', reply.token)
    return true
  }
}

/**
 * Call it before a logout. The returned function signs out the user who was signed in at the call,
 * and nobody else.
 */
export function startLogout(): () => void {
  const isSame = thisSession()
  return () => {
    if (!isSame()) return
    session = {...session}
    merge('user', signedOut)
    void StorageUtil.delete('token')
  }
}

/** Only the server's word that nobody is signed in ends a session, whatever it was asked. */
export async function withSession<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  const signOut = startLogout()
  const reply = await send()
  if ((reply as Partial<Envelope> | null)?.code === Code.notLoggedIn) signOut()
  return reply
}
