import type {ScreenProps} from '../../routes'
import {ReceivedNotice} from './ReceivedNotice'

export default function CookFeastNoticeDetail({route}: ScreenProps<'cookFeastNoticeDetail'>) {
  return <ReceivedNotice route={route} role="cook" />
}
