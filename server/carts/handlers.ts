import type {Id, PlaceAsk} from '@/api/common'
import {comboProductType, feast as api} from '@/api/feast'
import {cartTotal} from '@/core/money'
import {type Account, sessions} from '../accounts/records'
import {assortmentWith, soldAs} from '../goods/records'
import {checkQuantity, find, need, placeOf, quantityOf, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {newId, takeOut, type World} from '../world'
import {feastCart, linesOf, pickedLines, showLine} from './records'

const ordinaryProductType = 10

type CartAsk = Wire<Parameters<typeof api.addFeastCart>[0]>

/** What is sold under an id, as a new line of a cart names it. */
function goodsOf(world: World, ask: CartAsk) {
  if (textOf(ask, 'productType') === String(comboProductType)) {
    const id = need(ask, 'feastProductId')
    const {items, ...combo} = find(assortmentWith(world, id)?.combos ?? [], id, '套餐')
    return {
      feastProductId: combo.id,
      categoryCode: 0,
      productType: comboProductType,
      comboName: combo.comboName,
      comboItems: items,
      specification: combo.comboDesc,
      unitName: '套',
      price: combo.price,
      originPrice: combo.originPrice,
    }
  }
  const {id, feastProdUnitId, ...sold} = soldAs(world, ask)
  return {
    feastProductId: id,
    feastProductUnitId: feastProdUnitId,
    categoryCode: sold.categoryId,
    productType: ordinaryProductType,
    name: sold.name,
    imgUrl: sold.imgUrl,
    specification: sold.specification,
    unitName: sold.unitName,
    price: sold.price,
    originPrice: sold.originPrice,
  }
}

/** The same goods lie in one line, whose quantity grows. */
function addToCart(world: World, owner: Account, ask: CartAsk) {
  const count = quantityOf(ask, 'count')
  const goods = goodsOf(world, ask)
  const line = linesOf(world, owner).find(
    ({feastProductId, feastProductUnitId}) =>
      feastProductId === goods.feastProductId && feastProductUnitId === goods.feastProductUnitId,
  )
  if (line) {
    line.count = checkQuantity(line.count + count)
    return
  }
  const {cityName, districtName} = assortmentWith(world, goods.feastProductId)!.agent
  feastCart(world).push({id: newId(), owner, cityName, districtName, count, remark: null, ...goods})
}

/** A cart of a district; a guest's is an empty one. */
function cartAt(world: World, owner: Account | undefined, ask: Wire<PlaceAsk>) {
  const {cityName, districtName} = placeOf(ask)
  const lines = owner ? linesOf(world, owner) : []
  return lines.filter(line => line.cityName === cityName && line.districtName === districtName)
}

const lineOf = (world: World, owner: Account, ask: Wire<{cartId: Id}>) =>
  find(linesOf(world, owner), need(ask, 'cartId'), '购物车商品')

export const cartHandlers: Handler[] = [
  signedIn(api.addFeastCart, (ask, account, world) => addToCart(world, account, ask)),
  signedIn(api.getFeastCartList, (ask, account, world) => ({
    cartList: cartAt(world, account, ask).map(showLine),
  })),
  open(api.sumFeastCart, (ask, {world, token}) => {
    const lines = cartAt(world, sessions(world).get(token), ask)
    return {
      count: lines.length,
      totalAmount: cartTotal(lines),
      totalOriginAmount: cartTotal(
        lines.map(({count, originPrice}) => ({count, price: originPrice})),
      ),
    }
  }),
  signedIn(api.modifyFeastCart, (ask, account, world) => {
    lineOf(world, account, ask).count = quantityOf(ask, 'count')
  }),
  signedIn(api.modifyFeastCartRemark, (ask, account, world) => {
    lineOf(world, account, ask).remark = textOf(ask, 'remark')
  }),
  signedIn(api.delFeastCart, (ask, account, world) =>
    takeOut(feastCart(world), pickedLines(world, account, ask)),
  ),
]
