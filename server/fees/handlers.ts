import type {Id} from '@/api/common'
import {
  billStatus,
  billType,
  fee as api,
  type FeeBillEntry,
  type FeeBillForm,
  feeStatistics,
} from '@/api/fee'
import {dayText, parseDate} from '@/core/dates'
import {type AgentWorker, colleagueOf} from '../agents/records'
import {
  amountOf,
  find,
  listOf,
  need,
  numberOf,
  pageOf,
  refuse,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {
  type BilledExpenses,
  changeBill,
  createBill,
  feeBills,
  feeCategories,
  type KeptBill,
  showFeeBill,
  showListedFeeBill,
  sumOfEntries,
} from './records'

interface DaysAsk {
  dateFrom: string
  dateTo: string
}

/** The centre's bills of some days, the newest first, of one person or of all. */
function billsOf(world: World, {agent}: AgentWorker, ask: Wire<DaysAsk>, person: string) {
  const [from, to] = [need(ask, 'dateFrom'), need(ask, 'dateTo')]
  return feeBills(world)
    .filter(bill => bill.agent === agent && bill.billDate >= from && bill.billDate <= to)
    .filter(({employee}) => !person || String(employee.userId) === person)
    .sort((a, b) => b.billDate.localeCompare(a.billDate) || b.id - a.id)
}

function billsOfKind(
  world: World,
  worker: AgentWorker,
  ask: Wire<DaysAsk & {billType: number}>,
  person: string,
) {
  const type = numberOf(ask, 'billType')
  return billsOf(world, worker, ask, person).filter(({billType: kind}) => kind === type)
}

const ownBill = (world: World, {agent}: AgentWorker, ask: Wire<{id: Id}>) =>
  find(
    feeBills(world).filter(bill => bill.agent === agent),
    need(ask, 'id'),
    '单据',
  )

function readEntry(world: World, entry: Wire<FeeBillEntry>) {
  const amount = amountOf(entry, 'amount')
  if (amount === 0) throw refuse('金额须大于零')
  const category = find(feeCategories(world), need(entry, 'feeTypeId'), '费用类别')
  return {category, amount, note: textOf(entry, 'note')}
}

function readForm(world: World, writer: AgentWorker, form: Wire<FeeBillForm>): BilledExpenses {
  const type = numberOf(form, 'billType')
  if (type !== billType.fee && type !== billType.cashFee) throw refuse('单据类型不正确')
  const day = parseDate(need(form, 'billDate'))
  if (!day) throw refuse('单据日期不正确')
  const settler = textOf(form, 'agentUserId')
  return {
    billType: type,
    feeType: numberOf(form, 'feeType'),
    billDate: dayText(day),
    remark: textOf(form, 'remark'),
    originalImg: textOf(form, 'originalImg'),
    employee: colleagueOf(world, writer, need(form, 'empId')),
    settler: settler ? colleagueOf(world, writer, settler) : undefined,
    entries: listOf(form, 'items').map(entry => readEntry(world, entry)),
  }
}

function store(world: World, writer: AgentWorker, form: Wire<FeeBillForm>): KeptBill {
  const expenses = readForm(world, writer, form)
  if (!textOf(form, 'id')) return createBill(world, expenses, writer.username)
  const bill = ownBill(world, writer, form)
  checkDraft(bill)
  return changeBill(bill, expenses)
}

function checkDraft({status}: KeptBill) {
  if (status !== billStatus.draft) throw refuse('单据已提交审核')
}

export const feeHandlers: Handler[] = [
  signedInAs('agent', api.getListByPage, (ask, worker, world) => {
    const {pages, list} = pageOf(billsOfKind(world, worker, ask, textOf(ask, 'empId')), ask)
    return {pages, list: list.map(showListedFeeBill)}
  }),
  signedInAs('agent', api.getSummary, (ask, worker, world) => {
    const bills = billsOfKind(world, worker, ask, textOf(ask, 'userId'))
    return {
      orderTotalCount: bills.length,
      orderTotalAmount: sumOfEntries(bills.flatMap(({entries}) => entries)),
    }
  }),
  signedInAs('agent', api.getFeeDetail, (ask, worker, world) =>
    showFeeBill(ownBill(world, worker, ask)),
  ),
  signedInAs('agent', api.getFeeTypeList, (ask, _, world) =>
    feeCategories(world).filter(({typeName}) => typeName.includes(textOf(ask, 'feeTypeName'))),
  ),
  signedInAs('agent', api.save, (form, worker, world) => void store(world, worker, form)),
  signedInAs('agent', api.submit, (form, worker, world) => {
    store(world, worker, form).status = billStatus.inAudit
  }),
  signedInAs('agent', api.submitById, (ask, worker, world) => {
    const bill = ownBill(world, worker, ask)
    checkDraft(bill)
    bill.status = billStatus.inAudit
  }),
  signedInAs('agent', feeStatistics.getSummaryByFeeType, (ask, worker, world) => {
    const name = textOf(ask, 'feeTypeName')
    const bills = billsOf(world, worker, ask, textOf(ask, 'userId'))
    return feeCategories(world)
      .filter(({typeName}) => typeName.includes(name))
      .map(category => {
        const entries = bills.map(bill => bill.entries.filter(entry => entry.category === category))
        return {
          id: category.id,
          typeName: category.typeName,
          remark: category.note,
          amount: sumOfEntries(entries.flat()),
          count: entries.filter(({length}) => length > 0).length,
        }
      })
      .sort((a, b) => b.amount - a.amount)
  }),
  signedInAs('agent', feeStatistics.getFeeEntryListByType, (ask, worker, world) => {
    const category = find(feeCategories(world), need(ask, 'inOutTypeId'), '费用类别')
    const bills = billsOf(world, worker, ask, textOf(ask, 'userId'))
    return pageOf(
      bills.flatMap(bill =>
        bill.entries
          .filter(entry => entry.category === category)
          .map(entry => ({
            billId: bill.id,
            billDate: bill.billDate,
            billNo: bill.billNo,
            billStatus: bill.status,
            inOutTypeIdDicText: category.typeName,
            inOutTypeIdDicRemark: category.note,
            billSettleAmount: entry.amount,
            empIdDicText: bill.employee.username,
            note: entry.note,
          })),
      ),
      ask,
    )
  }),
]
