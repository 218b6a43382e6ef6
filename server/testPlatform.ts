import type {Operation} from '@/api/operation'
import {encodeForm} from '@/core/form'
import type {Envelope} from '@/core/reply'
import {accountOf, sessions} from './accounts/records'
import {samplePhones} from './accounts/samples'
import {createPlatform} from './platform'

/** A platform of its own for a test, and requests to it as the app sends them. */
export function testPlatform() {
  const {app, world} = createPlatform()

  /** Signed in as somebody, or as nobody. */
  const as = (role?: keyof typeof samplePhones) => {
    const token = role ? samplePhones[role] : ''
    if (role) sessions(world).set(token, accountOf(world, token)!)

    async function sendBody(path: string, body: BodyInit, type?: string) {
      const headers = {'DU-DAD-SESSION': token, ...(type && {'content-type': type})}
      const reply = await app.request(`/api${path}`, {method: 'POST', headers, body})
      return (await reply.json()) as Envelope
    }
    return {
      sendBody,
      send: <Ask, Data>({path, encoding}: Operation<Ask, Data>, ask: Ask) =>
        sendBody(
          path,
          encoding === 'json' ? JSON.stringify(ask) : encodeForm(ask ?? {}),
        ) as Promise<Envelope<Data>>,
    }
  }
  return {app, world, as}
}
