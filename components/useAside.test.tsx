import {act, renderHook} from '@testing-library/react-native'
import {toast} from '@/core/dialogs'
import {isAppHeld} from '@/core/hold'
import {accept, Lost} from '@/core/reply'
import {useAction} from './useAction'
import {useAside} from './useAside'
import {useRecord} from './useRecord'

jest.mock('@/core/dialogs', () => ({
  ...jest.requireActual('@/core/dialogs'),
  toast: {fail: jest.fn(), loading: () => () => {}, startAnew: jest.fn()},
}))

beforeEach(() => jest.clearAllMocks())

type Fail = () => void
const refuse = () => void accept({code: 400, msg: '库存不足', data: null})
const lose = () => {
  throw new Lost('no network')
}

/** A cart of two lines and its order. The server takes a count when the test answers. */
async function openCart() {
  const counts: Record<string, number> = {a: 1, b: 1}
  const answers: ((fail?: Fail) => void)[] = []
  const sent: string[] = []
  const line = {isDown: false}
  const order = jest.fn(async () => {})
  const {result, unmount} = renderHook(() => {
    const cart = useRecord(async () => {
      if (line.isDown) lose()
      return {...counts}
    })
    const setCount = useAside<number>({
      on: cart,
      show: (id, count) => cart.change(now => ({...now, [id]: count})),
      async send(id, count) {
        sent.push(`${id}${count}`)
        const fail = await new Promise<Fail | undefined>(resolve => answers.push(resolve))
        fail?.()
        counts[id] = count
      },
    })
    return {cart, setCount, submit: useAction(order)}
  })
  await act(async () => {})
  const shown = () => result.current.cart.data!
  return {
    counts,
    sent,
    line,
    order,
    shown,
    unmount,
    load: () => act(async () => void result.current.cart.loadInPlace()),
    submit: () => act(async () => void result.current.submit()),
    set: (id: string, count: number) =>
      act(async () => void result.current.setCount(id, count, shown()[id])),
    answer: (fail?: Fail) => act(async () => answers.shift()!(fail)),
  }
}

test('a row shows what was asked; the server hears of the first and the last, row by row', async () => {
  const {set, shown, sent, answer, counts} = await openCart()
  for (const count of [2, 3, 4]) await set('a', count)
  await set('b', 7)
  expect(isAppHeld()).toBe(false)
  expect(shown()).toEqual({a: 4, b: 7})
  expect(sent).toEqual(['a2', 'b7'])
  for (let left = 3; left > 0; left -= 1) await answer()
  expect(sent).toEqual(['a2', 'b7', 'a4'])
  expect(counts).toEqual({a: 4, b: 7})
})

test.each([
  ['refused', refuse, '库存不足'],
  ['lost', lose, '❌网络错误'],
])('what was %s goes back to what the server holds, and is told', async (_, fail, message) => {
  const {set, shown, answer, unmount} = await openCart()
  await set('a', 5)
  await answer()
  await set('a', 80)
  await set('b', 2)
  await answer(fail)
  // What the other row has sent would be read too early.
  expect(isAppHeld()).toBe(true)
  await answer()
  expect(isAppHeld()).toBe(false)
  expect(shown()).toEqual({a: 5, b: 2})
  await set('a', 90)
  unmount()
  await answer(fail)
  expect(jest.mocked(toast.fail).mock.calls).toEqual([[message], [message]])
})

test('what the server has taken shows though its answer was lost', async () => {
  const {set, shown, counts, answer} = await openCart()
  await set('b', 5)
  counts.b = 5
  await answer(lose)
  expect(shown().b).toBe(5)
})

test('where nobody knows what the server has taken, nothing shows', async () => {
  const {set, line, shown, counts, answer} = await openCart()
  await set('b', 5)
  await set('b', 80)
  counts.b = 5
  await answer(lose)
  line.isDown = true
  await answer(refuse)
  expect(shown()).toBeUndefined()
})

test.each([
  ['begins when all has been answered', undefined, 1],
  ['doesn’t begin over what has failed', refuse, 0],
])('an action %s', async (_, fail, times) => {
  const {set, submit, order, answer} = await openCart()
  await set('a', 20)
  await submit()
  expect(order).not.toHaveBeenCalled()
  await answer(fail)
  expect(order).toHaveBeenCalledTimes(times)
  await submit()
  expect(order).toHaveBeenCalledTimes(times + 1)
})

test('loading what shows takes nothing back that the user has changed', async () => {
  const {set, load, shown, answer} = await openCart()
  await set('a', 2)
  await load()
  await set('b', 3)
  for (let left = 2; left >= 0; left -= 1) {
    expect(shown()).toEqual({a: 2, b: 3})
    if (left > 0) await answer()
  }
})
