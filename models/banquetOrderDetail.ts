import {feast} from '@/api/feast'
import type {FeastOrder, FeastOrderItem} from '@/api/feastOrders'
import {model, sendKeys} from './model'
import {paymentOf} from './paymentOf'

/** One order of a customer, as a draft or as a feast order. */
export const banquetOrderDetail = model({
  namespace: 'banquetOrderDetail',
  state: {
    orderInfo: {feastOrderLogs: []} as Partial<FeastOrder>,
    orderItems: [] as FeastOrderItem[],
  },
  personal: ['orderInfo', 'orderItems'],
  effects: {
    getBanquetReserveOrderDetail: sendKeys(feast.reserveOrderDetail, {orderId: ''}),
    getBanquetOrderDetail: sendKeys(feast.orderDetail, {orderId: ''}),
    ...paymentOf('feast'),
    cancaleOrder: sendKeys(feast.cancelOrder, {orderId: ''}),
  },
})
