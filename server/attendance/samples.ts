import {ApplyStatus, type DayPart, RepairType, SignType} from '@/api/attendance'
import {addDays, dayText, timeText} from '@/core/dates'
import {agents, type AgentWorker, agentWorkers} from '../agents/records'
import {at} from '../daysAgo'
import {type Place, places, streetOf} from '../places/records'
import type {World} from '../world'
import {applyForRepair, newApplication} from './applications'
import {
  type Application,
  type Day,
  findDay,
  isOnLeave,
  type Leave,
  leaves,
  makeUp,
  restDays,
  rules,
  sign,
} from './records'

const {inAudit, approved, rejected, withdrawn} = ApplyStatus

/** So many days ago people began to clock in. */
const history = 120

const company = places.find(({name}) => name === '筵络通服务中心')!

const addressOf = (place: Place) => place.province + place.city + streetOf(place)

const visits = [
  ['清泉大酒店', '和后厨核对周六婚宴的菜单'],
  ['大桥村村民委员会', '给村里的寿宴送物资，当面清点'],
  ['新塘村卫生室', '拜访附近两家服务站'],
  ['车江农贸市场', '回收冰柜和帐篷'],
]

type Reason = [type: number, reason: string]

const reasons: Reason[] = [
  [10, '家里修房子，回去帮忙'],
  [20, '上周日送货加班，调休'],
  [30, '约了县医院做胃镜'],
  [40, '带父母去南岳走走'],
  [10, '孩子学校开家长会'],
  [10, '陪母亲去医院复查'],
  [20, '上月连着三场宴席没有休息，调休'],
  [10, '去车管所换驾驶证'],
  [10, '表弟结婚，回去喝喜酒'],
]

/** What doesn't happen to anybody twice. */
const onceOnly: Record<number, Reason> = {
  14: [50, '回老家办婚礼'],
  27: [70, '妻子预产期到了，在家照顾'],
}

function decide(application: Application, status: number, day: Date, refusal: string) {
  application.status = status
  if (status !== approved && status !== rejected) return
  application.checkUserName = '廖晓燕'
  application.checkTime = timeText(at(day, 10, day.getDate()))
  application.checkNote = status === rejected ? refusal : ''
}

/** From the last one asked for: whose it is, in how many days it begins, and its state. */
const upcoming: [person: number, ahead: number, status: number][] = [
  [3, 9, inAudit],
  [1, 4, inAudit],
  [2, 6, inAudit],
  [1, 12, approved],
  [0, 3, approved],
]
const outcomes = [approved, approved, rejected, approved, withdrawn, approved, approved]

function addLeave(world: World, worker: AgentWorker, turn: number, begin: Date, created: Date) {
  const leaveDays = [1, 0.5, 2, 3][turn % 4]
  const lastDay = addDays(begin, Math.ceil(leaveDays) - 1)
  const [leaveType, reason] = onceOnly[turn] ?? reasons[turn % reasons.length]
  const leave: Leave = {
    ...newApplication(worker, at(created, 9 + (turn % 8), (turn * 17 + 6) % 60)),
    beginTime: `${dayText(begin)} 08:00:00`,
    endTime: `${dayText(lastDay)} ${leaveDays < 1 ? 12 : 18}:00:00`,
    leaveDays,
    leaveType,
    imgUrl: '',
    reason,
  }
  leaves(world).push(leave)
  return leave
}

function sampleLeaves(world: World, staff: AgentWorker[]) {
  const today = new Date()
  const refusal = '当天有三场宴席要送货，请改期'
  for (let turn = 32; turn > 0; turn -= 1) {
    const begin = addDays(today, -14 * turn)
    const leave = addLeave(world, staff[turn % staff.length], turn, begin, addDays(begin, -4))
    decide(leave, outcomes[turn % outcomes.length], addDays(begin, -3), refusal)
  }
  upcoming.forEach(([person, ahead, status], turn) => {
    const created = addDays(today, -1 - turn)
    const leave = addLeave(world, staff[person], turn, addDays(today, ahead), created)
    decide(leave, status, addDays(created, 1), refusal)
  })
}

