import {act, renderHook} from '@testing-library/react-native'
import {useState} from 'react'
import {withFields} from '@/core/rows'
import {type ArrivedLine, useSigning} from './useSigning'

/** A bill with one line. */
function openBill(signed: number | null) {
  const lock = jest.fn(async () => {})
  const {result} = renderHook(() => {
    const [lines, setLines] = useState<ArrivedLine[]>([
      {id: 7, name: '椰子汁', signed, sent: 3, isLocked: false},
    ])
    const signing = useSigning({
      on: {loadAnew: () => {}},
      lines,
      setCount: async () => {},
      lock,
      unlock: async () => {},
      change: (id, fields) => setLines(now => withFields<ArrivedLine>(now, id, fields)),
    })
    return {line: lines[0], signing}
  })
  return {result, lock}
}

test.each([
  ['what was counted', 2.5, 2.5],
  ['what was sent where nothing was counted', null, 3],
  ['what was sent where the count is 0', 0, 3],
])('locks a line at %s', async (_, signed, settled) => {
  const {result, lock} = openBill(signed)
  await act(async () => result.current.signing.toggleLock(result.current.line))
  expect(lock).toHaveBeenCalledWith(7, settled)
  expect(result.current.line).toMatchObject({signed: settled, isLocked: true})
})
