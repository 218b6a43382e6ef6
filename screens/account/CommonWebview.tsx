import {Screen} from '@/components/Screen'
import {WebPage} from '@/components/WebPage'
import type {ScreenProps} from '../routes'

/** Any web page under the title that its caller gives it. */
export default function CommonWebview({route}: ScreenProps<'CommonWebview'>) {
  const {title, url} = route.params
  return <Screen title={title}>{url && <WebPage source={{uri: url}} />}</Screen>
}
