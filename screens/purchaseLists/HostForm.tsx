import {InfoCard} from '@/components/InfoCard'
import {toast} from '@/core/dialogs'
import {AddressSetting, ArrivalSetting, HiredSetting} from '@/parts/reserve/HostSettings'
import {PhoneSetting} from '@/parts/reserve/PhoneSetting'
import {Notes} from './Notes'
import type {Settlement, SettlementNavigation} from './useSettlement'

interface HostFormProps {
  navigation: SettlementNavigation
  settlement: Settlement
  firstDay?: Date
  /** The user is the host: the goods come alone, and to one of his own addresses. */
  isOwn?: boolean
}

/** Who gets the goods, where and when. */
export function HostForm({navigation, settlement, firstDay, isOwn}: HostFormProps) {
  const {head, change, askPhone} = settlement
  const {userId, cellphone, userAddr, arrivalTime, tentCount, fridgeCount} = head
  const pickAddress = () => {
    if (userId === null && !isOwn) return toast.fail('请先设置用户手机号码')
    navigation.navigate('feastReserveOrderAddr', {
      userId,
      cellphone,
      saveAddr: address => change({addr: address.id, userAddr: address}),
    })
  }
  return (
    <InfoCard title="消费者信息">
      {!isOwn && (
        <PhoneSetting
          cellphone={cellphone}
          isKnown={userId !== null}
          hint="请先设置手机号码"
          onAsk={() => askPhone('主家')}
        />
      )}
      <ArrivalSetting
        arrivalTime={arrivalTime}
        min={firstDay}
        onPick={day => change({arrivalTime: day})}
      />
      <AddressSetting address={userAddr} onAsk={pickAddress} />
      {!isOwn && (
        <>
          <HiredSetting
            label="帐篷数："
            count={tentCount}
            onChange={count => change({tentCount: count})}
          />
          <HiredSetting
            label="冰箱数："
            count={fridgeCount}
            onChange={count => change({fridgeCount: count})}
          />
        </>
      )}
      <Notes navigation={navigation} settlement={settlement} hasPhotos={!isOwn} />
    </InfoCard>
  )
}
