import {run} from '@/models/run'
import {cookFeastOrder} from '@/models/servedFeastOrders'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {SubOrderPage} from './SubOrderPage'

/** One sub-order of a feast order that the cook serves. */
export default function CookFeastOrderLogDetail({
  navigation,
  route,
}: ScreenProps<'CookFeastOrderLogDetail'>) {
  const payload = {feastOrderLogId: route.params.id}
  return (
    <SubOrderPage
      load={() => run(cookFeastOrder).logDetail(payload)}
      onPicture={viewPicture(navigation)}
    />
  )
}
