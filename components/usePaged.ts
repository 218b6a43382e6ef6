import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {Code, Lost, type PageAsk, type PageOf, Refusal} from '@/core/reply'
import type {Reloadable} from './useAction'
import {useLoading} from './useLoading'
import {useReading} from './useReading'

export type Footer = 'idle' | 'end' | 'loading' | 'failed'

export interface Paged<Row> extends Reloadable {
  rows: Row[]
  footer: Footer
  /** The server's word where asking again can't help, as after the session has ended. */
  notice?: string
  isRefreshing: boolean
  /** The first page has answered, be it with no rows. */
  isLoaded: boolean
  /** Loads the pages that show once more, and leaves them until they have come. */
  loadInPlace(): Promise<void>
  /** Empties the list and loads it from the start with the newest query and filter. */
  loadAnew(filter?: object): Promise<void>
  /** The same for a pull: the refresh sign shows instead of the loading toast. */
  refresh(): Promise<void>
  /** Loads the next page if there is one and none is under way. */
  next(): Promise<void>
  /** Changes the loaded rows in place, as after a row was deleted. */
  change(edit: (rows: Row[]) => Row[]): void
}

export interface PagedOptions<Row, Data> {
  /** Where the page lies in a reply's data, if it isn't the data itself. */
  pageOf?: (data: Data) => PageOf<Row>
  /** An empty result counts as the end of the list and says so. */
  emptyIsEnd?: boolean
  /** What the first page's loading toast says; false: none. */
  loading?: string | false
  /** False: a refusal shows nothing. */
  refused?: false
  /** What a lost request shows; false: nothing. */
  lost?: string | false
  /** Gets a copy of the rows whenever they change: models hold their lists, read or not. */
  keep?: (rows: Row[]) => void
  /** More of the query, whose changes load nothing: they count from the next fresh start on. */
  filter?: object
}

const start = {page: 0, pages: 1, isBusy: false}

/**
 * The rows of a paged operation. Loads the first page at once and again whenever the query's
 * values change; later pages carry the same query, and a reply to a former one is dropped.
 */
export function usePaged<
  Ask extends PageAsk,
  Data,
  Row = Data extends PageOf<infer Each> ? Each : never,
>(
  load: (ask: Ask) => Promise<Data>,
  query: Omit<Ask, keyof PageAsk> & {pageSize?: number},
  options: PagedOptions<Row, Data> = {},
): Paged<Row> {
  const {pageOf = data => data as unknown as PageOf<Row>, loading, keep} = options
  const [rows, setRows] = useState<Row[]>([])
  const [footer, setFooter] = useState<Footer>('idle')
  const [notice, setNotice] = useState<string>()
  const [waiting, setWaiting] = useState<'load' | 'refresh'>()
  const [isLoaded, setLoaded] = useState(false)
  const {readAgain, noteChange} = useReading()
  // What has been loaded so far: a new object for each fresh start, which is how late replies show.
  const run = useRef({...start, query: {}})
  // Set once rows have shown: the user may have changed them aside, and what loads next must say so.
  const hasShown = useRef(false)
  useLoading(waiting === 'load' && loading !== false, loading || undefined)

  const askFor = async (page: number) => {
    const ask = {pageSize: 30, ...run.current.query, page} as unknown as Ask
    return readPage(await load(ask), pageOf)
  }
  /** So many pages show, of so many that there are by now. */
  const reach = (page: number, pages: number) => {
    Object.assign(run.current, {page, pages})
    hasShown.current = true
    setLoaded(true)
    setFooter(page >= pages && (pages > 0 || options.emptyIsEnd) ? 'end' : 'idle')
  }
  const fetchPage = async () => {
    const current = run.current
    if (current.isBusy) return
    current.isBusy = true
    const page = current.page + 1
    try {
      const read = () => askFor(page)
      const result = await (page === 1 && hasShown.current ? readAgain(read) : read())
      if (run.current !== current) return
      reach(page, result.pages)
      setRows(before => (page === 1 ? result.list : [...before, ...result.list]))
    } catch (error) {
      if (run.current !== current) return
      const isSessionOver = error instanceof Refusal && error.reply.code === Code.notLoggedIn
      setNotice(isSessionOver ? error.message : undefined)
      setFooter('failed')
      tell(error, options)
    } finally {
      current.isBusy = false
      if (run.current === current) setWaiting(undefined)
    }
  }

  const startOver = (sign: 'load' | 'refresh', filter = options.filter) => {
    run.current = {...start, query: {...query, ...filter}}
    setRows([])
    setLoaded(false)
    setFooter('idle')
    setNotice(undefined)
    setWaiting(sign)
    return fetchPage()
  }

  const reloadNow = useEffectEvent(() => void startOver('load'))
  const values = JSON.stringify(query)
  useEffect(() => {
    reloadNow()
  }, [values])

  const keepNow = useEffectEvent(() => keep?.(rows))
  useEffect(() => keepNow(), [rows])

  // A reply that comes after the screen has gone belongs to a former run, too.
  useEffect(() => () => void (run.current = {...run.current, isBusy: false}), [])

  return {
    rows,
    footer,
    notice,
    isRefreshing: waiting === 'refresh',
    isLoaded,
    async loadInPlace() {
      // What is under way may be older than what has changed: its answer is dropped.
      run.current = {...run.current, isBusy: true}
      const {current} = run
      try {
        const shown = Array.from({length: Math.max(1, current.page)}, (_, index) => index + 1)
        const pages = await readAgain(() => Promise.all(shown.map(askFor)))
        if (run.current !== current) return
        reach(pages.length, pages.at(-1)!.pages)
        setRows(pages.flatMap(({list}) => list))
        setWaiting(undefined)
      } catch {
        // What shows may no longer be true.
        if (run.current === current) await startOver('refresh', current.query)
      } finally {
        current.isBusy = false
      }
    },
    loadAnew: filter => startOver('load', filter),
    refresh: () => startOver('refresh'),
    async next() {
      const {page, pages, isBusy} = run.current
      if (isBusy || page >= pages) return
      setFooter('loading')
      await fetchPage()
    },
    change(edit) {
      noteChange()
      setRows(edit)
    },
  }
}

/** The page in a reply's data; where none can be read, the answer counts as lost. */
function readPage<Data, Row>(data: Data, pageOf: (data: Data) => PageOf<Row>): PageOf<Row> {
  try {
    const {pages, list} = pageOf(data)
    if (Array.isArray(list)) return {pages, list}
  } catch {}
  throw new Lost('The reply holds no page')
}

function tell(error: unknown, options: {refused?: false; lost?: string | false}) {
  const {refused, lost = networkError} = options
  if (error instanceof Lost) {
    if (lost) toast.fail(lost)
  } else if (error instanceof Refusal) {
    if (refused !== false) toast.fail(error.reply.msg)
  } else throw error
}
