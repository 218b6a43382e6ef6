import {act, renderHook} from '@testing-library/react-native'
import {toast} from '@/core/dialogs'
import {runAside} from '@/core/hold'
import {accept, type Envelope, Lost, type PageAsk, type PageOf} from '@/core/reply'
import {useFiltered} from './useFiltered'
import {usePaged} from './usePaged'

jest.mock('@/core/dialogs')

type Ask = PageAsk & {status: number}
type Reply = Envelope<PageOf<string>>

/** A server that answers when the test says so. */
function fakeServer() {
  const asked: {ask: Ask; answer: (reply: Reply) => void; lose: () => void}[] = []
  const load = (ask: Ask) =>
    new Promise<Reply>((answer, reject) => {
      asked.push({ask, answer, lose: () => reject(new Lost('no network'))})
    }).then(accept)
  return {asked, load}
}

const page = (pages: number, ...list: string[]): Reply => ({
  code: 200,
  msg: '',
  data: {pages, list},
})

function open(options?: Parameters<typeof usePaged<Ask, PageOf<string>, string>>[2]) {
  const {asked, load} = fakeServer()
  const {result, rerender} = renderHook(
    ({status}: {status: number}) => usePaged(load, {status, pageSize: 2}, options),
    {initialProps: {status: 1}},
  )
  const answer = (index: number, reply: Reply) => act(async () => asked[index].answer(reply))
  const next = () => act(async () => void result.current.next())
  return {asked, answer, next, list: result, rerender}
}

test('pages follow one another, one at a time, until the last', async () => {
  const {asked, answer, next, list} = open()
  await next()
  expect(asked).toHaveLength(1)

  await answer(0, page(2, 'a', 'b'))
  await next()
  await next()
  expect(list.current.footer).toBe('loading')
  await answer(1, page(2, 'c'))
  await next()

  expect(asked.map(({ask}) => ask)).toEqual([
    {status: 1, pageSize: 2, page: 1},
    {status: 1, pageSize: 2, page: 2},
  ])
  expect(list.current).toMatchObject({rows: ['a', 'b', 'c'], footer: 'end', isLoaded: true})
})

test('a reply to a former query is dropped, whenever it comes', async () => {
  const {asked, answer, list, rerender} = open()
  rerender({status: 2})
  await answer(1, page(1, 'new'))
  await answer(0, page(3, 'old'))
  expect(asked[1].ask.status).toBe(2)
  expect(list.current).toMatchObject({rows: ['new'], footer: 'end'})
})

test('a pull empties the list and starts over, also while a page is under way', async () => {
  const {answer, next, list} = open()
  await answer(0, page(3, 'a', 'b'))
  await next()
  await act(async () => void list.current.refresh())
  expect(list.current).toMatchObject({rows: [], isRefreshing: true, isLoaded: false})
  await answer(1, page(3, 'late'))
  await answer(2, page(3, 'fresh'))
  expect(list.current).toMatchObject({rows: ['fresh'], isRefreshing: false, footer: 'idle'})
})

test.each(['loadInPlace', 'refresh'] as const)(
  '%s reads after what rows have sent aside',
  async way => {
    const {asked, answer, list} = open()
    await answer(0, page(1, 'a'))
    let take = (_outcome: 'done') => {}
    void runAside(new Promise<'done'>(resolve => (take = resolve)))
    await act(async () => void list.current[way]())
    expect(asked).toHaveLength(1)
    await act(async () => take('done'))
    await answer(1, page(1, 'b'))
    expect(list.current.rows).toEqual(['b'])
  },
)

test('what shows can be read again, and stays until it has come', async () => {
  const {asked, answer, next, list} = open()
  await answer(0, page(3, 'a', 'b'))
  await next()
  await answer(1, page(3, 'c', 'd'))
  await act(async () => void list.current.loadInPlace!())
  expect(asked.slice(2).map(({ask}) => ask.page)).toEqual([1, 2])
  await answer(3, page(3, 'd'))
  expect(list.current.rows).toEqual(['a', 'b', 'c', 'd'])
  await answer(2, page(3, 'a', 'c'))
  expect(list.current.rows).toEqual(['a', 'c', 'd'])
  await next()
  expect(asked.at(-1)!.ask.page).toBe(3)
})

test('a list that has grown meanwhile does not end where it did', async () => {
  const {answer, next, list} = open()
  await answer(0, page(1, 'a', 'b'))
  await act(async () => void list.current.loadInPlace())
  await answer(1, page(2, 'new', 'a'))
  expect(list.current).toMatchObject({rows: ['new', 'a'], footer: 'idle'})
  await next()
  await answer(2, page(2, 'b'))
  expect(list.current).toMatchObject({rows: ['new', 'a', 'b'], footer: 'end'})
})

