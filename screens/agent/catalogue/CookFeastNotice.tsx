import type {ScreenProps} from '../../routes'
import {ReceivedNotices} from './ReceivedNotices'

export default function CookFeastNotice({navigation}: ScreenProps<'cookFeastNotice'>) {
  return <ReceivedNotices navigation={navigation} role="cook" />
}
