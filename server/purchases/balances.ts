import {
  BalanceRowType,
  BalanceStatus,
  BalanceType,
  type BalanceRow,
  type FactoryBalance,
} from '@/api/balances'
import {PurchaseStatus, ReturnStatus} from '@/api/purchaseOrders'
import {parseDate, timeText} from '@/core/dates'
import {addUp, inHundredths} from '@/core/money'
import type {Agent, AgentWorker} from '../agents/records'
import type {Factory, FactoryWorker} from '../factories/records'
import {pick} from '../pick'
import {refuse} from '../requests'
import {share, type World} from '../world'
import {type Balance, type Entry, type GoodsReturn, purchases, signAmountOf} from './records'
import {isDue, refundAmountOf} from './returns'

/** The newest first. */
export const balances = share((): Balance[] => [])

/** The bills of a worker's house. */
export const balancesOf = (world: World, worker: AgentWorker | FactoryWorker) =>
  balances(world).filter(({agent, factory}) =>
    'agent' in worker ? agent === worker.agent : factory === worker.factory,
  )

const isReturn = (entry: Entry): entry is GoodsReturn => 'purchase' in entry

/** What the agent owes for it; less than nothing for goods that have gone back. */
const dueFor = (entry: Entry): number =>
  isReturn(entry) ? -refundAmountOf(entry) : signAmountOf(entry)!

/** When it came to count. */
const timeOf = (entry: Entry): string => (isReturn(entry) ? entry.auditTime! : entry.signTime!)

const totalDueFor = (entries: Entry[]) => addUp(entries.map(dueFor))

const byTime = (a: Entry, b: Entry) => timeOf(a).localeCompare(timeOf(b))

/**
 * What the bill is about that two sides get at a moment, the oldest first. Nobody pays less than
 * nothing: goods that went back wait for a bill that they can be taken off.
 */
export function openEntries(
  world: World,
  agent: Agent,
  factory: Factory,
  endTime = timeText(new Date()),
): Entry[] {
  const bought = purchases(world).filter(
    ({supplier}) => supplier.agent === agent && supplier.factoryId === factory.id,
  )
  const isOpen = (entry: Entry) => !entry.balance && timeOf(entry) <= endTime
  const received = bought.filter(({orderStatus}) => orderStatus === PurchaseStatus.received)
  const entries: Entry[] = received.filter(isOpen)
  const returns = bought.flatMap(order => order.returns.filter(isDue)).filter(isOpen)
  for (const back of returns.sort(byTime)) {
    if (totalDueFor([...entries, back]) >= 0) entries.push(back)
  }
  return entries.sort(byTime)
}

/** Draws up the bill over all that two sides have still to settle, from where the last one ended. */
export function drawUp(world: World, agent: Agent, factory: Factory, end = new Date()): Balance {
  const endTime = timeText(end)
  const entries = openEntries(world, agent, factory, endTime)
  if (entries.length === 0) throw refuse('没有需要结算的订单')
  const last = balances(world).find(each => each.agent === agent && each.factory === factory)
  const balance: Balance = {
    id: 95_001 + balances(world).length,
    agent,
    factory,
    balanceType: BalanceType.period,
    startTime: last
      ? timeText(new Date(parseDate(last.endTime)!.getTime() + 1000))
      : `${timeOf(entries[0]).slice(0, 10)} 00:00:00`,
    endTime,
    amount: totalDueFor(entries),
    actualAmount: null,
    status: BalanceStatus.open,
    payWay: 10,
    fee: null,
    remark: '',
    settleVoucher: null,
    factoryRemark: '',
    entries,
  }
  for (const entry of entries) {
    entry.balance = balance
    // What is taken off a bill has been paid back.
    if (isReturn(entry)) entry.refundStatus = ReturnStatus.refunded
  }
  balances(world).unshift(balance)
  return balance
}

/** Moves a bill on if it stands where that is possible. */
export function moveBalance(balance: Balance, from: readonly number[], status: number) {
  if (!from.includes(balance.status)) throw refuse('结算单当前状态不能执行此操作')
  balance.status = status
}

/** One side's expense is the other side's income. */
const ioType = {agent: {order: 10, refund: 20}, factory: {order: 20, refund: 10}}

const showRow = (entry: Entry, side: keyof typeof ioType): BalanceRow => {
  const isBack = isReturn(entry)
  const kind = isBack ? 'refund' : 'order'
  return {
    id: `${kind}-${entry.id}`,
    balanceType: BalanceRowType[kind],
    balanceIoType: ioType[side][kind],
    orderNo: isBack ? entry.purchase.orderNo : entry.orderNo,
    orderRefundNo: isBack ? entry.refundNo : null,
    agentOrderId: entry.id,
    amount: Math.abs(dueFor(entry)),
  }
}

export function showBalance(balance: Balance, side: keyof typeof ioType): FactoryBalance {
  const {agent, factory, entries} = balance
  return {
    ...pick(balance, 'id', 'balanceType', 'startTime', 'endTime', 'status', 'remark'),
    ...pick(balance, 'amount', 'actualAmount', 'payWay', 'fee', 'settleVoucher'),
    factoryName: factory.factoryName,
    agentName: agent.agentName,
    agentCellphone: agent.cellphone,
    agentAddress: agent.address,
    balanceDetails: entries.map(entry => showRow(entry, side)),
  }
}

/** What bills come to, all and without the settled ones. */
export function sumUp(bills: Balance[]) {
  const sum = (each: Balance[]) => inHundredths(each.reduce((all, {amount}) => all + amount, 0))
  const total = sum(bills)
  const open = sum(bills.filter(({status}) => status !== BalanceStatus.settled))
  return {total, open, settled: inHundredths(total - open)}
}