test('a list that can not be read in place starts over: what shows could be out of date', async () => {
  const {asked, answer, list} = open()
  await answer(0, page(2, 'a', 'b'))
  await act(async () => void list.current.loadInPlace())
  await act(async () => asked[1].lose())
  expect(list.current).toMatchObject({rows: [], isRefreshing: true})
  await answer(2, page(1, 'a'))
  expect(list.current).toMatchObject({rows: ['a'], footer: 'end', isRefreshing: false})
})

test.each([
  ['next', ['a', 'b']],
  ['loadInPlace', ['a', 'b']],
  ['refresh', []],
] as const)('what `%s` has asked is out of date once more has changed', async (way, shown) => {
  const {answer, list} = open()
  await answer(0, page(2, 'a', 'b'))
  await act(async () => void list.current[way]())
  await act(async () => void list.current.loadInPlace())
  await answer(1, page(2, 'old'))
  expect(list.current.rows).toEqual(shown)
  await answer(2, page(1, 'a'))
  expect(list.current).toMatchObject({rows: ['a'], footer: 'end', isRefreshing: false})
})

test('rows that are changed while they are read again are read once more', async () => {
  const {asked, answer, next, list} = open()
  await answer(0, page(2, 'a', 'b'))
  await next()
  await answer(1, page(2, 'c'))
  await act(async () => void list.current.loadInPlace())
  await answer(2, page(2, 'a', 'b'))
  act(() => list.current.change(rows => rows.filter(row => row !== 'a')))
  await answer(3, page(2, 'c'))
  expect(list.current.rows).toEqual(['b', 'c'])
  await answer(4, page(1, 'b', 'c'))
  await answer(5, page(1))
  expect(list.current.rows).toEqual(['b', 'c'])
  expect(asked).toHaveLength(6)
})

test('a page that failed says so once, keeps the rows and can be asked for again', async () => {
  const {asked, answer, next, list} = open()
  await answer(0, page(2, 'a'))
  await next()
  await act(async () => asked[1].lose())
  expect(list.current).toMatchObject({rows: ['a'], footer: 'failed'})
  expect(toast.fail).toHaveBeenCalledTimes(1)
  expect(toast.fail).toHaveBeenCalledWith('❌网络错误')

  await next()
  await answer(2, page(2, 'b'))
  expect(asked[2].ask.page).toBe(2)
  expect(list.current.rows).toEqual(['a', 'b'])
})

test('a list that failed to open counts as loaded once it has been read in place', async () => {
  const {asked, answer, list} = open()
  await act(async () => asked[0].lose())
  expect(list.current).toMatchObject({footer: 'failed', isLoaded: false})
  await act(async () => void list.current.loadInPlace())
  await answer(1, page(0))
  expect(list.current).toMatchObject({footer: 'idle', isLoaded: true})
})

test.each([
  [undefined, 'idle'],
  [true, 'end'],
])('an empty result with emptyIsEnd %s ends as "%s"', async (emptyIsEnd, footer) => {
  const {asked, answer, next, list} = open({emptyIsEnd})
  await answer(0, page(0))
  await next()
  expect(asked).toHaveLength(1)
  expect(list.current).toMatchObject({rows: [], isLoaded: true, footer})
})

test.each([
  ['no data', {code: 200, msg: '', data: null}, undefined],
  ['data of another form', {code: 200, msg: '', data: {pages: 1}}, undefined],
  ['the end of the session', {code: 300, msg: '请先登录', data: null}, '请先登录'],
])('a list says what came in place of its page: %s', async (_, reply, notice) => {
  const {answer, list} = open()
  await answer(0, reply as never)
  expect(list.current).toMatchObject({footer: 'failed', isLoaded: false, notice})
})

test('what is typed counts from the next search or pull on', async () => {
  const {asked, load} = fakeServer()
  const {result: list} = renderHook(() => useFiltered(load, {status: 1}, {pageSize: 2}))
  const answer = (index: number, reply: Reply) => act(async () => asked[index].answer(reply))
  await answer(0, page(3, 'a', 'b'))
  act(() => list.current.edit({status: 2}))
  await act(async () => void list.current.next())
  await answer(1, page(3, 'c'))
  await act(async () => list.current.search())
  await answer(2, page(1, 'd'))
  act(() => list.current.edit({status: 3}))
  await act(async () => void list.current.loadAnew())
  await answer(3, page(1, 'd'))
  await act(async () => void list.current.refresh())
  expect(asked.map(({ask}) => ask)).toEqual([
    {status: 1, pageSize: 2, page: 1},
    {status: 1, pageSize: 2, page: 2},
    {status: 2, pageSize: 2, page: 1},
    {status: 2, pageSize: 2, page: 1},
    {status: 3, pageSize: 2, page: 1},
  ])
})
