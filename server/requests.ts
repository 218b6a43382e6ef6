import type {PointAsk} from '@/api/common'
import {Code, type Page, Refusal} from '@/core/reply'
import type {Point} from './places/records'

/** What arrives of a request's record: forms and queries make every number a text. */
export type Wire<Value> = Value extends number | boolean
  ? string
  : Value extends (infer Item)[]
    ? Wire<Item>[]
    : Value extends object
      ? {[Key in keyof Value]?: Wire<Value[Key]>}
      : Value

/** The server's no: the client gets this message and code. */
export const refuse = (msg: string, code: number = Code.failed, data: unknown = null) =>
  new Refusal({code, msg, data})

/** A field that the request must carry; an empty text is none. */
export function need<Value>(value: Value | undefined, name: string): Value {
  if (value === undefined || value === '') throw refuse(`缺少参数：${name}`)
  return value
}

/** A number out of a form; anything else is refused. */
export function numberOf(text: string | number | undefined, name: string): number {
  const value = Number(need(text, name))
  if (!Number.isFinite(value)) throw refuse(`参数不正确：${name}`)
  return value
}

/** Where a request says that something is. */
export const pointOf = (ask: Wire<PointAsk>): Point => ({
  latitude: numberOf(ask.latitude, 'latitude'),
  longitude: numberOf(ask.longitude, 'longitude'),
})

/** The record with that id, or a refusal that names what was looked for. */
export function find<Row extends {id: string | number}>(
  rows: Iterable<Row>,
  id: string | number | undefined,
  what: string,
): Row {
  for (const row of rows) if (String(row.id) === String(id)) return row
  throw refuse(`${what}不存在`)
}

/** The page that a request asks for. */
export function pageOf<Row>(rows: Row[], ask: {page?: string; pageSize?: string}): Page<Row> {
  const size = numberOf(ask.pageSize ?? '30', 'pageSize')
  const start = (numberOf(ask.page ?? '1', 'page') - 1) * size
  return {pages: Math.ceil(rows.length / size), list: rows.slice(start, start + size)}
}
