import {act, renderHook} from '@testing-library/react-native'
import {confirm, toast, useQuestions} from '@/core/dialogs'
import {isAppHeld} from '@/core/hold'
import {accept, Lost} from '@/core/reply'
import {useAction} from './useAction'

const mockEndLoading = jest.fn()
jest.mock('@/core/dialogs', () => ({
  ...jest.requireActual('@/core/dialogs'),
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
  await act(async () => finish())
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
  const loadAnew = jest.fn(async () => {})
  const {result, unmount} = renderHook(() => useAction(work, {on: {loadAnew}}))
  await act(async () => void result.current())
  unmount()
  expect(mockEndLoading).toHaveBeenCalledTimes(1)
  await act(async () => fail(new Lost('no network')))
  expect(toast.fail).not.toHaveBeenCalled()
  expect(loadAnew).toHaveBeenCalledTimes(1)
})

test.each([
  ['a lost request', lose, 'loadAnew'],
  ['a refusal', refuse, 'loadInPlace'],
] as const)('after %s the app is held until the record has loaded', async (_, fail, way) => {
  let answer = () => {}
  const request = new Promise<void>(resolve => (answer = resolve))
  let show = () => {}
  const order = {loadAnew: jest.fn(), loadInPlace: jest.fn()}
  order[way].mockReturnValue(new Promise<void>(resolve => (show = resolve)))
  const {result} = renderHook(() => useAction(() => request.then(fail), {on: order}))
  await act(async () => void result.current())
  expect(isAppHeld()).toBe(true)
  await act(async () => answer())
  expect(order[way]).toHaveBeenCalledTimes(1)
  expect(isAppHeld()).toBe(true)
  await act(async () => show())
  expect(isAppHeld()).toBe(false)
})

test('the app takes answers to a question', async () => {
  const {result} = renderHook(() =>
    useAction(() => confirm({title: '提示', message: '是否确认签收'})),
  )
  await act(async () => void result.current())
  expect(isAppHeld()).toBe(false)
  await act(async () => useQuestions.getState().open[0].answer())
})
