import type {OrderableProduct} from '@/api/orderGoods'
import {useCreation} from '@/components/useCreation'
import {inHundredths} from '@/core/money'
import {accept} from '@/core/reply'
import type {Basket, BasketLine} from './baskets'

/** A product in a sales unit, as lines of goods tell it from others. */
export type ChosenGoods = Omit<OrderableProduct, 'imgUrl' | 'price'>

interface Wish {
  product: ChosenGoods
  count: number
}

const grownBy = (line: BasketLine, before: BasketLine | undefined) =>
  inHundredths(line.count - (before?.count ?? 0))

/** Adds goods once, though the answer may be lost: they have a line then that is new or has grown. */
export function useAdding({add, lines, setCount}: Basket) {
  const {prepare, create} = useCreation(
    async ({product: {id, feastProdUnitId}, count}: Wish) =>
      void accept(await add({count, feastProductId: id, feastProductUnitId: feastProdUnitId})),
    {
      list: lines,
      about: ({product}) => `${product.id}-${product.feastProdUnitId}`,
      isMadeOf: (line, {product, count}, before) =>
        line.name === product.name &&
        line.specification === product.specification &&
        line.unitName === product.unitName &&
        grownBy(line, before) === count,
      update: async (id, {count}, before) =>
        accept(await setCount(id, inHundredths((before?.count ?? 0) + count))),
    },
  )
  return {
    /** The user is being asked how much he wants. */
    prepare: (product: ChosenGoods) => prepare({product, count: 1}),
    add: create,
  }
}
