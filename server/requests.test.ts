import type {Id} from '@/api/common'
import {amountOf, listOf, need, numberOf, type Wire} from './requests'

type Ask = Wire<{items: {id: Id; count: number}[]}>

test('a list of records is read field by field', () => {
  const [item] = listOf({items: [{id: 5, count: '2.5'}]} as Ask, 'items')
  expect([need(item, 'id'), numberOf(item, 'count')]).toEqual(['5', 2.5])
})

test.each([
  [undefined, '缺少参数：items'],
  [[], '缺少参数：items'],
  ['5', '参数不正确：items'],
  [{id: 5}, '参数不正确：items'],
  [[5], '参数不正确：items'],
  [[null], '参数不正确：items'],
])('%j is no list of records', (items, message) => {
  expect(() => listOf({items} as Ask, 'items')).toThrow(message)
})

test.each([
  ['12.50', 12.5],
  [0, 0],
  ['1,200', '请输入正确的金额'],
  ['1.2.3', '请输入正确的金额'],
  [36.80000001, '请输入正确的金额'],
  [-1, '请输入正确的金额'],
  [1e300, '请输入正确的金额'],
  [undefined, '请输入正确的金额'],
  [100_000_000, '金额不能超过99999999.99'],
])('%s as an amount: %s', (typed, result) => {
  const read = () => amountOf({typed} as Wire<{typed: number}>, 'typed')
  if (typeof result === 'string') expect(read).toThrow(result)
  else expect(read()).toBe(result)
})
