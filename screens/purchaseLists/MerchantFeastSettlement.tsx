import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {purchaseLists} from '@/api/purchaseLists'
import {reserveOrders} from '@/api/reserveOrders'
import {Card} from '@/components/Card'
import {CheckBox} from '@/components/CheckBox'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {gap} from '@/components/theme'
import {useOpening} from '@/components/useOpening'
import {addDays} from '@/core/dates'
import {emit} from '@/core/events'
import {useOwnStore} from '@/parts/people/useOwnStore'
import {viewPicture} from '@/parts/photos/viewPicture'
import {CookCard} from '@/parts/reserve/CookCard'
import {ArrivalSetting} from '@/parts/reserve/HostSettings'
import type {ScreenProps} from '../routes'
import {loadStoreList} from './gathered'
import {HostForm} from './HostForm'
import {Notes} from './Notes'
import {SettlementForm} from './SettlementForm'
import {useSettlement} from './useSettlement'

const {createReserveOrder, createReserveOrderV2} = purchaseLists.merchant

/** Orders all that is on a store's purchase list, for a host or for the store itself. */
export default function MerchantFeastSettlement({
  navigation,
}: ScreenProps<'MerchantFeastSettlement'>) {
  const {store, isPlatinum} = useOwnStore()
  const [useMerchantAddr, setUseMerchantAddr] = useState(true)
  const [tomorrow] = useState(() => addDays(new Date(), 1))
  const settlement = useSettlement({
    load: () => loadStoreList(isPlatinum),
    requests: reserveOrders.merchant,
    needed: useMerchantAddr ? ['arrivalTime'] : ['userId', 'addr', 'arrivalTime'],
    send: (ask, feastCartIdList) =>
      (isPlatinum ? createReserveOrderV2 : createReserveOrder)({
        ...ask,
        feastCartIdList,
        useMerchantAddr,
      }),
    onDone() {
      // Also when the list was opened from the workbench, it doesn't stay behind.
      navigation.pop(2)
      navigation.navigate('MerchantFeastProductList')
      emit('ChangeMcFeastCart')
    },
  })
  const {head, change, askPhone} = settlement
  const {cookerCellphone} = head
  const findStore = () => settlement.fillIn(store?.username ?? '', '主家')
  useOpening(() => isPlatinum && findStore())
  const showPicture = viewPicture(navigation)

  const choosePlace = (isOwn: boolean) => {
    setUseMerchantAddr(isOwn)
    // A platinum store can't name a host, not even after its own look-up was lost.
    if (isPlatinum && head.userId === null) findStore()
  }
  const apply = () =>
    navigation.navigate('MerchantFeastServeOrderAddCookApply', {
      cookerCellphone,
      callback: cookerApply => change({cookInfo: null, cookerApply, cookerId: cookerApply.userId}),
    })
  return (
    <SettlementForm settlement={settlement} isPlatinum={isPlatinum}>
      <Card style={styles.option}>
        <CheckBox checked={useMerchantAddr} onChange={choosePlace}>
          使用商户端地址作为收货地址
        </CheckBox>
      </Card>
      {useMerchantAddr ? (
        <InfoCard>
          <InfoRow label="收货地址：">{store?.address}</InfoRow>
          <InfoRow label="收货电话：">{store?.username}</InfoRow>
          <ArrivalSetting
            arrivalTime={head.arrivalTime}
            min={tomorrow}
            onPick={arrivalTime => change({arrivalTime})}
          />
          <Notes navigation={navigation} settlement={settlement} hasPhotos={!isPlatinum} />
        </InfoCard>
      ) : (
        <HostForm
          navigation={navigation}
          settlement={settlement}
          firstDay={tomorrow}
          isOwn={isPlatinum}
        />
      )}
      {!useMerchantAddr && !isPlatinum && (
        <CookCard
          order={head}
          hint="请先设置手机号码"
          onAsk={() => askPhone('厨师')}
          onApply={apply}
          onPicture={showPicture}
        />
      )}
    </SettlementForm>
  )
}

const styles = StyleSheet.create({
  option: {padding: gap.m},
})
