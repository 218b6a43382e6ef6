import {encodeForm} from './form'

test.each([
  ['fields in their order', {page: 1, pageSize: 30}, 'page=1&pageSize=30'],
  ['lists by index', {ids: [3, 5]}, 'ids[0]=3&ids[1]=5'],
  ['records in lists', {list: [{id: 7, at: {lat: 1}}]}, 'list[0][id]=7&list[0][at][lat]=1'],
  ['signs that would split a pair', {remark: 'a&b=c+d 备注'}, 'remark=a&b=c+d 备注'],
  [
    '0 and false as they are, null as empty text',
    {a: 0, b: false, c: null, d: ''},
    'a=0&b=false&c=&d=',
  ],
  ['nothing for what is absent', {a: undefined, b: [], c: 1}, 'c=1'],
])('a form carries %s', (_, record, expected) => {
  const pairs = encodeForm(record)
    .split('&')
    .map(pair => pair.split('=').map(decodeURIComponent))
  expect(pairs.map(([key, value]) => `${key}=${value}`).join('&')).toBe(expected)
})
