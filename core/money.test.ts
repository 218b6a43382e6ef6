import {cartTotal, isAmount, lineTotal, merchantPriceOf, money, shortAmount} from './money'

test.each([
  ['12.50', '12.5'],
  ['12.', '12'],
  ['007', '7'],
  ['0.00', '0'],
  ['0.05', '0.05'],
  ['100', '100'],
  ['10.01', '10.01'],
  ['1234567890123456789012', '1234567890123456789012'],
])('the amount %s is %s', (typed, short) => {
  expect(isAmount(typed)).toBe(true)
  expect(shortAmount(typed)).toBe(short)
})

test.each(['', '12.345', '1,5', '1,200', '12a', '1e5', '１２', ' 12 ', '.5', '-1'])(
  '"%s" is no amount',
  typed => {
    expect(isAmount(typed)).toBe(false)
  },
)

test.each([
  [10, 0.1, 9],
  ['32.8', '0.08', 30.18],
  [0.25, 0.1, 0.23],
  [40, 0, 40],
])('a store that earns its share pays: %s at %s is %s', (price, share, cost) => {
  expect(merchantPriceOf(price, share)).toBe(cost)
})

test.each([
  [1, 1.005, 1.01],
  [2.5, 3.33, 8.33],
  [0.15, 49.9, 7.49],
  [3, 0.1, 0.3],
])('%s at %s cost %s', (count, price, total) => {
  expect(lineTotal(count, price)).toBe(total)
  expect(cartTotal([{count, price}])).toBe(total)
})

test.each([
  [0.3 - 0.2 - 0.1, '￥0.00'],
  [-0.05, '￥-0.05'],
  ['-12.5', '￥-12.50'],
])('%s shows as %s', (amount, shown) => {
  expect(money(amount)).toBe(shown)
})
