import {auth} from '@/api/auth'

/** Asks whether a session still holds and tells nobody; only the client's log shows the answer. */
export async function checkLoginStatus({payload}: {payload: {token?: string}}) {
  await auth.checkLoginStatus({token: payload.token ?? ''})
}
