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

/** What brings all rows at once, as the only page of a list. */
export const onePage = <Row>(reply: Envelope<Row[]>): Envelope<PageOf<Row>> => ({
  ...reply,
  data: {pages: 1, list: reply.data},
})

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
