import {StyleSheet} from 'react-native'
import {type AttendLeave, attendLeave, LeaveTypeMap} from '@/api/attendance'
import {FactRow} from '@/components/Facts'
import {MainButton} from '@/components/MainButton'
import {bottomInset} from '@/components/metrics'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {withFields} from '@/core/rows'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {NameFilter} from './NameFilter'

/** Who has asked for leave, and the way to ask for some. */
export default function AgentAttendManageMyLeave({
  navigation,
}: ScreenProps<'AgentAttendManageMyLeave'>) {
  const leaves = useFiltered(attendLeave.getAgentOrderPage, {realName: ''})
  const callback = (changed: AttendLeave) =>
    leaves.change(rows => withFields(rows, changed.id, changed))
  return (
    <Screen title="请假">
      <NameFilter list={leaves} />
      <PagedList
        list={leaves}
        row={({id, ...leave}) => (
          <FactRow
            facts={[
              [
                ['姓名：', leave.agentUserName],
                ['状态：', <StatusBadge key="status" of="leave" status={leave.status} />],
              ],
              ['开始时间：', leave.beginTime],
              ['结束时间：', leave.endTime],
              [
                ['请假天数：', `${leave.leaveDays}天`],
                ['类型：', LeaveTypeMap[leave.leaveType]],
              ],
              ['申请时间：', leave.createTime],
            ]}
            onPress={() =>
              navigation.navigate('AgentAttendManageLeaveMyDetail', {leaveId: id, callback})
            }
          />
        )}
        empty="暂无请假记录"
      />
      <MainButton
        text="申请请假"
        style={styles.foot}
        onPress={() =>
          navigation.navigate('AgentAttendManageLeaveMyAdd', {
            type: 'add',
            callback: () => void leaves.loadAnew(),
          })
        }
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  foot: {marginBottom: gap.m + bottomInset},
})
