import type {Id} from '@/api/common'
import {integral, type PointsCartItem, type PointsOrder} from '@/api/integral'
import {model, sendKeys, sendNothing} from './model'

/** The customer's points and the mall where they are spent. */
export const points = model({
  namespace: 'points',
  state: {
    cartList: [] as PointsCartItem[],
    /** The lines picked for settlement. */
    cartIds: [] as Id[],
    pointsOrderList: [] as PointsOrder[],
  },
  personal: ['cartList', 'cartIds', 'pointsOrderList'],
  effects: {
    getPointschange: sendKeys(integral.changeList, {ioType: '', page: '', pageSize: ''}),
    getMyPoints: sendNothing(integral.getIntegerInfo),
    getSumCart: sendNothing(integral.sumCart),
    getPointsProducts: sendKeys(integral.productList, {page: '', pageSize: ''}),
    getPointsProductsDetail: sendKeys(integral.productDetail, {integralProductId: ''}),
    addPointsProductsCart: sendKeys(integral.addCart, {integralProductId: '', count: ''}),
    getPointsCartList: sendNothing(integral.cartList),
    getPointsOrderDetail: sendKeys(integral.orderDetail, {orderId: ''}),
    getPointsOrderList: sendKeys(integral.orderList, {orderStatus: '', page: '', pageSize: ''}),
    PointsProductsBuy: sendKeys(integral.createOrder, {cartIds: '', remark: '', userAddrId: ''}),
    delPointsProductsCart: sendKeys(integral.deleteCart, {cartIds: ''}),
    updatePointsProductsCart: sendKeys(integral.modifyCart, {cartId: '', count: ''}),
    getSettlementInfo: sendKeys(integral.settlement, {cartIds: ''}),
  },
})
