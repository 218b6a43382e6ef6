import {tradeStatusText} from './tradeStatusText'

test.each([
  ['a withdrawal under review', 30, 1, 20, '审核中'],
  ['a withdrawal that was refused', 30, 1, 40, '提现拒绝'],
  ['a withdrawal not yet sent', 30, 1, 10, ''],
  ['a payment, whatever its direction', 40, 0, 20, '付款中'],
  ['an income, whatever its direction', 50, 1, 20, '结算中'],
  ['other money that comes in', 10, 0, 20, '结算中'],
  ['other money that goes out', 10, 1, 20, '付款中'],
  ['a status that its kind does not know', 40, 1, 50, ''],
])('%s', (_, tradeType, ioType, tradeStatus, expected) => {
  expect(tradeStatusText({tradeType, ioType, tradeStatus})).toBe(expected)
})
