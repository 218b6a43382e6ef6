import {purchaseLists} from '@/api/purchaseLists'
import {emit} from '@/core/events'
import type {ScreenProps} from '../routes'
import {CookSettlement} from './CookSettlement'
import {loadCookList} from './gathered'

/** Orders all that is on a cook's purchase list. */
export default function CookFeastCartSettleOrder({
  navigation,
}: ScreenProps<'CookFeastCartSettleOrder'>) {
  return (
    <CookSettlement
      navigation={navigation}
      load={loadCookList}
      send={(ask, feastCartIdList) =>
        purchaseLists.cook.createReserveOrder({...ask, feastCartIdList})
      }
      onDone={() => {
        navigation.navigate('WorkbenchTab')
        // If the user has left early, the list is in front and has to load again.
        emit('cook_feast_cart_modify_event')
      }}
    />
  )
}
