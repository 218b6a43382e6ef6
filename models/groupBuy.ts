import type {Id} from '@/api/common'
import type {Category} from '@/api/feast'
import {
  groupbuy,
  type GroupBuyProduct,
  type GroupCartItem,
  type GroupOrder,
  type GroupOrderItem,
} from '@/api/groupbuy'
import {checkLoginStatus} from './checkLoginStatus'
import {model, sendKeys} from './model'
import {paymentOf} from './paymentOf'

/** Group buying: goods of the service place that the customer picks up at a store. */
export const groupBuy = model({
  namespace: 'groupBuy',
  state: {
    productList: [] as GroupBuyProduct[],
    categoryList: [] as Category[],
    /** The store where the goods are picked up. */
    curmerchantId: '' as Id,
    merchantName: '',
    /** What lies in the cart: missing until the server has said so. */
    cartnums: undefined as number | undefined,
    cartamount: undefined as number | undefined,
    originalamount: undefined as number | undefined,
    /** The newest look into the cart was lost: the three figures before may be wrong. */
    isCartSumLost: false,
    cartList: [] as GroupCartItem[],
    /** The lines picked for settlement. */
    cartIds: [] as Id[],
    totalAmount: 0,
    orderInfo: {} as Partial<GroupOrder>,
    orderItems: [] as GroupOrderItem[],
    groupOrderList: [] as GroupOrder[],
  },
  personal: ['cartList', 'cartIds', 'totalAmount', 'orderInfo', 'orderItems', 'groupOrderList'],
  effects: {
    getProducts: sendKeys(groupbuy.productList, {
      categoryId: '',
      cityName: '',
      districtName: '',
      page: '',
      pageSize: '',
      productName: '',
    }),
    getCategoryList: sendKeys(groupbuy.categoryList, {cityName: '', districtName: ''}),
    addCart: sendKeys(groupbuy.addCart, {count: '', groupbuyProductId: ''}),
    getstoreList: sendKeys(groupbuy.getNearestMerchant, {
      latitude: '',
      longitude: '',
      cityName: '',
      districtName: '',
    }),
    getsumGroupCart: sendKeys(groupbuy.sumCart, {cityName: '', districtName: ''}),
    getIntroduce: sendKeys(groupbuy.batch, {cityName: '', districtName: ''}),
    checkLoginStatus,
    getcarts: sendKeys(groupbuy.getCartList, {cityName: '', districtName: ''}),
    getProDetail: sendKeys(groupbuy.productDetail, {
      cityName: '',
      districtName: '',
      groupbuyProductId: undefined,
    }),
    delcarts: sendKeys(groupbuy.delCart, {groupbuyCartIdList: ''}),
    modifycarts: sendKeys(groupbuy.modifyCart, {cartId: '', count: ''}),
    settleinfo: sendKeys(groupbuy.settlement, {groupbuyCartIdList: '', merchantId: ''}),
    creatGroupOrder: sendKeys(groupbuy.createOrder, {
      cellphone: '',
      groupbuyCartIdList: '',
      merchantId: '',
      realName: '',
      remark: '',
    }),
    getGroupOrderDetail: sendKeys(groupbuy.orderDetail, {orderId: ''}),
    ...paymentOf('groupbuy'),
    cancaleOrder: sendKeys(groupbuy.cancelOrder, {orderId: ''}),
    getGroupOrderlist: sendKeys(groupbuy.orderList, {page: '', pageSize: '', orderStatus: ''}),
  },
})
