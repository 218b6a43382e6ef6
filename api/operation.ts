import {fill, type Lists, type Names} from '@/core/lists'
import {accept, type Envelope, Lost} from '@/core/reply'

export type Encoding = 'form' | 'json' | 'file' | 'query'

/**
 * One operation of the server. Calling it sends the request and gives the data of the reply; a no is
 * thrown as a `Refusal`. The local server reads the rest.
 */
export interface Operation<Ask = never, Data = unknown> {
  (ask: Ask): Promise<Data>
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
  read: (reply: unknown) => Data,
): Operation<Ask, Data> {
  const send = async (ask: Ask) => read(await client(call, ask))
  const call = Object.assign(send, {method, encoding, path})
  return call
}

const dataWith =
  <Data>([lists, none]: readonly [lists?: Names, none?: 'orNone'] = []) =>
  (reply: unknown) => {
    const data = fill(accept(reply as Envelope<Data>), lists) as Data
    if (lists && !none && data === null) throw new Lost('The reply holds no record')
    return data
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
export const post = <Ask = void, Data = void>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('POST', 'form', path, dataWith(replyLists))
export const postJson = <Ask, Data = void>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('POST', 'json', path, dataWith(replyLists))
export const postFile = <Data = void>(path: string) =>
  operation<FormData, Data>('POST', 'file', path, dataWith())
export const get = <Ask = void, Data = void>(path: string, ...replyLists: Missing<Data>) =>
  operation<Ask, Data>('GET', 'query', path, dataWith(replyLists))

/** Somebody else's answer, which our server hands on as it is. */
export const relay = <Ask>(path: string) =>
  operation<Ask, unknown>('GET', 'query', path, reply => reply)
