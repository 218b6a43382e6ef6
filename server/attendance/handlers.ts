/*
 * Answers the attendance requests of an agent's workers: rules and rest days, clocking in and out,
 * lists and totals, repairs and leaves. A handler reads and checks the raw request, works on the
 * records shared by the world, and turns them into the API's shape with one of the `show`
 * functions. The rules come first in practice, since without them `sign` refuses and `daysOf`
 * finds no days. Repairs and leaves take their withdrawal and decisions from `auditHandlers` and
 * add only their own forms and views.
 */
import {
  ApplyStatus,
  attendBaseParam,
  type AttendBaseParam,
  attendInfo,
  type AttendInfo,
  type AttendLeave,
  attendLeave,
  type AttendRepairApply,
  attendRepairApply,
  attendRestSet,
  type DayPart,
  type LeaveAsk,
  LeaveTypeMap,
} from '@/api/attendance'
import {dayText, monthText, parseDate, timeText} from '@/core/dates'
import {type AgentWorker, agentWorkers, colleagueOf} from '../agents/records'
import {pick} from '../pick'
import {
  clockOf,
  find,
  listOf,
  need,
  numberOf,
  pageOf,
  refuse,
  siteOf,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {
  applyForRepair,
  auditHandlers,
  isManager,
  needManager,
  newApplication,
  pageOfApplications,
  seenBy,
} from './applications'
import {monthTotal} from './monthTotal'
import {
  type Application,
  type Day,
  daysOf,
  findDay,
  type Leave,
  leaves,
  makeUp,
  type Repair,
  repairs,
  restDays,
  rules,
  type Rules,
  sign,
  signFields,
} from './records'

/**
 * A `Day` also refers to its worker record; picking the fields by name keeps that out of the
 * answer.
 */
const showDay = (day: Day): AttendInfo =>
  pick(day, 'id', 'agentUserId', 'agentUserName', 'agentUserImgUrl', 'attendDate', ...signFields)

/** What the two kinds of applications have in common. */
const showApplication = (application: Application) => ({
  ...pick(application, 'id', 'createTime', 'checkUserName', 'checkTime', 'checkNote'),
  agentUserId: application.worker.userId,
  agentUserName: application.worker.username,
})

/**
 * The API knows the status as `repairStatus` and the day only by its id, so both are mapped by
 * hand.
 */
const showRepair = (repair: Repair): AttendRepairApply => ({
  ...showApplication(repair),
  ...pick(repair, 'repairType', 'repairTime', 'remark', 'imgUrl'),
  ...pick(repair, 'address', 'longitude', 'latitude'),
  attendInfoId: repair.day.id,
  repairStatus: repair.status,
})

const showLeave = (leave: Leave): AttendLeave => ({
  ...showApplication(leave),
  ...pick(leave, 'status', 'beginTime', 'endTime', 'leaveDays', 'leaveType', 'imgUrl', 'reason'),
})

/**
 * `since` stays on the server; it only tells `daysOf` where to begin.
 */
const showRules = (rule: Rules): AttendBaseParam => ({
  ...pick(rule, 'signInTime', 'signOutTime', 'repairCount'),
  ...pick(rule, 'address', 'longitude', 'latitude', 'distance'),
})

/** A number that somebody types into a form; the phone sends it unchecked. */
function typed(text: string, name: string): number {
  // One to six digits pass, so "0" is fine, while an empty text, "-1", "1.5" and "1000000" are
  // refused.
  if (!/^\d{1,6}$/.test(text)) throw refuse(`请输入正确的${name}`)
  return Number(text)
}

/**
 * Brings a date or month into the one form that serves as key of the rest days and as prefix of
 * `attendDate`, such as 2030-05.
 */
function monthOf(text: string): string {
  const day = parseDate(text)
  if (!day) throw refuse('月份不正确')
  return monthText(day)
}

const ruleHandlers: Handler[] = [
  signedInAs('agent', attendBaseParam.getAgentAttendBaseParam, (_ask, {agent}, world) => {
    const rule = rules(world).get(agent)
    return rule ? showRules(rule) : null
  }),
  signedInAs('agent', attendBaseParam.saveBaseSetting, (ask, worker, world) => {
    needManager(worker)
    const [signInTime, signOutTime] = [clockOf(ask, 'signInTime'), clockOf(ask, 'signOutTime')]
    // The clocks are compared as text, as `sign` does later, which works for the form HH:mm:
    // "08:00" sorts before "17:30".
    if (signInTime >= signOutTime) throw refuse('签退时间必须晚于签到时间')
    // The whole rule is replaced, except that `since` survives from the first save. Setting it to
    // today each time would drop all earlier days from lists and totals.
    rules(world).set(worker.agent, {
      signInTime,
      signOutTime,
      address: need(ask, 'address'),
      ...siteOf(ask, '请先选择签到地址'),
      distance: typed(textOf(ask, 'distance'), '签到距离'),
      repairCount: typed(textOf(ask, 'repairCount'), '可补签次数'),
      since: rules(world).get(worker.agent)?.since ?? dayText(new Date()),
    })
  }),
  signedInAs('agent', attendRestSet.getAgentAttendRestSetList, (ask, {agent}, world) => {
    // The pairs are sorted as text that begins with the month, so reversing puts the newest month
    // first.
    const months = [...(restDays(world).get(agent) ?? [])].sort().reverse()
    return pageOf(
      months.map(([settingMonth, days]) => ({settingMonth, days})),
      ask,
    )
  }),
  signedInAs('agent', attendRestSet.saveSetting, (ask, worker, world) => {
    needManager(worker)
    // An agent's existing map is extended, so months that the request does not mention keep their
    // days. A month given twice ends up with the last value.
    const months = restDays(world).get(worker.agent) ?? new Map<string, number>()
    // The body is a list and no record.
    for (const setting of listOf({settings: ask as never}, 'settings')) {
      const days = typed(textOf(setting, 'days'), '休息天数')
      if (days > 31) throw refuse('休息天数不能超过31天')
      months.set(monthOf(need(setting, 'settingMonth')), days)
    }
    restDays(world).set(worker.agent, months)
  }),
]

/**
 * `part` names the API operation as well as the prefix of the day's fields, so one function serves
 * both signs.
 */
const clockIn = (part: DayPart) =>
  signedInAs('agent', attendInfo[part], (ask, worker, world) =>
    sign(world, worker, part, {
      ...siteOf(ask),
      address: textOf(ask, 'address'),
      imgUrl: textOf(ask, 'imgUrl'),
      description: textOf(ask, 'description'),
      signType: numberOf(ask, 'signType'),
    }),
  )

const dayHandlers: Handler[] = [
  clockIn('signIn'),
  clockIn('signOut'),
  signedInAs('agent', attendInfo.getAgentAttendInfo, (ask, worker, world) => {
    const person = colleagueOf(world, worker, need(ask, 'userId'))
    // `findDay` opens no day, so before the first sign of today the answer is null.
    const day = findDay(world, person, need(ask, 'workDate'))
    return day ? showDay(day) : null
  }),
  signedInAs('agent', attendInfo.getAgentAttendInfoPage, (ask, worker, world) => {
    const [month, userId] = [textOf(ask, 'attendMonth'), textOf(ask, 'userId')]
    // A given user wins. Without one, a manager gets `false`, which lets everybody's days through,
    // and others get only their own.
    const person = userId ? colleagueOf(world, worker, userId) : !isManager(worker) && worker
    const found = daysOf(world, worker.agent).filter(
      day => day.attendDate.startsWith(month) && (!person || day.worker === person),
    )
    // Paging comes before `showDay`, so only the rows of the page are converted.
    const {pages, list} = pageOf(found, ask)
    return {pages, list: list.map(showDay)}
  }),
  signedInAs('agent', attendInfo.getAgentAttendInfoTotalPage, (ask, {agent}, world) => {
    const month = monthOf(need(ask, 'attendMonth'))
    // `daysOf` also creates past days without any sign, and that is what lets `monthTotal` count
    // them as missed.
    const days = daysOf(world, agent).filter(({attendDate}) => attendDate.startsWith(month))
    const staff = agentWorkers(world).filter(worker => worker.agent === agent)
    // The pages run over people and not over days, so somebody without a single day still gets a
    // row.
    const {pages, list} = pageOf(staff, ask)
    return {
      pages,
      list: list.map(worker =>
        monthTotal(
          world,
          worker,
          month,
          days.filter(day => day.worker === worker),
        ),
      ),
    }
  }),
  signedInAs('agent', attendInfo.getAgentAttendInfoDetail, (ask, {agent}, world) => {
    const day = find(daysOf(world, agent), need(ask, 'attendInfoId'), '考勤记录')
    // Repairs hold the day object itself, so comparing by identity is enough.
    const repairApplies = repairs(world).filter(repair => repair.day === day)
    return {...showDay(day), repairApplies: repairApplies.map(showRepair)}
  }),
]

const repairHandlers: Handler[] = [
  signedInAs('agent', attendRepairApply.getAgentAttendRepairApplyPage, (ask, worker, world) => {
    const {pages, list} = pageOfApplications(repairs(world), worker, ask)
    return {pages, list: list.map(showRepair)}
  }),
  signedInAs('agent', attendRepairApply.getAgentAttendRepairApplyDetail, (ask, worker, world) =>
    showRepair(find(seenBy(repairs(world), worker), need(ask, 'attendRepairId'), '补签申请')),
  ),
  signedInAs('agent', attendRepairApply.add, (ask, worker, world) => {
    // The search is limited to the caller's agent, so even a manager cannot reach the days of
    // another one.
    const day = find(daysOf(world, worker.agent), need(ask, 'attendInfoId'), '考勤记录')
    // Managers may ask for their people, too.
    if (day.worker !== worker && !isManager(worker)) throw refuse('只能为自己补签')
    const time = parseDate(need(ask, 'repairTime'))
    if (!time) throw refuse('补签时间不正确')
    // The time is cut to minutes, as in "2030-05-06 17:45", because `makeUp` appends ":00" on
    // approval.
    applyForRepair(world, day, {
      repairType: numberOf(ask, 'repairType'),
      repairTime: timeText(time).slice(0, 16),
      remark: need(ask, 'remark'),
      address: textOf(ask, 'address'),
      ...siteOf(ask),
      imgUrl: textOf(ask, 'imgUrl'),
    })
  }),
  ...auditHandlers(attendRepairApply, repairs, makeUp),
]

/** A leave's fields, all of them there and possible. */
function readLeave(ask: Wire<LeaveAsk>) {
  // Text that is no date fails together with a wrong order, and a leave of no length is refused,
  // too.
  const [begin, end] = [parseDate(need(ask, 'beginTime')), parseDate(need(ask, 'endTime'))]
  if (!begin || !end || begin >= end) throw refuse('结束时间必须晚于开始时间')
  const [leaveDays, leaveType] = [numberOf(ask, 'leaveDays'), numberOf(ask, 'leaveType')]
  // Parts of a day such as 1.5 are possible; 0 is refused and 150 is the most.
  if (leaveDays <= 0 || leaveDays > 150) throw refuse('请假天数不正确')
  if (!LeaveTypeMap[leaveType]) throw refuse('请假类型不正确')
  return {
    beginTime: timeText(begin),
    endTime: timeText(end),
    leaveDays,
    leaveType,
    imgUrl: textOf(ask, 'imgUrl'),
    reason: textOf(ask, 'reason'),
  }
}

/** Nobody has leave twice at a time, as after an application whose answer was lost. */
function needFreeTime(
  world: World,
  worker: AgentWorker,
  time: Pick<Leave, 'beginTime' | 'endTime'>,
  changed?: Leave,
) {
  // Two spans overlap if each begins before the other ends. A leave from 12:00 may therefore
  // follow one until 12:00. Rejected and withdrawn leaves block nothing.
  const isTaken = leaves(world).some(
    leave =>
      leave !== changed &&
      leave.worker === worker &&
      (leave.status === ApplyStatus.inAudit || leave.status === ApplyStatus.approved) &&
      leave.beginTime < time.endTime &&
      time.beginTime < leave.endTime,
  )
  if (isTaken) throw refuse('该时段已有请假申请')
}

const leaveHandlers: Handler[] = [
  signedInAs('agent', attendLeave.getAgentOrderPage, (ask, worker, world) => {
    const {pages, list} = pageOfApplications(leaves(world), worker, ask)
    return {pages, list: list.map(showLeave)}
  }),
  signedInAs('agent', attendLeave.getAgentAttendLeaveDetail, (ask, worker, world) =>
    showLeave(find(seenBy(leaves(world), worker), need(ask, 'leaveId'), '请假申请')),
  ),
  signedInAs('agent', attendLeave.add, (ask, worker, world) => {
    // Both checks throw, so nothing is stored unless the form is complete and the time is free.
    const form = readLeave(ask)
    needFreeTime(world, worker, form)
    leaves(world).push({...newApplication(worker), ...form})
  }),
  signedInAs('agent', attendLeave.modify, (ask, worker, world) => {
    const leave = find(seenBy(leaves(world), worker), need(ask, 'applyId'), '请假申请')
    // A leave in audit can be changed only by its owner. An approved one can be changed until it
    // ends, and as `seenBy` shows managers their people's leaves, by a manager as well.
    const isOpen = leave.status === ApplyStatus.inAudit && leave.worker === worker
    const isAhead = leave.status === ApplyStatus.approved && leave.endTime > timeText(new Date())
    if (!isOpen && !isAhead) throw refuse('该申请不能修改')
    const form = readLeave(ask)
    // The leave itself is passed along, or its old span would collide with the new one.
    needFreeTime(world, leave.worker, form, leave)
    // A leave that was changed after its approval has to be decided anew.
    const {id, createTime} = leave
    // Later sources win: `newApplication` resets the status and the decision but brings a new id
    // and time, which the last object puts back. The record is changed in place, so its position
    // in the list stays.
    Object.assign(leave, newApplication(leave.worker), form, {id, createTime})
  }),
  ...auditHandlers(attendLeave, leaves),
]

export const attendanceHandlers: Handler[] = [
  ...ruleHandlers,
  ...dayHandlers,
  ...repairHandlers,
  ...leaveHandlers,
]
