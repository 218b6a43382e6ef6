import type {OrderableProduct} from '@/api/orderGoods'
import {useCreation} from '@/components/useCreation'
import {inHundredths} from '@/core/money'
import {accept} from '@/core/reply'
import type {Basket, BasketLine} from './baskets'

/** A product in a sales unit, as lines of goods tell it from others. */
export type ChosenGoods = Omit<OrderableProduct, 'imgUrl' | 'price'>

interface Addition {
  product: ChosenGoods
  count: number
}

const isOf = (line: BasketLine, {name, specification, unitName}: ChosenGoods) =>
  line.name === name && line.specification === specification && line.unitName === unitName

/**
 * Adds goods once, even if the answer is lost: a new or larger line then shows that they were
 * added.
 */
export function useAdding({add, lines, setCount}: Basket, asked: ChosenGoods | undefined) {
  return useCreation(
    async ({product: {id, feastProdUnitId}, count}: Addition) =>
      void accept(await add({count, feastProductId: id, feastProductUnitId: feastProdUnitId})),
    {
      list: lines,
      isMadeOf: (line, {product, count}) => isOf(line, product) && line.count === count,
      isChangedTo: (line, {product, count}, before) =>
        isOf(line, product) && inHundredths(line.count - before.count) === count,
      update: async (id, {count}, before) =>
        accept(await setCount(id, inHundredths((before?.count ?? 0) + count))),
      about: asked !== undefined && `${asked.id}-${asked.feastProdUnitId}`,
    },
  )
}
