import {StyleSheet, Text, View} from 'react-native'
import {attendInfo, type AttendMonthTotal} from '@/api/attendance'
import {Button} from '@/components/Button'
import {FilterBar, FilterLabel} from '@/components/FilterBar'
import {MonthPicker} from '@/components/MonthPicker'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {monthText} from '@/core/dates'
import type {ScreenProps} from '../../routes'

/** The person, how he came, how he left, and his leave. */
const columns: [heading: string, field: keyof AttendMonthTotal][] = [
  ['姓名', 'agentUserName'],
  ['准时', 'signInDays'],
  ['迟到', 'signInLateDays'],
  ['补签', 'signInRepairDays'],
  ['未签到', 'noSignInDays'],
  ['准时', 'signOutDays'],
  ['早退', 'signOutEarlyDays'],
  ['补签', 'signOutRepairDays'],
  ['未签退', 'noSignOutDays'],
  ['请假', 'leaveDays'],
]

/** Everybody's month in one table. */
export default function AgentAttendManageSignManagePage({
  navigation,
}: ScreenProps<'AgentAttendManageSignManagePage'>) {
  const totals = useFiltered(attendInfo.getAgentAttendInfoTotalPage, {
    attendMonth: monthText(new Date()),
  })
  const {attendMonth} = totals.filter
  return (
    <Screen title="考勤管理">
      <FilterBar onSearch={() => totals.search()}>
        <MonthPicker
          title="选择月份"
          value={attendMonth}
          onPick={month => totals.edit({attendMonth: month})}
        >
          <FilterLabel>{attendMonth}</FilterLabel>
        </MonthPicker>
      </FilterBar>
      <View style={styles.row}>
        {columns.map(([heading, field]) => (
          <Cell key={field} field={field} tint={color.soft}>
            {heading}
          </Cell>
        ))}
      </View>
      <PagedList
        list={totals}
        row={total => (
          <Button
            style={[styles.row, styles.person]}
            onPress={() =>
              navigation.navigate('AgentAttendManageSignListPage', {
                agentUserId: total.agentUserId,
                agentUserName: total.agentUserName,
                attendMonth,
              })
            }
          >
            {columns.map(([, field]) => (
              <Cell key={field} field={field} tint={total[field] === 0 ? color.hint : color.text}>
                {total[field]}
              </Cell>
            ))}
          </Button>
        )}
        keyExtractor={total => String(total.agentUserId)}
      />
    </Screen>
  )
}

/** The fields with which a group of columns begins. */
const firstFields: (keyof AttendMonthTotal)[] = ['signInDays', 'signOutDays', 'leaveDays']

interface CellProps {
  field: keyof AttendMonthTotal
  tint: string
  children: string | number
}

const Cell = ({field, tint, children}: CellProps) => (
  <Text
    style={[
      styles.cell,
      field === 'agentUserName' && styles.name,
      firstFields.includes(field) && styles.first,
      {color: tint},
    ]}
    numberOfLines={1}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', backgroundColor: color.card},
  person: {borderTopWidth: 1, borderTopColor: color.line},
  cell: {flex: 1, lineHeight: 44, textAlign: 'center', fontSize: font.xs},
  name: {flex: 1.5, fontSize: font.s},
  first: {borderLeftWidth: 1, borderLeftColor: color.line},
})
