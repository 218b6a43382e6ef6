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

    const ask = async (path: string, request: RequestInit, type?: string) => {
      const headers = {'DU-DAD-SESSION': token, ...(type && {'content-type': type})}
      const reply = await app.request(`/api${path}`, {...request, headers})
      return (await reply.json()) as Envelope
    }
    const sendBody = (path: string, body: BodyInit, type?: string) =>
      ask(path, {method: 'POST', body}, type)
    return {
      sendBody,
      send<Ask, Data>({path, encoding}: Operation<Ask, Data>, record: Ask) {
        const form = encodeForm(record ?? {})
        const reply =
          encoding === 'query'
            ? ask(`${path}?${form}`, {})
            : sendBody(path, encoding === 'json' ? JSON.stringify(record) : form)
        return reply as Promise<Envelope<Data>>
      },
    }
  }
  return {app, world, as}
}
