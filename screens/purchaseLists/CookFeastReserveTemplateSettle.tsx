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
      // Nothing here tells whether the order has been made; a second one would bring it all twice.
      lost="网络异常，订单可能已经提交，请先在宴席开单中查看"
      onDone={() => {
        navigation.navigate('WorkbenchTab')
        navigation.navigate('CookFeastServeOrder')
      }}
    />
  )
}
