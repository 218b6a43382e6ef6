import {reserveOrders} from '@/api/reserveOrders'
import {useOpening} from '@/components/useOpening'
import {useModel} from '@/models/store'
import {viewPicture} from '@/parts/photos/viewPicture'
import {CookCard} from '@/parts/reserve/CookCard'
import {HostForm} from './HostForm'
import {SettlementForm} from './SettlementForm'
import {type SettlementNavigation, type SettlementOptions, useSettlement} from './useSettlement'

interface CookSettlementProps extends Pick<SettlementOptions, 'load' | 'send' | 'onDone'> {
  navigation: SettlementNavigation
}

const firstDay = new Date(2020, 0, 1)
const unknown = {realName: '', address: '', profileImgUrl: null}

/** A cook orders what he has gathered for a host. He cooks himself. */
export function CookSettlement({navigation, ...options}: CookSettlementProps) {
  const settlement = useSettlement({
    ...options,
    requests: reserveOrders.cook,
    needed: ['userId', 'arrivalTime', 'addr'],
  })
  const username = useModel('user', ({custUser}) => custUser.username ?? '')
  useOpening(() => settlement.fillIn(username, '厨师'))
  const {cookerId, cookerCellphone, cookInfo} = settlement.head
  return (
    <SettlementForm
      settlement={settlement}
      profitText={profit => `利润小计：￥ ${profit.toFixed(2)}`}
    >
      <HostForm navigation={navigation} settlement={settlement} firstDay={firstDay} />
      <CookCard
        order={{cookerId, cookerCellphone, cookInfo: cookInfo ?? unknown}}
        hint="请先设置手机号码"
        onPicture={viewPicture(navigation)}
      />
    </SettlementForm>
  )
}
