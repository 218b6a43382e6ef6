import type {PageAsk} from '@/core/reply'
import type {Id} from './common'
import {get, post} from './operation'

/** The points of a customer and the mall that takes them. */
export const integral = {
  /** `ioType` 0 points gained, 1 points spent. */
  changeList: get<PageAsk & {ioType: number}>('/integral/changeList'),
  getIntegerInfo: get('/integral/getIntegerInfo'),

  productList: get<PageAsk>('/integralProduct/productList'),
  productDetail: get<{integralProductId: Id}>('/integralProduct/productDetail'),
  addCart: post<{integralProductId: Id; count: number}>('/integralProduct/addCart'),
  cartList: get('/integralProduct/cartList'),
  sumCart: get('/integralProduct/sumCart'),
  modifyCart: post<{cartId: Id; count: number}>('/integralProduct/modifyCart'),
  deleteCart: post<{cartIds: Id[]}>('/integralProduct/deleteCart'),
  settlement: post<{cartIds: Id[]}>('/integralProduct/settlement'),
  createOrder: post<{cartIds: Id[]; remark: string; userAddrId: Id}>(
    '/integralProduct/createOrder',
  ),
  orderList: get<PageAsk & {orderStatus: number}>('/integralProduct/orderList'),
  orderDetail: get<{orderId: Id}>('/integralProduct/orderDetail'),
}
