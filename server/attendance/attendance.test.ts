/*
 * Runs attendance against a fresh test platform, partly through `sign` directly and partly through
 * requests sent as different users. The requests go through the same handlers as those of the app,
 * while `findDay`, `rules`, `repairs` and `leaves` let a test look into the world behind them. The
 * cases cover the limits of clocking in, the path of a repair and of a leave to a decision, and
 * how both show up in the monthly totals.
 */
import {
  ApplyStatus,
  attendBaseParam,
  attendInfo,
  attendLeave,
  attendRepairApply,
  RepairType,
  SignResult,
  SignType,
} from '@/api/attendance'
import {addDays, dayText, monthText} from '@/core/dates'
import type {Envelope} from '@/core/reply'
import {agentWorkers} from '../agents/records'
import {testPlatform} from '../testPlatform'
import {findDay, leaves, repairs, rules, sign} from './records'

/**
 * `late` also stands for signing out too early.
 */
const {onTime, late, madeUp} = SignResult
const company = {longitude: 112.6185, latitude: 26.889}
const village = {longitude: 112.6102, latitude: 26.8799}
const noNote = {address: '', description: '', imgUrl: ''}

/**
 * Each call builds its own platform, so a test may change rules and records freely. `worker` has
 * to be the record behind the `salesman` login, because `totalOf` looks for its id in the
 * salesman's answer.
 */
function start() {
  const {world, as} = testPlatform()
  const worker = agentWorkers(world)[1]
  const manager = as('代理商').send
  const salesman = as('业务员').send
  const neighbour = as('多重身份').send
  const totalOf = async (month: string) => {
    const ask = {attendMonth: month, page: 1, pageSize: 30}
    const {data} = await salesman(attendInfo.getAgentAttendInfoTotalPage, ask)
    return data.list.find(({agentUserId}) => agentUserId === worker.userId)!
  }
  return {world, worker, manager, salesman, neighbour, totalOf}
}

const messageOf = async (reply: Promise<Envelope>) => (await reply).msg

// Seconds are cut off before comparing: 08:30:59 counts as 08:30 and is on time, 08:31:00 is late.
// Distance matters only for the company type, so the village is refused there and accepted as
// outside.
test.each([
  ['signIn', '08:30:59', company, SignType.company, onTime],
  ['signIn', '08:31:00', company, SignType.company, late],
  ['signOut', '17:29:59', village, SignType.outside, late],
  ['signOut', '17:30:00', village, SignType.outside, onTime],
  ['signIn', '08:00:00', village, SignType.company, '超出签到范围'],
] as const)('%s at %s from %j, type %i: %s', (part, clock, place, signType, result) => {
  const {world, worker} = start()
  const now = new Date(`2030-05-06T${clock}`)
  const signNow = () => sign(world, worker, part, {...place, ...noNote, signType}, now)
  // A text as result means that signing has to fail with it.
  if (typeof result === 'string') return expect(signNow).toThrow(result)
  signNow()
  const day = findDay(world, worker, '2030-05-06')
  expect(day).toMatchObject({[`${part}Result`]: result, [`${part}Time`]: `2030-05-06 ${clock}`})
})

test('a forgotten sign counts once a manager has agreed', async () => {
  const {world, worker, manager, salesman, neighbour, totalOf} = start()
  // The current day cannot be repaired, so yesterday is the nearest candidate. The sample data
  // must have a sign-in for it and no sign-out.
  const yesterday = dayText(addDays(new Date(), -1))
  const day = findDay(world, worker, yesterday)!
  const before = await totalOf(yesterday.slice(0, 7))
  const ask = {
    ...company,
    ...noNote,
    attendInfoId: day.id,
    repairTime: `${yesterday} 17:45`,
    repairType: RepairType.signOut,
    remark: '忘了签退',
  }
  const add = attendRepairApply.add
  // The search covers only days of the caller's own agent, so the neighbour gets "not found" and
  // no hint of the record.
  expect(await messageOf(neighbour(add, ask))).toBe('考勤记录不存在')
  expect(await messageOf(salesman(add, {...ask, repairType: RepairType.signIn}))).toMatch('无需')
  const rule = rules(world).get(worker.agent)!
  const {repairCount} = rule
  // With a limit of 0, even the first repair is one too many, as 0 used >= 0.
  rule.repairCount = 0
  expect(await messageOf(salesman(add, ask))).toMatch('已用完')
  rule.repairCount = repairCount
  expect(await messageOf(salesman(add, ask))).toBe('成功')
  expect(await messageOf(salesman(add, ask))).toBe('该补签正在审核中')

  const decision = {applyId: repairs(world).at(-1)!.id, checkNote: ''}
  expect(await messageOf(salesman(attendRepairApply.approve, decision))).toBe('没有权限')
  expect(await messageOf(manager(attendRepairApply.approve, decision))).toBe('成功')
  // The approval ended the audit, so a second decision fails even for a manager.
  expect(await messageOf(manager(attendRepairApply.reject, decision))).toBe('该申请已处理')
  expect(day).toMatchObject({signOutResult: madeUp, signOutTime: `${yesterday} 17:45:00`})
  const {signOutRepairDays} = await totalOf(yesterday.slice(0, 7))
  expect(signOutRepairDays).toBe(before.signOutRepairDays + 1)
})

