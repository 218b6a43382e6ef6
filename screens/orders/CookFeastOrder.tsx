import {cookFeastOrder} from '@/models/servedFeastOrders'
import type {ScreenProps} from '../routes'
import {ServedOrders} from './ServedOrders'

/** The feast orders that the cook serves. */
export default function CookFeastOrder({navigation}: ScreenProps<'CookFeastOrder'>) {
  return (
    <ServedOrders
      title="宴席订单"
      model={cookFeastOrder}
      onOpen={id => navigation.navigate('CookFeastOrderDetail', {id})}
    />
  )
}
