import {useState} from 'react'

export interface Rows<Row> {
  /** Each with a key of its own, by which a photo that comes late finds the row it is for. */
  list: {key: number; row: Row}[]
  add: () => void
  remove: (key: number) => void
  change: (key: number, patch: Partial<Row>) => void
}

/** The rows of a form that people add, fill and take out; at first there is an empty one. */
export function useRows<Row extends object>(blank: Row): Rows<Row> {
  const [rows, setRows] = useState({list: [{key: 0, row: blank}], next: 1})
  return {
    list: rows.list,
    add: () =>
      setRows(now => ({list: [...now.list, {key: now.next, row: blank}], next: now.next + 1})),
    remove: key => setRows(now => ({...now, list: now.list.filter(each => each.key !== key)})),
    change: (key, patch) =>
      setRows(now => ({
        ...now,
        list: now.list.map(each => (each.key === key ? {key, row: {...each.row, ...patch}} : each)),
      })),
  }
}

/** What the user has written into the rows. */
export const valuesOf = <Row>({list}: Rows<Row>): Row[] => list.map(({row}) => row)
