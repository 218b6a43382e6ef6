import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {ApplyStatus, attendLeave, LeaveTypeMap} from '@/api/attendance'
import {BarButton} from '@/components/BarButton'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {useChange} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {timeText} from '@/core/dates'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {AuditButtons, type Decision} from './AuditButtons'
import {PhotoRow} from './RecordRows'

const lost = '❌网络错误，请稍后再试'

/** An application for leave, which its author can withdraw or change and a manager decides. */
export default function AgentAttendManageLeaveMyDetail({
  navigation,
  route,
}: ScreenProps<'AgentAttendManageLeaveMyDetail'>) {
  const {leaveId, callback} = route.params
  const {isOwn, canManageAttendance} = useAgentUser()
  const [isAuditing, setAuditing] = useState(false)
  const closeAudit = () => setAuditing(false)
  const [checkNote, setCheckNote] = useState('')
  const openAudit = () => {
    setCheckNote('')
    setAuditing(true)
  }
  const record = useRecord(() => attendLeave.getAgentAttendLeaveDetail({leaveId}), {
    lost,
    keep: callback,
  })
  const leave = record.data
  const withdraw = useChange(record, {
    ask: {title: '提示', message: '是否确定撤回', verb: '撤回'},
    send: () => attendLeave.cancel({applyId: leaveId}),
    done: '撤销成功',
    lost,
  })
  const decide = useChange(record, {
    send: (decision: Decision) => attendLeave[decision]({applyId: leaveId, checkNote}),
    done: '提交成功',
    lost,
  })

  if (!leave) return <Screen title="请假详情" retry={record.retry} />
  const isOpen = leave.status === ApplyStatus.inAudit
  const isAhead = leave.status === ApplyStatus.approved && leave.endTime > timeText(new Date())
  const {checkUserName, checkTime} = leave
  return (
    <Screen
      title="请假详情"
      rightView={
        isOpen && isOwn(leave) && <BarButton text="撤回" onPress={() => void withdraw()} />
      }
    >
      <Page>
        <InfoCard>
          <InfoRow label="开始时间：">{leave.beginTime}</InfoRow>
          <InfoRow label="结束时间：">{leave.endTime}</InfoRow>
          <InfoRow label="请假天数：">{`${leave.leaveDays}天`}</InfoRow>
          <InfoRow label="请假类型：">{LeaveTypeMap[leave.leaveType]}</InfoRow>
          <PhotoRow label="场景图片：" url={leave.imgUrl} none="未上传图片" />
          <InfoRow label="备注：">{leave.reason}</InfoRow>
          <InfoRow label="状态：">
            <StatusBadge of="leave" status={leave.status} />
          </InfoRow>
          {checkUserName ? <InfoRow label="审核人：">{checkUserName}</InfoRow> : null}
          {checkTime ? <InfoRow label="审核时间：">{checkTime}</InfoRow> : null}
          {leave.checkNote ? <InfoRow label="审核备注：">{leave.checkNote}</InfoRow> : null}
        </InfoCard>
        <View style={styles.buttons}>
          {isOpen && canManageAttendance && (
            <MainButton text="审核" style={styles.button} onPress={openAudit} />
          )}
          {((isOpen && isOwn(leave)) || isAhead) && (
            <MainButton
              text="修改申请"
              isPlain
              style={styles.button}
              onPress={() =>
                navigation.navigate('AgentAttendManageLeaveMyAdd', {
                  type: 'edit',
                  leaveId,
                  callback: () => void record.loadInPlace(),
                })
              }
            />
          )}
        </View>
      </Page>
      <Dialog visible={isOpen && isAuditing} title="审核" onClose={closeAudit}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <TextArea label="审核说明：" value={checkNote} onChangeText={setCheckNote} />
        </ScrollView>
        <View style={styles.audit}>
          <AuditButtons onDecide={decision => void closeAfter(decide(decision), closeAudit)} />
        </View>
      </Dialog>
    </Screen>
  )
}

const styles = StyleSheet.create({
  buttons: {paddingHorizontal: gap.m, flexDirection: 'row', gap: gap.m},
  button: {flex: 1, marginHorizontal: 0},
  audit: {marginTop: gap.l},
})
