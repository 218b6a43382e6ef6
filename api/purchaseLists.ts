import type {Id} from './common'
import type {FeastCartSum} from './feast'
import {type Operation, post, postJson} from './operation'

/** Goods that a store or a cook gathers for a family's banquet. */
export interface PurchaseLine {
  /** Requests send it as `cartId`. */
  id: Id
  name: string
  imgUrl: string
  specification: string
  count: number
  unitName: string
  /** What the family pays for one unit. */
  price: number
  remark: string | null
}

export interface MerchantLine extends PurchaseLine {
  /** What the store pays for one unit. */
  merchantPrice: number
  /** On the whole line. */
  merchantProfit: number
}

export interface CookLine extends PurchaseLine {
  /** On the whole line. */
  cookProfit: number
}

export interface ListSum extends FeastCartSum {
  totalProfitAmount: number
}

/** What turns gathered goods into a reserve order. */
export interface SettleAsk {
  /** The host's account. */
  userId: Id | null
  custUserAddrId: Id | null
  cookerId: Id | null
  cookCellphone: string
  remark: string
  tentCount: number
  fridgeCount: number
  arrivalTime: string
  originalImg: string[]
}

/** Every line of the list. */
type ListSettleAsk = SettleAsk & {feastCartIdList: Id[]}

const listOf = <Line extends PurchaseLine, Ask extends ListSettleAsk>(role: string) => ({
  getFeastCartList: post<void, {cartList: (PurchaseLine | null)[]}>(
    `/${role}/feastCart/getFeastCartList`,
    {cartList: []},
  ) as Operation<void, {cartList: (Line | null)[]}>,
  sumFeastCart: post<void, ListSum>(`/${role}/feastCart/sumFeastCart`),
  addFeastCart: post<{count: number; feastProductId: Id; feastProductUnitId: Id}>(
    `/${role}/feastCart/addFeastCart`,
  ),
  modifyFeastCart: post<{cartId: Id; count: number}>(`/${role}/feastCart/modifyFeastCart`),
  modifyFeastCartRemark: post<{cartId: Id; remark: string}>(
    `/${role}/feastCart/modifyFeastCartRemark`,
  ),
  /** One line: its id goes out as a plain value. */
  delFeastCart: post<{feastCartIdList: Id}>(`/${role}/feastCart/delFeastCart`),
  createReserveOrder: postJson<Ask>(`/${role}/feastCart/createReserveOrder`),
})

/** With `useMerchantAddr` the goods go to the store itself. */
type MerchantSettleAsk = ListSettleAsk & {useMerchantAddr: boolean}

/** The goods themselves are picked by `assortment`. */
export const purchaseLists = {
  merchant: {
    ...listOf<MerchantLine, MerchantSettleAsk>('merchant'),
    /** For platinum stores, which order for themselves. */
    createReserveOrderV2: postJson<MerchantSettleAsk>('/merchant/feastCart/createReserveOrder/v2'),
  },
  cook: listOf<CookLine, ListSettleAsk>('cook'),
}
