import {reserveOrders} from '@/api/reserveOrders'
import {usePaged} from '@/components/usePaged'
import type {ScreenProps} from '../routes'
import {ReserveOrders} from './ReserveOrders'
import {servedFacts} from './servedFacts'

/** The orders that a chef has opened for hosts or cooks for. */
export default function CookFeastServeOrder({navigation}: ScreenProps<'CookFeastServeOrder'>) {
  const orders = usePaged(reserveOrders.cook.getMyPage, {}, {refused: false})
  return (
    <ReserveOrders
      title="厨师宴席开单"
      orders={orders}
      factsOf={order => servedFacts(order)}
      add={{text: '开单'}}
      onOpen={params => navigation.navigate('CookFeastServeOrderDetail', params)}
    />
  )
}
