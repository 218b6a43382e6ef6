import {type ReactElement, useState} from 'react'
import type {DaysAsk} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {DateRange} from '@/components/DateRange'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {PageOf} from '@/core/reply'
import {withFields} from '@/core/rows'

interface OrdersByDateProps<Order> {
  title: string
  load: (ask: DaysAsk) => Promise<PageOf<Order>>
  /** Draws a `FactRow`. `change` lays fields over the order that it shows. */
  row: (order: Order, change: (fields: Partial<Order>) => void) => ReactElement
}

/** The feast orders of those who serve them, by the days on which they were opened. */
export function OrdersByDate<Order extends Pick<FeastOrder, 'id'> = FeastOrder>({
  title,
  load,
  row,
}: OrdersByDateProps<Order>) {
  const [days, setDays] = useState({from: '', to: ''})
  const orders = usePaged(load, {startDate: days.from, endDate: days.to}, {refused: false})
  return (
    <Screen title={title}>
      <DateRange label="下单时间：" value={days} onChange={setDays} />
      <PagedList
        list={orders}
        row={order =>
          row(order, fields => orders.change(rows => withFields(rows, order.id, fields)))
        }
      />
    </Screen>
  )
}
