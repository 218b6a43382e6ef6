import {
  ApplyStatus,
  type AttendBaseParam,
  type AttendInfo,
  type AttendLeave,
  type AttendRepairApply,
  type DayPart,
  RepairType,
  type Sign,
  type SignFields,
  SignResult,
  SignType,
} from '@/api/attendance'
import {addDays, dayText, timeText} from '@/core/dates'
import {distance} from '@/core/geo'
import {type Agent, type AgentWorker, agentWorkers} from '../agents/records'
import type {Point} from '../places/records'
import {refuse} from '../requests'
import {newId, share, type World} from '../world'

export interface Rules extends AttendBaseParam {
  distance: number
  repairCount: number
  /** The day from which on people have to clock in. */
  since: string
}

interface Owned {
  id: string
  worker: AgentWorker
}

export type Day = AttendInfo & Owned

/** What somebody asks for and a manager decides. */
export interface Application extends Owned {
  status: number
  createTime: string
  checkUserName: string | null
  checkTime: string | null
  checkNote: string | null
}

type Content<Shown> = Omit<Shown, keyof Application | 'agentUserId' | 'agentUserName'>

export interface Repair
  extends Application,
    Omit<Content<AttendRepairApply>, 'attendInfoId' | 'repairStatus'> {
  day: Day
}

export interface Leave extends Application, Content<AttendLeave> {}

/** Each agent's rules for clocking in, once they are set. */
export const rules = share(() => new Map<Agent, Rules>())

/** How many days of a month are free, by agent and month. */
export const restDays = share(() => new Map<Agent, Map<string, number>>())

export const repairs = share((): Repair[] => [])

export const leaves = share((): Leave[] => [])

const days = share(() => new Map<string, Day>())

const keyOf = ({userId}: AgentWorker, date: string) => `${userId} ${date}`

export const findDay = (world: World, worker: AgentWorker, date: string) =>
  days(world).get(keyOf(worker, date))

/** The fields of a day that are about one of its signs. */
const fieldsOf = <Part extends DayPart>(part: Part, sign: Sign) =>
  Object.fromEntries(
    Object.entries(sign).map(([field, value]) => [part + field, value]),
  ) as SignFields<Part>

const noSign: Sign = {
  Result: SignResult.missing,
  Time: null,
  Type: null,
  Address: null,
  Longitude: null,
  Latitude: null,
  Description: null,
  Img: null,
}

const noSigns = {...fieldsOf('signIn', noSign), ...fieldsOf('signOut', noSign)}

/** The fields of a day that are about its signs. */
export const signFields = Object.keys(noSigns) as (keyof typeof noSigns)[]

function openDay(world: World, worker: AgentWorker, attendDate: string): Day {
  const day: Day = {
    id: newId(),
    worker,
    agentUserId: worker.userId,
    agentUserName: worker.username,
    agentUserImgUrl: worker.account.wechatAvastar,
    attendDate,
    ...noSigns,
  }
  days(world).set(keyOf(worker, attendDate), day)
  return day
}

/** The days of an agent's people, the newest first. One that passed without a sign counts, too. */
export function daysOf(world: World, agent: Agent): Day[] {
  const since = rules(world).get(agent)?.since
  const staff = agentWorkers(world).filter(worker => worker.agent === agent)
  const today = new Date()
  const found: Day[] = []
  for (let age = 0; since; age += 1) {
    const date = dayText(addDays(today, -age))
    if (date < since) break
    for (const worker of staff) {
      const day = findDay(world, worker, date) ?? (age > 0 && openDay(world, worker, date))
      if (day) found.push(day)
    }
  }
  return found
}

/** Whether somebody has leave at that moment. */
export const isOnLeave = (world: World, worker: AgentWorker, moment: string) =>
  leaves(world).some(
    leave =>
      leave.worker === worker &&
      leave.status === ApplyStatus.approved &&
      leave.beginTime <= moment &&
      moment <= leave.endTime,
  )

/** Where somebody clocks in or out, and what there is to say about it. */
interface Circumstances extends Point {
  address: string
  description: string
  imgUrl: string
}

const setSign = (
  day: Day,
  part: DayPart,
  {address, longitude, latitude, description, imgUrl}: Circumstances,
  sign: Pick<Sign, 'Result' | 'Time' | 'Type'>,
) =>
  Object.assign(
    day,
    fieldsOf(part, {
      ...sign,
      Address: address,
      Longitude: longitude,
      Latitude: latitude,
      Description: description,
      Img: imgUrl,
    }),
  )

/** Clocks somebody in or out; the rules say whether that is possible and in time. */
export function sign(
  world: World,
  worker: AgentWorker,
  part: DayPart,
  {signType, ...circumstances}: Circumstances & {signType: number},
  now = new Date(),
) {
  const rule = rules(world).get(worker.agent)
  if (!rule) throw refuse('尚未设置考核参数，请联系管理员')
  const metres = Math.round(distance(circumstances, rule))
  if (signType === SignType.company && metres > rule.distance) {
    throw refuse(`距签到地址${metres}米，超出签到范围`)
  }
  const date = dayText(now)
  const day = findDay(world, worker, date) ?? openDay(world, worker, date)
  // Of several signs the first one counts in the morning, the last one in the evening.
  if (part === 'signIn' && day.signInResult !== SignResult.missing) throw refuse('今天已经签到')

  const time = timeText(now)
  const clock = time.slice(11, 16)
  const isOnTime = part === 'signIn' ? clock <= rule.signInTime : clock >= rule.signOutTime
  setSign(day, part, circumstances, {
    Result: isOnTime ? SignResult.onTime : SignResult.late,
    Time: time,
    Type: signType,
  })
}

export const partOf = ({repairType}: Pick<Repair, 'repairType'>): DayPart =>
  repairType === RepairType.signIn ? 'signIn' : 'signOut'

/** An approved application takes the place of the sign that was forgotten. */
export const makeUp = (repair: Repair) =>
  setSign(
    repair.day,
    partOf(repair),
    {...repair, description: repair.remark},
    {Result: SignResult.madeUp, Time: `${repair.repairTime}:00`, Type: SignType.company},
  )
