import type {ReactNode} from 'react'
import type {GoodsAsk, OrderableProduct} from '@/api/assortment'
import type {Category} from '@/api/feast'
import {Screen} from '@/components/Screen'
import type {PageOf} from '@/core/reply'
import {ProductPicker, type ProductPickerProps} from './ProductPicker'
import {useCatalogue} from './useCatalogue'

interface AssortmentPickerProps<Product extends OrderableProduct>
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
export function AssortmentPicker<Product extends OrderableProduct>({
  title,
  goods,
  children,
  ...picker
}: AssortmentPickerProps<Product>) {
  const catalogue = useCatalogue(goods.categoryList, goods.getProductList)
  return (
    <Screen title={title}>
      <ProductPicker catalogue={catalogue} {...picker} />
      {children}
    </Screen>
  )
}
