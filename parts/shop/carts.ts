import type {FeastCartItem} from '@/api/feast'
import {ProductType} from '@/core/codes'
import type {EventName} from '@/core/events'
import {banquet} from '@/models/banquet'
import {banquetCart} from '@/models/banquetCart'
import {comboDetail} from '@/models/comboDetail'
import {groupBuy} from '@/models/groupBuy'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import type {Basket, BasketLine} from '../goods/baskets'
import {cartFace} from './cartFace'

/** What a customer has chosen in a shop. */
export interface Cart extends Basket {
  /** Says that there is something else in it. */
  change: EventName
}

/** A combo goes by its name alone: the customer sees neither a specification nor a unit of it. */
function lineOf(line: FeastCartItem): BasketLine {
  const {id, count, productType, comboName, name, specification, unitName} = line
  return productType === ProductType.combo
    ? {id, count, name: comboName ?? '', specification: '', unitName: ''}
    : {id, count, name: name ?? '', specification, unitName}
}

export const feastCart: Cart = {
  change: 'FeastCartChangeEvent',
  add: ({feastProductUnitId, ...goods}) =>
    feastProductUnitId
      ? run(banquet).addCart({...goods, feastProductUnitId})
      : run(comboDetail).addCart(goods),
  lines: async () => (await run(banquetCart).getcarts(servicePlace())).cartList.map(lineOf),
}

export const groupCart: Cart = {
  change: 'MallCartChangeEvent',
  add: ({feastProductId, count}) =>
    run(groupBuy).addCart({groupbuyProductId: feastProductId, count}),
  lines: async () =>
    (await run(groupBuy).getcarts(servicePlace())).cartList.map(line => ({
      ...line,
      name: cartFace(line).name ?? '',
    })),
}

export const pointsCart: Cart = {
  change: 'MallCartChangeEvent',
  add: ({feastProductId, count}) =>
    run(points).addPointsProductsCart({integralProductId: feastProductId, count}),
  lines: async () =>
    (await run(points).getPointsCartList()).map(line => ({...line, name: line.productName})),
}
