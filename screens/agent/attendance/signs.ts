import {type AttendInfo, type DayPart, RepairType, SignResult, SignType} from '@/api/attendance'
import type {Tint} from '@/components/Badge'
import {color} from '@/components/theme'
import type {For} from '@/core/codes'

export const dayParts = ['signIn', 'signOut'] as const

/** How each of a day's two signs is spoken of. */
export const wording = {
  signIn: {name: '签到', late: '迟到', missing: '未签到', due: '上班时间'},
  signOut: {name: '签退', late: '早退', missing: '未签退', due: '下班时间'},
} as const

/** One of a day's two signs. */
export const signOf = (day: Partial<AttendInfo>, part: DayPart) => ({
  result: day[`${part}Result`],
  time: day[`${part}Time`],
  type: day[`${part}Type`],
  address: day[`${part}Address`],
  longitude: day[`${part}Longitude`],
  latitude: day[`${part}Latitude`],
  description: day[`${part}Description`],
  img: day[`${part}Img`],
})

/** What a sign is worth, as a colour. */
export const resultTints: For<typeof SignResult, Tint> = {
  [SignResult.onTime]: color.ok,
  [SignResult.late]: color.warn,
  [SignResult.madeUp]: '#3CB371',
  [SignResult.missing]: color.price,
}

export const placeText = (type: number | null | undefined) =>
  type === SignType.company ? '正常考勤' : '外出考勤'

export const repairTypeText = (repairType: number) =>
  repairType === RepairType.signIn ? '签到补签' : '签退补签'
