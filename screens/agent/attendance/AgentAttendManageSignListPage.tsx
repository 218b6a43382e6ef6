import {useState} from 'react'
import {attendInfo} from '@/api/attendance'
import {FilterBar, FilterLabel} from '@/components/FilterBar'
import {MonthPicker} from '@/components/MonthPicker'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useFiltered} from '@/components/useFiltered'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {WorkerPicker} from '@/parts/people/WorkerPicker'
import type {ScreenProps} from '../../routes'
import {DayRow} from './DayRow'

/** When people came and left, day by day: one's own days, or those of whom the opener names. */
export default function AgentAttendManageSignListPage({
  navigation,
  route,
}: ScreenProps<'AgentAttendManageSignListPage'>) {
  const {agentUserId = '', agentUserName = '', attendMonth = ''} = route.params ?? {}
  const {canManageAttendance} = useAgentUser()
  const [name, setName] = useState(agentUserName)
  const days = useFiltered(attendInfo.getAgentAttendInfoPage, {attendMonth, userId: agentUserId})
  const month = days.filter.attendMonth
  return (
    <Screen title="签到记录">
      {canManageAttendance && (
        <FilterBar onSearch={() => days.search()}>
          <MonthPicker
            title="选择月份"
            value={month}
            onPick={picked => days.edit({attendMonth: picked})}
          >
            <FilterLabel>{month || '选择月份'}</FilterLabel>
          </MonthPicker>
          <WorkerPicker
            title="业务员"
            verb="设置"
            onPick={({userId, username}) => {
              days.edit({userId})
              setName(username)
            }}
          >
            <FilterLabel>{name || '全部'}</FilterLabel>
          </WorkerPicker>
        </FilterBar>
      )}
      <PagedList
        list={days}
        row={day => (
          <DayRow
            day={day}
            onPress={() => navigation.navigate('AgentAttendManageSignDetailPage', {infoId: day.id})}
          />
        )}
        empty="暂无签到记录"
      />
    </Screen>
  )
}
