import type {OrderableProduct} from '@/api/assortment'
import {useCreation} from '@/components/useCreation'
import type {Basket} from './baskets'
import {countedLine, growthOf} from './growth'

/** A product in a sales unit, as lines of goods tell it from others. */
export type ChosenGoods = Omit<OrderableProduct, 'imgUrl' | 'price'>

interface Addition {
  product: ChosenGoods
  count: number
}

/** Adds goods once, even if the answer is lost: a line of them is new then, or has grown. */
export const useAdding = ({add, lines}: Basket, asked: ChosenGoods | undefined) =>
  useCreation(
    ({product: {id, feastProdUnitId}, count}: Addition) =>
      add({count, feastProductId: id, feastProductUnitId: feastProdUnitId}),
    {
      list: async () =>
        (await lines()).map(line => ({...line, ...countedLine(line.id, line.count)})),
      isMadeOf: (line, {product, count}, before) =>
        line.name === product.name &&
        line.specification === product.specification &&
        line.unitName === product.unitName &&
        growthOf(line, before) === count,
      readsAhead: true,
      about: asked !== undefined && `${asked.id}-${asked.feastProdUnitId}`,
    },
  )
