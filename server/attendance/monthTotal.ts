import {ApplyStatus, type AttendMonthTotal, type DayPart, SignResult} from '@/api/attendance'
import {dayText, parseDate} from '@/core/dates'
import type {AgentWorker} from '../agents/records'
import type {World} from '../world'
import {type Day, isOnLeave, type Leave, leaves, restDays, rules} from './records'

/** From the first of two days to the second, both counted. */
const daysBetween = (first: Date, last: Date) =>
  Math.round((last.getTime() - first.getTime()) / 86_400_000) + 1

/** How much of a leave lies in a month: what was asked for spreads evenly over its days. */
function leaveDaysIn(month: string, {beginTime, endTime, leaveDays}: Leave): number {
  const [begin, end] = [beginTime, endTime].map(time => parseDate(time.slice(0, 10))!)
  const first = parseDate(month)!
  const last = new Date(first.getFullYear(), first.getMonth() + 1, 0)
  const within = daysBetween(begin > first ? begin : first, end < last ? end : last)
  return within > 0 ? (leaveDays * within) / daysBetween(begin, end) : 0
}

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
    .reduce((sum, leave) => sum + leaveDaysIn(month, leave), 0)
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
