import type {PageAsk, PageOf} from '@/core/reply'
import type {ComboItem} from './combo'
import type {Id, PlaceAsk} from './common'
import {type FeastOrder, feastOrderLists} from './feastOrders'
import {post} from './operation'
import type {FeastReserveOrder, ListedReserveOrder} from './reserveOrders'

export interface Category {
  id: Id
  name: string
}

/** How a product is sold: by the bag, by the box. */
export interface SalesUnit {
  feastProdUnitId: Id
  unitName: string
  price: number
  originPrice: number
}

/** A product in one of its sales units: a list has a row for each unit. */
export interface FeastProduct extends SalesUnit {
  id: Id
  imgUrl: string
  supplierShortName: string | null
  name: string
  specification: string
  /** "Y" for a recommended product. */
  recommend: string
  promotionLabel: string | null
}

export interface FeastProductDetail extends FeastProduct {
  /** HTML. */
  productDescription: string | null
}

/** A combo's line has `comboName` and `comboItems`, a product's `name` and `imgUrl`. */
export interface FeastCartItem {
  id: Id
  productType: number
  comboName?: string | null
  comboItems?: ComboItem[] | null
  name?: string | null
  imgUrl?: string | null
  specification: string
  unitName: string
  price: number
  count: number
  remark: string | null
}

export interface FeastCartSum {
  count: number
  totalAmount: number
  totalOriginAmount: number
}

/** What a district's agent says about ordering a banquet there. */
export interface FeastBatch {
  serviceTel: string
  batchDescription: string
}

export interface FeastSettlement {
  cartList: FeastCartItem[]
  summary: {totalAmount: number}
}

export interface FoundCook {
  id: Id
  realName: string
  wechatAvastar: string | null
}

export interface ReserveOrderAsk extends PlaceAsk {
  cookerId: Id
  cookCellphone: string
  custUserAddrId: Id
  feastCartIdList: Id[]
  remark: string
  merchantId: Id
  arrivalTime: string
}

interface ProductsAsk extends PlaceAsk, PageAsk {
  categoryId: Id
  productName: string
}

/** A product is added in a sales unit, a combo by its product type. */
interface CartAsk {
  count: number
  feastProductId: Id
  feastProductUnitId?: Id
  productType?: number
}

interface OrdersAsk extends PageAsk {
  orderStatus: number
}

/** The customer's banquet shop: catalogue, cart, settlement and the orders that come of it. */
export const feast = {
  categoryList: post<PlaceAsk, Category[]>('/feast/categoryList/v2', []),
  productList: post<ProductsAsk, {pageList: PageOf<FeastProduct>}>('/feast/productList/v2', {
    pageList: {list: []},
  }),
  productDetail: post<PlaceAsk & {feastProductId: Id}, {product: FeastProductDetail}>(
    '/feast/productDetail',
  ),
  feastBatch: post<PlaceAsk, FeastBatch>('/feast/feastBatch/v2'),

  addFeastCart: post<CartAsk>('/feast/addFeastCart'),
  getFeastCartList: post<PlaceAsk, {cartList: FeastCartItem[]}>('/feast/getFeastCartList/v2', {
    cartList: [],
  }),
  sumFeastCart: post<PlaceAsk, FeastCartSum>('/feast/sumFeastCart/v2'),
  modifyFeastCart: post<{cartId: Id; count: number}>('/feast/modifyFeastCart'),
  modifyFeastCartRemark: post<{cartId: Id; remark: string}>('/feast/modifyFeastCartRemark'),
  delFeastCart: post<{feastCartIdList: Id[]}>('/feast/delFeastCart'),

  feastSettlement: post<PlaceAsk & {feastCartIdList: Id[]}, FeastSettlement>(
    '/feast/feastSettlement/v2',
    {cartList: []},
  ),
  getCookerInfo: post<{cellphone: string}, FoundCook>('/feast/getCookerInfo'),
  createReserveOrder: post<ReserveOrderAsk, {orderId: Id}>('/feast/createReserveOrder'),

  reserveOrderList: post<PageAsk, PageOf<ListedReserveOrder>>('/feast/reserveOrderList', {
    list: [],
  }),
  reserveOrderDetail: post<{orderId: Id}, FeastReserveOrder>('/feastReserveOrder/getDetail', {
    items: [],
  }),
  /** Status 0 asks for all of them. */
  orderList: post<OrdersAsk, PageOf<FeastOrder>>('/feast/orderList', {list: [feastOrderLists]}),
  cookerOrderList: post<OrdersAsk, PageOf<FeastOrder>>('/feast/cookerOrderList', {
    list: [feastOrderLists],
  }),
  orderDetail: post<{orderId: Id}, FeastOrder>('/feast/orderDetail', feastOrderLists),
  cancelOrder: post<{orderId: Id}>('/feast/cancelOrder'),
}
