import {StyleSheet, Text, TextInput, View} from 'react-native'
import {DatePicker} from '@/components/DatePicker'
import {InfoCard, InfoRow, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {Picker} from '@/components/Picker'
import {Stepper} from '@/components/Stepper'
import {color, font} from '@/components/theme'
import {orderSourceMap} from '@/core/codes'
import {dayText, parseDate} from '@/core/dates'
import {toast} from '@/core/dialogs'
import {StatusBadge} from '@/parts/orders/StatusBadge'
import {addressText} from '@/parts/places/addressText'
import type {BlockProps} from './editorRole'
import {PhoneSetting} from './PhoneSetting'

/** Who gives the banquet, where and when, and how the order stands. */
export function HostFields({navigation, role, order, change, askPhone}: BlockProps) {
  const {userId, realName = '', cellphone = '', userAddr, arrivalTime, orderType = 1} = order

  const pickAddress = () => {
    if (!userId) return toast.fail('请先设置用户手机号码')
    navigation.navigate('feastReserveOrderAddr', {
      userId,
      realName,
      cellphone,
      saveAddr: address => change?.({addr: address.id, userAddr: address}),
    })
  }
  return (
    <InfoCard title="消费者信息">
      <PhoneSetting
        cellphone={cellphone}
        isKnown={Boolean(userId)}
        hint={role.noPhone}
        onAsk={change && (() => askPhone('主家'))}
      />
      <InfoRow label="主家姓名：">
        <TextInput
          style={styles.input}
          value={realName}
          onChangeText={text => change?.({realName: text})}
          editable={change !== undefined}
          placeholder="请输入主家姓名"
          placeholderTextColor={color.hint}
          aria-label="主家姓名"
          maxLength={11}
        />
      </InfoRow>
      <SettingRow
        label="到货时间："
        hint="到货时间"
        setter={
          change && (
            <DatePicker
              value={parseDate(arrivalTime)}
              onPick={day => change({arrivalTime: dayText(day)})}
            >
              <OutlineButton text="选择" tint={color.link} />
            </DatePicker>
          )
        }
      >
        {arrivalTime}
      </SettingRow>
      <SettingRow
        label="地址："
        hint={role.noAddress}
        setter={change && <OutlineButton text="选择" tint={color.link} onPress={pickAddress} />}
      >
        {userAddr && addressText(userAddr)}
      </SettingRow>
      {role.orderTypes && (
        <SettingRow
          label="订单类型："
          setter={
            change && (
              <Picker
                options={role.orderTypes}
                value={[orderType]}
                onPick={({value}) => change({orderType: Number(value)})}
              >
                <OutlineButton text="修改" tint={color.link} />
              </Picker>
            )
          }
        >
          {role.orderTypes[orderType === 1 ? 0 : 1].label}
        </SettingRow>
      )}
      <Hired
        label="帐篷数："
        count={order.tentCount}
        onChange={change && (tentCount => change({tentCount}))}
      />
      <Hired
        label="冰箱数："
        count={order.fridgeCount}
        onChange={change && (fridgeCount => change({fridgeCount}))}
      />
      {order.id !== '' && <Standing navigation={navigation} role={role} order={order} />}
    </InfoCard>
  )
}

/** How far an order has come, and what came of it. */
function Standing({
  navigation,
  role: {feastOrderRoute},
  order: {orderStatus, orderSource = 0, rejectReason, feastOrderId},
}: Pick<BlockProps, 'navigation' | 'role' | 'order'>) {
  return (
    <>
      <InfoRow label="状态：">
        <StatusBadge of="reserve" status={orderStatus} />
      </InfoRow>
      {rejectReason ? (
        <InfoRow label="拒绝原因：">
          <Text style={styles.reason}>{rejectReason}</Text>
        </InfoRow>
      ) : null}
      {feastOrderRoute && feastOrderId && (
        <InfoRow label="操作：">
          <OutlineButton
            text="查看宴席订单"
            tint={color.brand}
            onPress={() => navigation.navigate(feastOrderRoute, {id: feastOrderId})}
          />
        </InfoRow>
      )}
      <InfoRow label="订单来源：">{orderSourceMap[orderSource]}</InfoRow>
    </>
  )
}

interface HiredProps {
  label: string
  count: number | undefined
  onChange?: (count: number) => void
}

/** How many of something come with the goods. */
const Hired = ({label, count = 0, onChange}: HiredProps) => (
  <InfoRow label={label}>
    {onChange ? (
      <View style={styles.stepper}>
        <Stepper value={count} min={0} max={500} isWhole onChange={(next = 0) => onChange(next)} />
      </View>
    ) : (
      count
    )}
  </InfoRow>
)

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: 22,
    marginBottom: 6,
    padding: 0,
    fontSize: font.l,
    color: color.text,
  },
  stepper: {marginTop: -5, marginBottom: 3},
  reason: {flex: 1, fontSize: font.l, lineHeight: 22, color: color.price},
})
