import type {ReactElement} from 'react'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import type {Filtered} from '@/components/useFiltered'
import type {Texts} from '@/core/codes'

interface OrderPagesProps<Order> {
  title: string
  /** The statuses that have a tab, with its name. */
  tabs: Texts
  /** From `useOrderPages`. */
  orders: Filtered<{orderStatus: number}, Order>
  row: (order: Order) => ReactElement
}

/** The orders of the user, by status. */
export const OrderPages = <Order,>({title, tabs, orders, row}: OrderPagesProps<Order>) => (
  <Screen title={title}>
    <Tabs
      options={[
        {label: '全部', value: 0},
        ...Object.entries(tabs).map(([status, name]) => ({label: name!, value: Number(status)})),
      ]}
      value={orders.filter.orderStatus}
      onPress={orderStatus => orders.search({orderStatus})}
    />
    <PagedList list={orders} row={row} empty="暂无相关订单" />
  </Screen>
)
