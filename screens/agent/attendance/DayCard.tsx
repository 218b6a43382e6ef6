import {StyleSheet, Text} from 'react-native'
import {type AttendInfo, type DayPart, SignResult} from '@/api/attendance'
import {InfoCard} from '@/components/InfoCard'
import {color, font} from '@/components/theme'
import type {Texts} from '@/core/codes'
import {dayParts, placeText, resultTints, signOf, wording} from './signs'

/** One person's day in a list. */
export const DayCard = ({day}: {day: AttendInfo}) => (
  <InfoCard>
    <Line label="姓名：" text={day.agentUserName} />
    <Line label="日期：" text={day.attendDate} />
    {dayParts.map(part => (
      <Line
        key={part}
        label={`${wording[part].name}：`}
        text={signText(day, part)}
        tint={resultTints[signOf(day, part).result ?? 0]}
      />
    ))}
  </InfoCard>
)

/** When and where somebody came or left. */
function signText(day: AttendInfo, part: DayPart): string | undefined {
  const {late, missing} = wording[part]
  const {result, time, type} = signOf(day, part)
  const texts: Texts = {
    [SignResult.onTime]: `${time} - ${placeText(type)}`,
    [SignResult.late]: `${time} - ${late} - ${placeText(type)}`,
    [SignResult.madeUp]: `${time} - 补签 - ${placeText(type)}`,
    [SignResult.missing]: missing,
  }
  return texts[result ?? 0]
}

const Line = ({label, text, tint}: {label: string; text: string | undefined; tint?: string}) => (
  <Text style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={{color: tint}}>{text}</Text>
  </Text>
)

const styles = StyleSheet.create({
  line: {fontSize: font.m, lineHeight: 26, color: color.text},
  label: {color: color.soft},
})
