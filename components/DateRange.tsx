import {StyleSheet, Text, View} from 'react-native'
import {dayText, parseDate} from '@/core/dates'
import {DatePicker} from './DatePicker'
import {Icon} from './Icon'
import {color, font, gap, radius} from './theme'

/** Two days as texts; an end that nobody picked is "". */
export interface Days {
  from: string
  to: string
}

interface DateRangeProps {
  value: Days
  onChange: (value: Days) => void
}

/** The first and the last day of a list, side by side. */
export function DateRange({value, onChange}: DateRangeProps) {
  return (
    <View style={styles.range}>
      <Day
        hint="开始时间"
        value={value.from}
        onPick={day => onChange({...value, from: dayText(day)})}
      />
      <Text style={styles.dash}>至</Text>
      <Day
        hint="结束时间"
        value={value.to}
        onPick={day => onChange({...value, to: dayText(day)})}
      />
    </View>
  )
}

interface DayProps {
  hint: string
  value: string
  onPick: (day: Date) => void
}

function Day({hint, value, onPick}: DayProps) {
  return (
    <View style={styles.day}>
      <DatePicker value={parseDate(value)} onPick={onPick} title={hint}>
        <View style={styles.field}>
          <Icon name="ios-calendar" size={16} color={color.faint} />
          <Text style={[styles.text, !value && styles.hint]}>{value || hint}</Text>
        </View>
      </DatePicker>
    </View>
  )
}

const styles = StyleSheet.create({
  range: {
    padding: gap.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  dash: {fontSize: font.s, color: color.faint},
  day: {flex: 1},
  field: {
    height: 36,
    borderRadius: radius.s,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.s,
  },
  text: {fontSize: font.m, color: color.text},
  hint: {color: color.faint},
})
