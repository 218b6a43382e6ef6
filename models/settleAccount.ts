import {feast, type FeastCartItem} from '@/api/feast'
import {model, sendKeys, sendPayload} from './model'

/** The picked cart lines on their way to a reserve order. */
export const settleAccount = model({
  namespace: 'settleAccount',
  state: {cartList: [] as FeastCartItem[], totalAmount: 0, depositAmount: 0},
  personal: ['cartList', 'totalAmount', 'depositAmount'],
  effects: {
    settleinfo: sendKeys(feast.feastSettlement, {
      feastCartIdList: '',
      cityName: '',
      districtName: '',
    }),
    getchefinfo: sendKeys(feast.getCookerInfo, {cellphone: ''}),
    createReserveOrder: sendPayload(feast.createReserveOrder),
  },
})