const excuses = {
  signIn: ['早上直接去了客户家，忘了签到', '村里信号不好，签到没有成功'],
  signOut: ['送货到晚上，忘了签退', '手机没电了，没能签退'],
}

/** What has been forgotten is asked for the next day; the newest is still to be decided. */
function sampleRepair(world: World, day: Day, part: DayPart, age: number) {
  const isMorning = part === 'signIn'
  const {longitude, latitude} = company
  const form = {
    repairType: RepairType[part],
    repairTime: `${day.attendDate} ${isMorning ? '08:25' : '17:40'}`,
    remark: excuses[part][age % 2],
    address: addressOf(company),
    longitude,
    latitude,
    imgUrl: age % 3 === 0 ? `/pictures/store/${(age % 8) + 1}.jpg` : '',
  }
  const created = at(addDays(new Date(), 1 - age), 8, age % 60)
  const repair = applyForRepair(world, day, form, created)
  const status = age < 12 ? inAudit : outcomes[age % outcomes.length]
  decide(repair, status, addDays(created, 1), '当天没有外勤安排，请说明情况')
  if (status === approved) makeUp(repair)
}

/** Somebody's day: mostly plain, at times out in the villages, late, early or forgotten. */
function sampleDay(world: World, worker: AgentWorker, person: number, age: number) {
  const date = addDays(new Date(), -age)
  const luck = (age * 7 + person * 11 + 2) % 17
  const minute = (age * 13 + person * 29) % 25
  const [village, description] = visits[(age + person) % visits.length]
  const isVisit = luck > 12
  const place = isVisit ? places.find(({name}) => name === village)! : company
  const circumstances = {
    longitude: place.longitude,
    latitude: place.latitude,
    address: addressOf(place),
    imgUrl: isVisit ? `/pictures/store/${(age % 8) + 1}.jpg` : '',
    description: isVisit ? description : '',
    signType: isVisit ? SignType.outside : SignType.company,
  }
  const times = {
    signIn: at(date, luck === 0 ? 9 : 8, minute),
    signOut: at(date, luck === 1 ? 16 : 17, 30 + minute),
  }
  const forgotten = ({2: 'signIn', 3: 'signOut'} as const)[luck]
  for (const part of ['signIn', 'signOut'] as const) {
    if (part === forgotten || isOnLeave(world, worker, timeText(times[part]))) continue
    sign(world, worker, part, circumstances, times[part])
  }
  const day = findDay(world, worker, dayText(date))
  // The salesman has yet to make up for what he forgot lately.
  const isAsked = person !== 1 || age > 30
  if (day && forgotten && isAsked) sampleRepair(world, day, forgotten, age)
}

export function sampleAttendance(world: World) {
  const [agent] = agents(world)
  const staff = agentWorkers(world).filter(worker => worker.agent === agent)
  const today = new Date()
  rules(world).set(agent, {
    signInTime: '08:30',
    signOutTime: '17:30',
    address: addressOf(company) + company.name,
    longitude: company.longitude,
    latitude: company.latitude,
    distance: 100,
    repairCount: 5,
    since: dayText(addDays(today, -history)),
  })
  const months = Array.from({length: 36}, (_, age) =>
    dayText(new Date(today.getFullYear(), today.getMonth() + 1 - age, 1)).slice(0, 7),
  )
  // Around New Year and the Spring Festival there are more feasts than anywhere in the year.
  const free = (month: string) => (/-(01|02|10)$/.test(month) ? 3 : 4)
  restDays(world).set(agent, new Map(months.map(month => [month, free(month)])))

  sampleLeaves(world, staff)
  for (let age = history; age > 0; age -= 1) {
    staff.forEach((worker, person) => {
      const isFree = (age + 2 * person) % 7 === 5
      if (!isFree) sampleDay(world, worker, person, age)
    })
  }
}
