import type {PlaceAsk} from '@/api/common'
import {comboProductType, feast as api} from '@/api/feast'
import {type Account, sessions} from '../accounts/records'
import {assortmentWith, productIn} from '../goods/records'
import {find, need, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {newId, takeOut, type World} from '../world'
import {feastCart, ownLine, pickedLines, quantity, showLine, total} from './records'

const ordinaryProductType = 10

/** What is sold under an id, as a new line of a cart names it. */
function goodsOf(world: World, {feastProductId, feastProductUnitId, productType}: CartAsk) {
  const offered = assortmentWith(world, need(feastProductId, 'feastProductId'))
  if (Number(productType) === comboProductType) {
    const {items, ...combo} = find(offered?.combos ?? [], feastProductId, '套餐')
    return {
      productType: comboProductType,
      comboName: combo.comboName,
      comboItems: items,
      specification: combo.comboDesc,
      unitName: '套',
      price: combo.price,
      originPrice: combo.originPrice,
    }
  }
  const sold = productIn(world, feastProductId, feastProductUnitId)
  const {name, imgUrl, specification, unitName, price, originPrice} = sold
  return {
    productType: ordinaryProductType,
    name,
    imgUrl,
    specification,
    unitName,
    price,
    originPrice,
  }
}

type CartAsk = Wire<Parameters<typeof api.addFeastCart>[0]>

/** The same goods lie in one line, whose quantity grows. */
function addToCart(world: World, owner: Account, ask: CartAsk) {
  const count = quantity(ask.count)
  const goods = goodsOf(world, ask)
  const {feastProductId, feastProductUnitId} = ask
  const line = feastCart(world).find(
    candidate =>
      candidate.owner === owner &&
      candidate.feastProductId === feastProductId &&
      candidate.feastProductUnitId === feastProductUnitId,
  )
  if (line) {
    // Hundredths are the smallest quantity that a customer can ask for.
    line.count = Number((line.count + count).toFixed(2))
    return
  }
  const {cityName, districtName} = assortmentWith(world, feastProductId!)!.agent
  feastCart(world).push({
    id: newId(),
    owner,
    cityName,
    districtName,
    feastProductId: feastProductId!,
    feastProductUnitId,
    count,
    remark: null,
    ...goods,
  })
}

const linesOf = (world: World, owner: Account | undefined, place: Wire<PlaceAsk>) =>
  feastCart(world).filter(
    line =>
      line.owner === owner &&
      line.cityName === need(place.cityName, 'cityName') &&
      line.districtName === need(place.districtName, 'districtName'),
  )

export const cartHandlers: Handler[] = [
  signedIn(api.addFeastCart, (ask, account, world) => addToCart(world, account, ask)),
  signedIn(api.getFeastCartList, (place, account, world) => ({
    cartList: linesOf(world, account, place).map(showLine),
  })),
  /** A guest's cart is an empty one. */
  open(api.sumFeastCart, (place, {world, token}) => {
    const lines = linesOf(world, sessions(world).get(token), place)
    return {
      count: lines.length,
      totalAmount: total(lines, 'price'),
      totalOriginAmount: total(lines, 'originPrice'),
    }
  }),
  signedIn(api.modifyFeastCart, ({cartId, count}, account, world) => {
    ownLine(world, account, cartId).count = quantity(count)
  }),
  signedIn(api.modifyFeastCartRemark, ({cartId, remark = ''}, account, world) => {
    ownLine(world, account, cartId).remark = remark
  }),
  signedIn(api.delFeastCart, ({feastCartIdList}, account, world) =>
    takeOut(feastCart(world), pickedLines(world, account, feastCartIdList)),
  ),
]
