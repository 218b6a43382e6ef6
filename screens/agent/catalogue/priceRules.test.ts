import type {Amount, PricedUnit} from '@/api/feastProducts'
import {merchantPriceOf} from '@/core/money'
import {followMargin, gpmRateOf, isPrice, merchantRateOf, percent, setUnitPrice} from './priceRules'

const unit = (prices: Partial<PricedUnit>): PricedUnit => ({
  id: 1,
  feastProductId: 1,
  productUnitName: '份',
  convertRate: 1,
  defaultUnit: 0,
  originPrice: 1,
  price: 1,
  buyingPrice: 1,
  ...prices,
})

test.each<[Amount, boolean]>([
  ['12', true],
  ['12.', true],
  ['12.34', true],
  [12.5, true],
  ['0', true],
  [12.345, false],
  ['1.234', false],
  ['.5', false],
  ['-1', false],
  ['1,5', false],
  [' 1', false],
  ['', false],
])('%j as a price: %s', (typed, isOne) => expect(isPrice(typed)).toBe(isOne))

test.each<[field: 'originPrice' | 'price' | 'buyingPrice', number[], number, string, Amount[]]>([
  ['price', [1, 10], 0, '5', ['5', '50.00']],
  ['buyingPrice', [1, 10], 1, '33', ['3.30', '33']],
  ['originPrice', [1, 3], 1, '10', ['3.33', '10']],
  ['price', [1, 10], 0, '12.', ['12.', '120.00']],
  ['price', [1], 0, '7.5', ['7.5']],
  // The list price is multiplied first, the others are divided first: 2.475 and a hair less.
  ['originPrice', [40, 3], 0, '33', ['33', '2.48']],
  ['price', [40, 3], 0, '33', ['33', '2.47']],
  ['price', [0, 10], 0, '5', ['5', 1]],
])('%s of units sized %j: number %i costs %s', (field, sizes, index, typed, prices) => {
  const units = sizes.map(convertRate => unit({convertRate}))
  expect(setUnitPrice(units, index, field, typed).map(each => each[field])).toEqual(prices)
})

test.each<[price: Amount, buyingPrice: Amount, string?, shown?: string]>([
  [10, '8', '0.2000', '20.00%'],
  ['8', 10, '-0.2500', '-25.00%'],
  [10, 0, '1.0000', '100.00%'],
  ['0', 8, undefined, undefined],
])('sold at %j and bought at %j it leaves %s', (price, buyingPrice, rate, shown) => {
  const found = gpmRateOf([unit({price, buyingPrice}), unit({price: 1, buyingPrice: 9})])
  expect(found).toBe(rate)
  if (found) expect(percent(found)).toBe(shown)
})

test.each<['price' | 'buyingPrice', from: Amount, to: string]>([
  ['price', 8, '10.00'],
  ['price', '0.8', '1.0'],
  ['price', 0.5, '0.6'],
  ['buyingPrice', 10, '8.00'],
  ['buyingPrice', '1.2', '1.0'],
  ['buyingPrice', 0, '0.0'],
])('a margin of 0.2 sets the %s: %j gives %s', (field, from, to) => {
  const units = [unit({[field === 'price' ? 'buyingPrice' : 'price']: from})]
  expect(followMargin(units, 0.2, field)[0][field]).toBe(to)
})

test.each<[typed: Amount, price: Amount, number | undefined]>([
  ['9', 10, 0.1],
  ['0.1', 10, 0.99],
  // No store pays as much as the family, or nothing.
  ['10', 10, undefined],
  ['12', '10', undefined],
  ['0', 10, undefined],
  ['5', 0, undefined],
])('a store that pays %s of %s earns %s', (typed, price, rate) => {
  expect(merchantRateOf(unit({price}), typed)).toBe(rate)
  if (rate !== undefined) expect(merchantPriceOf(price, rate)).toBe(Number(typed))
})
