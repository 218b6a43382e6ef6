import type {OrderableProduct} from '@/api/orderGoods'
import {useCreation} from '@/components/useCreation'
import {accept} from '@/core/reply'
import type {Basket} from './baskets'

/** A product in a sales unit, as lines of goods tell it from others. */
export type ChosenGoods = Omit<OrderableProduct, 'imgUrl' | 'price'>

interface Addition {
  product: ChosenGoods
  count: number
}

/** Adds goods once, even if the answer is lost: a line of them is new then, or has grown. */
export const useAdding = ({add, lines}: Basket, asked: ChosenGoods | undefined) =>
  useCreation(
    async ({product: {id, feastProdUnitId}, count}: Addition) =>
      void accept(await add({count, feastProductId: id, feastProductUnitId: feastProdUnitId})),
    {
      list: async () => (await lines()).map(line => ({...line, id: `${line.id} ${line.count}`})),
      isMadeOf: ({name, specification, unitName}, {product}) =>
        name === product.name &&
        specification === product.specification &&
        unitName === product.unitName,
      about: asked !== undefined && `${asked.id}-${asked.feastProdUnitId}`,
    },
  )
