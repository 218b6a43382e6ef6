import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {CookRows} from '@/parts/people/CookRows'
import type {BlockProps} from './editorRole'
import {PhoneSetting} from './PhoneSetting'
import {usePictureViewer} from './usePictureViewer'

interface CookFieldsProps extends BlockProps {
  /** Where somebody is registered who is no chef yet. */
  applicationRoute: 'feastReserveOrderAddCookApply' | 'MerchantFeastServeOrderAddCookApply'
}

/** Who cooks at the banquet. */
export function CookFields(props: CookFieldsProps) {
  const {navigation, order, change, askPhone, applicationRoute} = props
  const {cookerId, cookerCellphone} = order
  const showPicture = usePictureViewer(navigation)
  const apply = () =>
    navigation.navigate(applicationRoute, {
      cookerCellphone: cookerCellphone ?? undefined,
      callback: cookerApply =>
        change?.({cookInfo: null, cookerApply, cookerId: cookerApply.userId}),
    })
  return (
    <InfoCard
      title="厨师信息"
      side={
        change && cookerCellphone && !cookerId ? (
          <OutlineButton text="申请厨师" tint={color.brand} onPress={apply} />
        ) : null
      }
    >
      <PhoneSetting
        cellphone={cookerCellphone}
        isKnown={Boolean(cookerId)}
        hint={change && cookerCellphone === null ? '请先设置手机号码' : undefined}
        onAsk={change && (() => askPhone('厨师'))}
      />
      <CookRows order={order} onPicture={showPicture} />
    </InfoCard>
  )
}
