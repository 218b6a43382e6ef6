import {money} from '@/core/money'

/** Bills show their amounts without a sign. */
export const feeAmount = (amount: number | null | undefined) =>
  money(amount, {sign: '', missing: '0.00'})
