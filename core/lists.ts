import {Lost} from './reply'

type IfAny<Type, Then, Else = never> = [Type] extends [never] ? Else : Then

/** The lists of a reply, each empty, with those of their rows; one that may be null is none of them. */
export type Lists<Data> = [Data] extends [readonly (infer Row)[]]
  ? IfAny<Lists<Row>, [Lists<Row>], []>
  : Data extends readonly unknown[]
    ? never
    : Data extends object
      ? IfAny<ListField<Data>, {[Field in ListField<Data>]: Lists<Data[Field]>}>
      : never

type ListField<Data> = {
  [Field in keyof Data]-?: IfAny<Lists<Data[Field]>, Field>
}[keyof Data]

export type Names = Names[] | {[field: string]: Names}

/**
 * Servers leave out lists that are empty, or send null: here they come back, in the data itself.
 * `{}` and `[]` in place of a record say that there is none.
 */
export function fill(data: any, lists: Names = {}): unknown {
  if (Array.isArray(lists)) {
    const rows = data ?? []
    if (!Array.isArray(rows)) throw new Lost('The reply holds no list')
    return lists.length > 0 ? rows.map(row => fill(row, lists[0])) : rows
  }
  if (typeof data !== 'object') return data ?? null
  if (data === null || Object.keys(data).length === 0) return null
  for (const [field, names] of Object.entries(lists)) data[field] = fill(data[field], names)
  return data
}
