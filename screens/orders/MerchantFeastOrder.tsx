import {merchantFeastOrder} from '@/models/servedFeastOrders'
import type {ScreenProps} from '../routes'
import {ServedOrders} from './ServedOrders'

/** The feast orders that the store serves. */
export default function MerchantFeastOrder({navigation}: ScreenProps<'MerchantFeastOrder'>) {
  return (
    <ServedOrders
      title="金牌店宴席订单"
      model={merchantFeastOrder}
      onOpen={id => navigation.navigate('MerchantFeastOrderDetail', {id})}
    />
  )
}
