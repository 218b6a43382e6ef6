import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {color, font, gap, radius} from '@/components/theme'
import {weekdayText} from '@/core/dates'

/** What day it is, with a button beside it. */
export const TodayBar = ({children}: {children?: ReactNode}) => (
  <View style={styles.bar}>
    <Text style={styles.text}>今天：{weekdayText(new Date())}</Text>
    {children}
  </View>
)

interface TimesProps {
  /** Two of them, each under its label. */
  times: {label: string; value: string; isMissing?: boolean}[]
  isFurther?: boolean
}

export const Times = ({times, isFurther}: TimesProps) => (
  <View style={[styles.times, isFurther && styles.further]}>
    {times.map(({label, value, isMissing}) => (
      <View key={label} style={styles.time}>
        <Text style={styles.label}>{label}</Text>
        <Text style={[styles.value, isMissing && styles.missing]}>{value}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    marginHorizontal: gap.m,
    marginTop: gap.m,
    padding: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
  },
  text: {flex: 1, fontSize: font.m, lineHeight: 20, color: color.text},
  times: {paddingVertical: gap.m, flexDirection: 'row'},
  further: {borderTopWidth: 1, borderStyle: 'dashed', borderColor: color.line},
  time: {flex: 1, alignItems: 'center', gap: gap.xs},
  label: {fontSize: font.s, color: color.soft},
  value: {lineHeight: 26, fontSize: font.xl, fontWeight: 'bold', color: color.text},
  missing: {fontWeight: 'normal', color: color.faint},
})
