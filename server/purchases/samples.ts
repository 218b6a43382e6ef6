import {BalanceStatus} from '@/api/balances'
import {PurchaseStatus, ReturnStatus} from '@/api/purchaseOrders'
import {addDays, dayText, parseDate, timeText} from '@/core/dates'
import {type Agent, agents} from '../agents/records'
import {daysAfter, daysAgo} from '../daysAgo'
import {factories, type Factory, factoryProducts, type KeptProduct} from '../factories/records'
import {relationBetween, suppliers} from '../suppliers/records'
import type {World} from '../world'
import {balances, drawUp, openEntries} from './balances'
import {
  type Balance,
  placePurchase,
  type Purchase,
  purchases,
  receivePurchase,
  sendPurchase,
} from './records'
import {decideReturn, sendBack} from './returns'

const {unpaid, toShip, shipped, cancelled, received} = PurchaseStatus

const waybills = [
  ['顺丰速运', 'SF1024'],
  ['中通快递', 'ZT7730'],
  ['湘江物流专线', 'XJ0058'],
]

/** Takes an order as far as a status, a few days a step. */
function bring(order: Purchase, status: number) {
  const placed = parseDate(order.createTime)!
  if (status === shipped || status === received) {
    const [logisticName, prefix] = waybills[order.id % waybills.length]
    const waybill = {
      logisticName,
      logisticsNo: `${prefix}${order.id}${placed.getDate()}`,
      logisticsImageUrl: '/pictures/waybill.png',
      remark: order.id % 2 === 0 ? '冷链运输，收到后请尽快入库' : '',
    }
    sendPurchase(order, daysAfter(placed, 2), order.feast ? null : waybill)
  }
  if (status === received) receivePurchase(order, daysAfter(placed, 3))
  order.orderStatus = status
}

/** Some of what a supplier sells, as an agent orders it. */
const pick = (offered: KeptProduct[], turn: number) =>
  [0, 3, 7].slice(0, 1 + (turn % 3)).map(step => {
    const product = offered[(turn + step) % offered.length]
    const [image] = product.imgs
    return {
      prodImgUrl: image.domain + image.path + image.fileName,
      productName: product.name,
      specification: product.specification,
      factoryProductUnitName: product.startBatchUnitName,
      count: 20 + ((turn * 15 + step * 10) % 120),
      remark: (turn + step) % 4 === 0 ? '请发最近一周生产的' : null,
      price: product.minBatchPrice!,
    }
  })

const hosts = ['欧阳海', '彭建国', '蒋小兰', '颜学文', '阳春生']

/** What agents everywhere order from the sample supplier, for their stock and for banquets. */
function buyFromSupplier(world: World, factory: Factory) {
  const offered = factoryProducts(world).filter(
    product => product.factory === factory && product.minBatchPrice,
  )
  const cycle = [toShip, unpaid, shipped, received, toShip, received, received, cancelled]
  const newest = [...cycle, ...cycle, ...cycle]
  const customers = suppliers(world).filter(({factoryId}) => factoryId === factory.id)
  for (const turn of Array.from({length: 120}, (_, index) => index)) {
    const supplier = customers[turn % customers.length]
    const time = daysAgo(1 + Math.floor(turn * 1.5))
    // What is older has long arrived, but for what was called off; the rest is still to come.
    const status = newest[turn] ?? (turn % 11 === 5 ? cancelled : received)
    const planned = addDays(time, 6)
    const isLate = status !== received && status !== cancelled && planned < new Date()
    const takenOn = isLate ? addDays(new Date(), 2) : planned
    const host = hosts[turn % hosts.length]
    const order = placePurchase(
      world,
      {
        supplier,
        feast: turn % 3 === 0 ? {orderNo: feastNo(time, turn), realName: host} : undefined,
        pickUpTime: turn % 2 === 0 ? `${dayText(takenOn)} 08:30:00` : null,
        goods: pick(offered, turn),
      },
      time,
    )
    bring(order, status)
  }
}

const feastNo = (time: Date, turn: number) => `${timeText(time).replace(/\D/g, '')}${60_001 + turn}`

const {inAudit, approved, rejected, refunding, refunded, failed} = ReturnStatus
/** From the newest on; nobody waits for long. */
const decisions = [inAudit, refunding, refunded, rejected, inAudit, approved, refunded, failed]

/** A few things break or are too many. */
function addReturns(world: World) {
  const done = purchases(world).filter(({orderStatus}) => orderStatus === received)
  done.forEach((order, index) => {
    if (index % 5 > 0) return
    const [line] = order.lines
    const time = daysAfter(parseDate(order.signTime!)!, 1)
    const back = sendBack(
      order,
      [{line, refundCount: Math.min(1 + (index % 3), line.signCount!)}],
      time,
    )
    const decision = decisions[index / 5] ?? (index % 3 ? approved : rejected)
    if (decision === inAudit) return
    decideReturn(back, decision, daysAfter(time, 1))
    if (decision === rejected) back.rejectReason = '商品完好，不符合退货条件'
  })
}

const {open, settled, submitted, confirmed, paid, disputed} = BalanceStatus

/** How the newest bills of a pair stand; the sample agent has one of each, others only the last. */
const newest = [open, submitted, confirmed, paid, disputed]

function settle(balance: Balance, status: number) {
  balance.status = status
  if (status !== paid && status !== settled) return
  balance.actualAmount = balance.amount
  balance.settleVoucher = '/pictures/voucher.png'
}

/** Periods are as long as the terms say; one without goods is settled with the next. */
function addBalances(world: World, agent: Agent, factory: Factory, turn: number) {
  const {balanceStart, balanceDays} = relationBetween(world, agent, factory)!
  const next = (start: Date) => addDays(start, balanceDays)
  for (let start = parseDate(balanceStart)!; next(start) < new Date(); start = next(start)) {
    const end = new Date(next(start).getTime() - 1000)
    if (openEntries(world, agent, factory, timeText(end)).length === 0) continue
    const bill = drawUp(world, agent, factory, end)
    // The first one covers its whole period, whenever the first goods came.
    if (timeText(start) < bill.startTime) bill.startTime = timeText(start)
  }
  balances(world)
    .filter(balance => balance.agent === agent && balance.factory === factory)
    .forEach((balance, age) => {
      const isOpen = age === 0 || agent === agents(world)[0]
      settle(balance, (isOpen && newest[age + (turn % newest.length)]) || settled)
    })
}

/** A year of trade between agents and suppliers. */
export function samplePurchases(world: World) {
  buyFromSupplier(world, factories(world)[0])
  purchases(world).sort((a, b) => b.createTime.localeCompare(a.createTime))
  addReturns(world)
  factories(world).forEach((factory, place) =>
    agents(world).forEach((agent, turn) => {
      if (relationBetween(world, agent, factory)) addBalances(world, agent, factory, place + turn)
    }),
  )
  balances(world).sort((a, b) => b.endTime.localeCompare(a.endTime))
}
