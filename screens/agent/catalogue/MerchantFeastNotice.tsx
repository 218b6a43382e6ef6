import type {ScreenProps} from '../../routes'
import {ReceivedNotices} from './ReceivedNotices'

export default function MerchantFeastNotice({navigation}: ScreenProps<'merchantFeastNotice'>) {
  return <ReceivedNotices navigation={navigation} role="merchant" />
}
