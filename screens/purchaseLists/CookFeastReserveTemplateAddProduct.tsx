import {reserveTemplates} from '@/api/reserveTemplates'
import {template} from '@/parts/goods/baskets'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {CookPicker, useSums} from './CookPicker'

/** Fills one of a cook's templates. Its editor reads it again along with the sums. */
export default function CookFeastReserveTemplateAddProduct({
  navigation,
  route,
}: ScreenProps<'CookFeastReserveTemplateAddProduct'>) {
  const {templateId, callback} = route.params
  const sums = useSums(() => {
    callback?.()
    return reserveTemplates.sumReserveTemplate({templateId})
  })
  return (
    <CookPicker
      sums={sums}
      basket={template(templateId)}
      onPicture={viewPicture(navigation)}
      onList={() => navigation.goBack()}
    />
  )
}
