import {type OrderableProduct, orderGoods as api} from '@/api/orderGoods'
import {categories, type Product, products} from './catalogue'
import {searchIn} from './feast'
import {find, type Handler, need, pageOf, signedIn} from './service'

/** Each product stands in the list once, in its main sales unit. */
function orderable({id, imgUrl, name, specification, units}: Product): OrderableProduct {
  const {feastProdUnitId, price, unitName} = units[0]
  return {id, imgUrl, name, specification, feastProdUnitId, price, unitName}
}

/** What the sample agent's catalogue offers for orders. */
export const orderGoods: Handler[] = [
  signedIn(api.categoryList, () => categories.map(({id, name}) => ({id, name}))),
  signedIn(api.productList, ({categoryId, productName, ...ask}) => {
    const found = searchIn(products, categoryId, productName)
    return {
      pageList: pageOf(found.map(orderable), ask),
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
