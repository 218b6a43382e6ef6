import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

export const BalanceStatus = {
  open: 10,
  settled: 20,
  submitted: 30,
  confirmed: 40,
  paid: 50,
  disputed: 60,
} as const

export const balanceStatusMap: Texts<typeof BalanceStatus> = {
  10: '待结算',
  20: '已结算',
  30: '提交确认',
  40: '供应商确认',
  50: '待确认收款',
  60: '结算异议',
}

/** Agents act on the bills of a period only. */
export const BalanceType = {period: 10, topUp: 20, withdrawal: 30, atOnce: 40} as const

export const balanceTypeMap: Texts<typeof BalanceType> = {
  10: '订单周期结算',
  20: '充值',
  30: '提现',
  40: '即时结算',
}

export const BalanceRowType = {order: 10, refund: 20} as const

export const balanceRowTypeMap: Texts<typeof BalanceRowType> = {10: '订单确认收货', 20: '订单退款'}

export const balanceIoTypeMap: Texts = {10: '支出', 20: '收入'}

/** An order that was received in the period, or goods that went back. */
export interface BalanceRow {
  id: Id
  balanceType: number
  balanceIoType: number
  orderNo: string
  orderRefundNo: string | null
  /** The order's id, or that of the return. */
  agentOrderId: Id
  amount: number
}

/** What an agent and a supplier owe each other for a period. */
export interface FactoryBalance {
  id: Id
  balanceType: number
  startTime: string
  endTime: string
  amount: number
  /** What the agent has paid in the end. */
  actualAmount: number | string | null
  status: number
  payWay: number
  fee: number | null
  remark: string
  /** The photo that proves the payment. */
  settleVoucher: string | null
  factoryName: string
  agentName: string
  agentCellphone: string
  agentAddress: string
  balanceDetails: BalanceRow[]
}

/** All bills with one supplier. */
export interface SupplierTotal {
  factoryId: Id
  factoryName: string
  totalBalanceAmount: number | null
  noBalanceAmount: number | null
}

/** All bills with one agent. */
export interface AgentTotal {
  agentId: Id
  agentName: string
  balancedAmount: number | null
  noBalanceAmount: number | null
}

interface BillsAsk extends PageAsk {
  /** Days, or "" for an open end. */
  dateFrom: string
  dateTo: string
  /** 0 stands for all. */
  status: number
}

const balancesOf = <Partner>(side: 'agent' | 'factory') => ({
  getPage: post<BillsAsk & Partner, PageOf<FactoryBalance>>(
    `/${side}/factoryBalance/getFactoryBalancePage`,
    {list: [{balanceDetails: []}]},
  ),
  getDetail: post<{balanceId: Id}, FactoryBalance>(
    `/${side}/factoryBalance/getFactoryBalanceDetail`,
    {balanceDetails: []},
  ),
})

/** The agent's bills with his suppliers. */
export const agentBalance = {
  ...balancesOf<{factoryId: Id}>('agent'),
  getTotalPage: post<PageAsk & {supplierName: string}, PageOf<SupplierTotal>>(
    '/agent/factoryBalance/getFactoryBalanceTotalPage',
    {list: []},
  ),
  submitBalanceBill: post<{balanceId: Id}>('/agent/factoryBalance/submitBalanceBill'),
  cashBalance: post<{balanceId: Id; settleVoucher: string; actualAmount: string}>(
    '/agent/factoryBalance/cashBalance',
  ),
}

/** The supplier's bills with its agents. */
export const factoryBalance = {
  ...balancesOf<{agentId: Id; agentName: string}>('factory'),
  getTotalPage: post<PageAsk, PageOf<AgentTotal>>(
    '/factory/factoryBalance/getFactoryBalanceTotalPage',
    {list: []},
  ),
  confirmBalanceBill: post<{balanceId: Id}>('/factory/factoryBalance/confirmBalanceBill'),
  confirmBalanceBillError: post<{balanceId: Id; factoryRemark: string}>(
    '/factory/factoryBalance/confirmBalanceBillError',
  ),
  confirmBalanceSettle: post<{balanceId: Id}>('/factory/factoryBalance/confirmBalanceSettle'),
}
