import type {Id} from './common'
import type {FeastCartSum} from './feast'
import {post, postJson} from './operation'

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

interface MerchantLine extends PurchaseLine {
  /** What the store pays for one unit. */
  merchantPrice: number
  /** On the whole line. */
  merchantProfit: number
}

interface CookLine extends PurchaseLine {
  /** On the whole line. */
  cookProfit: number
}

interface ListSum extends FeastCartSum {
  totalProfitAmount: number
}

/** Turns the whole list into a reserve order. */
interface SettleAsk {
  /** The host's account. */
  userId: Id | null
  custUserAddrId: Id | null
  feastCartIdList: Id[]
  cookerId: Id | null
  cookCellphone: string
  remark: string
  tentCount: number
  fridgeCount: number
  arrivalTime: string
  originalImg: string[]
}

const listOf = <Line, Ask extends SettleAsk>(role: string) => ({
  getFeastCartList: post<void, {cartList: (Line | null)[]}>(`/${role}/feastCart/getFeastCartList`),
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
type MerchantSettleAsk = SettleAsk & {useMerchantAddr: boolean}

/** The goods themselves are picked by `orderGoods`. */
export const purchaseList = {
  merchant: {
    ...listOf<MerchantLine, MerchantSettleAsk>('merchant'),
    /** For platinum stores, which order for themselves. */
    createReserveOrderV2: postJson<MerchantSettleAsk>('/merchant/feastCart/createReserveOrder/v2'),
  },
  cook: listOf<CookLine, SettleAsk>('cook'),
}
