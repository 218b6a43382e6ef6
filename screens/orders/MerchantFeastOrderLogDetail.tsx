import {run} from '@/models/run'
import {merchantFeastOrder} from '@/models/servedFeastOrders'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {SubOrderPage} from './SubOrderPage'

/** One sub-order of a feast order that the store serves. */
export default function MerchantFeastOrderLogDetail({
  navigation,
  route,
}: ScreenProps<'MerchantFeastOrderLogDetail'>) {
  const payload = {feastOrderLogId: route.params.id}
  return (
    <SubOrderPage
      load={() => run(merchantFeastOrder).logDetail(payload)}
      onPicture={viewPicture(navigation)}
    />
  )
}
