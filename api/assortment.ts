import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import type {Category} from './feast'
import {type Operation, post} from './operation'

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

/** What a store sees: its own price and profit for one unit. */
export interface MerchantProduct extends OrderableProduct {
  merchantPrice: number
  merchantProfit: number
  merchantPromotionLabel: string | null
}

/** What a cook sees: the profit, and the unit that it is given for. */
export interface CookProduct extends OrderableProduct {
  profitAmount: number | null
  profitUnitName: string | null
}

export interface FeastProductUnit {
  id: Id
  feastProductId: Id
  productUnitName: string
  price: number
}

/** An empty category or 0 stands for all of them. */
export interface GoodsAsk extends PageAsk {
  categoryId: Id
  productName: string
  /** The order to which a customer adds: its service centre sells the goods. */
  feastOrderId?: Id
}

const goodsOf = <Product extends OrderableProduct>(role: string) => ({
  categoryList: post<void, Category[]>(`/${role}/feastReserveOrder/categoryList`, []),
  getProductList: post<GoodsAsk, {pageList: PageOf<OrderableProduct>}>(
    `/${role}/feastReserveOrder/productList`,
    {pageList: {list: []}},
  ) as Operation<GoodsAsk, {pageList: PageOf<Product>}>,
})

/** What each role can order through the service centre. Customers use the agent's requests. */
export const assortment = {
  agent: {
    ...goodsOf<OrderableProduct>('agent'),
    getFeastProductUnits: post<{feastProductId: Id}, FeastProductUnit[]>(
      '/agent/feastProduct/getFeastProductUnits',
      [],
    ),
  },
  merchant: goodsOf<MerchantProduct>('merchant'),
  cook: {
    ...goodsOf<CookProduct>('cook'),
    /** What the platform advises. */
    recomProductList: post<PageAsk & {productName: string}, {pageList: PageOf<CookProduct>}>(
      '/cook/feast/recomProductList',
      {pageList: {list: []}},
    ),
  },
}
