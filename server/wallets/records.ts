import type {AccountTrade, BankCard} from '@/api/account'
import {timeText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import type {Account} from '../accounts/records'
import {share, type World} from '../world'

export interface Wallet {
  card?: BankCard
  /** Newest first. */
  trades: AccountTrade[]
}

const wallets = share(() => new Map<Account, Wallet>())

export function walletOf(world: World, owner: Account): Wallet {
  const wallet = wallets(world).get(owner) ?? {trades: []}
  wallets(world).set(owner, wallet)
  return wallet
}

export const withdrawal = {tradeTypeName: '提现', tradeType: 30, ioType: 1}

const settled = 30
export const payment = {tradeType: 40, ioType: 1, tradeStatus: settled}
export const income = {tradeType: 50, ioType: 0, tradeStatus: settled}

export const WithdrawalStatus = {underReview: 20, paid: 30, refused: 40, failed: 50}

export const isUnderReview = ({tradeType, tradeStatus}: AccountTrade) =>
  tradeType === withdrawal.tradeType && tradeStatus === WithdrawalStatus.underReview

export function changeBalance(account: Account, change: number) {
  account.amount = inHundredths(account.amount + change)
}

/** Notes a trade at the top of somebody's ledger. */
export function bookTrade(
  world: World,
  owner: Account,
  trade: Omit<AccountTrade, 'tradeId' | 'tradeTime'>,
) {
  const {trades} = walletOf(world, owner)
  trades.unshift({...trade, tradeId: trades.length + 1, tradeTime: timeText(new Date())})
}

/** Money that reaches somebody's wallet, from where he can withdraw it. */
export function giveMoney(world: World, to: Account, tradeAmount: number, tradeTypeName: string) {
  changeBalance(to, tradeAmount)
  bookTrade(world, to, {...income, tradeTypeName, tradeAmount})
}

/** Money that somebody has paid online, past his wallet. */
export const notePayment = (
  world: World,
  by: Account,
  tradeAmount: number,
  tradeTypeName: string,
) => bookTrade(world, by, {...payment, tradeTypeName, tradeAmount})
