import {act, renderHook} from '@testing-library/react-native'
import {useState} from 'react'
import {beginAlone, toast} from '@/core/dialogs'
import {accept, Lost} from '@/core/reply'
import {createQueue} from './queue'
import {useAction} from './useAction'

const mockEndLoading = jest.fn()
jest.mock('@/core/dialogs', () => ({
  networkError: '❌网络错误',
  toast: {fail: jest.fn(), loading: jest.fn(() => mockEndLoading), startAnew: jest.fn()},
  beginAlone: jest.fn(work => work()),
}))

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation()
})

const refuse = async () => accept({code: 400, msg: '余额不足', data: null})
const lose = async () => {
  throw new Lost('no network')
}
const misread = async () => {
  throw new TypeError('Cannot read properties of null')
}

test('shows the loading sign while it runs; a second press of the same is none', async () => {
  let finish = () => {}
  const work = jest.fn((_amount: number) => new Promise<void>(resolve => (finish = resolve)))
  const {result} = renderHook(() => useAction(work))

  await act(async () => void result.current(1))
  await act(async () => void result.current(1))
  expect(work).toHaveBeenCalledTimes(1)
  expect(toast.loading).toHaveBeenCalledTimes(1)
  expect(mockEndLoading).not.toHaveBeenCalled()

  await act(async () => finish())
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
  await act(async () => void result.current(1))
  expect(work).toHaveBeenCalledTimes(2)
})

const heard = jest.fn()
test.each([
  ['a refusal', refuse, {}, '余额不足'],
  ['a refusal that is none of the user’s business', refuse, {refused: false as const}, undefined],
  ['a refusal that the screen answers itself', refuse, {refused: heard}, undefined],
  ['a lost request', lose, {}, '❌网络错误'],
  ['a lost request in the screen’s words', lose, {lost: '网络异常'}, '网络异常'],
  ['a lost request in silence', lose, {lost: false as const}, undefined],
  ['an answer that can’t be read', misread, {}, '❌网络错误'],
])('%s ends the loading toast and is told at most once', async (_, outcome, options, text) => {
  let answer = () => {}
  const request = new Promise<void>(resolve => (answer = resolve))
  const {result} = renderHook(() => useAction(() => request.then(outcome), options))
  await act(async () => void result.current())
  await act(async () => answer())
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
  expect(jest.mocked(toast.fail).mock.calls).toEqual(text ? [[text]] : [])
  if ('refused' in options && options.refused) {
    expect(heard).toHaveBeenCalledWith(expect.objectContaining({code: 400}))
  }
})

test('says nothing once its screen has gone, but loads again what it may have changed', async () => {
  let fail = (_error: Error) => {}
  const work = () => new Promise((_, reject) => (fail = reject))
  const reload = jest.fn(async () => {})
  const {result, unmount} = renderHook(() => useAction(work, {on: {reload}}))
  await act(async () => void result.current())
  unmount()
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
  await act(async () => fail(new Lost('no network')))
  expect(toast.fail).not.toHaveBeenCalled()
  expect(reload).toHaveBeenCalledTimes(1)
})

/** An order with a photo to upload, and two things to do with it; what has been sent is noted. */
function openOrder() {
  const order = {
    queue: createQueue(),
    reload: jest.fn(async () => {}),
    load: jest.fn(async () => {}),
  }
  const sent: string[] = []
  let answer = (_outcome: () => Promise<unknown>) => {}
  const {result, unmount} = renderHook(() => {
    const [photo, setPhoto] = useState('no photo')
    const upload = useAction(
      async (name: string) => {
        const outcome = await new Promise<() => Promise<unknown>>(resolve => (answer = resolve))
        await outcome()
        setPhoto(name)
      },
      {on: order},
    )
    const submit = useAction(async (way: string) => void sent.push(`${way} ${photo}`), {on: order})
    return {upload, submit}
  })
  return {
    order,
    sent,
    result,
    unmount,
    answer: (outcome: () => Promise<unknown> = async () => {}) => answer(outcome),
  }
}

test('another wish waits for its turn and then finds what has been done meanwhile', async () => {
  const {result, sent, answer} = openOrder()
  const done: boolean[] = []
  await act(async () => void result.current.upload('a photo').then(is => done.push(is)))
  await act(async () => {
    for (const way of ['save', 'save', 'submit']) {
      void result.current.submit(way).then(is => done.push(is))
    }
  })
  expect([sent, done]).toEqual([[], [false]])
  await act(async () => answer())
  expect([sent, done]).toEqual([
    ['save a photo', 'submit a photo'],
    [false, true, true, true],
  ])
})

test('what was started goes on when its screen closes, but asks nothing then', async () => {
  const {result, sent, answer, unmount} = openOrder()
  await act(async () => void result.current.upload('a photo'))
  await act(async () => void result.current.submit('save'))
  unmount()
  await act(async () => answer())
  expect(sent).toHaveLength(1)
  expect(beginAlone).toHaveBeenCalledTimes(1)
})

test.each([
  ['a lost request', lose, 'reload', '❌网络错误'],
  ['a refusal', refuse, 'load', '余额不足'],
] as const)('%s calls off what waits for it, and loads the record', async (_, fail, way, text) => {
  const {order, result, sent, answer} = openOrder()
  let isLoaded = () => {}
  order[way].mockReturnValue(new Promise<void>(resolve => (isLoaded = resolve)))
  await act(async () => void result.current.upload('a photo'))
  await act(async () => void result.current.submit('save'))
  await act(async () => answer(fail))
  expect(jest.mocked(toast.fail).mock.calls).toEqual([[`${text}\n其后的操作没有执行`]])

  await act(async () => void result.current.submit('submit'))
  expect(sent).toEqual([])
  await act(async () => isLoaded())
  expect(sent).toEqual(['submit no photo'])
})
