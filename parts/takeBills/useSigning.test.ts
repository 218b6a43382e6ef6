import {act, renderHook} from '@testing-library/react-native'
import {useState} from 'react'
import {createQueue} from '@/components/queue'
import type {Envelope} from '@/core/reply'
import {withFields} from '@/core/rows'
import {type ArrivedLine, useSigning} from './useSigning'

const yes: Envelope = {code: 200, msg: '成功', data: null}

/** A bill with one line, whose new counts are answered when told. */
function openBill(signed: number | null) {
  const lock = jest.fn(async () => yes)
  const on = {queue: createQueue(), reload: async () => {}}
  let answer = (_reply: Envelope) => {}
  const {result} = renderHook(() => {
    const [lines, setLines] = useState<ArrivedLine[]>([
      {id: 7, name: '椰子汁', signed, sent: 3, isLocked: false},
    ])
    const signing = useSigning({
      on,
      lines,
      setCount: () => new Promise(resolve => (answer = resolve)),
      lock,
      unlock: async () => yes,
      change: (id, fields) => setLines(now => withFields<ArrivedLine>(now, id, fields)),
    })
    return {line: lines[0], signing}
  })
  const toggleLock = () => act(async () => result.current.signing.toggleLock(result.current.line))
  return {result, lock, toggleLock, answer: (reply: Envelope) => act(async () => answer(reply))}
}

test.each([
  ['what was counted', 2.5, 2.5],
  ['what was sent where nothing was counted', null, 3],
  ['what was sent where the count is 0', 0, 3],
])('locks a line at %s', async (_, signed, settled) => {
  const {result, lock, toggleLock} = openBill(signed)
  await toggleLock()
  expect(lock).toHaveBeenCalledWith(7, settled)
  expect(result.current.line).toMatchObject({signed: settled, isLocked: true})
})

test.each([
  ['waits for a count that is on its way, and settles that', yes, [[7, 2]]],
  ['is called off with a count that is refused', {...yes, code: 400}, []],
])('a lock %s', async (_, reply, locked) => {
  const {result, lock, toggleLock, answer} = openBill(3)
  await act(async () => void result.current.signing.setCount(7, 2))
  await toggleLock()
  expect(lock).not.toHaveBeenCalled()
  await answer(reply)
  expect(lock.mock.calls).toEqual(locked)
})
