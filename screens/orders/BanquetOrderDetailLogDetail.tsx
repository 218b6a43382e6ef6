import {feastOrders} from '@/api/feastOrders'
import type {ScreenProps} from '../routes'
import {SubOrderPage} from './SubOrderPage'

/** One sub-order of the customer's feast order. */
export default function Detail({navigation, route}: ScreenProps<'BanquetOrderDetailLogDetail'>) {
  return (
    <SubOrderPage
      isFamily
      load={() => feastOrders.cust.logDetail({feastOrderLogId: route.params.id})}
      onPicture={url => navigation.navigate('ImageViewer', {images: [{url}], index: 0})}
    />
  )
}