// Days asked for spread evenly over the calendar days. From 12-30 to 01-03 there are 5, 2 of them
// in December, so 5 * 2 / 5 gives 2 and January gets 3. One day over two dates gives 0.5 each.
test.each([
  ['12-30', '01-03', 5, [2, 3]],
  ['12-31', '01-01', 1, [0.5, 0.5]],
  ['12-01', '12-31', 20, [20, 0]],
])('leave from %s to %s of %d days is split among its months', async (begin, end, days, parts) => {
  const {world, manager, salesman, totalOf} = start()
  const year = new Date().getFullYear() + 1
  // An end that sorts before the begin, such as 01-03 before 12-30, belongs to the following year.
  const ask = {
    applyId: '',
    beginTime: `${year}-${begin} 08:00:00`,
    endTime: `${end < begin ? year + 1 : year}-${end} 18:00:00`,
    leaveDays: days,
    leaveType: 40,
    imgUrl: '',
    reason: '',
  }
  await salesman(attendLeave.add, ask)
  await manager(attendLeave.approve, {applyId: leaves(world).at(-1)!.id, checkNote: ''})
  const totals = await Promise.all([`${year}-12`, `${year + 1}-01`].map(totalOf))
  expect(totals.map(({leaveDays}) => leaveDays)).toEqual(parts)
})

// The middle two cases fail on a single clock value; the last has two valid ones in the wrong
// order.
test.each([
  ['08:00', '17:30', '成功'],
  ['-1', '17:30', '参数不正确：signInTime'],
  ['08:00', '25:00', '参数不正确：signOutTime'],
  ['17:30', '08:00', '签退时间必须晚于签到时间'],
])('working from %s to %s: %s', async (signInTime, signOutTime, message) => {
  const {manager} = start()
  const ask = {...company, address: '公司', distance: 100, repairCount: 5, signInTime, signOutTime}
  expect(await messageOf(manager(attendBaseParam.saveBaseSetting, ask))).toBe(message)
})

test('leave counts once it is approved; a change of it is decided anew', async () => {
  const {world, manager, salesman, totalOf} = start()
  const nextYear = new Date().getFullYear() + 1
  // Months count from 0 in `Date`, so 4 is May.
  const month = monthText(new Date(nextYear, 4))
  const ask = {
    applyId: '',
    beginTime: `${month}-10 08:00:00`,
    endTime: `${month}-11 18:00:00`,
    leaveDays: 1.5,
    leaveType: 40,
    imgUrl: '',
    reason: '',
  }
  expect(await messageOf(salesman(attendLeave.add, {...ask, endTime: ask.beginTime}))).toMatch(
    '晚于',
  )
  expect(await messageOf(salesman(attendLeave.add, ask))).toBe('成功')
  expect(await messageOf(salesman(attendLeave.add, ask))).toBe('该时段已有请假申请')
  // The leave is still in audit and adds nothing to the total.
  expect((await totalOf(month)).leaveDays).toBe(0)

  const leave = leaves(world).at(-1)!
  await manager(attendLeave.approve, {applyId: leave.id, checkNote: '同意'})
  expect((await totalOf(month)).leaveDays).toBe(1.5)
  // Changing an approved leave puts it back in audit, which is also why it can be withdrawn
  // afterwards.
  await salesman(attendLeave.modify, {...ask, applyId: leave.id, leaveDays: 2})
  expect(leave).toMatchObject({status: ApplyStatus.inAudit, leaveDays: 2, checkNote: null})
  await salesman(attendLeave.cancel, {applyId: leave.id})
  expect(leave.status).toBe(ApplyStatus.withdrawn)
})
