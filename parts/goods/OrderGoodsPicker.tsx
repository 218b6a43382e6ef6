import type {ReactElement, ReactNode} from 'react'
import type {Id} from '@/api/common'
import type {GoodsRequests, OrderableProduct} from '@/api/orderGoods'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {accept, type Envelope} from '@/core/reply'
import {type DialogLook, ProductPicker} from './ProductPicker'
import {useCatalogue} from './useCatalogue'

export interface Goods {
  count: number
  feastProductId: Id
  feastProductUnitId: Id
}

interface OrderGoodsPickerProps<Product extends OrderableProduct> {
  title: string
  /** What the user's role can order. */
  goods: GoodsRequests<Product>
  /** As in `ProductPicker`. */
  row: (product: Product, pick: (product: Product) => void) => ReactElement
  dialog?: DialogLook
  /** Adds goods to whatever they are picked for. */
  add: (goods: Goods) => Promise<Envelope>
  success?: string
  /** Follows each product added; also a lost answer, behind which there may be one. */
  onAdded?: () => void
  /** Stands at the foot. */
  children?: ReactNode
}

/** A screen that adds goods to an order. It stays open while one product after the other is added. */
export function OrderGoodsPicker<Product extends OrderableProduct>({
  title,
  goods,
  row,
  dialog,
  add,
  success = '添加成功',
  onAdded,
  children,
}: OrderGoodsPickerProps<Product>) {
  const catalogue = useCatalogue(goods.categoryList, goods.getProductList)
  const addProduct = useAction(
    async ({id, feastProdUnitId}: Product, count: number) => {
      accept(await add({count, feastProductId: id, feastProductUnitId: feastProdUnitId}))
      toast.success(success, 0.5)
      onAdded?.()
    },
    {on: {reload: async () => onAdded?.()}},
  )
  return (
    <Screen title={title}>
      <ProductPicker catalogue={catalogue} row={row} dialog={dialog} onAdd={addProduct} />
      {children}
    </Screen>
  )
}
