import {act, renderHook} from '@testing-library/react-native'
import {phone} from '@/core/device/phone'
import {toast} from '@/core/dialogs'
import {useFix} from './useFix'

const place = {latitude: 26.9, longitude: 112.6}
const fail = jest.spyOn(toast, 'fail')

beforeEach(() => {
  jest.useFakeTimers()
  fail.mockClear()
})
afterEach(() => jest.useRealTimers())

test('a phone that nobody has found yet reports zeros; its first real position counts', async () => {
  const {result} = renderHook(useFix)
  phone!.position = {latitude: 26.9, longitude: 0.4}
  const fix = result.current()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  phone!.position = place
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(await fix).toEqual(place)
  expect(jest.getTimerCount()).toBe(0)
})

test.each([
  ['no position comes', 1, () => jest.advanceTimersByTimeAsync(15_000)],
  ['the screen goes', 0, (leave: () => void) => leave()],
])('the search ends when %s', async (_, messages, happen) => {
  phone!.position = undefined
  const {result, unmount} = renderHook(useFix)
  const fix = result.current()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  await act(async () => happen(unmount))
  expect(await fix).toBeUndefined()
  expect(fail).toHaveBeenCalledTimes(messages)
  fail.mockClear()
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(fail).not.toHaveBeenCalled()
})
