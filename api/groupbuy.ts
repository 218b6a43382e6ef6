import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PlaceAsk, PointAsk} from './common'
import type {Category, FeastBatch, FeastCartItem, FeastCartSum} from './feast'
import {post} from './operation'

export interface GroupBuyProduct {
  id: Id
  name: string
  imgUrl: string
  specification: string
  unitName: string
  price: number
  originPrice: number
}

export interface GroupBuyProductDetail extends GroupBuyProduct {
  /** HTML. */
  productDescription: string | null
}

/** A store where the goods are fetched. */
export interface PickupStore {
  id: Id
  merchantName: string
  merchantImgUrl: string
  cellphone: string
  address: string
  /** In metres. */
  distance: number
}

export type GroupCartItem = Omit<FeastCartItem, 'remark'>

export interface GroupOrderItem {
  id: Id
  prodImgUrl: string
  productName: string
  price: number
  count: number
  unitName: string
}

export interface GroupOrder {
  id: Id
  orderNo: string
  orderStatus: number
  amount: number
  realName: string
  cellphone: string
  provinceName: string
  cityName: string
  districtName: string
  addr: string
  /** The store where the goods are fetched. */
  merchantName: string
  remark: string
  updateTime: string
  orderItems: GroupOrderItem[]
}

interface ProductsAsk extends PlaceAsk, PageAsk {
  categoryId: Id
  productName: string
}

/** What is ordered, and the store where it is picked up. */
interface PickUpAsk {
  groupbuyCartIdList: Id[]
  merchantId: Id
}

interface OrderAsk extends PickUpAsk {
  realName: string
  cellphone: string
  remark: string
}

/** Goods that the neighbours of a place buy together. */
export const groupbuy = {
  batch: post<PlaceAsk, FeastBatch>('/groupbuy/batch'),
  /** Nearest first. */
  getNearestMerchant: post<PlaceAsk & PointAsk, PickupStore[]>('/groupbuy/getNearestMerchant', []),
  categoryList: post<PlaceAsk, Category[]>('/groupbuy/categoryList', []),
  productList: post<
    ProductsAsk,
    {pageList: PageOf<GroupBuyProduct>; batch: Pick<FeastBatch, 'serviceTel'> | null}
  >('/groupbuy/productList', {pageList: {list: []}}),
  productDetail: post<PlaceAsk & {groupbuyProductId?: Id}, {product: GroupBuyProductDetail}>(
    '/groupbuy/productDetail',
  ),

  addCart: post<{groupbuyProductId: Id; count: number}>('/groupbuy/addCart'),
  getCartList: post<PlaceAsk, {cartList: GroupCartItem[]}>('/groupbuy/getCartList', {cartList: []}),
  sumCart: post<PlaceAsk, FeastCartSum>('/groupbuy/sumCart'),
  modifyCart: post<{cartId: Id; count: number}>('/groupbuy/modifyCart'),
  delCart: post<{groupbuyCartIdList: Id[]}>('/groupbuy/delCart'),
  settlement: post<PickUpAsk, {cartList: GroupCartItem[]; summary: {totalAmount: number}}>(
    '/groupbuy/settlement',
    {cartList: []},
  ),

  createOrder: post<OrderAsk, {orderId: Id}>('/groupbuy/createOrder'),
  /** Status 0 asks for all of them. */
  orderList: post<PageAsk & {orderStatus: number}, PageOf<GroupOrder>>('/groupbuy/orderList', {
    list: [{orderItems: []}],
  }),
  orderDetail: post<{orderId: Id}, GroupOrder>('/groupbuy/orderDetail', {orderItems: []}),
  cancelOrder: post<{orderId: Id}>('/groupbuy/cancelOrder'),
}
