import {orderGoods as api} from '@/api/orderGoods'
import {categories, products} from './catalogue'
import {searchIn} from './feast'
import {find, type Handler, need, pageOf, signedIn} from './service'

/** What the sample agent's catalogue offers for orders: each product in its main sales unit. */
export const orderGoods: Handler[] = [
  signedIn(api.categoryList, () => categories.map(({id, name}) => ({id, name}))),
  signedIn(api.productList, ({categoryId, productName, ...ask}) => {
    const found = searchIn(products, categoryId, productName)
    return {
      pageList: pageOf(
        found.map(({units, ...product}) => ({...product, ...units[0]!})),
        ask,
      ),
    }
  }),
  signedIn(api.units, ({feastProductId}) => {
    const {id, units} = find(products, need(feastProductId, 'feastProductId'), '商品')
    return units.map(({feastProdUnitId, unitName}) => ({
      id: feastProdUnitId,
      feastProductId: id,
      productUnitName: unitName,
    }))
  }),
]
