import type {DeliveryAddress} from '@/api/addr'
import type {PointsCartItem, PointsChange, PointsOrder, PointsProduct} from '@/api/integral'
import {PointsOrderStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import type {Account} from '../accounts/records'
import {addressText} from '../addresses/records'
import {productCart, type ProductLine} from '../carts/productCart'
import {refuse} from '../requests'
import {newId, share, type World} from '../world'

interface KeptChange extends PointsChange {
  owner: Account
  isGain: boolean
}

/** The newest first. */
export const pointsChanges = share((): KeptChange[] => [])

/** Every gain (above 0) and loss (below 0) of points goes through here: the balance is their sum. */
export function bookPoints(
  world: World,
  owner: Account,
  points: number,
  itemName: string,
  time = new Date(),
) {
  owner.integralCount += points
  pointsChanges(world).unshift({
    id: newId(),
    owner,
    isGain: points > 0,
    integralCount: Math.abs(points),
    createTime: timeText(time),
    itemType: {itemName},
  })
}

export const pointsProducts = share((): PointsProduct[] => [])

export const pointsCart = productCart<PointsProduct>()

type Line = ProductLine<PointsProduct>

export const showPointsLine = ({id, product, count}: Line): PointsCartItem => ({
  id,
  productName: product.productName,
  imgUrl: product.imgList[0],
  specification: product.specification,
  unitName: product.unitName,
  pointCount: product.pointCount,
  count,
})

export const pointsOf = (lines: Pick<Line, 'product' | 'count'>[]) =>
  lines.reduce((sum, {product, count}) => sum + product.pointCount * count, 0)

export interface KeptPointsOrder extends PointsOrder {
  owner: Account
}

/** The newest first. */
export const pointsOrders = share((): KeptPointsOrder[] => [])

interface Purchase {
  lines: Pick<Line, 'product' | 'count'>[]
  address: DeliveryAddress
  remark: string
}

/** Takes the points and opens an order for the parcel. */
export function createPointsOrder(
  world: World,
  owner: Account,
  {lines, address, remark}: Purchase,
  time = new Date(),
): KeptPointsOrder {
  const integralCount = pointsOf(lines)
  if (integralCount > owner.integralCount) throw refuse('积分不足')
  const id = 90_001 + pointsOrders(world).length
  const {realName, cellphone, cityName, districtName} = address
  const order: KeptPointsOrder = {
    id,
    owner,
    orderNo: `${timeText(time).replace(/\D/g, '')}${id}`,
    orderStatus: PointsOrderStatus.toShip,
    merchantName: '筵络通积分商城',
    integralCount,
    realName,
    cellphone,
    provinceName: '湖南省',
    cityName,
    districtName,
    addr: addressText(address),
    remark,
    updateTime: timeText(time),
    items: lines.map(({product, count}) => ({
      id: newId(),
      imgUrl: product.imgList[0],
      productName: product.productName,
      unitName: product.unitName,
      count,
      integralCount: product.pointCount,
    })),
  }
  pointsOrders(world).unshift(order)
  bookPoints(world, owner, -integralCount, '积分兑换商品', time)
  return order
}

export function movePointsOrder(order: KeptPointsOrder, status: number, time = new Date()) {
  order.orderStatus = status
  order.updateTime = timeText(time)
}

/** A parcel that will not come gives its points back. */
export function cancelPointsOrder(world: World, order: KeptPointsOrder, time = new Date()) {
  movePointsOrder(order, PointsOrderStatus.cancelled, time)
  bookPoints(world, order.owner, order.integralCount, '订单取消退回', time)
}
