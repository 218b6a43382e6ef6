import {NativeEventEmitter, NativeModules} from 'react-native'
import {choose} from '../dialogs'
import {phone} from './phone'

export interface PaymentResult {
  /** 1 is a payment that the server can confirm; a number or its text. */
  respCode: number | string
  respMessage: string
}

type Listener = (result: PaymentResult) => void

let listener: Listener | undefined

const native = NativeModules.HeepayModule
if (native) new NativeEventEmitter(native).addListener('payResult', result => listener?.(result))

const outcomes = {
  支付成功: {respCode: 1, respMessage: '支付成功'},
  支付失败: {respCode: 0, respMessage: '支付失败'},
  取消支付: {respCode: -1, respMessage: '您已取消支付'},
}
const outcomeNames = {paid: '支付成功', failed: '支付失败', cancelled: '取消支付'} as const

async function payWithoutSdk(order: unknown) {
  phone.note('payment', 'pay', order)
  const name =
    phone.payment === 'ask'
      ? await choose('模拟支付', ['支付成功', '支付失败'])
      : outcomeNames[phone.payment]
  const isRefused =
    name === '支付成功' && (await refuses((order as {notifyUrl?: string}).notifyUrl))
  listener?.(outcomes[isRefused ? '支付失败' : (name ?? '取消支付')])
}

/**
 * The order's server hears of a payment from the payment service, never from the app. It refuses
 * money for an order that has been cancelled or paid meanwhile.
 */
async function refuses(url: string | undefined) {
  const reply = url && (await fetch(url, {method: 'POST'}).catch(() => undefined))
  return reply ? reply.status === 409 : false
}

/** The payment service: takes the server's payment order unread and reports how it ended. */
export const payment = {
  /** One payment has one listener: a new one takes the former's place. */
  start(order: unknown, onResult: Listener) {
    listener = onResult
    if (native) native.pay(order)
    else void payWithoutSdk(order)
  },
}
