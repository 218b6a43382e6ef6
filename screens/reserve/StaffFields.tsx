import {Fragment} from 'react'
import type {Worker} from '@/api/agent'
import type {StoreRow} from '@/api/reserveOrders'
import {InfoCard, InfoRow, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {MerchantRank} from '@/core/codes'
import {ChargePicker} from '@/parts/people/WorkerPicker'
import type {BlockProps, Draft} from './editorRole'

/** An order has up to two stores, each in fields of its own. */
const stores = [
  {
    title: '金牌店铺',
    merchantRank: MerchantRank.gold,
    read: (order: Draft) => [order.merchantName, order.merchantCellphone, order.merchantAddr],
    write: ({id, merchantName, cellphone, address}: StoreRow) => ({
      merchantId: id,
      merchantName,
      merchantCellphone: cellphone,
      merchantAddr: address,
    }),
  },
  {
    title: '白金店铺',
    merchantRank: MerchantRank.platinum,
    read: (order: Draft) => [
      order.platinumMerchantName,
      order.platinumMerchantCellphone,
      order.platinumMerchantAddr,
    ],
    write: ({id, merchantName, cellphone, address}: StoreRow) => ({
      platinumMerchantId: id,
      platinumMerchantName: merchantName,
      platinumMerchantCellphone: cellphone,
      platinumMerchantAddr: address,
    }),
  },
]

/** Who looks after the order: one of the agent's workers and the stores. */
export function StaffFields({navigation, order, change}: BlockProps) {
  const assign = ({userId, username, cellphone}: Worker) =>
    change?.({
      handlePerson: userId,
      handlePersonName: username,
      handlePersonCellphone: cellphone,
    })
  if (!change && !order.handlePersonName && !stores.some(({read}) => read(order)[0])) return null
  return (
    <InfoCard>
      <SettingRow
        label="业务员："
        setter={
          change && (
            <ChargePicker onAssign={assign} verb="分配">
              <OutlineButton text="分配" tint={color.link} />
            </ChargePicker>
          )
        }
      >
        {order.handlePersonName}
      </SettingRow>
      <InfoRow label="电话：">{order.handlePersonCellphone}</InfoRow>
      {stores.map(({title, merchantRank, read, write}) => {
        const [name, cellphone, address] = read(order)
        const pick = () =>
          navigation.navigate('feastReserveOrderSelectMerchant', {
            merchantRank,
            callback: store => change?.(write(store)),
          })
        return (
          <Fragment key={title}>
            <SettingRow
              label={`${title}：`}
              setter={change && <OutlineButton text="选择" tint={color.link} onPress={pick} />}
            >
              {name}
            </SettingRow>
            <InfoRow label="电话：">{cellphone}</InfoRow>
            <InfoRow label="地址：">{address}</InfoRow>
          </Fragment>
        )
      })}
    </InfoCard>
  )
}
