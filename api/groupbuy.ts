import type {PageAsk} from '@/core/reply'
import type {Id, PlaceAsk, PointAsk} from './common'
import {post} from './operation'

interface ProductsAsk extends PlaceAsk, PageAsk {
  categoryId: Id
  productName: string
}

/** What is ordered, and the store where it is picked up. */
interface PickUpAsk {
  groupbuyCartIdList: Id[]
  merchantId: Id
}

export const groupbuy = {
  batch: post<PlaceAsk>('/groupbuy/batch'),
  getNearestMerchant: post<PlaceAsk & PointAsk>('/groupbuy/getNearestMerchant'),
  categoryList: post<PlaceAsk>('/groupbuy/categoryList'),
  productList: post<ProductsAsk>('/groupbuy/productList'),
  productDetail: post<PlaceAsk & {groupbuyProductId?: Id}>('/groupbuy/productDetail'),

  addCart: post<{groupbuyProductId: Id; count: number}>('/groupbuy/addCart'),
  getCartList: post<PlaceAsk>('/groupbuy/getCartList'),
  sumCart: post<PlaceAsk>('/groupbuy/sumCart'),
  modifyCart: post<{cartId: Id; count: number}>('/groupbuy/modifyCart'),
  delCart: post<{groupbuyCartIdList: Id[]}>('/groupbuy/delCart'),
  settlement: post<PickUpAsk>('/groupbuy/settlement'),

  createOrder: post<PickUpAsk & {realName: string; cellphone: string; remark: string}>(
    '/groupbuy/createOrder',
  ),
  orderList: post<PageAsk & {orderStatus: number}>('/groupbuy/orderList'),
  orderDetail: post<{orderId: Id}>('/groupbuy/orderDetail'),
  cancelOrder: post<{orderId: Id}>('/groupbuy/cancelOrder'),
}
