/** What the server answers to every request; `code` 200 is success. */
export interface Envelope<Data = unknown> {
  code: number
  msg: string
  data: Data
}

/** One page of a list: the rows asked for and how many pages there are. */
export interface PageOf<Row> {
  pages: number
  list: Row[]
}

export interface PageAsk {
  page: number
  pageSize: number
}

/** Rows that come all at once, as the only page of a list. */
export const onePage = <Row>(list: Row[]): PageOf<Row> => ({pages: 1, list})

export const Code = {
  ok: 200,
  /** A WeChat or one-key login whose identity belongs to no account yet. */
  unbound: 210,
  /** The SMS code went to a phone that has no account yet. */
  sentToNewPhone: 220,
  notLoggedIn: 300,
  failed: 400,
  /** The server doesn't hold the picture captcha, or it has expired. */
  captchaGone: 403,
} as const

/** The server understood a request and said no. */
export class Refusal extends Error {
  constructor(readonly reply: Envelope) {
    super(reply.msg)
    this.name = 'Refusal'
  }
}

/** No reply came, or none that can be read: the network failed or the server broke. */
export class Lost extends Error {
  constructor(reason: unknown) {
    super(String(reason))
    this.name = 'Lost'
  }
}

/** The data of a reply that says yes; any other reply is thrown as a `Refusal`. */
export function accept<Data>(reply: Envelope<Data>): Data {
  if (reply.code !== Code.ok) throw new Refusal(reply)
  return reply.data
}

/** The whole reply, for who reads its code or the data that comes with another one. */
export async function replyTo<Data>(asked: Promise<Data>): Promise<Envelope<Data>> {
  try {
    return {code: Code.ok, msg: '', data: await asked}
  } catch (error) {
    if (error instanceof Refusal) return error.reply as Envelope<Data>
    throw error
  }
}
