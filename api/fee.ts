import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post, postJson} from './operation'

/** What an agent's people have spent; cash is booked on bills of its own. */
export const billType = {fee: 10, cashFee: 20} as const

export const billStatus = {draft: 10, inAudit: 20, approved: 30, rejected: 40} as const

export const billStatusMap: Texts<typeof billStatus> = {
  10: '待提交',
  20: '待审核',
  30: '审核通过',
  40: '审核拒绝',
}

/** The app writes bills of the types 10 and 60, the others come from the platform. */
export const feeTypeMap: Texts = {
  10: '费用单',
  20: '厨师分润',
  30: '金牌店分润',
  40: '业务员分润 ',
  50: '配送员分润',
  60: '现金费用单',
}

export interface FeeCategory {
  id: Id
  typeCode: string
  typeName: string
  note: string
}

export interface FeeBillEntry {
  /** An entry that has yet to be saved has none. */
  id?: Id
  feeTypeId: Id
  feeTypeCode: string
  feeTypeName: string
  feeTypeNote: string
  amount: number
  note: string
}

/** A bill as it is sent. */
export interface FeeBillForm {
  /** "" for a new bill. */
  id: Id
  /** Who has spent the money, a worker's `userId`. */
  empId: Id
  /** Who settles it, on fee bills only. */
  agentUserId?: Id
  /** "YYYY-MM-DD". */
  billDate: string
  remark: string
  /** The receipts: the addresses of their pictures as a JSON text. */
  originalImg: string
  /** Of all entries, not rounded. */
  amount: number
  items: FeeBillEntry[]
  billType: number
  feeType: number
}

export interface FeeBill extends Omit<FeeBillForm, 'originalImg' | 'agentUserId'> {
  billNo: string
  status: number
  empRealName: string
  agentUserId: Id | null
  agentUserRealName: string | null
  originalImg: string | null
  createTime: string
  createUserRealName: string
  auditTime: string | null
  auditUserRealName: string | null
}

interface PeriodAsk {
  dateFrom: string
  dateTo: string
}

interface FeeSummary {
  orderTotalCount: number
  orderTotalAmount: number
}

export const fee = {
  /** Asks for somebody's bills, or for everybody's with an empty `empId`. */
  getListByPage: post<
    PeriodAsk & PageAsk & {empId: Id; billType: number},
    PageOf<Omit<FeeBill, 'items'>>
  >('/agent/fee/getListByPage', {list: []}),
  /** The same question names the person `userId`. */
  getSummary: post<PeriodAsk & {userId: Id; billType: number}, FeeSummary>(
    '/agent/fee/getAmountAndCountSummary',
  ),
  getFeeDetail: post<{id: Id}, FeeBill>('/agent/fee/getFeeDetail', {items: []}),
  getFeeTypeList: post<{feeTypeName: string}, FeeCategory[]>('/agent/fee/getFeeTypeList', []),
  save: postJson<FeeBillForm>('/agent/fee/save'),
  submit: postJson<FeeBillForm>('/agent/fee/submitAudit'),
  submitById: post<{id: Id}>('/agent/fee/submitAuditById'),
}

/** What was spent on one category. */
export interface FeeCategoryTotal {
  id: Id
  typeName: string
  remark: string
  amount: number
  /** Of bills. */
  count: number
}

/** An entry with what its bill says. */
export interface FeeCategoryEntry {
  billId: Id
  billDate: string
  billNo: string
  billStatus: number
  inOutTypeIdDicText: string
  inOutTypeIdDicRemark: string
  billSettleAmount: number
  empIdDicText: string
  note: string
}

export const feeStatistics = {
  getSummaryByFeeType: post<PeriodAsk & {userId: Id; feeTypeName: string}, FeeCategoryTotal[]>(
    '/agent/finance/fee/getSummaryByFeeType',
    [],
  ),
  getFeeEntryListByType: post<
    PeriodAsk & PageAsk & {inOutTypeId: Id; userId: Id},
    PageOf<FeeCategoryEntry>
  >('/agent/finance/fee/getFeeEntryListByType', {list: []}),
}
