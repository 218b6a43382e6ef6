import {OrderSource, OrderStatus, ReserveStatus} from '@/core/codes'
import {addDays, dayText, timeText} from '@/core/dates'
import {accountOf, openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {addresses, addressesOf} from '../addresses/records'
import {homeOf} from '../addresses/samples'
import {agentFor, agentWorkers} from '../agents/records'
import {cooks} from '../cooks/records'
import {at, atWork, daysAgo} from '../daysAgo'
import type {KeptFeastOrder} from '../feastOrders/records'
import {collect, goodsFor, menus, wishes} from '../feastOrders/samples'
import {stores} from '../stores/records'
import {ship, signForAll} from '../takeBills/shipments'
import type {World} from '../world'
import {approve, type KeptReserveOrder, openReserveOrder, reject} from './records'

const {draft, inAudit, approved, rejected} = ReserveStatus

/** From the newest order on; all older ones have been approved. */
const statuses = [inAudit, draft, rejected, approved, draft, inAudit, approved, rejected]

/** Customers submit at once, and what came of their approved orders is in the feast orders. */
const customerStatuses = [inAudit, inAudit, rejected, inAudit, ...Array(8).fill(rejected)]

/** For whom the sample customer orders, and where they live. */
const homes: Record<string, string> = {
  周建军: '大桥村村民委员会',
  周秀兰: '清泉花园',
  周文斌: '新塘村卫生室',
  周德福: '大桥村村民委员会',
}
const relatives = Object.keys(homes)

const hosts = [
  '陈桂英',
  '王建华',
  '肖国强',
  '唐晓梅',
  '刘文斌',
  '肖玉珍',
  '欧阳德福',
  '王春生',
  '罗小满',
  '谢志鹏',
  '邓海燕',
]
const surnames = '王唐肖周李刘谭贺彭蒋罗邹曾胡阳廖'
const givenNames = '国强 春梅 志军 玉兰 建平 桂香 小军 冬秀 海波 金莲 文辉'.split(' ')

/** A family gives no banquet every other week, so the newest orders each have another host. */
function hostOf(age: number, kind: number): string {
  const number = 4 * age + kind
  return age < hosts.length
    ? hosts[(age + 3 * kind) % hosts.length]
    : surnames[number % surnames.length] + givenNames[number % givenNames.length]
}

const villages = ['大桥村村民委员会', '清泉花园', '新塘村卫生室', '车江农贸市场', '车江中学']

/** Everybody stays in one village. */
const villageOf = (name: string) => villages[name.codePointAt(1)! % villages.length]

const reasons = [
  '到货日期太近，来不及备货，请改期后重新提交',
  '地址不清楚，请补充门牌号',
  '主家电话打不通，请核实后重新提交',
]

type Opener = Pick<KeptReserveOrder, 'opener' | 'orderSource'> & Partial<KeptReserveOrder>

/** Orders that hosts, agents, stores and cooks have opened; each finds more than one page. */
export function sampleReserveOrders(world: World) {
  const account = (role: keyof typeof samplePhones) => accountOf(world, samplePhones[role])!
  const customer = account('顾客')
  const [store, , , , , platinumStore] = stores(world)
  const [manager, salesman] = agentWorkers(world)
  const [cook] = cooks(world)

  const openAll = (count: number, openerOf: (age: number) => Opener, states = statuses) => {
    for (let age = count - 1; age >= 0; age -= 1) {
      openSample(world, age, states[age] ?? approved, openerOf(age))
    }
  }
  openAll(
    customerStatuses.length,
    () => ({opener: customer, owner: customer, orderSource: OrderSource.customer}),
    customerStatuses,
  )
  openAll(32, age => ({
    opener: (age % 2 === 0 ? manager : salesman).account,
    orderSource: OrderSource.agent,
    worker: salesman,
    store: age % 3 === 0 ? store : undefined,
    platinumStore: age % 4 === 0 ? platinumStore : undefined,
    cook: age % 2 === 0 ? cooks(world)[age % cooks(world).length].account : undefined,
  }))
  openAll(32, age => ({
    opener: store.account,
    orderSource: OrderSource.goldStore,
    store,
    cook: age % 2 === 0 ? cook.account : undefined,
  }))
  openAll(32, () => ({opener: cook.account, orderSource: OrderSource.cook, cook: cook.account}))
  openAll(6, () => ({
    opener: platinumStore.account,
    owner: platinumStore.account,
    orderSource: OrderSource.merchant,
    platinumStore,
  }))

  // The next centre has a family of its own, which orders its goods.
  const member = account('会员')
  const neighbour = {
    opener: member,
    owner: member,
    orderSource: OrderSource.customer,
    userAddr: {...homeOf(world, '彭秀英', '联合新村'), cellphone: member.cellphone},
  }
  openSample(world, 0, inAudit, neighbour)
  Object.assign(openSample(world, 1, approved, neighbour)!, {orderStatus: OrderStatus.toShip})

  // Whatever the day of the month, all who can earn by a banquet have earned today.
  const served = openSample(world, statuses.length, approved, {
    opener: platinumStore.account,
    orderSource: OrderSource.merchant,
    worker: salesman,
    store,
    platinumStore,
    cook: cook.account,
  })
  Object.assign(served!, {distributorName: manager.userId, updateTime: timeText(daysAgo(0))})
}

/** Opens an order, and gives what has become of it once it was approved. */
function openSample(
  world: World,
  age: number,
  status: number,
  opener: Opener,
): KeptFeastOrder | undefined {
  const kind = opener.orderSource / 10
  const time = atWork(addDays(new Date(), -1 - 2 * age), age + 7 * kind)
  const isOwn = opener.orderSource === OrderSource.customer
  const host = isOwn ? relatives[age % relatives.length] : hostOf(age, kind)
  const userAddr = opener.userAddr ?? homeOf(world, host, homes[host] ?? villageOf(host))
  const {realName, cellphone} = userAddr
  const agent = agentFor(world, userAddr)
  const owner = opener.owner ?? openAccount(world, cellphone, {nickName: realName})
  if (addressesOf(world, owner).length === 0) addresses(world).push({owner, ...userAddr})

  const tables = 6 + ((age + kind) % 9)
  const order = openReserveOrder(
    world,
    {
      owner,
      realName,
      cellphone,
      agent,
      // What nobody has decided on yet is still to come.
      arrivalTime: dayText(addDays(time, 16)),
      userAddr,
      tentCount: Math.ceil(tables / 8),
      fridgeCount: Math.ceil(tables / 10),
      cookerCellphone: opener.cook?.cellphone,
      description: age % 3 === 0 ? `${tables}桌，${wishes[(age / 3) % wishes.length]}` : null,
      originalImg: age % 2 === 0 ? JSON.stringify([`/pictures/manuscript/${age}.jpg`]) : null,
      ...opener,
    },
    goodsFor(world, Object.values(menus)[(age + kind) % 5], tables, agent),
    time,
  )
  order.orderStatus = status
  if (status === rejected) reject(order, reasons[age % reasons.length])
  if (status !== approved) return undefined
  const feastOrder = approve(world, order, time)
  if (age < statuses.length) return feastOrder
  ship(feastOrder)
  signForAll(feastOrder, at(addDays(time, 16), 7, 10 + age))
  return Object.assign(collect(feastOrder), {
    distributorName: agentWorkers(world)[3].userId,
    updateTime: `${order.arrivalTime} 18:30:00`,
  })
}
