import type {Id} from '@/api/common'
import {type PayType, payTypes} from '@/api/heepay'
import {useAction} from '@/components/useAction'
import {payment} from '@/core/device/payment'
import {choose, networkError, toast} from '@/core/dialogs'
import {accept, Code, Lost} from '@/core/reply'
import {dispatch} from '@/models/store'

/** The model of the orders that are paid. */
type Payer = 'banquetOrderDetail' | 'groupBuy'

const ways = {微信支付: payTypes.wechat, 支付宝支付: payTypes.alipay}

/**
 * Pays an order online: the customer picks a way, the payment service does the rest, and the
 * server has the last word on whether the money has come. `onPaid` follows when it has.
 */
export function usePayment(model: Payer, onPaid: () => void): (orderId: Id) => Promise<void> {
  const pay = useAction(
    async (orderId: Id, payType: PayType) => {
      const order = accept(await dispatch({type: `${model}/pay`, payload: {orderId, payType}}))
      payment.start(order, ({respCode, respMessage}) => {
        if (Number(respCode) === 1) void confirm(model, orderId, onPaid)
        else toast.info(respMessage)
      })
    },
    {loading: false, refused: false},
  )
  return async orderId => {
    const way = await choose('支付方式', ['微信支付', '支付宝支付'])
    if (way) await pay(orderId, ways[way])
  }
}

/** Whoever has paid is told how it ended, also after leaving the order. */
async function confirm(model: Payer, orderId: Id, onPaid: () => void) {
  try {
    const {code, msg} = await dispatch({type: `${model}/getPayResult`, payload: {orderId}})
    if (code !== Code.ok) return toast.fail(msg)
    toast.success('支付成功')
    onPaid()
  } catch (error) {
    if (!(error instanceof Lost)) throw error
    toast.fail(networkError)
  }
}
