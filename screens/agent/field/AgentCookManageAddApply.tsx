import {cookManage} from '@/api/cookManage'
import {Screen} from '@/components/Screen'
import {CookApplicationForm} from '@/parts/people/CookApplicationForm'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'

/** Registers a cook whose number the caller knows. */
export default function AgentCookManageAddApply({
  navigation,
  route,
}: ScreenProps<'AgentCookManageAddApply'>) {
  const {cookerCellphone, callback} = route.params
  return (
    <Screen title="厨师申请">
      <CookApplicationForm
        cellphone={cookerCellphone}
        send={cookManage.addCookApply}
        onDone={application => {
          callback?.(application)
          navigation.goBack()
        }}
        onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
        onPicture={viewPicture(navigation)}
      />
    </Screen>
  )
}
