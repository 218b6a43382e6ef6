import type {AccountTrade, BankCard} from '@/api/account'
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

export const WithdrawalStatus = {underReview: 20, paid: 30, refused: 40, failed: 50}

export function changeBalance(account: Account, change: number) {
  account.amount = inHundredths(account.amount + change)
}
