import type {ReactNode} from 'react'
import type {Id} from '@/api/common'
import {type CookDetail as Cook, cookManage} from '@/api/cookManage'
import {CustomerType, type VisitCustomer} from '@/api/visits'
import {phoneFact} from '@/components/Facts'
import {InfoCard, InfoNote, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {tryLater} from '@/components/useChange'
import {type LoadedRecord, useRecord} from '@/components/useRecord'
import {viewPicture} from '@/parts/photos/viewPicture'
import {visitedAddress} from '@/parts/places/addressText'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {servicePoint} from './positions'

interface CookDetailProps {
  navigation: ScreenProps<'AgentCookManageDetail' | 'AgentCookManageApplyDetail'>['navigation']
  /** The cook's own id, not the account's. */
  id: Id
  /** Stands over the visits. */
  title: string
  /** What can be done with the cook. */
  actions: (cook: Cook, record: LoadedRecord<Cook>) => ReactNode
}

/** A cook as the visit page takes one. */
export const cookToVisit = (cook: Cook): VisitCustomer => ({
  userType: CustomerType.cook,
  id: cook.id,
  name: cook.realName,
  imgUrl: cook.profileImgUrl,
  cellphone: cook.cellphone,
  address: visitedAddress(cook),
  vistItemId: cook.vistItemId,
})

/** A cook and how often the agent's people have been there. */
export function CookDetail({navigation, id, title, actions}: CookDetailProps) {
  const record = useRecord(() => cookManage.getCookDetail({infoId: id, ...servicePoint()}), {
    lost: tryLater,
  })
  const cook = record.data
  if (!cook) return <Screen title="厨师详情" retry={record.retry} />
  const {vistItems: visits} = cook
  return (
    <Screen title="厨师详情">
      <KeyboardScroll>
        <CustomerCard
          isHead
          imgUrl={cook.profileImgUrl}
          facts={[
            ['名称：', cook.realName],
            phoneFact(cook.cellphone),
            ['地址：', visitedAddress(cook)],
          ]}
          onPicture={viewPicture(navigation)}
        />
        {actions(cook, record)}
        <InfoCard title={title}>
          {visits.length === 0 && <InfoNote>暂无操作记录</InfoNote>}
        </InfoCard>
        {visits.map(visit => (
          <InfoCard key={visit.id}>
            <InfoRow label="业务员：">{visit.agentUserName}</InfoRow>
            <InfoRow label="拜访时间：">{visit.beginTime}</InfoRow>
            <InfoRow label="离开时间：">{visit.endTime}</InfoRow>
            <InfoRow label="反馈说明：">{visit.vistInfo}</InfoRow>
          </InfoCard>
        ))}
      </KeyboardScroll>
    </Screen>
  )
}
