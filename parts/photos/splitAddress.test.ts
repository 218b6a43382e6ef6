import {splitAddress} from './splitAddress'
import {urlOf} from './urlOf'

test.each([
  ['x://h/p/q/f.jpg', {domain: 'x://h/p', path: '/q/', fileName: 'f.jpg'}],
  ['x://h/q/f.jpg', {domain: 'x://h', path: '/q/', fileName: 'f.jpg'}],
])('%s comes apart and together again', (url, pieces) => {
  expect(splitAddress(url)).toEqual(pieces)
  expect(urlOf(splitAddress(url))).toBe(url)
})

test('an address that is kept in one piece, and none', () => {
  expect(urlOf({domain: '', path: '', fileName: 'x://h/f.jpg'})).toBe('x://h/f.jpg')
  expect(urlOf(undefined)).toBe('')
})
