import type {ReactNode} from 'react'
import type {ListedReserveOrder} from '@/api/reserveOrders'
import {BarButton} from '@/components/BarButton'
import {type Fact, FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import type {Paged} from '@/components/usePaged'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ReserveOrderParams} from '../routes'

interface ReserveOrdersProps {
  title: string
  orders: Paged<ListedReserveOrder>
  /** What a row says. */
  factsOf: (order: ListedReserveOrder) => Fact[]
  /** The button that opens a new order, for those who may. */
  add?: {text: string; icon?: 'ios-add'}
  /** Opens the editor. */
  onOpen: (params: ReserveOrderParams) => void
  /** Filters over the list. */
  children?: ReactNode
}

/** The orders that somebody has opened for hosts, or has to do with. */
export function ReserveOrders(props: ReserveOrdersProps) {
  const {title, orders, factsOf, add, onOpen, children} = props
  const begin = () => onOpen({type: 'add', callback: () => void orders.refresh()})
  return (
    <Screen title={title} rightView={add && <BarButton {...add} onPress={begin} />}>
      {children}
      <PagedList
        list={orders}
        row={order => (
          <FactRow
            facts={factsOf(order)}
            // Who has changed one finds his place in the list again.
            onPress={() =>
              onOpen({type: 'edit', id: order.id, callback: () => void orders.loadInPlace()})
            }
          >
            <StatusBadge of="reserve" status={order.orderStatus} />
          </FactRow>
        )}
      />
    </Screen>
  )
}
