import {integral as api, type PointsOrder} from '@/api/integral'
import {addressesOf} from '../addresses/records'
import {pick} from '../pick'
import {find, idsOf, need, numberOf, pageOf, textOf} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {
  createPointsOrder,
  type KeptPointsOrder,
  pointsCart,
  pointsChanges,
  pointsOf,
  pointsOrders,
  pointsProducts,
  showPointsLine,
} from './records'

const show = (order: KeptPointsOrder): PointsOrder => ({
  ...pick(order, 'id', 'orderNo', 'orderStatus', 'integralCount', 'merchantName', 'items'),
  ...pick(order, 'realName', 'cellphone', 'provinceName', 'cityName', 'districtName', 'addr'),
  ...pick(order, 'remark', 'updateTime'),
})

export const pointsHandlers: Handler[] = [
  signedIn(api.changeList, (ask, account, world) => {
    const isGain = numberOf(ask, 'ioType') === 0
    const own = pointsChanges(world).filter(
      change => change.owner === account && change.isGain === isGain,
    )
    const {pages, list} = pageOf(own, ask)
    const shown = list.map(change => pick(change, 'id', 'integralCount', 'createTime', 'itemType'))
    return {pages, list: shown}
  }),
  open(api.productList, (ask, {world}) => pageOf(pointsProducts(world), ask)),
  open(api.productDetail, (ask, {world}) =>
    find(pointsProducts(world), need(ask, 'integralProductId'), '商品'),
  ),

  signedIn(api.addCart, (ask, account, world) => {
    const product = find(pointsProducts(world), need(ask, 'integralProductId'), '商品')
    pointsCart.add(world, account, product, ask)
  }),
  signedIn(api.cartList, (_, account, world) =>
    pointsCart.linesOf(world, account).map(showPointsLine),
  ),
  signedIn(api.modifyCart, (ask, account, world) => pointsCart.setCount(world, account, ask)),
  signedIn(api.deleteCart, (ask, account, world) =>
    pointsCart.drop(world, pointsCart.pick(world, account, idsOf(ask, 'cartIds'))),
  ),
  signedIn(api.settlement, (ask, account, world) => {
    const lines = pointsCart.pick(world, account, idsOf(ask, 'cartIds'))
    return {cartList: lines.map(showPointsLine), summary: {totalPointCount: pointsOf(lines)}}
  }),
  signedIn(api.createOrder, (ask, account, world) => {
    const lines = pointsCart.pick(world, account, idsOf(ask, 'cartIds'))
    const address = find(addressesOf(world, account), need(ask, 'userAddrId'), '收货地址')
    const remark = textOf(ask, 'remark')
    const {id: orderId} = createPointsOrder(world, account, {lines, address, remark})
    pointsCart.drop(world, lines)
    return {orderId}
  }),

  signedIn(api.orderList, (ask, account, world) => {
    const status = numberOf(ask, 'orderStatus')
    const own = pointsOrders(world).filter(
      order => order.owner === account && (status === 0 || order.orderStatus === status),
    )
    const {pages, list} = pageOf(own, ask)
    return {pages, list: list.map(show)}
  }),
  signedIn(api.orderDetail, (ask, account, world) => {
    const own = pointsOrders(world).filter(({owner}) => owner === account)
    return {order: show(find(own, need(ask, 'orderId'), '订单'))}
  }),
]
