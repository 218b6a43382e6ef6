import type {Page, PageAsk} from '@/core/reply'
import type {Id} from './common'
import type {Category} from './feast'
import {post} from './operation'

/** A product in one of its sales units, as it is picked for an order. */
export interface OrderableProduct {
  id: Id
  /** The sales unit. */
  feastProdUnitId: Id
  imgUrl: string
  name: string
  specification: string
  price: number
  unitName: string
}

export interface FeastProductUnit {
  id: Id
  feastProductId: Id
  productUnitName: string
}

/** An empty category or 0 stands for all of them. */
interface GoodsAsk extends PageAsk {
  categoryId: Id
  productName: string
}

/** What can be ordered through an agent. Customers browse it, too, to add to an order. */
export const orderGoods = {
  categoryList: post<void, Category[]>('/agent/feastReserveOrder/categoryList'),
  productList: post<GoodsAsk, {pageList: Page<OrderableProduct>}>(
    '/agent/feastReserveOrder/productList',
  ),
  units: post<{feastProductId: Id}, FeastProductUnit[]>('/agent/feastProduct/getFeastProductUnits'),
}
