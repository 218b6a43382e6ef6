import {fill} from './lists'
import {Lost} from './reply'

const order = {id: 1, items: [], logs: [{id: 2, goods: []}]}
const lists = {items: [], logs: [{goods: []}]}

test.each([
  ['a record without its lists', {id: 1}, lists, {id: 1, items: [], logs: []}],
  ['null for a list', {id: 1, items: null, logs: [{id: 2, goods: null}]}, lists, order],
  [
    'a page',
    {pages: 1, list: [{...order, items: null}, null]},
    {list: [lists]},
    {pages: 1, list: [order, null]},
  ],
  ['nothing for a list', undefined, [], []],
  ['a record with no other one in it', {order: null}, {order: lists}, {order: null}],
  ['{} for a record', {}, lists, null],
  ['[] for a record', [], undefined, null],
  ['data without lists', 'text', undefined, 'text'],
])('a reply may hold %s', (_, data, lists, whole) => {
  expect(fill(data, lists)).toEqual(whole)
})

test('what is no list counts as lost', () => {
  expect(() => fill({items: '<html>'}, lists)).toThrow(Lost)
})
