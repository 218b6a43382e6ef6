import {feastOrders} from '@/api/feastOrders'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {SubOrderPage} from './SubOrderPage'

/** One sub-order of the customer's feast order. */
export default function BanquetOrderDetailLogDetail({
  navigation,
  route,
}: ScreenProps<'BanquetOrderDetailLogDetail'>) {
  return (
    <SubOrderPage
      isFamily
      load={() => feastOrders.cust.logDetail({feastOrderLogId: route.params.id})}
      onPicture={viewPicture(navigation)}
    />
  )
}
