import {CookerApplyStatus} from '@/api/cooker'
import {Screen} from '@/components/Screen'
import {chef} from '@/models/chef'
import {restoreLogin} from '@/models/restoreLogin'
import {run} from '@/models/run'
import {user} from '@/models/user'
import {CookApplicationForm} from '@/parts/people/CookApplicationForm'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

/** Lets the user apply as a chef or a member. */
export default function ChefApply({navigation, route}: ScreenProps<'ChefApply'>) {
  const {type} = route.params
  return (
    <Screen title={type === 1 ? '厨师申请' : '会员申请'}>
      <CookApplicationForm
        applyType={type}
        send={run(chef).applyChef}
        onDone={() => {
          const cookerApplyStatus = CookerApplyStatus.inAudit
          run(user).saveUserInfo({cookerApplyStatus})
          navigation.replace('ApplyInfo')
          void restoreLogin()
        }}
        // The account says whether somebody has applied.
        onLost={restoreLogin}
        onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
        onPicture={viewPicture(navigation)}
      />
    </Screen>
  )
}
