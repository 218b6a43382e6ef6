import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {SubOrderPage} from './SubOrderPage'

/** One sub-order of a feast order that the cook serves. */
export default function Detail({navigation, route}: ScreenProps<'CookFeastOrderLogDetail'>) {
  const payload = {feastOrderLogId: route.params.id}
  return (
    <SubOrderPage
      load={() => dispatch({type: 'cookFeastOrder/logDetail', payload})}
      onPicture={url => navigation.navigate('ImageViewer', {images: [{url}], index: 0})}
    />
  )
}
