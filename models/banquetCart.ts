import type {Id} from '@/api/common'
import {feast, type FeastCartItem} from '@/api/feast'
import {model, sendKeys} from './model'

/** The customer's banquet cart, which lies on the server. */
export const banquetCart = model({
  namespace: 'banquetCart',
  state: {
    cartList: [] as FeastCartItem[],
    /** The lines picked for settlement. */
    cartIds: [] as Id[],
  },
  personal: ['cartList', 'cartIds'],
  effects: {
    getcarts: sendKeys(feast.getFeastCartList, {cityName: '', districtName: ''}),
    delcarts: sendKeys(feast.delFeastCart, {feastCartIdList: ''}),
    modifycarts: sendKeys(feast.modifyFeastCart, {cartId: '', count: ''}),
    modifyFeastCartRemark: sendKeys(feast.modifyFeastCartRemark, {cartId: '', remark: ''}),
  },
})
