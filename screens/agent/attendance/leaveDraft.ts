import {type AttendLeave, type LeaveAsk} from '@/api/attendance'

/** A leave as its form holds it: either end is a day and a time. */
export const emptyLeave = {
  beginDate: '',
  beginTime: '08:00',
  endDate: '',
  endTime: '18:00',
  leaveDays: 0,
  leaveType: 10,
  imgUrl: '',
  reason: '',
}

export type LeaveDraft = typeof emptyLeave

/** From "2026-05-01 08:00:00". */
const split = (moment: string) => [moment.slice(0, 10), moment.slice(11, 16)]

export function draftOf(leave: AttendLeave): LeaveDraft {
  const [beginDate, beginTime] = split(leave.beginTime)
  const [endDate, endTime] = split(leave.endTime)
  const {leaveDays, leaveType, imgUrl, reason} = leave
  return {beginDate, beginTime, endDate, endTime, leaveDays, leaveType, imgUrl, reason}
}

/** What is sent of it. */
export type LeaveForm = Omit<LeaveAsk, 'applyId'>

export const formOf = (draft: LeaveDraft): LeaveForm => {
  const {beginDate, beginTime, endDate, endTime, ...rest} = draft
  return {
    beginTime: `${beginDate} ${beginTime}:00`,
    endTime: `${endDate} ${endTime}:00`,
    ...rest,
  }
}

/** What keeps a draft from being sent. */
export function problemOf(draft: LeaveDraft): string | undefined {
  if (!draft.beginDate) return '请先选择开始日期'
  if (!draft.beginTime) return '请先选择开始时间'
  if (!draft.endDate) return '请先选择结束日期'
  if (!draft.endTime) return '请先选择结束时间'
  if (draft.leaveDays <= 0) return '请假天数需大于0'
}
