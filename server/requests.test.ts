import type {Id} from '@/api/common'
import {listOf, need, numberOf, type Wire} from './requests'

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
