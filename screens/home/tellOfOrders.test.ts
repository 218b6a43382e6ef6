import {plugIn} from '@/api/operation'
import {Code} from '@/core/reply'
import {tellOfOrders} from './tellOfOrders'

const batch = (names: string, seconds?: number) => ({
  code: Code.ok,
  data: {noticeOrderList: [...names].map(realName => ({realName})), seconds},
})

test.each([
  ['from the last, then rests', batch('甲乙丙', 5), '问 丙 乙 甲 - - 问'],
  ['no more than its rounds', batch('甲乙丙丁', 2), '问 丁 丙 问 丁 丙 问'],
  ['nothing without rounds', batch('甲'), '问 问 问'],
  ['nothing more after a refusal', {code: Code.notLoggedIn}, '问 - - -'],
])('every six seconds a batch tells %s', async (_, reply, expected) => {
  jest.useFakeTimers()
  let heard = '-'
  plugIn(async () => {
    heard = '问'
    return structuredClone(reply)
  })
  const stop = tellOfOrders({isInFront: () => true, tell: notice => (heard = notice[2]!)})
  const rounds: string[] = []
  for (const _round of expected.split(' ')) {
    rounds.push(heard)
    heard = '-'
    await jest.advanceTimersByTimeAsync(6000)
  }
  stop()
  expect(rounds.join(' ')).toBe(expected)
})
