/*
 * Lets agents and factories look through the bills between them and move these on step by step. A
 * bill goes from open to submitted, confirmed, paid and settled; the factory may dispute a
 * submitted one, and the agent then submits it again. The agent submits and pays, the factory
 * confirms, disputes and settles. Each request starts from the bills of the worker's own side, and
 * each step names the statuses it may start from.
 */
import {agentBalance, BalanceStatus, factoryBalance} from '@/api/balances'
import type {Id} from '@/api/common'
import {type AgentWorker, agents} from '../agents/records'
import {factories, type FactoryWorker} from '../factories/records'
import {amountOf, find, need, pageOf, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {relationBetween} from '../suppliers/records'
import type {World} from '../world'
import {balancesOf, moveBalance, showBalance, sumUp} from './balances'
import type {Balance} from './records'

const {open, settled, submitted, confirmed, paid, disputed} = BalanceStatus

/**
 * Looks only among the worker's own bills, so an id from elsewhere is not found.
 */
const balanceOf = (
  world: World,
  worker: AgentWorker | FactoryWorker,
  ask: Wire<{balanceId: Id}>,
): Balance => find(balancesOf(world, worker), need(ask, 'balanceId'), '结算单')

/** The bills whose period ends within the days asked for. */
function searched(
  bills: Balance[],
  ask: Wire<{dateFrom: string; dateTo: string; status: number}>,
): Balance[] {
  const [from, to] = [textOf(ask, 'dateFrom'), textOf(ask, 'dateTo')]
  const wanted = Number(textOf(ask, 'status'))
  // The first ten characters of the end time are its day, compared as text, so dates have to be
  // written year first. Both ends count: a bill ending on 2027-05-31 is found with that day as the
  // last. A blank end date sets no limit, and a status of 0 or none lets every status through.
  return bills.filter(({status, endTime}) => {
    const day = endTime.slice(0, 10)
    return day >= from && (!to || day <= to) && (!wanted || status === wanted)
  })
}

/** The sums with each partner, be he one still or only in the bills. */
const sumsWith = <Side extends 'agent' | 'factory'>(
  all: Balance[Side][],
  known: Balance[Side][],
  bills: Balance[],
  side: Side,
) =>
  all.flatMap(partner => {
    // A partner stays if there are bills with him or a relation to him; one with neither gives an
    // empty array, which drops out. A partner without bills still gets a row, summed over none.
    const shared = bills.filter(bill => bill[side] === partner)
    return shared.length > 0 || known.includes(partner) ? {partner, ...sumUp(shared)} : []
  })

const agentHandlers: Handler[] = [
  signedInAs('agent', agentBalance.getTotalPage, (ask, worker, world) => {
    const name = textOf(ask, 'supplierName').trim()
    const bills = balancesOf(world, worker)
    // A blank name is contained in every name, so it finds all factories.
    const found = factories(world).filter(({factoryName}) => factoryName.includes(name))
    const known = found.filter(factory => relationBetween(world, worker.agent, factory))
    // The open sum is renamed because that name already stands for a status in this file.
    const rows = sumsWith(found, known, bills, 'factory').map(({partner, total, open: due}) => ({
      factoryId: partner.id,
      factoryName: partner.factoryName,
      totalBalanceAmount: total,
      noBalanceAmount: due,
    }))
    return pageOf(rows, ask)
  }),
  signedInAs('agent', agentBalance.getPage, (ask, worker, world) => {
    // Looked up among all factories, not just related ones, so the bills with a former partner can
    // still be opened.
    const factory = find(factories(world), need(ask, 'factoryId'), '供应商')
    const bills = balancesOf(world, worker).filter(bill => bill.factory === factory)
    return pageOf(
      searched(bills, ask).map(bill => showBalance(bill, 'agent')),
      ask,
    )
  }),
  signedInAs('agent', agentBalance.getDetail, (ask, worker, world) =>
    showBalance(balanceOf(world, worker, ask), 'agent'),
  ),
  signedInAs('agent', agentBalance.submitBalanceBill, (ask, worker, world) =>
    moveBalance(balanceOf(world, worker, ask), [open, disputed], submitted),
  ),
  signedInAs('agent', agentBalance.cashBalance, (ask, worker, world) => {
    const balance = balanceOf(world, worker, ask)
    // Voucher and amount are read before the bill moves, so bad input cannot leave it paid without
    // them.
    const settleVoucher = need(ask, 'settleVoucher')
    const actualAmount = amountOf(ask, 'actualAmount', '请输入合理的真实结算金额')
    moveBalance(balance, [confirmed], paid)
    Object.assign(balance, {settleVoucher, actualAmount})
  }),
]

const factoryHandlers: Handler[] = [
  signedInAs('factory', factoryBalance.getTotalPage, (ask, worker, world) => {
    const bills = balancesOf(world, worker)
    // The relation takes the agent first and the factory second, whichever side asks.
    const known = agents(world).filter(agent => relationBetween(world, agent, worker.factory))
    const rows = sumsWith(agents(world), known, bills, 'agent').map(
      ({partner, settled: balancedAmount, open: noBalanceAmount}) => ({
        agentId: partner.id,
        agentName: partner.agentName,
        balancedAmount,
        noBalanceAmount,
      }),
    )
    return pageOf(rows, ask)
  }),
  signedInAs('factory', factoryBalance.getPage, (ask, worker, world) => {
    // As on the agent's side, a relation is not required, only that the agent exists.
    const agent = find(agents(world), need(ask, 'agentId'), '代理商')
    const bills = balancesOf(world, worker).filter(bill => bill.agent === agent)
    return pageOf(
      searched(bills, ask).map(bill => showBalance(bill, 'factory')),
      ask,
    )
  }),
  signedInAs('factory', factoryBalance.getDetail, (ask, worker, world) =>
    showBalance(balanceOf(world, worker, ask), 'factory'),
  ),
  signedInAs('factory', factoryBalance.confirmBalanceBill, (ask, worker, world) =>
    moveBalance(balanceOf(world, worker, ask), [submitted], confirmed),
  ),
  signedInAs('factory', factoryBalance.confirmBalanceBillError, (ask, worker, world) => {
    const balance = balanceOf(world, worker, ask)
    moveBalance(balance, [submitted], disputed)
    // Written only once the move is through, so a bill that was not up for confirmation keeps its
    // remark.
    balance.factoryRemark = textOf(ask, 'factoryRemark')
  }),
  signedInAs('factory', factoryBalance.confirmBalanceSettle, (ask, worker, world) =>
    moveBalance(balanceOf(world, worker, ask), [paid], settled),
  ),
]

export const balanceHandlers = [...agentHandlers, ...factoryHandlers]
