import type {Id} from '@/api/common'
import {payTypes} from '@/api/heepay'
import {type Reloadable, useAction} from '@/components/useAction'
import {payment} from '@/core/device/payment'
import {choose, toast} from '@/core/dialogs'
import {Code, replyTo} from '@/core/reply'
import type {banquetOrderDetail} from '@/models/banquetOrderDetail'
import type {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'

/** The model of the orders that are paid and cancelled. */
type OrderModel = typeof banquetOrderDetail | typeof groupBuy

const ways = {微信支付: payTypes.wechat, 支付宝支付: payTypes.alipay} as const

/**
 * What customers do with their own orders; `shown` is the order or the list of orders in front, and
 * `waiting` what shows until a payment can begin.
 */
export function useOrderActions(
  model: OrderModel,
  shown: Reloadable,
  waiting: string | false = false,
) {
  /** The server has the last word on whether the money has come. */
  const confirm = useAction(
    async (orderId: Id) => {
      const {code, msg} = await replyTo(run(model).getPayResult({orderId}))
      if (code === Code.ok) toast.success('支付成功')
      else toast.fail(msg)
      await shown.loadAnew?.()
    },
    {on: shown, loading: false},
  )
  const pay = useAction(
    async (orderId: Id) => {
      const way = await choose('支付方式', ['微信支付', '支付宝支付'])
      if (!way) return false
      const order = await run(model).pay({orderId, payType: ways[way]})
      payment.start(order, ({respCode, respMessage}) => {
        if (Number(respCode) === 1) return void confirm(orderId)
        toast.info(respMessage)
        // Money is also refused for an order that has changed meanwhile.
        void shown.loadInPlace?.()
      })
    },
    {on: shown, loading: waiting},
  )
  const cancel = useAction(
    async (orderId: Id) => {
      await run(model).cancaleOrder({orderId})
      toast.info('订单已取消', 2)
      await shown.loadAnew?.()
    },
    {on: shown, loading: false},
  )
  return {pay, cancel}
}
