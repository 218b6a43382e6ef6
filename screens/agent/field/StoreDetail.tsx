import {type ReactNode, useState} from 'react'
import type {Worker} from '@/api/agent'
import type {Id} from '@/api/common'
import {
  type MerchantDetail,
  merchantManage,
  type NearbyMerchant,
  userMerchant,
} from '@/api/merchantManage'
import {phoneFact} from '@/components/Facts'
import {InfoCard, SettingRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {tryLater, useChange} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {merchantRankMap} from '@/core/codes'
import {ChargePicker} from '@/parts/people/WorkerPicker'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {GradeCard, GradeDialog} from './GradeCard'
import {servicePoint} from './positions'
import {salesmanText} from './stores'

interface StoreDetailProps {
  navigation: ScreenProps<'AgentGoldenMerchantDetail' | 'AgentCustVisitCook'>['navigation']
  id: Id
  /** Whether the user puts salesmen in charge. */
  canAssign: boolean
  /** Shows in the list below how the store stands. */
  keep?: (store: NearbyMerchant) => void
  /** More that can be done with the store; `reload` shows what has come of it. */
  actions?: (store: MerchantDetail, reload: () => void) => ReactNode
}

/** A store, who looks after it, and how it is to become a gold one. */
export function StoreDetail({navigation, id, canAssign, keep, actions}: StoreDetailProps) {
  const [isApplying, setApplying] = useState(false)
  const record = useRecord(
    () => merchantManage.getMerchantDetail({merchantId: id, ...servicePoint()}),
    {lost: tryLater, keep},
  )
  const takeOn = useChange(record, {
    ask: {title: '确认', message: '是否将该门店添加为客户', verb: '添加'},
    send: () => userMerchant.add({merchantId: id}),
    done: '添加成功',
  })
  const assign = useChange(record, {
    send: ({userId}: Worker) => userMerchant.distribute({merchantId: id, userId}),
    done: '分配成功',
  })

  const store = record.data
  if (!store) return <Screen title="门店详情" retry={record.retry} />
  const isCustomer = store.isMyUser > 0
  return (
    <Screen title="门店详情">
      <KeyboardScroll>
        <CustomerCard
          isHead
          imgUrl={store.merchantImgUrl}
          facts={[
            ['名称：', store.merchantName],
            ['级别：', merchantRankMap[store.merchantRank]],
            phoneFact(store.cellphone),
            ['地址：', store.address],
          ]}
          onPicture={viewPicture(navigation)}
        />
        <InfoCard>
          <SettingRow
            label="业务员："
            setter={
              isCustomer ? (
                canAssign && (
                  <ChargePicker charge="门店" verb="设置" onAssign={assign}>
                    <OutlineButton text="分配业务员" tint={color.link} />
                  </ChargePicker>
                )
              ) : (
                <OutlineButton text="添加客户" tint={color.link} onPress={() => void takeOn()} />
              )
            }
          >
            {salesmanText(store)}
          </SettingRow>
        </InfoCard>
        {actions?.(store, () => void record.loadInPlace())}
        <GradeCard store={store} onApply={() => setApplying(true)} />
      </KeyboardScroll>
      <GradeDialog
        store={store}
        on={record}
        visible={isApplying}
        onClose={() => setApplying(false)}
      />
    </Screen>
  )
}
