import {feast} from '@/api/feast'
import type {FeastOrder} from '@/api/feastOrders'
import {model, sendKeys} from './model'
import {paymentOf} from './paymentOf'

const {pay, getPayResult} = paymentOf('feast')

/** The feast orders of a customer, or those that a cook serves: both lists share the state. */
export const banquetOrderList = model({
  namespace: 'banquetOrderList',
  state: {banquetOrderList: [] as FeastOrder[]},
  personal: ['banquetOrderList'],
  effects: {
    reserveOrderList: sendKeys(feast.reserveOrderList, {page: '', pageSize: ''}),
    getBanquetOrderlist: sendKeys(feast.orderList, {page: '', pageSize: '', orderStatus: ''}),
    getCookerOrderlist: sendKeys(feast.cookerOrderList, {page: '', pageSize: '', orderStatus: ''}),
    getHeepayInfo: pay,
    getPayResult,
    cancaleOrder: sendKeys(feast.cancelOrder, {orderId: ''}),
  },
})
