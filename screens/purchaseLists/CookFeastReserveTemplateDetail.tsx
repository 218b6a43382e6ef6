import type {ScreenProps} from '../routes'
import {EditedTemplate} from './EditedTemplate'
import {NewTemplate} from './NewTemplate'

/** Makes a cook's template, or changes one. */
export default function CookFeastReserveTemplateDetail(
  props: ScreenProps<'CookFeastReserveTemplateDetail'>,
) {
  return props.route.params.type === 'edit' ? (
    <EditedTemplate {...props} />
  ) : (
    <NewTemplate {...props} />
  )
}
