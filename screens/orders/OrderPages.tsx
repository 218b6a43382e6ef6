import type {ReactElement} from 'react'
import type {FeastOrder} from '@/api/feastOrders'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import {useFiltered} from '@/components/useFiltered'
import {OrderStatus} from '@/core/codes'
import type {Envelope, Page, PageAsk} from '@/core/reply'
import {dispatch} from '@/models/store'

const tabs = [
  {label: '全部', value: 0},
  {label: '待支付', value: OrderStatus.unpaid},
  {label: '待收货', value: OrderStatus.shipped},
  {label: '已完成', value: OrderStatus.signed},
  {label: '已取消', value: OrderStatus.cancelled},
]

interface OrderPagesProps {
  title: string
  /** The tab to open on. */
  status?: number
  load: (ask: PageAsk & {orderStatus: number}) => Promise<Envelope<Page<FeastOrder>>>
  row: (order: FeastOrder) => ReactElement
}

/** The feast orders of the user, by status. */
export function OrderPages({title, status = 0, load, row}: OrderPagesProps) {
  const orders = useFiltered(
    load,
    {orderStatus: status},
    {
      pageSize: 8,
      refused: false,
      keep: rows => dispatch({type: 'banquetOrderList/save', payload: {banquetOrderList: rows}}),
    },
  )
  return (
    <Screen title={title}>
      <Tabs
        options={tabs}
        value={orders.filter.orderStatus}
        onPress={orderStatus => orders.search({orderStatus})}
      />
      <PagedList list={orders} row={row} empty="暂无相关订单" />
    </Screen>
  )
}
