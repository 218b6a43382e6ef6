/*
 * Holds what repairs and leaves share on their way from request to decision: who sees them, how
 * they are listed, and how they are withdrawn, approved or rejected. An application starts in
 * audit and leaves that status once, through the handlers that `auditHandlers` builds. Repairs
 * also get their entry checks here, in `applyForRepair`, before they join the world's shared list.
 */
import {ApplyStatus, type attendLeave, type attendRepairApply, SignResult} from '@/api/attendance'
import {dayText, timeText} from '@/core/dates'
import type {PageAsk} from '@/core/reply'
import {agentRights} from '@/core/rights'
import type {AgentWorker} from '../agents/records'
import {find, need, pageOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, type Share, type World} from '../world'
import {type Application, type Day, partOf, type Repair, repairs, rules} from './records'

/** Managers decide what the others ask for, and set the rules. */
export const isManager = (worker: AgentWorker) => agentRights(worker).canManageAttendance

/**
 * Throws instead of answering, so it has to run before a handler changes anything.
 */
export function needManager(worker: AgentWorker) {
  if (!isManager(worker)) throw refuse('没有权限')
}

/** What every new application begins with. */
export const newApplication = (worker: AgentWorker, now = new Date()): Application => ({
  id: newId(),
  worker,
  status: ApplyStatus.inAudit,
  createTime: timeText(now),
  checkUserName: null,
  checkTime: null,
  checkNote: null,
})

/** One's own applications; managers see those of all their people. */
export const seenBy = <Each extends Application>(rows: Each[], viewer: AgentWorker) =>
  rows.filter(
    ({worker}) => worker === viewer || (isManager(viewer) && worker.agent === viewer.agent),
  )

export function pageOfApplications<Each extends Application>(
  rows: Each[],
  viewer: AgentWorker,
  ask: Wire<{realName: string} & PageAsk>,
) {
  const name = textOf(ask, 'realName')
  // `seenBy` filters into a new array, so sorting leaves the shared list in its order. An empty
  // name matches everybody.
  const found = seenBy(rows, viewer)
    .filter(({worker}) => worker.username.includes(name))
    .sort((a, b) => b.createTime.localeCompare(a.createTime))
  return pageOf(found, ask)
}

/** Asks for a forgotten sign of a past day to count. */
export function applyForRepair(
  world: World,
  day: Day,
  form: Omit<Repair, keyof Application | 'day'>,
  now = new Date(),
): Repair {
  // The day's owner becomes the applicant, so a repair that a manager asks for uses up that
  // person's chances.
  const {worker, attendDate} = day
  if (attendDate >= dayText(new Date())) throw refuse('当天不能补签')
  // Only a missing sign can be repaired; a late one stays late.
  if (day[`${partOf(form)}Result`] !== SignResult.missing) throw refuse('该考勤无需补签')
  if (!form.repairTime.startsWith(attendDate)) throw refuse('补签时间不正确')

  // Rejected and withdrawn repairs drop out here and so give their chance back.
  const counted = repairs(world).filter(
    ({status, ...repair}) =>
      repair.worker === worker &&
      (status === ApplyStatus.inAudit || status === ApplyStatus.approved),
  )
  if (counted.some(other => other.day === day && other.repairType === form.repairType)) {
    throw refuse('该补签正在审核中')
  }
  // The month is that of the missed day, not of the application. With a `repairCount` of 5, a
  // sixth repair for days in 2030-05 is refused.
  const month = attendDate.slice(0, 7)
  const used = counted.filter(other => other.day.attendDate.startsWith(month)).length
  const {repairCount} = rules(world).get(worker.agent)!
  if (used >= repairCount) throw refuse(`${month}的${repairCount}次补签机会已用完`)

  const repair = {...newApplication(worker, now), ...form, day}
  repairs(world).push(repair)
  return repair
}

function needInAudit({status}: Application) {
  if (status !== ApplyStatus.inAudit) throw refuse('该申请已处理')
}

/** Who asked can withdraw, a manager decides, both only once. */
export function auditHandlers<Each extends Application>(
  api: Pick<typeof attendLeave | typeof attendRepairApply, 'cancel' | 'approve' | 'reject'>,
  applications: Share<Each[]>,
  approved?: (application: Each) => void,
): Handler[] {
  // Searching only what the worker may see makes a foreign application look nonexistent.
  const open = (world: World, worker: AgentWorker, id: string) => {
    const application = find(seenBy(applications(world), worker), id, '申请')
    needInAudit(application)
    return application
  }
  const decide = (operation: typeof api.approve, status: number) =>
    signedInAs('agent', operation, (ask, worker, world) => {
      needManager(worker)
      const application = open(world, worker, need(ask, 'applyId'))
      Object.assign(application, {
        status,
        checkUserName: worker.username,
        checkTime: timeText(new Date()),
        checkNote: textOf(ask, 'checkNote'),
      })
      // Runs last, on the updated application. Repairs pass `makeUp` to change the day; leaves
      // pass nothing, since totals read their status.
      if (status === ApplyStatus.approved) approved?.(application)
    })
  return [
    signedInAs('agent', api.cancel, (ask, worker, world) => {
      const application = open(world, worker, need(ask, 'applyId'))
      // `open` also finds the applications of a manager's people, hence this separate check.
      if (application.worker !== worker) throw refuse('只能撤回自己的申请')
      application.status = ApplyStatus.withdrawn
    }),
    decide(api.approve, ApplyStatus.approved),
    decide(api.reject, ApplyStatus.rejected),
  ]
}
