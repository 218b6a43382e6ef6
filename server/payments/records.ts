import type {PaidOrder} from '@/api/heepay'
import type {Account} from '../accounts/records'
import {share, type World} from '../world'

/** An order's sum that can be paid online, and what follows once it has been. */
export interface Due {
  amount: number
  onPaid: () => void
}

interface Payment extends Due {
  id: string
  payer: Account
  orderType: PaidOrder
  orderId: string
  isPaid: boolean
}

export const payments = share((): Payment[] => [])

/** The payment service reports here what has been paid. False when nobody asked for it. */
export function confirmPayment(world: World, id: string): boolean {
  const payment = payments(world).find(candidate => candidate.id === id)
  if (payment && !payment.isPaid) {
    payment.isPaid = true
    payment.onPaid()
  }
  return payment !== undefined
}
