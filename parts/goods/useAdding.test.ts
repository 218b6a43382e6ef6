import {act, renderHook} from '@testing-library/react-native'
import {Lost} from '@/core/reply'
import type {Basket, BasketLine} from './baskets'
import {type ChosenGoods, useAdding} from './useAdding'

const fish = {name: '清蒸鲈鱼', specification: '500g', unitName: '条'}
const soup = {...fish, name: '土鸡汤'}
const productOf = (line: typeof fish) => ({
  ...line,
  id: line.name,
  feastProdUnitId: line.unitName,
  imgUrl: '',
  price: 10,
})

type Answer = 'comes' | 'is lost' | typeof down | typeof overtaken
type Try = [goods: typeof fish, count: number, answer?: Answer]

const down = 'is lost, and the line breaks down'
const overtaken = 'is lost with the request, and a colleague adds two'

test.each<[what: string, tries: Try[], kept: [name: string, count: number][]]>([
  [
    'goods grow their line, others get one',
    [
      [fish, 3],
      [soup, 1],
    ],
    [
      ['清蒸鲈鱼', 5],
      ['土鸡汤', 1],
    ],
  ],
  ['a lost answer is found by the growth', [[fish, 0.1, 'is lost']], [['清蒸鲈鱼', 2.1]]],
  [
    'or at the next press',
    [
      [fish, 3, down],
      [fish, 3],
    ],
    [['清蒸鲈鱼', 5]],
  ],
  [
    'what a colleague has added isn’t taken for it',
    [
      [fish, 3, overtaken],
      [fish, 3],
    ],
    [['清蒸鲈鱼', 7]],
  ],
  [
    'who has chosen other goods in between means the same goods once more',
    [
      [fish, 3, down],
      [soup, 3],
      [fish, 3],
    ],
    [
      ['清蒸鲈鱼', 8],
      ['土鸡汤', 3],
    ],
  ],
])('%s', async (_, tries, kept) => {
  const lines: BasketLine[] = [{id: '清蒸鲈鱼', count: 2, ...fish}]
  let answer: Answer = 'comes'
  let isDown = false
  const lineOf = (id: unknown) => lines.find(line => line.id === id)
  const basket: Basket = {
    async add({feastProductId: id, count}) {
      const line = lineOf(id)
      if (line) line.count += answer === overtaken ? 2 : count
      else lines.push({...soup, id, count})
      isDown = answer === down
      if (answer !== 'comes') throw new Lost('no network')
    },
    async lines() {
      if (isDown) throw new Lost('no network')
      return lines.map(line => ({...line}))
    },
  }
  const {result, rerender} = renderHook((asked: ChosenGoods) => useAdding(basket, asked), {
    initialProps: productOf(tries[0][0]),
  })
  for (const [goods, count, how = 'comes'] of tries) {
    isDown = false
    await act(async () => rerender(productOf(goods)))
    answer = how
    const added = result.current({product: productOf(goods), count})
    await act(async () => void (await added.catch(() => {})))
  }
  expect(lines.map(({name, count}) => [name, count])).toEqual(kept)
})
