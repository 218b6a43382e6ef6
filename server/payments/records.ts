import type {Account} from '../accounts/records'
import {share} from '../world'

/** An order's sum that can be paid online. */
export interface Due {
  amount: number
  /** Whether the order still waits for the money: meanwhile it may be cancelled or paid. */
  isOpen: () => boolean
  onPaid: () => void
}

export interface Payment extends Due {
  id: string
  payer: Account
  orderType: string
  orderId: string
  isPaid: boolean
}

export const payments = share((): Payment[] => [])

/** The payment service asks before it takes the money. It may ask twice about one payment. */
export function takePayment(payment: Payment): boolean {
  if (!payment.isPaid && payment.isOpen()) {
    payment.isPaid = true
    payment.onPaid()
  }
  return payment.isPaid
}
