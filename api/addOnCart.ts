import type {Id} from './common'
import {post} from './operation'

/** A line of the goods gathered to be added to a feast order. */
export interface FeastOrderAddCartItem {
  /** Requests send it as `cartId`. */
  id: Id
  productName: string
  prodImgUrl: string
  specification: string
  price: number
  count: number
  productUnitName: string
  /** 20: a gift. */
  salesType: number
  remark: string | null
}

interface AddAsk {
  feastOrderId: Id
  feastProductId: Id
  feastProductUnitId: Id
  count: number
}

const adding = (role: string) => ({
  addItem: post<AddAsk>(`/${role}/feastOrderAddcar/addItem`),
})

/** Each role has a cart of its own for each order. */
const cartOf = (role: string) => ({
  ...adding(role),
  getFeastOrderAddCartList: post<{feastOrderId: Id}, FeastOrderAddCartItem[]>(
    `/${role}/feastOrderAddcar/getFeastOrderAddCartList`,
    [],
  ),
  updateItemCount: post<{cartId: Id; count: number}>(`/${role}/feastOrderAddcar/updateItemCount`),
  updateItemRemark: post<{cartId: Id; remark: string}>(
    `/${role}/feastOrderAddcar/updateItemRemark`,
  ),
  delItem: post<{cartId: Id}>(`/${role}/feastOrderAddcar/delItem`),
  del: post<{feastOrderId: Id}>(`/${role}/feastOrderAddcar/del`),
  submit: post<{feastOrderId: Id}>(`/${role}/feastOrderAddcar/submit`),
})

export const addOnCart = {
  cust: cartOf('cust'),
  agent: {
    ...cartOf('agent'),
    addBonusItem: post<AddAsk>('/agent/feastOrderAddcar/addBonusItem'),
  },
  merchant: adding('merchant'),
  cook: adding('cook'),
}
