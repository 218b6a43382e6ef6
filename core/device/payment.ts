import {hear, native} from './phone'

export interface PaymentResult {
  /** 1 is a payment that the server can confirm; a number or its text. */
  respCode: number | string
  respMessage: string
}

/** Takes the server's payment order unread, and tells how it ended as `payResult`. */
export interface Payment {
  pay(order: unknown): void
}

type Listener = (result: PaymentResult) => void

let listener: Listener | undefined
hear<PaymentResult>('HeepayModule', 'payResult', result => listener?.(result))

const service = native<Payment>('HeepayModule', {
  pay: () => listener?.({respCode: 0, respMessage: '支付服务不可用，未支付'}),
})

export const payment = {
  /** One payment has one listener: a new one takes the former's place. */
  start(order: unknown, onResult: Listener) {
    listener = onResult
    service.pay(order)
  },
}
