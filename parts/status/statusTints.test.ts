import {statusTexts} from './StatusBadge'
import {tintOf} from './statusTints'

test('every status has a colour', () => {
  const words = Object.values(statusTexts).flatMap(texts => Object.values(texts))
  expect(words.filter(word => !tintOf(word))).toEqual([])
})
