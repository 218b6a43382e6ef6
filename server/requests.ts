import type {PlaceAsk, PointAsk} from '@/api/common'
import {inHundredths, isAmount} from '@/core/money'
import {Code, type PageAsk, type PageOf, Refusal} from '@/core/reply'
import {isPhone} from '@/core/texts'
import type {Point} from './places/records'

declare const claim: unique symbol

/** A field as it arrives: it should hold a `Value`, but anybody can send anything. */
interface Unread<Value> {
  readonly [claim]?: Value
}

/** A request's record. The functions below read its fields and refuse what they should not hold. */
export type Wire<Ask> = {readonly [Field in keyof Ask]?: Unread<Exclude<Ask[Field], undefined>>}

type With<Field extends string, Value = unknown> = {readonly [Name in Field]?: Unread<Value>}

/** The server's no: the client gets this message and code. */
export const refuse = (msg: string, code: number = Code.failed, data: unknown = null) =>
  new Refusal({code, msg, data})

const wrong = (field: string) => refuse(`参数不正确：${field}`)
const missing = (field: string) => refuse(`缺少参数：${field}`)

/** Forms send numbers as texts, too. */
function toText(value: unknown, field: string): string {
  if (value !== null && typeof value === 'object') throw wrong(field)
  return String(value ?? '')
}

/** A text that may be missing. */
export const textOf = <Field extends string>(ask: With<Field>, field: Field): string =>
  toText(ask[field], field)

/** A text that the request must carry; an empty one is none. */
export function need<Field extends string>(ask: With<Field>, field: Field): string {
  const text = textOf(ask, field)
  if (text === '') throw missing(field)
  return text
}

/** A mobile number that somebody has typed. */
export function phoneOf<Field extends string>(ask: With<Field>, field: Field): string {
  const text = textOf(ask, field)
  if (!isPhone(text)) throw refuse('请输入正确的手机号码')
  return text
}

export function numberOf<Field extends string>(ask: With<Field>, field: Field): number {
  const value = Number(need(ask, field))
  if (!Number.isFinite(value)) throw wrong(field)
  return value
}

/** The records of a list, which may be empty. */
export function recordsOf<Field extends string, Item>(
  ask: With<Field, Item[]>,
  field: Field,
): Wire<Item>[] {
  const list: unknown = ask[field] ?? []
  if (!Array.isArray(list) || !list.every(item => item && typeof item === 'object')) {
    throw wrong(field)
  }
  return list
}

/** The records of a list that must not be empty. */
export function listOf<Field extends string, Item>(
  ask: With<Field, Item[]>,
  field: Field,
): Wire<Item>[] {
  const list = recordsOf(ask, field)
  if (list.length === 0) throw missing(field)
  return list
}

/** The ids of a list that must not be empty, each of them once. */
export function idsOf<Field extends string>(ask: With<Field>, field: Field): string[] {
  const list: unknown = ask[field] ?? []
  if (!Array.isArray(list)) throw wrong(field)
  if (list.length === 0) throw missing(field)
  return [...new Set(list.map(item => toText(item, field)))]
}

const mostOrdered = 99_999

/** A quantity that can be ordered. Hundredths are the smallest. */
export function checkQuantity(value: number): number {
  const quantity = inHundredths(value)
  if (quantity <= 0) throw refuse('数量必须大于0')
  if (quantity > mostOrdered) throw refuse(`数量不能超过${mostOrdered}`)
  return quantity
}

export const quantityOf = <Field extends string>(ask: With<Field>, field: Field) =>
  checkQuantity(numberOf(ask, field))

const mostPaid = 99_999_999.99

/**
 * An amount of money, as it was typed: hundredths are the smallest. `refusal` answers what is none,
 * be it empty, "1,200" or less than nothing.
 */
export function amountOf<Field extends string>(
  ask: With<Field>,
  field: Field,
  refusal = '请输入正确的金额',
): number {
  const typed = textOf(ask, field)
  if (!isAmount(typed)) throw refuse(refusal)
  const amount = Number(typed)
  if (amount > mostPaid) throw refuse(`金额不能超过${mostPaid}`)
  return amount
}

/** A time of the day: "08:30". */
export function clockOf<Field extends string>(ask: With<Field>, field: Field): string {
  const time = need(ask, field)
  if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(time)) throw wrong(field)
  return time
}

/** Where a request says that something is. */
export const pointOf = (ask: Wire<PointAsk>): Point => ({
  latitude: numberOf(ask, 'latitude'),
  longitude: numberOf(ask, 'longitude'),
})

/** The same for what is kept. 0 and 0 stand for a phone that was never located, or no place picked. */
export function siteOf(ask: Wire<PointAsk>, refusal = '请先重新定位'): Point {
  const point = pointOf(ask)
  if (!point.latitude || !point.longitude) throw refuse(refusal)
  return point
}

/** The city and district that a request is about. */
export const placeOf = (ask: Wire<PlaceAsk>): PlaceAsk => ({
  cityName: need(ask, 'cityName'),
  districtName: need(ask, 'districtName'),
})

/** The record with that id, or a refusal that names what was looked for. */
export function find<Row extends {id: string | number}>(
  rows: Iterable<Row>,
  id: string | number,
  what: string,
): Row {
  for (const row of rows) if (String(row.id) === String(id)) return row
  throw refuse(`${what}不存在`)
}

/** The page that a request asks for. */
export function pageOf<Row>(rows: Row[], ask: Wire<PageAsk>): PageOf<Row> {
  const [page, size] = [numberOf(ask, 'page'), numberOf(ask, 'pageSize')]
  if (page < 1) throw wrong('page')
  if (size < 1) throw wrong('pageSize')
  return {pages: Math.ceil(rows.length / size), list: rows.slice((page - 1) * size, page * size)}
}
