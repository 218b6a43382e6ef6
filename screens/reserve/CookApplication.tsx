import type {reserveOrders} from '@/api/reserveOrders'
import {Screen} from '@/components/Screen'
import {CookApplicationForm} from '@/parts/people/CookApplicationForm'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

interface CookApplicationProps
  extends ScreenProps<'feastReserveOrderAddCookApply' | 'MerchantFeastServeOrderAddCookApply'> {
  /** The request of the user's role. */
  send: typeof reserveOrders.agent.addCookApply
  hasPhone?: boolean
}

/** Registers a chef and hands the application back to whatever order needs one. */
export function CookApplication({navigation, route, send, hasPhone}: CookApplicationProps) {
  const {cookerCellphone, callback} = route.params ?? {}
  return (
    <Screen title="厨师申请">
      <CookApplicationForm
        cellphone={cookerCellphone}
        hasPhone={hasPhone}
        send={send}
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
