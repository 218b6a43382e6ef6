import type {ScreenProps} from '../../routes'
import {ReceivedNotice} from './ReceivedNotice'

export default function MerchantFeastNoticeDetail({
  route,
}: ScreenProps<'merchantFeastNoticeDetail'>) {
  return <ReceivedNotice route={route} role="merchant" />
}
