import {reserveOrders} from '@/api/reserveOrders'
import {usePaged} from '@/components/usePaged'
import {useOwnStore} from '@/parts/people/useOwnStore'
import type {ScreenProps} from '../routes'
import {ReserveOrders} from './ReserveOrders'
import {servedFacts} from './servedFacts'

/** The orders that a store has opened for hosts or serves. A platinum store opens none here. */
export default function MerchantFeastServeOrder({
  navigation,
}: ScreenProps<'MerchantFeastServeOrder'>) {
  const orders = usePaged(reserveOrders.merchant.getMyPage, {}, {refused: false})
  const {isPlatinum} = useOwnStore()
  return (
    <ReserveOrders
      title="金牌店宴席开单"
      orders={orders}
      factsOf={order => servedFacts(order, '暂未设置')}
      add={isPlatinum ? undefined : {text: '开单'}}
      onOpen={params => navigation.navigate('MerchantFeastServeOrderDetail', params)}
    />
  )
}
