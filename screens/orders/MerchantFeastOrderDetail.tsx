import {merchantFeastOrder} from '@/models/servedFeastOrders'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {ServedOrder} from './ServedOrder'

/** One feast order that the store serves. */
export default function MerchantFeastOrderDetail({
  navigation,
  route,
}: ScreenProps<'MerchantFeastOrderDetail'>) {
  return (
    <ServedOrder
      title="金牌店宴席订单详情"
      model={merchantFeastOrder}
      id={route.params.id}
      onSubOrder={id => navigation.navigate('MerchantFeastOrderLogDetail', {id})}
      onPicture={viewPicture(navigation)}
    />
  )
}
