import {ApplyStatus, type AttendMonthTotal, type DayPart, SignResult} from '@/api/attendance'
import {dayText} from '@/core/dates'
import type {AgentWorker} from '../agents/records'
import type {World} from '../world'
import {type Day, isOnLeave, leaves, restDays, rules} from './records'

/** What somebody's days of a month come to. */
export function monthTotal(
  world: World,
  worker: AgentWorker,
  month: string,
  days: Day[],
): AttendMonthTotal {
  const signed = (part: DayPart, result: number) =>
    days.filter(day => day[`${part}Result`] === result).length

  /** Free days and leave explain a missing sign, and today is not over yet. */
  const missed = (part: DayPart) => {
    const due = rules(world).get(worker.agent)?.[`${part}Time`]
    const unexplained = days.filter(
      day =>
        day[`${part}Result`] === SignResult.missing &&
        day.attendDate < dayText(new Date()) &&
        !isOnLeave(world, worker, `${day.attendDate} ${due}:00`),
    )
    const free = restDays(world).get(worker.agent)?.get(month) ?? 0
    return Math.max(0, unexplained.length - free)
  }

  const leaveDays = leaves(world)
    .filter(leave => leave.worker === worker && leave.status === ApplyStatus.approved)
    .filter(({beginTime}) => beginTime.startsWith(month))
    .reduce((sum, leave) => sum + leave.leaveDays, 0)
  return {
    agentUserId: worker.userId,
    agentUserName: worker.username,
    signInDays: signed('signIn', SignResult.onTime),
    signInLateDays: signed('signIn', SignResult.late),
    signInRepairDays: signed('signIn', SignResult.madeUp),
    noSignInDays: missed('signIn'),
    signOutDays: signed('signOut', SignResult.onTime),
    signOutEarlyDays: signed('signOut', SignResult.late),
    signOutRepairDays: signed('signOut', SignResult.madeUp),
    noSignOutDays: missed('signOut'),
    leaveDays: Number(leaveDays.toFixed(1)),
  }
}
