import {useRef, useState} from 'react'
import {useRecord} from '@/components/useRecord'
import {accept, type Envelope, rowsOf} from '@/core/reply'

/** `useFiltered` for lists that come whole: what stands there stays until the next has come. */
export function useSearched<Filter extends object, Row>(
  load: (filter: Filter) => Promise<Envelope<Row[]>>,
  start: Filter,
) {
  const [filter, setFilter] = useState(start)
  const wanted = useRef(filter)
  const {
    data: rows,
    load: loadRows,
    retry,
  } = useRecord(async () => rowsOf(accept(await load(wanted.current))), {refused: false})
  return {
    rows,
    retry,
    filter,
    edit: (change: Partial<Filter>) => setFilter({...filter, ...change}),
    search(change?: Partial<Filter>) {
      wanted.current = {...filter, ...change}
      setFilter(wanted.current)
      void loadRows()
    },
  }
}
