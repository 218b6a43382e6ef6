import type {ReactNode} from 'react'
import type {Category} from '@/api/feast'
import type {GoodsAsk, OrderableProduct} from '@/api/orderGoods'
import {Screen} from '@/components/Screen'
import type {PageOf} from '@/core/reply'
import {ProductPicker, type ProductPickerProps} from './ProductPicker'
import {useCatalogue} from './useCatalogue'

interface OrderGoodsPickerProps<Product extends OrderableProduct>
  extends Omit<ProductPickerProps<Product>, 'catalogue'> {
  title: string
  /** What the user's role can order. */
  goods: {
    categoryList: () => Promise<Category[]>
    getProductList: (ask: GoodsAsk) => Promise<{pageList: PageOf<Product>}>
  }
  /** Stands at the foot. */
  children?: ReactNode
}

/** A screen that adds goods to an order. It stays open while one product after the other is added. */
export function OrderGoodsPicker<Product extends OrderableProduct>({
  title,
  goods,
  children,
  ...picker
}: OrderGoodsPickerProps<Product>) {
  const catalogue = useCatalogue(goods.categoryList, goods.getProductList)
  return (
    <Screen title={title}>
      <ProductPicker catalogue={catalogue} {...picker} />
      {children}
    </Screen>
  )
}
