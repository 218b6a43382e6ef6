import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ApplyStatus, attendRepairApply} from '@/api/attendance'
import {BarButton} from '@/components/BarButton'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {useAgentUser} from '@/parts/people/useAgentUser'
import type {ScreenProps} from '../../routes'
import {AuditButtons, type Decision} from './AuditButtons'
import {notLoaded} from './notLoaded'
import {RepairRows} from './RepairRows'

/** An application to make up for a sign, which its author can withdraw and a manager decides. */
export default function AgentAttendManageRepairDetail({
  route,
}: ScreenProps<'AgentAttendManageRepairDetail'>) {
  const {attendRepairId} = route.params
  const {isOwn, canManageAttendance} = useAgentUser()
  const [checkNote, setCheckNote] = useState('')
  const record = useRecord(
    async () => accept(await attendRepairApply.getAgentAttendRepairApplyDetail({attendRepairId})),
    notLoaded,
  )
  const repair = record.data
  const change = {on: record, lost: '网络错误，请稍后再试'}

  const withdraw = useAction(async () => {
    accept(await attendRepairApply.cancel({applyId: attendRepairId}))
    void alert('结果', '撤销成功').then(record.load)
  }, change)
  const askToWithdraw = async () => {
    const message = '是否确定撤回该补签申请'
    if (await confirm({title: '确实', message, verb: '撤回'})) await withdraw()
  }

  const decide = useAction(async (decision: Decision) => {
    accept(await attendRepairApply[decision]({applyId: attendRepairId, checkNote}))
    void alert('结果', '提交成功').then(record.load)
  }, change)
  const askToDecide = async (decision: Decision) => {
    const message = decision === 'approve' ? '是否确认审核通过' : '是否确认审核拒绝'
    if (await confirm({title: '确认', message})) await decide(decision)
  }

  if (!repair) return <Screen title="补签详情" retry={record.retry} />
  const isOpen = repair.repairStatus === ApplyStatus.inAudit
  return (
    <Screen
      title="补签详情"
      rightView={
        isOpen && isOwn(repair) && <BarButton text="撤回" onPress={() => void askToWithdraw()} />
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
              <AuditButtons onDecide={decision => void askToDecide(decision)} />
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
