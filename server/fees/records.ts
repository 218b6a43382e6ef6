/*
 * Keeps a world's expense bills in memory and shapes them into the rows and details that the fee
 * API answers with. A bill starts as a draft in createBill, can be rewritten by changeBill and
 * gets its verdict from auditBill. The last two alter the kept object itself, so whoever holds the
 * bill sees the change. Totals are not stored but summed from the entries whenever a bill is
 * shown.
 */
import {billStatus, type FeeBill, type FeeBillForm, type FeeCategory} from '@/api/fee'
import {timeText} from '@/core/dates'
import {addUp} from '@/core/money'
import type {Agent, AgentWorker} from '../agents/records'
import {pick} from '../pick'
import {newId, share, type World} from '../world'

/** What an expense can be for. */
export const feeCategories = share((): FeeCategory[] => [])

interface BookedEntry {
  category: FeeCategory
  amount: number
  note: string
}

/** What the writer of a bill says. */
export interface BilledExpenses
  extends Pick<FeeBillForm, 'billType' | 'feeType' | 'billDate' | 'remark' | 'originalImg'> {
  employee: AgentWorker
  settler?: AgentWorker
  entries: BookedEntry[]
}

export interface KeptBill extends Omit<BilledExpenses, 'entries'> {
  id: number
  billNo: string
  agent: Agent
  status: number
  entries: (BookedEntry & {id: string})[]
  createTime: string
  createUserRealName: string
  auditTime: string | null
  auditUserRealName: string | null
}

export const feeBills = share((): KeptBill[] => [])

/**
 * Copies the entries and gives them new ids on each call, so after changeBill the ids a client
 * read earlier no longer match.
 */
const withIds = ({entries, ...rest}: BilledExpenses) => ({
  ...rest,
  entries: entries.map(entry => ({...entry, id: newId()})),
})

export function createBill(
  world: World,
  expenses: BilledExpenses,
  createUserRealName: string,
  time = new Date(),
): KeptBill {
  // Counts from the list's length, read before the push: the first bill gets 60001, the third
  // 60003. Ids stay unique only while no bill is taken out.
  const id = 60_001 + feeBills(world).length
  const createTime = timeText(time)
  const bill = {
    ...withIds(expenses),
    id,
    billNo: `FY${createTime.slice(0, 10).replaceAll('-', '')}${id}`,
    agent: expenses.employee.agent,
    status: billStatus.draft,
    createTime,
    createUserRealName,
    auditTime: null,
    auditUserRealName: null,
  }
  feeBills(world).push(bill)
  return bill
}

/**
 * Number, agent, status and audit fields stay as they were. A settler key that is absent keeps the
 * old settler; an explicit undefined clears it.
 */
export const changeBill = (bill: KeptBill, expenses: BilledExpenses) =>
  Object.assign(bill, withIds(expenses))

export const auditBill = (bill: KeptBill, status: number, time = new Date()) =>
  Object.assign(bill, {status, auditTime: timeText(time), auditUserRealName: '周敏'})

export const sumOfEntries = (entries: {amount: number}[]) =>
  addUp(entries.map(({amount}) => amount))

export const showListedFeeBill = (bill: KeptBill): Omit<FeeBill, 'items'> => ({
  ...pick(bill, 'id', 'billNo', 'billType', 'feeType', 'billDate', 'status'),
  ...pick(bill, 'remark', 'originalImg'),
  ...pick(bill, 'createTime', 'createUserRealName', 'auditTime', 'auditUserRealName'),
  empId: bill.employee.userId,
  empRealName: bill.employee.username,
  agentUserId: bill.settler?.userId ?? null,
  agentUserRealName: bill.settler?.username ?? null,
  amount: sumOfEntries(bill.entries),
})

export const showFeeBill = (bill: KeptBill): FeeBill => ({
  ...showListedFeeBill(bill),
  items: bill.entries.map(({id, category, amount, note}) => ({
    id,
    feeTypeId: category.id,
    feeTypeCode: category.typeCode,
    feeTypeName: category.typeName,
    feeTypeNote: category.note,
    amount,
    note,
  })),
})
