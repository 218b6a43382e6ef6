import {StyleSheet, Text, type TextStyle, View} from 'react-native'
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

interface Column {
  heading: string
  field: keyof AttendMonthTotal
  /** How much room it takes beside the others. */
  width?: number
  /** Begins a group: how he came, how he left, his leave. */
  isFirst?: boolean
}

const columns: Column[] = [
  {heading: '姓名', field: 'agentUserName', width: 1.5},
  {heading: '准时', field: 'signInDays', isFirst: true},
  {heading: '迟到', field: 'signInLateDays'},
  {heading: '补签', field: 'signInRepairDays'},
  {heading: '未签到', field: 'noSignInDays', width: 1.3},
  {heading: '准时', field: 'signOutDays', isFirst: true},
  {heading: '早退', field: 'signOutEarlyDays'},
  {heading: '补签', field: 'signOutRepairDays'},
  {heading: '未签退', field: 'noSignOutDays', width: 1.3},
  {heading: '请假', field: 'leaveDays', isFirst: true},
]

/** What stands over the columns, and how much room they take together. */
const groups = [
  {heading: '', width: 1.5},
  {heading: '签到', width: 4.3, isFirst: true},
  {heading: '签退', width: 4.3, isFirst: true},
  {heading: '', width: 1, isFirst: true},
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
        {groups.map((group, index) => (
          <Cell key={index} column={group} tint={color.text} style={styles.group}>
            {group.heading}
          </Cell>
        ))}
      </View>
      <View style={styles.row}>
        {columns.map(column => (
          <Cell key={column.field} column={column} tint={color.soft}>
            {column.heading}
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
            {columns.map(column => {
              const value = total[column.field]
              return (
                <Cell key={column.field} column={column} tint={value ? color.text : color.hint}>
                  {value}
                </Cell>
              )
            })}
          </Button>
        )}
        keyExtractor={total => String(total.agentUserId)}
      />
    </Screen>
  )
}

interface CellProps {
  column: Pick<Column, 'width' | 'isFirst'>
  tint: string
  style?: TextStyle
  children: string | number
}

const Cell = ({column: {width = 1, isFirst}, tint, style, children}: CellProps) => (
  <Text
    style={[styles.cell, isFirst && styles.first, {flex: width, color: tint}, style]}
    numberOfLines={1}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', backgroundColor: color.card},
  person: {borderTopWidth: 1, borderTopColor: color.line},
  cell: {lineHeight: 44, textAlign: 'center', fontSize: font.xs},
  group: {lineHeight: 28, fontSize: font.s, fontWeight: 'bold'},
  first: {borderLeftWidth: 1, borderLeftColor: color.line},
})
