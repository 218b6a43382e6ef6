import {useState} from 'react'
import type {PageAsk, PageOf} from '@/core/reply'
import {type PagedOptions, usePaged} from './usePaged'

interface FilteredOptions<Row, Data> extends Omit<PagedOptions<Row, Data>, 'filter'> {
  pageSize?: number
}

/**
 * The rows of a paged operation with a filter that the user fills in. Filling it in loads nothing:
 * a search and a pull take what stands there. Further pages, and a reload that he didn't ask for, go
 * on with what was searched for.
 */
export function useFiltered<
  Filter extends object,
  Data,
  Row = Data extends PageOf<infer Each> ? Each : never,
>(
  load: (ask: Filter & PageAsk) => Promise<Data>,
  start: Filter,
  {pageSize = 30, ...options}: FilteredOptions<Row, Data> = {},
) {
  const [filter, setFilter] = useState(start)
  const [searched, setSearched] = useState(start)
  const list = usePaged<Filter & PageAsk, Data, Row>(load, {pageSize} as never, {
    ...options,
    filter,
  })
  return {
    ...list,
    filter,
    /** The list shows what stands in the filter, or is loading it. */
    isSearched: filter === searched,
    edit: (change: Partial<Filter>) => setFilter({...filter, ...change}),
    search(change?: Partial<Filter>) {
      const wanted = {...filter, ...change}
      setFilter(wanted)
      setSearched(wanted)
      void list.loadAnew(wanted)
    },
    loadAnew: () => list.loadAnew(searched),
    refresh() {
      setSearched(filter)
      return list.refresh()
    },
  }
}

export type Filtered<Filter, Row> = ReturnType<typeof useFiltered<Filter & object, unknown, Row>>
