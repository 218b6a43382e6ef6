import {feastOrders} from '@/api/feastOrders'
import {model, sendPayload} from './model'

/** A merchant and a cook follow the feast orders that they serve in the same three ways. */
const reading = ({page, detail, logDetail}: typeof feastOrders.merchant) => ({
  getFeastOrderPage: sendPayload(page),
  detail: sendPayload(detail),
  logDetail: sendPayload(logDetail),
})

export const merchantFeastOrder = model({
  namespace: 'merchantFeastOrder',
  effects: reading(feastOrders.merchant),
})

export const cookFeastOrder = model({
  namespace: 'cookFeastOrder',
  effects: reading(feastOrders.cook),
})
