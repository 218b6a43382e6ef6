import {dispatch} from '@/models/store'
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
      load={() => dispatch({type: 'cookFeastOrder/logDetail', payload})}
      onPicture={viewPicture(navigation)}
    />
  )
}
