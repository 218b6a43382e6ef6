import {feast} from '@/api/feast'
import {model, sendKeys} from './model'
import {paymentOf} from './paymentOf'

/** One order of a customer, as a draft or as a feast order. */
export const banquetOrderDetail = model({
  namespace: 'banquetOrderDetail',
  state: {orderInfo: {feastOrderLogs: [] as unknown[]}, orderItems: [] as unknown[]},
  effects: {
    getBanquetReserveOrderDetail: sendKeys(feast.reserveOrderDetail, {orderId: ''}),
    getBanquetOrderDetail: sendKeys(feast.orderDetail, {orderId: ''}),
    ...paymentOf('feast'),
    cancaleOrder: sendKeys(feast.cancelOrder, {orderId: ''}),
  },
})
