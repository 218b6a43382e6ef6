import type {ReactNode} from 'react'
import {Image, StyleSheet} from 'react-native'
import type {ListedReserveOrder} from '@/api/reserveOrders'
import {BarButton} from '@/components/BarButton'
import {type Fact, FactRow} from '@/components/Facts'
import {px2dp} from '@/components/metrics'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import type {Paged} from '@/components/usePaged'
import {auditStamps} from '@/parts/status/auditStamps'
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
  const callback = () => void orders.refresh()
  return (
    <Screen
      title={title}
      rightView={add && <BarButton {...add} onPress={() => onOpen({type: 'add', callback})} />}
    >
      {children}
      <PagedList
        list={orders}
        row={order => (
          <FactRow
            facts={factsOf(order)}
            onPress={() => onOpen({type: 'edit', id: order.id, callback})}
          >
            <Image source={auditStamps[order.orderStatus]} style={styles.stamp} />
          </FactRow>
        )}
      />
    </Screen>
  )
}

const side = px2dp(60)

const styles = StyleSheet.create({
  stamp: {width: side, height: side},
})
