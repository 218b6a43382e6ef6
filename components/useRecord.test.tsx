import {act, renderHook} from '@testing-library/react-native'
import {accept, Lost} from '@/core/reply'
import {useRecord} from './useRecord'

jest.mock('@/core/dialogs')

const lose = () => new Lost('no network')

test('the newest load counts, and what is outdated doesn’t outlive a lost one', async () => {
  const answers: ((found: string | Error) => void)[] = []
  const ask = () =>
    new Promise<string>((resolve, reject) =>
      answers.push(found => (found instanceof Error ? reject(found) : resolve(found))),
    )
  const kept: string[] = []
  const {result: record, unmount} = renderHook(() =>
    useRecord(ask, {keep: data => kept.push(data)}),
  )
  const answer = (index: number, found: string | Error) => act(async () => answers[index](found))

  await answer(0, lose())
  expect(record.current.retry).toBeDefined()
  await act(async () => void (record.current.retry as () => void)())
  await act(async () => void record.current.loadInPlace())
  await answer(2, 'new')
  await answer(1, 'old')
  expect(record.current).toMatchObject({data: 'new', retry: undefined})
  act(() => record.current.change(text => `${text}er`))
  expect(record.current.data).toBe('newer')
  expect(kept).toEqual(['new', 'newer'])
  await act(async () => void record.current.loadInPlace())
  await answer(3, lose())
  expect(record.current).toMatchObject({data: 'newer', retry: undefined})
  await act(async () => void record.current.loadAnew())
  await answer(4, lose())
  expect(record.current.data).toBeUndefined()
  expect(record.current.retry).toBeDefined()

  await act(async () => void record.current.loadInPlace())
  await answer(5, 'found')
  unmount()
  record.current.change(() => 'decided')
  expect(kept.at(-1)).toBe('decided')
})

test('where the server refuses the record its word stands instead of a way to ask again', async () => {
  const refuse = async () => accept<string>({code: 300, msg: '请先登录', data: ''})
  const {result: record} = renderHook(() => useRecord(refuse))
  await act(async () => {})
  expect(record.current.retry).toBe('请先登录')
})

test('what is changed while it loads is read again', async () => {
  const answers: ((found: string) => void)[] = []
  const {result: record} = renderHook(() =>
    useRecord(() => new Promise<string>(resolve => answers.push(resolve))),
  )
  await act(async () => answers[0]('10 bottles'))
  await act(async () => void record.current.loadInPlace())
  act(() => record.current.change(() => '99 bottles'))
  await act(async () => answers[1]('10 bottles'))
  expect(record.current.data).toBe('99 bottles')
  await act(async () => answers[2]('99 bottles, chilled'))
  expect(record.current.data).toBe('99 bottles, chilled')
})
