import {type Category, feast, type FeastProduct} from '@/api/feast'
import {type GoldStore, merchant} from '@/api/merchant'
import {checkLoginStatus} from './checkLoginStatus'
import {model, sendKeys} from './model'

/** The banquet catalogue of the service place, with what its tab shows of the cart. */
export const banquet = model({
  namespace: 'banquet',
  state: {
    productList: [] as FeastProduct[],
    categoryList: [] as Category[],
    curmerchantId: '',
    /** What lies in the cart: missing until the server has said so. */
    cartnums: undefined as number | undefined,
    cartamount: undefined as number | undefined,
    originalamount: undefined as number | undefined,
    /** The newest look into the cart was lost: the three figures before may be wrong. */
    isCartSumLost: false,
    hasGoldenMerchant: false,
    /** The gold store that serves the place; empty without one. */
    goldenMerchant: {} as Partial<GoldStore>,
  },
  effects: {
    getProducts: sendKeys(feast.productList, {
      categoryId: '',
      cityName: '',
      districtName: '',
      page: '',
      pageSize: '',
      productName: '',
    }),
    getCategoryList: sendKeys(feast.categoryList, {cityName: '', districtName: ''}),
    addCart: sendKeys(feast.addFeastCart, {
      count: '',
      feastProductId: '',
      feastProductUnitId: '',
    }),
    getProDetail: sendKeys(feast.productDetail, {
      cityName: '',
      districtName: '',
      feastProductId: '',
    }),
    getstoreList: sendKeys(merchant.getNearestVipMerchant, {
      latitude: '',
      longitude: '',
      cityName: '',
      districtName: '',
    }),
    getsumFeastCart: sendKeys(feast.sumFeastCart, {cityName: '', districtName: ''}),
    getIntroduce: sendKeys(feast.feastBatch, {cityName: '', districtName: ''}),
    checkLoginStatus,
  },
})
