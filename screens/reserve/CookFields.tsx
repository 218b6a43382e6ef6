import {viewPicture} from '@/parts/photos/viewPicture'
import {CookCard} from '@/parts/reserve/CookCard'
import type {BlockProps} from './editorRole'

interface CookFieldsProps extends BlockProps {
  /** Where somebody is registered who is no chef yet. */
  applicationRoute: 'feastReserveOrderAddCookApply' | 'MerchantFeastServeOrderAddCookApply'
}

/** Who cooks at the banquet, as far as the user may change it. */
export function CookFields(props: CookFieldsProps) {
  const {navigation, order, change, askPhone, applicationRoute} = props
  const {cookerCellphone} = order
  const apply = () =>
    navigation.navigate(applicationRoute, {
      cookerCellphone: cookerCellphone ?? undefined,
      callback: cookerApply =>
        change?.({cookInfo: null, cookerApply, cookerId: cookerApply.userId}),
    })
  return (
    <CookCard
      order={order}
      hint={change && cookerCellphone === null ? '请先设置手机号码' : undefined}
      onAsk={change && (() => askPhone('厨师'))}
      onApply={change && apply}
      onPicture={viewPicture(navigation)}
    />
  )
}
