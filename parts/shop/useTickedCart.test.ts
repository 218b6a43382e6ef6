import {act, renderHook} from '@testing-library/react-native'
import {useTickedCart} from './useTickedCart'

test('the mark for all follows the ticks, and the ticks follow it', async () => {
  const load = async () => ['a', 'b', 'c'].map(id => ({id, count: 1}))
  const {result} = renderHook(() => useTickedCart({load, setCount: async () => {}}))
  await act(async () => {})
  const cart = () => result.current
  const ticks = () => cart().lines.map(line => line.checked)
  for (const id of ['c', 'a', 'b']) {
    expect(cart().isAllTicked).toBe(false)
    act(() => cart().tick(id))
  }
  expect(cart().isAllTicked).toBe(true)
  act(() => cart().tickAll())
  expect(ticks()).toEqual([false, false, false])
  act(() => cart().tickAll())
  act(() => cart().tick('b'))
  expect([cart().isAllTicked, ...ticks()]).toEqual([false, true, false, true])

  await act(() => cart().loadAnew())
  expect(ticks()).toEqual([true, false, true])
})
