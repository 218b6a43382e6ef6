import type {Envelope} from '@/core/reply'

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
): Operation<Ask, Data> {
  const send = (ask: Ask) => client(call, ask) as Promise<Envelope<Data>>
  const call = Object.assign(send, {method, encoding, path})
  return call
}

/** The helper's name says how the request travels: as a form, as JSON, as one file, in the query. */
export const post = <Ask = void, Data = unknown>(path: string) =>
  operation<Ask, Data>('POST', 'form', path)
export const postJson = <Ask, Data = unknown>(path: string) =>
  operation<Ask, Data>('POST', 'json', path)
export const postFile = <Data = unknown>(path: string) =>
  operation<FormData, Data>('POST', 'file', path)
export const get = <Ask = void, Data = unknown>(path: string) =>
  operation<Ask, Data>('GET', 'query', path)
