import {type AttendRepairApply, attendRepairApply} from '@/api/attendance'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useFiltered} from '@/components/useFiltered'
import {withFields} from '@/core/rows'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {NameFilter} from './NameFilter'
import {repairTypeText} from './signs'

/** Who has asked for a forgotten sign to count. */
export default function AgentAttendManageRepairList({
  navigation,
}: ScreenProps<'AgentAttendManageRepairList'>) {
  const repairs = useFiltered(attendRepairApply.getAgentAttendRepairApplyPage, {realName: ''})
  const callback = (changed: AttendRepairApply) =>
    repairs.change(rows => withFields(rows, changed.id, changed))
  return (
    <Screen title="补签记录">
      <NameFilter list={repairs} />
      <PagedList
        list={repairs}
        row={({id, ...repair}) => (
          <FactRow
            facts={[
              [
                ['姓名：', repair.agentUserName],
                [
                  '补签状态：',
                  <StatusBadge key="status" of="repair" status={repair.repairStatus} />,
                ],
              ],
              ['补签类型：', repairTypeText(repair.repairType)],
              ['补签时间：', repair.repairTime],
              ['申请时间：', repair.createTime],
            ]}
            onPress={() =>
              navigation.navigate('AgentAttendManageRepairDetail', {attendRepairId: id, callback})
            }
          />
        )}
        empty="暂无补签记录"
      />
    </Screen>
  )
}
