import {reserveTemplates} from '@/api/reserveTemplates'
import type {ScreenProps} from '../routes'
import {CookSettlement} from './CookSettlement'
import {loadTemplate, showItem} from './gathered'

/** Orders what a template holds. It stays as it is, ready for the next host. */
export default function CookFeastReserveTemplateSettle({
  navigation,
  route,
}: ScreenProps<'CookFeastReserveTemplateSettle'>) {
  const {id: templateId} = route.params
  return (
    <CookSettlement
      navigation={navigation}
      load={async () => {
        const {template, sum} = await loadTemplate(templateId)
        return {lines: template.templateItems.map(showItem), sum}
      }}
      send={ask => reserveTemplates.createReserveOrder({templateId, ...ask})}
      onDone={() => {
        navigation.navigate('WorkbenchTab')
        navigation.navigate('CookFeastServeOrder')
      }}
    />
  )
}
