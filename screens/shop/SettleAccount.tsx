import {useState} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {DatePicker} from '@/components/DatePicker'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {remoteImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {addDays, dayText, parseDate} from '@/core/dates'
import {toast} from '@/core/dialogs'
import {banquetOrderList} from '@/models/banquetOrderList'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {settleAccount} from '@/models/settleAccount'
import {stateOf} from '@/models/store'
import {AddressChoice} from '@/parts/places/AddressChoice'
import {useDeliveryAddress} from '@/parts/places/useDeliveryAddress'
import {SettledCart} from '@/parts/shop/SettledCart'
import {useCheckout} from '@/parts/shop/useCheckout'
import {useSettled} from '@/parts/shop/useSettled'
import type {ScreenProps} from '../routes'
import {ChefDialog} from './ChefDialog'
import {ServicePoint} from './ServicePoint'
import {useChefCheck} from './useChefCheck'

/** Turns the ticked lines of the banquet cart into an order that waits for its audit. */
export default function SettleAccount({navigation}: ScreenProps<'SettleAccount'>) {
  const [address, pickAddress] = useDeliveryAddress()
  const [remark, setRemark] = useState('')
  const [arrivalTime, setArrivalTime] = useState('')
  const [firstDay] = useState(() => addDays(new Date(), 1))
  const {chef, ...chefCheck} = useChefCheck()

  const {data: settled, retry} = useSettled(loadSettlement, 'FeastCartChangeEvent')

  const order = useCheckout(run(settleAccount).createReserveOrder, {
    changes: ['FeastCartChangeEvent'],
    orders: run(banquetOrderList).reserveOrderList,
  })
  const submit = useAction(async () => {
    if (!address?.id) return toast.info('请选择收货地址', 2)
    if (!arrivalTime) return toast.fail('请设置到货时间！')
    const {hasGoldenMerchant, goldenMerchant} = stateOf('banquet')
    const id = await order({
      cookerId: chef?.id ?? '',
      cookCellphone: chefCheck.cellphone,
      custUserAddrId: address.id,
      feastCartIdList: stateOf('banquetCart').cartIds,
      ...servicePlace(),
      remark,
      merchantId: (hasGoldenMerchant && goldenMerchant.id) || '',
      arrivalTime,
    })
    toast.info('订单提交成功，请稍待审核', 2)
    navigation.replace('BanquetReserveOrderDetail', {id})
  })

  return (
    <Screen title="提交订单审核" retry={retry}>
      <KeyboardScroll>
        <AddressChoice
          address={address}
          onPress={() => navigation.navigate('SettlementAddr', {saveAddr: pickAddress})}
        />
        <View style={styles.band} />
        <InputField label="备注：" value={remark} onChangeText={setRemark} placeholder="订单备注" />
        <DatePicker
          value={parseDate(arrivalTime)}
          min={firstDay}
          onPick={day => setArrivalTime(dayText(day))}
          title="到货日期"
        >
          <Field label="到货日期：">
            <View style={styles.day}>
              <Text style={[styles.dayText, !arrivalTime && styles.hint]}>
                {arrivalTime || '选择宴席举办日期'}
              </Text>
              <Image source={calendar} style={styles.calendar} />
            </View>
          </Field>
        </DatePicker>
        <InputField
          label="厨师手机号："
          value={chefCheck.cellphone}
          onChangeText={chefCheck.setCellphone}
          placeholder="请输入厨师手机号"
          keyboardType="number-pad"
        >
          <OutlineButton text="厨师校验" onPress={() => void chefCheck.check()} />
        </InputField>
        <ServicePoint />
        {settled && (
          <>
            <SettledCart title="宴席货单" {...settled} />
            <MainButton text="提交审核" onPress={() => void submit()} />
          </>
        )}
      </KeyboardScroll>
      <ChefDialog chef={chefCheck.isShown ? chef : undefined} onClose={chefCheck.hide} />
    </Screen>
  )
}

/** What is ordered, and what it comes to: nobody orders before having seen that. */
async function loadSettlement() {
  const payload = {feastCartIdList: stateOf('banquetCart').cartIds, ...servicePlace()}
  const {cartList, summary} = await run(settleAccount).settleinfo(payload)
  const settled = {cartList, totalAmount: summary.totalAmount}
  run(settleAccount).save(settled)
  return settled
}

const calendar = remoteImage('google_calendar.png')

const styles = StyleSheet.create({
  band: {height: 10},
  day: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  dayText: {fontSize: font.m, color: color.text},
  hint: {color: color.hint},
  calendar: {width: 22, height: 22},
})
