import {comboProductType, feast as api} from '@/api/feast'
import type {FeastReserveOrder, ListedReserveOrder} from '@/api/reserveOrders'
import {dayText, parseDate} from '@/core/dates'
import type {Account} from '../accounts/records'
import {addressesOf} from '../addresses/records'
import {isServed} from '../agents/records'
import {type CartLine, feastCart, pickedLines, showLine, total} from '../carts/records'
import {cooks} from '../cooks/records'
import type {OrderedGoods} from '../feastOrders/records'
import {find, need, pageOf, refuse} from '../requests'
import {type Handler, signedIn} from '../service'
import {stores} from '../stores/records'
import {takeOut, type World} from '../world'
import {type KeptReserveOrder, openReserveOrder, reserveOrders} from './records'

const goodsOf = (line: CartLine): OrderedGoods => {
  const {feastProductId, specification, price, count, unitName, remark} = line
  const isCombo = line.productType === comboProductType
  return {
    feastProductId,
    prodImgUrl: (isCombo ? line.comboItems?.[0]?.imgUrl : line.imgUrl) ?? '',
    productName: (isCombo ? line.comboName : line.name) ?? '',
    specification,
    price,
    count,
    productUnitName: unitName,
    remark,
  }
}

function dayToCome(text: string | undefined): string {
  const day = parseDate(need(text, 'arrivalTime'))
  if (!day || dayText(day) < dayText(new Date())) throw refuse('到货日期不正确')
  return dayText(day)
}

const show = ({owner: _, ...order}: KeptReserveOrder): FeastReserveOrder => order

const showListed = ({owner: _, items: __, ...order}: KeptReserveOrder): ListedReserveOrder => order

const ownOrders = (world: World, account: Account) =>
  reserveOrders(world).filter(({owner}) => owner === account)

export const reserveOrderHandlers: Handler[] = [
  signedIn(api.feastSettlement, ({feastCartIdList}, account, world) => {
    const lines = pickedLines(world, account, feastCartIdList)
    return {cartList: lines.map(showLine), summary: {totalAmount: total(lines, 'price')}}
  }),
  signedIn(api.getCookerInfo, ({cellphone}, _, world) => {
    const cook = cooks(world).find(
      candidate => candidate.cellphone === need(cellphone, 'cellphone'),
    )
    if (!cook) throw refuse('厨师不存在')
    const {id, wechatAvastar} = cook.account
    return {id, realName: cook.realName, wechatAvastar}
  }),
  signedIn(api.createReserveOrder, (ask, owner, world) => {
    const lines = pickedLines(world, owner, ask.feastCartIdList)
    const addressId = need(ask.custUserAddrId, 'custUserAddrId')
    const {owner: _, ...userAddr} = find(addressesOf(world, owner), addressId, '收货地址')
    if (!isServed(world, userAddr)) throw refuse('该地址超出配送范围')
    const cook = cooks(world).find(({account}) => account.id === ask.cookerId)
    if (ask.cookerId && !cook) throw refuse('厨师不存在')
    const order = openReserveOrder(world, {
      owner,
      userAddr,
      arrivalTime: dayToCome(ask.arrivalTime),
      description: ask.remark,
      store: ask.merchantId ? find(stores(world), ask.merchantId, '服务点') : undefined,
      cook,
      cookerCellphone: ask.cookCellphone,
      goods: lines.map(goodsOf),
    })
    takeOut(feastCart(world), lines)
    return {orderId: order.id}
  }),
  signedIn(api.reserveOrderList, (ask, account, world) => {
    const newestFirst = ownOrders(world, account).sort((a, b) =>
      b.createTime.localeCompare(a.createTime),
    )
    const {pages, list} = pageOf(newestFirst, ask)
    return {pages, list: list.map(showListed)}
  }),
  signedIn(api.reserveOrderDetail, ({orderId}, account, world) =>
    show(find(ownOrders(world, account), need(orderId, 'orderId'), '草稿单')),
  ),
]
