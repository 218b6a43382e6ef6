import {act, renderHook} from '@testing-library/react-native'
import {toast} from '@/core/dialogs'
import {accept, Lost} from '@/core/reply'
import {useTickedCart} from './useTickedCart'

jest.mock('@/core/dialogs')

beforeEach(() => jest.clearAllMocks())

type Fail = () => void

/** A cart of three lines, whose counts the server takes when the test answers. */
async function openCart() {
  const answers: ((fail?: Fail) => void)[] = []
  const counts: Record<string, number> = {a: 1, b: 1, c: 1}
  const setCount = jest.fn(async (id: unknown, count: number) => {
    const fail = await new Promise<Fail | undefined>(resolve => answers.push(resolve))
    fail?.()
    counts[String(id)] = count
  })
  const load = async () => Object.entries(counts).map(([id, count]) => ({id, count}))
  const {result} = renderHook(() => useTickedCart({load, setCount}))
  await act(async () => {})
  const cart = () => result.current
  return {
    cart,
    counts,
    setCount,
    answer: (fail?: Fail) => act(async () => answers.shift()!(fail)),
    ticks: () => cart().lines.map(line => line.checked),
    quantities: () => cart().lines.map(line => line.quantity),
  }
}

test('the mark for all follows the ticks, and the ticks follow it', async () => {
  const {cart, ticks} = await openCart()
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

  await act(() => cart().reload())
  expect(ticks()).toEqual([true, false, true])
})

test.each([
  ['taken', undefined, true],
  ['lost', () => lose(), false],
])(
  'quantities show at once; the last one follows the first, and is %s',
  async (_, fail, isDone) => {
    const {cart, setCount, answer, quantities} = await openCart()
    const isSent = jest.fn()
    await act(async () => cart().setQuantity('a', 2))
    await act(async () => {
      for (const count of [3, 4, 5]) cart().setQuantity('a', count)
      void cart().whenSent().then(isSent)
    })
    expect(quantities()).toEqual([5, 1, 1])
    await answer()
    expect(setCount.mock.calls).toEqual([
      ['a', 2],
      ['a', 5],
    ])
    expect(isSent).not.toHaveBeenCalled()
    await answer(fail)
    expect(isSent).toHaveBeenCalledWith(isDone)
  },
)

const refuse = () => void accept({code: 400, msg: '库存不足', data: null})
const lose = () => {
  throw new Lost('no network')
}

test.each([
  ['refused', refuse, '库存不足'],
  ['lost', lose, '❌网络错误'],
])('a %s quantity goes back to what the server holds', async (_, fail, message) => {
  const {cart, answer, quantities} = await openCart()
  await act(async () => cart().setQuantity('b', 5))
  await answer()
  for (const count of [80, 90]) await act(async () => cart().setQuantity('b', count))
  await answer(fail)
  expect(quantities()).toEqual([1, 90, 1])
  await answer(fail)
  expect(quantities()).toEqual([1, 5, 1])
  expect(toast.fail).toHaveBeenLastCalledWith(message)
})

test('a quantity whose answer alone was lost shows as the server has taken it', async () => {
  const {cart, counts, answer, quantities} = await openCart()
  await act(async () => cart().setQuantity('b', 5))
  counts.b = 5
  await answer(lose)
  expect(quantities()).toEqual([1, 5, 1])
})
