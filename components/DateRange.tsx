import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {dayText, parseDate} from '@/core/dates'
import {Button} from './Button'
import {DatePicker} from './DatePicker'
import {Icon} from './Icon'
import {px2dp} from './metrics'
import {color, font, gap, radius} from './theme'

/** Two days as texts; an end that nobody picked is "". */
export interface Days {
  from: string
  to: string
}

interface DateRangeProps {
  /** What the days are of: "下单时间：". */
  label?: string
  value: Days
  onChange: (value: Days) => void
  /** A button at the right end, where picking alone loads nothing. */
  children?: ReactNode
}

/** The first and the last day of a list, in one row. */
export function DateRange({label, value, onChange, children}: DateRangeProps) {
  return (
    <View style={styles.range}>
      {label && <Text style={styles.label}>{label}</Text>}
      <Day
        hint="开始时间"
        value={value.from}
        onPick={day => onChange({...value, from: dayText(day)})}
      />
      <Text style={styles.label}>~</Text>
      <Day
        hint="结束时间"
        value={value.to}
        onPick={day => onChange({...value, to: dayText(day)})}
      />
      {children}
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
        <Button style={styles.field} hitSlop={4}>
          {!value && <Icon name="ios-calendar" size={16} color={color.faint} />}
          <Text style={[styles.text, !value && styles.hint]} numberOfLines={1}>
            {value || hint}
          </Text>
        </Button>
      </DatePicker>
    </View>
  )
}

const styles = StyleSheet.create({
  range: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  label: {fontSize: font.m, color: color.soft},
  day: {flex: 1},
  field: {
    height: 36,
    borderRadius: radius.s,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.xs,
  },
  // Two whole days stand beside a label and a button, also on the smallest phones.
  text: {fontSize: px2dp(font.m), color: color.text},
  hint: {color: color.faint},
})
