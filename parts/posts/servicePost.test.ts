import {priceText} from './servicePost'

test.each([
  ['￥80.00元/次', 80, null],
  ['免费', 0, null],
  ['价格面议', -1, null],
  ['￥50.00~120.00 元', 50, 120],
  ['免费', 0, 0],
])('a post costs %s', (text, price, priceEnd) => {
  expect(priceText({price, priceEnd, unitName: '次'})).toBe(text)
})
