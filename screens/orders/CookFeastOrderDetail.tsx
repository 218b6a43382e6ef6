import {cookFeastOrder} from '@/models/servedFeastOrders'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {ServedOrder} from './ServedOrder'

/** One feast order that the cook serves. */
export default function CookFeastOrderDetail({
  navigation,
  route,
}: ScreenProps<'CookFeastOrderDetail'>) {
  return (
    <ServedOrder
      title="厨师宴席订单详情"
      model={cookFeastOrder}
      id={route.params.id}
      onSubOrder={id => navigation.navigate('CookFeastOrderLogDetail', {id})}
      onPicture={viewPicture(navigation)}
    />
  )
}
