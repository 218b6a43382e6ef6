import {fill, type Lists, type Names} from '@/core/lists'
import {Code, type Envelope, Lost} from '@/core/reply'

export type Encoding = 'form' | 'json' | 'file' | 'query'

/** One operation of the server. Calling it sends the request; the local server reads the rest. */
export interface Operation<Ask = never, Data = unknown> {
  (ask: Ask): Promise<Envelope<Data>>
  readonly method: 'GET' | 'POST'
  readonly path: string
  readonly encoding: Encoding
}

export type AnyOperation = Operation<never, unknown>

type Client = (operation: AnyOperation, ask: unknown) => Promise<unknown>

let client: Client = operation => {
  throw new Error(`No client is plugged in for ${operation.path}`)
}

/** The app plugs its HTTP client in when it starts; the local server never does. */
export const plugIn = (next: Client) => void (client = next)

function operation<Ask, Data>(
  method: 'GET' | 'POST',
  encoding: Encoding,
  path: string,
  [lists, none]: readonly [lists?: Names, none?: 'orNone'] = [],
): Operation<Ask, Data> {
  const send = async (ask: Ask) => {
    const reply = (await client(call, ask)) as Envelope<Data>
    // Other codes bring other data, and what a map provider answers has neither.
    if (reply?.code !== Code.ok) return reply
    const data = fill(reply.data, lists) as Data
    if (lists && !none && data === null) throw new Lost('The reply holds no record')
    return {...reply, data}
  }
  const call = Object.assign(send, {method, encoding, path})
  return call
}

/**
 * Asks for the lists of a reply that has any, each empty: `{list: []}` for a page. Such a reply has
 * to be there unless its type allows null.
 */
type Missing<Data> = [Lists<Data>] extends [never]
  ? []
  : null extends Data
    ? [lists: Lists<Data>, none: 'orNone']
    : [lists: Lists<Data>]

/** The helper's name says how the request travels: as a form, as JSON, as one file, in the query. */
export const post = <Ask = void, Data = unknown>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('POST', 'form', path, replyLists)
export const postJson = <Ask, Data = unknown>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('POST', 'json', path, replyLists)
export const postFile = <Data = unknown>(path: string) =>
  operation<FormData, Data>('POST', 'file', path)
export const get = <Ask = void, Data = unknown>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('GET', 'query', path, replyLists)
