import {act, renderHook} from '@testing-library/react-native'
import type {Envelope} from '@/core/reply'
import {useSigning} from './useSigning'

const yes: Envelope = {code: 200, msg: '成功', data: null}

test.each([
  ['what was counted', 2.5, 3, 2.5],
  ['what was sent where nothing was counted', null, 3, 3],
  ['what was sent where the count is 0', 0, 3, 3],
])('locks a line at %s', async (_, signed, sent, settled) => {
  const lock = jest.fn(async () => yes)
  const change = jest.fn()
  const unused = async () => yes
  const {result} = renderHook(() =>
    useSigning({on: {reload: unused}, setCount: unused, unlock: unused, lock, change}),
  )
  const line = {id: 7, name: '椰子汁', signed, sent, isLocked: false}
  await act(async () => result.current.toggleLock(line))
  expect(lock).toHaveBeenCalledWith(7, settled)
  expect(change).toHaveBeenCalledWith(7, {signed: settled, isLocked: true})
})
