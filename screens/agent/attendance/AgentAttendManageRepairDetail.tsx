import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ApplyStatus, attendRepairApply} from '@/api/attendance'
import {BarButton} from '@/components/BarButton'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {useChange} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {useAgentUser} from '@/parts/people/useAgentUser'
import type {ScreenProps} from '../../routes'
import {AuditButtons, type Decision} from './AuditButtons'
import {RepairRows} from './RepairRows'

const lost = '网络错误，请稍后再试'

/** An application to make up for a sign, which its author can withdraw and a manager decides. */
export default function AgentAttendManageRepairDetail({
  route,
}: ScreenProps<'AgentAttendManageRepairDetail'>) {
  const {attendRepairId: applyId, callback} = route.params
  const {isOwn, canManageAttendance} = useAgentUser()
  const [checkNote, setCheckNote] = useState('')
  const record = useRecord(
    () => attendRepairApply.getAgentAttendRepairApplyDetail({attendRepairId: applyId}),
    {keep: callback},
  )
  const repair = record.data
  const withdraw = useChange(record, {
    ask: {title: '确实', message: '是否确定撤回该补签申请', verb: '撤回'},
    send: () => attendRepairApply.cancel({applyId}),
    done: '撤销成功',
    lost,
  })
  const decision = (way: Decision, message: string) => ({
    ask: {title: '确认', message},
    send: () => attendRepairApply[way]({applyId, checkNote}),
    done: '提交成功',
    lost,
  })
  const decide = {
    approve: useChange(record, decision('approve', '是否确认审核通过')),
    reject: useChange(record, decision('reject', '是否确认审核拒绝')),
  }

  if (!repair) return <Screen title="补签详情" retry={record.retry} />
  const isOpen = repair.repairStatus === ApplyStatus.inAudit
  return (
    <Screen
      title="补签详情"
      rightView={
        isOpen && isOwn(repair) && <BarButton text="撤回" onPress={() => void withdraw()} />
      }
    >
      <KeyboardScroll>
        <InfoCard>
          <InfoRow label="姓名：">{repair.agentUserName}</InfoRow>
          <RepairRows repair={repair} />
        </InfoCard>
        {isOpen && canManageAttendance && (
          <InfoCard>
            <View style={styles.audit}>
              <TextArea label="审核理由：" value={checkNote} onChangeText={setCheckNote} />
              <AuditButtons onDecide={way => void decide[way]()} />
            </View>
          </InfoCard>
        )}
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  audit: {gap: gap.l},
})
