import {
  ApplyStatus,
  attendInfo,
  type AttendInfo,
  attendRepairApply,
  type DayPart,
  RepairType,
  SignResult,
} from '@/api/attendance'
import type {Id} from '@/api/common'
import {Badge} from '@/components/Badge'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useChange} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import type {Texts} from '@/core/codes'
import {dayText} from '@/core/dates'
import {useAgentUser} from '@/parts/people/useAgentUser'
import type {ScreenProps} from '../../routes'
import {PhotoRow, PlaceRow, RowButton} from './RecordRows'
import {RepairRows} from './RepairRows'
import {dayParts, placeText, resultTints, signOf, wording} from './signs'

/** One person's day, and what was done to make up for its missing signs. */
export default function AgentAttendManageSignDetailPage({
  navigation,
  route,
}: ScreenProps<'AgentAttendManageSignDetailPage'>) {
  const {infoId} = route.params
  const {isOwn} = useAgentUser()
  const record = useRecord(() => attendInfo.getAgentAttendInfoDetail({attendInfoId: infoId}))
  const day = record.data
  const withdraw = useChange(record, {
    ask: {title: '确认', message: '是否确认撤回该补签', verb: '撤回'},
    send: (applyId: Id) => attendRepairApply.cancel({applyId}),
    done: '撤销成功',
    lost: '网络错误，请稍后再试',
  })

  if (!day) return <Screen title="签到详情" retry={record.retry} />
  return (
    <Screen title="签到详情">
      <Page>
        <InfoCard>
          <InfoRow label="姓名：">{day.agentUserName}</InfoRow>
          <InfoRow label="日期：">{day.attendDate}</InfoRow>
        </InfoCard>
        {dayParts.map(part => (
          <SignCard
            key={part}
            day={day}
            part={part}
            onRepair={() =>
              navigation.navigate('AgentAttendManageSignAddRepairPage', {
                repairType: RepairType[part],
                attendInfoId: infoId,
                attendDate: day.attendDate,
                callback: record.loadInPlace,
              })
            }
          />
        ))}
        {day.repairApplies.map(repair => {
          const isOpen = repair.repairStatus === ApplyStatus.inAudit && isOwn(repair)
          return (
            <InfoCard key={repair.id}>
              <RepairRows
                repair={repair}
                onWithdraw={isOpen ? () => void withdraw(repair.id) : undefined}
              />
            </InfoCard>
          )
        })}
      </Page>
    </Screen>
  )
}

const {onTime, late, madeUp, missing} = SignResult

interface SignCardProps {
  day: AttendInfo
  part: DayPart
  onRepair: () => void
}

/** When, where and how somebody came or left. */
function SignCard({day, part, onRepair}: SignCardProps) {
  const {name, ...words} = wording[part]
  const {result, time, type, address, longitude, latitude, description, img} = signOf(day, part)
  const texts: Texts<typeof SignResult> = {
    [onTime]: `正常${name}`,
    [late]: words.late,
    [madeUp]: '补签',
    [missing]: words.missing,
  }
  const canRepair = result === missing && day.attendDate !== dayText(new Date())
  return (
    <InfoCard>
      <InfoRow label={`${name}类型：`}>
        <Badge text={texts[result || missing]} tint={resultTints[result || missing]} />
        {canRepair && <RowButton text="补签" onPress={onRepair} />}
      </InfoRow>
      {Boolean(result) && result !== missing && (
        <>
          <InfoRow label={`${name}位置：`}>{placeText(type)}</InfoRow>
          <InfoRow label={`${name}时间：`}>{time ?? ''}</InfoRow>
          <PlaceRow
            title={`${name}地址`}
            address={address}
            longitude={longitude}
            latitude={latitude}
          />
          <InfoRow label={`${name}备注：`}>{description ?? ''}</InfoRow>
        </>
      )}
      <PhotoRow label={`${name}图片：`} url={img} none={`无${name}图片`} />
    </InfoCard>
  )
}
