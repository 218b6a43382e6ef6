import {StyleSheet, TextInput} from 'react-native'
import {InfoCard, InfoRow, SettingRow, useRowText} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {Picker} from '@/components/Picker'
import {color} from '@/components/theme'
import {orderSourceMap} from '@/core/codes'
import {toast} from '@/core/dialogs'
import {AddressSetting, ArrivalSetting, HiredSetting} from '@/parts/reserve/HostSettings'
import {PhoneSetting} from '@/parts/reserve/PhoneSetting'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {BlockProps} from './editorRole'

/** Who gives the banquet, where and when, and how the order stands. */
export function HostFields({navigation, role, order, change, askPhone}: BlockProps) {
  const {userId, realName = '', cellphone = '', userAddr, arrivalTime, orderType = 1} = order
  const {fontSize} = useRowText()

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
          style={[styles.input, {fontSize}, change && styles.level]}
          value={realName}
          onChangeText={text => change?.({realName: text})}
          editable={change !== undefined}
          placeholder="请输入主家姓名"
          placeholderTextColor={color.hint}
          aria-label="主家姓名"
          maxLength={11}
        />
      </InfoRow>
      <ArrivalSetting
        arrivalTime={arrivalTime}
        onPick={change && (day => change({arrivalTime: day}))}
      />
      <AddressSetting address={userAddr} hint={role.noAddress} onAsk={change && pickAddress} />
      {role.orderTypes && (
        <SettingRow
          label="订单类型："
          setter={
            change && (
              <Picker
                title="订单类型"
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
      <HiredSetting
        label="帐篷数："
        count={order.tentCount}
        onChange={change && (tentCount => change({tentCount}))}
      />
      <HiredSetting
        label="冰箱数："
        count={order.fridgeCount}
        onChange={change && (fridgeCount => change({fridgeCount}))}
      />
      {order.id !== '' && <Standing navigation={navigation} role={role} order={order} />}
    </InfoCard>
  )
}

/** How far an order has come, and what came of it. */
function Standing({navigation, role, order}: Pick<BlockProps, 'navigation' | 'role' | 'order'>) {
  const {orderStatus, orderSource = 0, rejectReason, feastOrderId} = order
  const feastOrderRoute = role.feastOrderRoute?.(order)
  return (
    <>
      <InfoRow label="状态：">
        <StatusBadge of="reserve" status={orderStatus} />
      </InfoRow>
      <InfoRow label="拒绝原因：" tint={color.price}>
        {rejectReason}
      </InfoRow>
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

const styles = StyleSheet.create({
  input: {flex: 1, minWidth: 0, height: 22, padding: 0, color: color.text},
  // As high as the rows around it, which have buttons then.
  level: {marginBottom: 6},
})
