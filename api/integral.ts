import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {get, post} from './operation'

/** One gain or loss of points; which of the two is what was asked for. */
export interface PointsChange {
  id: Id
  integralCount: number
  createTime: string
  /** What it came from or went into. */
  itemType: {itemName: string}
}

/** Goods that are paid for in points. */
export interface PointsProduct {
  id: Id
  productId: Id
  productUnitId: Id
  productName: string
  imgList: string[]
  specification: string
  unitName: string
  /** What one unit costs for money. */
  originPrice: number
  /** What one unit costs in points. */
  pointCount: number
  /** HTML. */
  description: string | null
}

export interface PointsCartItem {
  id: Id
  productName: string
  imgUrl: string
  specification: string
  unitName: string
  /** For one unit. */
  pointCount: number
  count: number
}

export interface PointsOrderItem {
  id: Id
  imgUrl: string
  productName: string
  unitName: string
  count: number
  /** For one unit. */
  integralCount: number
}

export interface PointsOrder {
  id: Id
  orderNo: string
  orderStatus: number
  /** Who sends the parcel. */
  merchantName: string
  integralCount: number
  realName: string
  cellphone: string
  provinceName: string
  cityName: string
  districtName: string
  addr: string
  remark: string
  updateTime: string
  items: PointsOrderItem[]
}

interface PointsSettlement {
  cartList: PointsCartItem[]
  summary: {totalPointCount: number}
}

interface ChangesAsk extends PageAsk {
  /** 0 points gained, 1 points spent. */
  ioType: number
}

/** The points of a customer and the mall that takes them. */
export const integral = {
  changeList: get<ChangesAsk, PageOf<PointsChange>>('/integral/changeList', {list: []}),
  getIntegerInfo: get('/integral/getIntegerInfo'),

  productList: get<PageAsk, PageOf<PointsProduct>>('/integralProduct/productList', {
    list: [{imgList: []}],
  }),
  productDetail: get<{integralProductId: Id}, PointsProduct>('/integralProduct/productDetail', {
    imgList: [],
  }),
  addCart: post<{integralProductId: Id; count: number}>('/integralProduct/addCart'),
  cartList: get<void, PointsCartItem[]>('/integralProduct/cartList', []),
  sumCart: get('/integralProduct/sumCart'),
  modifyCart: post<{cartId: Id; count: number}>('/integralProduct/modifyCart'),
  deleteCart: post<{cartIds: Id[]}>('/integralProduct/deleteCart'),
  settlement: post<{cartIds: Id[]}, PointsSettlement>('/integralProduct/settlement', {
    cartList: [],
  }),
  createOrder: post<{cartIds: Id[]; remark: string; userAddrId: Id}, {orderId: Id}>(
    '/integralProduct/createOrder',
  ),
  /** Status 0 asks for all of them. */
  orderList: get<PageAsk & {orderStatus: number}, PageOf<PointsOrder>>(
    '/integralProduct/orderList',
    {
      list: [{items: []}],
    },
  ),
  orderDetail: get<{orderId: Id}, {order: PointsOrder}>('/integralProduct/orderDetail', {
    order: {items: []},
  }),
}
