import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'
import type {FactoryProduct} from './suppliers'

/** From how many of the sales unit on which price counts; the server takes them as they were typed. */
export interface PriceTiers<Value = number | string | null> {
  minValue: Value
  minBatchPrice: Value
  middleValue: Value
  middleBatchPrice: Value
  maxValue: Value
  maxBatchPrice: Value
}

export const ShelfStatus = {deleted: 0, offShelf: 10, onShelf: 20} as const

/** A product as its supplier looks after it. */
export interface SuppliedProduct
  extends Omit<FactoryProduct, keyof PriceTiers | 'priceOperateLogs'>,
    PriceTiers {
  startBatchUnitName: string
  status: number
}

export interface ProductCategory {
  id: Id
  name: string
}

/** A category of 0 or "" stands for all. */
interface ProductSearch extends PageAsk {
  categoryId: Id
  productName: string
}

/** How much of a product the banquets hold that families are planning. */
export interface PlannedProduct {
  id: Id
  feastProdUnitId: Id
  prodImgUrl: string
  name: string
  specification: string
  count: number | null
  miniUnitName: string
}

/** What a supplier sells to agents. */
export const factoryProducts = {
  categoryList: post<void, ProductCategory[]>('/factory/product/categoryList', []),
  getPage: post<ProductSearch, PageOf<SuppliedProduct>>('/factory/product/getFactoryProductPage', {
    list: [{imgs: [], units: []}],
  }),
  updateStatus: post<{factoryProductId: Id; productStatus: number}>(
    '/factory/product/updateStatus',
  ),
  update: post<{factoryProductId: Id; startBatchUnit: Id} & PriceTiers>('/factory/product/update'),
  // No screen asks for these two.
  updateRetailPrice: post<object>('/factory/product/updateRetailPrice'),
  getDetail: post<{productId: Id}, SuppliedProduct>(
    '/factory/product/getFactoryProductDetailByProductId',
    {imgs: [], units: []},
  ),
  getPlannedCategories: post<void, ProductCategory[]>(
    '/factory/feastStatistics/getCategoryList',
    [],
  ),
  getPlannedPage: post<ProductSearch, PageOf<PlannedProduct>>(
    '/factory/feastStatistics/getProductPage',
    {list: []},
  ),
}
