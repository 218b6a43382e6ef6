import {type AttendInfo, type DayPart, SignResult} from '@/api/attendance'
import {FactRow} from '@/components/Facts'
import type {Texts} from '@/core/codes'
import {dayParts, placeText, resultTints, signOf, wording} from './signs'

interface DayRowProps {
  day: AttendInfo
  onPress: () => void
}

/** One person's day in a list. */
export const DayRow = ({day, onPress}: DayRowProps) => (
  <FactRow
    facts={[
      [
        ['姓名：', day.agentUserName],
        ['日期：', day.attendDate],
      ],
      ...dayParts.map(
        part =>
          [
            `${wording[part].name}：`,
            signText(day, part),
            resultTints[signOf(day, part).result ?? 0],
          ] as const,
      ),
    ]}
    onPress={onPress}
  />
)

/** When and where somebody came or left. */
function signText(day: AttendInfo, part: DayPart): string | undefined {
  const {late, missing} = wording[part]
  const {result, time, type} = signOf(day, part)
  const texts: Texts<typeof SignResult> = {
    [SignResult.onTime]: `${time} - ${placeText(type)}`,
    [SignResult.late]: `${time} - ${late} - ${placeText(type)}`,
    [SignResult.madeUp]: `${time} - 补签 - ${placeText(type)}`,
    [SignResult.missing]: missing,
  }
  return texts[result ?? 0]
}
