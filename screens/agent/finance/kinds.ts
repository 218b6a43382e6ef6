import {billType} from '@/api/fee'

/** Expenses are booked on bills of two kinds: this is all that tells them apart. */
export const kinds = {
  fee: {
    name: '费用单',
    billType: billType.fee,
    feeType: 10,
    /** The platform books shares of profit among them, so each says what it is. */
    showsFeeType: true,
    /** Somebody else settles them. */
    isSettled: true,
    detail: 'AgentFinanceFeeDetail',
    editor: 'AgentFinanceFeeEdit',
    entryForm: 'AgentFinanceFeeAddEntry',
  },
  cashFee: {
    name: '现金费用单',
    billType: billType.cashFee,
    feeType: 60,
    showsFeeType: false,
    isSettled: false,
    detail: 'AgentFinanceCashFeeDetail',
    editor: 'AgentFinanceCashFeeEdit',
    entryForm: 'AgentFinanceCashFeeAddEntry',
  },
} as const

export type Kind = (typeof kinds)[keyof typeof kinds]

export const kindOf = (type: number): Kind =>
  type === billType.cashFee ? kinds.cashFee : kinds.fee
