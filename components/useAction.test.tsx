import {act, renderHook} from '@testing-library/react-native'
import {toast} from '@/core/dialogs'
import {accept, Lost} from '@/core/reply'
import {useAction} from './useAction'

const mockEndLoading = jest.fn()
jest.mock('@/core/dialogs', () => ({
  networkError: '❌网络错误',
  toast: {fail: jest.fn(), loading: jest.fn(() => mockEndLoading), startAnew: jest.fn()},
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

test('shows the loading toast while it runs and ignores further taps', async () => {
  let finish = () => {}
  const work = jest.fn((_amount: number) => new Promise<void>(resolve => (finish = resolve)))
  const {result} = renderHook(() => useAction(work))

  await act(async () => void result.current(1))
  await act(async () => void result.current(2))
  expect(work.mock.calls).toEqual([[1]])
  expect(toast.loading).toHaveBeenCalledTimes(1)
  expect(mockEndLoading).not.toHaveBeenCalled()

  await act(async () => finish())
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
  await act(async () => void result.current(3))
  expect(work).toHaveBeenLastCalledWith(3)
})

test('runs calls side by side when each counts, under one loading toast', async () => {
  const finish: (() => void)[] = []
  const work = jest.fn((_id: number) => new Promise<void>(resolve => void finish.push(resolve)))
  const {result} = renderHook(() => useAction(work, {isParallel: true}))

  await act(async () => void result.current(1))
  await act(async () => void result.current(2))
  expect(work.mock.calls).toEqual([[1], [2]])
  expect(toast.loading).toHaveBeenCalledTimes(1)
  await act(async () => finish[1]())
  expect(mockEndLoading).not.toHaveBeenCalled()
  await act(async () => finish[0]())
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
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

test('the actions on a record exclude each other, and a lost one loads it again first', async () => {
  let isLoaded = () => {}
  const order = {
    changes: new Set<object>(),
    reload: jest.fn(() => new Promise<void>(resolve => (isLoaded = resolve))),
  }
  const pay = jest.fn(lose)
  const cancel = jest.fn(async () => {})
  const {result} = renderHook(() => ({
    pay: useAction(pay, {on: order}),
    cancel: useAction(cancel, {on: order}),
  }))

  await act(async () => void result.current.pay())
  await act(() => result.current.cancel())
  expect(order.reload).toHaveBeenCalledTimes(1)
  expect(cancel).not.toHaveBeenCalled()

  await act(async () => isLoaded())
  await act(() => result.current.cancel())
  expect(cancel).toHaveBeenCalledTimes(1)
  expect(order.reload).toHaveBeenCalledTimes(1)
})
