import type {ComponentType} from 'react'
import type {Id} from '@/api/common'
import type {FeastReserveOrder, ListedReserveOrder, reserveOrders} from '@/api/reserveOrders'
import type {Choice} from '@/components/choice'
import {ReserveStatus} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {ScreenProps} from '../routes'

type Fields = Partial<FeastReserveOrder>

/** An order as its editor shows it. A new one holds only what has been filled in. */
export type Draft = Fields & Pick<FeastReserveOrder, 'id' | 'orderStatus' | 'items'>

export type EditorProps = ScreenProps<
  'feastReserveOrderDetail' | 'MerchantFeastServeOrderDetail' | 'CookFeastServeOrderDetail'
>

/** What a block of the editor gets. */
export interface BlockProps extends Pick<EditorProps, 'navigation'> {
  role: EditorRole
  order: Draft
  /** Changes the order on the screen; missing while it can only be read. */
  change?: (fields: Fields) => void
  /** Asks for somebody's number and puts who answers to it into the order. */
  askPhone: (person: '主家' | '厨师') => void
}

/** What tells the editors of agents, stores and chefs apart. */
export interface EditorRole {
  titles: {add: string; edit: string}
  requests: Omit<typeof reserveOrders.cook, 'getMyPage' | 'save' | 'submit'>
  list: (ask: PageAsk) => Promise<PageOf<ListedReserveOrder>>
  save: (order: Draft) => Promise<{orderId: Id}>
  isReadOnly: (order: Draft) => boolean
  /** Approves and rejects orders, for those who do. */
  audit?: typeof reserveOrders.agent.audit
  /** Orders can be deleted also while they can only be read. */
  canDeleteAll?: boolean

  /** What stands between the host and the remark, from above. */
  blocks: ComponentType<BlockProps>[]
  orderTypes?: Choice<number>[]
  /** Where gifts are picked, for those who give them. */
  giftsRoute?: 'feastReserveOrderAddProduct'
  /** Remarks are written on a page of their own instead of in a dialog. */
  hasRemarkPage?: boolean
  /** Says which way a line's lock was turned, instead of only that something changed. */
  namesLocks?: boolean
  /** Tells how an order gets approved also where nothing can be done for it. */
  alwaysShowsFlow?: boolean
  noPhone?: string
  noAddress?: string
  /** Why an order can only be read: over it, or where the button to save it would stand. */
  notice?: string
  footnote?: string
  submitQuestion: string
  submitted: string

  goodsRoute:
    | 'feastReserveOrderAddProduct'
    | 'MerchantFeastServeOrderDetailProdList'
    | 'CookFeastServeOrderDetailProdList'
  /** Where the user follows what an approved order has become, if he does. */
  feastOrderRoute?: (order: Draft) => 'AgentFeastOrderDetail' | 'CookFeastOrderDetail' | undefined
}

export const isUnsubmitted = ({orderStatus}: Draft) =>
  orderStatus === ReserveStatus.draft || orderStatus === ReserveStatus.rejected

/**
 * Stores and chefs change only what they have opened themselves, until it is submitted. That is also
 * what has no source: it has been opened in this editor, and not been read from the server since.
 */
export const isReadOnlyBut =
  (source: number) =>
  ({orderSource = source, ...order}: Draft): boolean =>
    orderSource !== source || !isUnsubmitted(order)
