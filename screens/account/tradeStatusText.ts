import type {AccountTrade} from '@/api/account'

type StatusMap = Record<number, string>

const withdrawStatusMap: StatusMap = {
  10: '',
  20: '审核中',
  30: '已到账',
  40: '提现拒绝',
  50: '提现失败',
}
const incomeStatusMap: StatusMap = {10: '待支付', 20: '结算中', 30: '已到账'}
const paymentStatusMap: StatusMap = {10: '待支付', 20: '付款中', 30: '已支付'}

/** These kinds of trade have texts of their own, whichever way the money goes. */
const mapsByType: Record<number, StatusMap> = {
  30: withdrawStatusMap,
  40: paymentStatusMap,
  50: incomeStatusMap,
}

type Trade = Pick<AccountTrade, 'tradeType' | 'ioType' | 'tradeStatus'>

export function tradeStatusText({tradeType, ioType, tradeStatus}: Trade): string {
  const byDirection = ioType === 0 ? incomeStatusMap : paymentStatusMap
  return (mapsByType[tradeType] ?? byDirection)[tradeStatus] ?? ''
}
