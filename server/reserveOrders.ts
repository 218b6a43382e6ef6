import type {DeliveryAddress} from '@/api/addr'
import {comboProductType, feast as api} from '@/api/feast'
import type {FeastReserveOrder, ListedReserveOrder} from '@/api/reserveOrders'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {dayText, parseDate, timeText} from '@/core/dates'
import {newId} from './accounts'
import {agentOf} from './agents'
import {isServed} from './catalogue'
import type {Cook} from './cooks'
import type {DeskSection} from './desk'
import {type CartLine, pickedLines, showLine, takeOut, total} from './feast'
import {type ApprovedReserve, createFeastOrder, type OrderedGoods} from './feastOrders'
import {find, type Handler, need, pageOf, refuse, signedIn} from './service'
import {goldStores, type Store} from './stores'
import type {Account, World} from './world'

export interface KeptReserveOrder
  extends FeastReserveOrder,
    Pick<ApprovedReserve, 'owner' | 'orderSource' | 'cookerId'> {
  userAddr: DeliveryAddress
  description: string | null
  rejectReason: string | null
  items: (OrderedGoods & {id: string})[]
}

interface Draft extends Pick<KeptReserveOrder, 'owner' | 'userAddr' | 'arrivalTime'> {
  description?: string
  store?: Store
  cook?: Cook
  /** Of a chef whom the platform need not know. */
  cookerCellphone?: string
  goods: OrderedGoods[]
}

/** An order that a customer has submitted and that waits for its audit. */
export function openReserveOrder(
  {reserveOrders}: Pick<World, 'reserveOrders'>,
  {owner, userAddr, arrivalTime, description, store, cook, cookerCellphone, goods}: Draft,
  time = new Date(),
): KeptReserveOrder {
  const order: KeptReserveOrder = {
    id: 80_001 + reserveOrders.length,
    owner,
    orderSource: OrderSource.customer,
    orderStatus: ReserveStatus.inAudit,
    createTime: timeText(time),
    arrivalTime,
    realName: userAddr.realName,
    cellphone: userAddr.cellphone,
    userAddr,
    ...agentOf(userAddr),
    merchantId: store?.id ?? null,
    merchantName: store?.merchantName ?? null,
    merchantAddr: store?.address ?? null,
    merchantCellphone: store?.cellphone ?? null,
    cookerId: cook?.account.id ?? null,
    cookInfo: cook
      ? {realName: cook.realName, address: cook.address, profileImgUrl: cook.profileImgUrl}
      : null,
    cookerApply: null,
    cookerCellphone: cookerCellphone || cook?.cellphone || null,
    description: description || null,
    rejectReason: null,
    items: goods.map(line => ({id: newId(), ...line})),
  }
  reserveOrders.push(order)
  return order
}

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

const ownOrders = ({reserveOrders}: World, account: Account) =>
  reserveOrders.filter(({owner}) => owner === account)

export const reserveOrders: Handler[] = [
  signedIn(api.feastSettlement, ({feastCartIdList}, account, world) => {
    const lines = pickedLines(world, account, feastCartIdList)
    return {cartList: lines.map(showLine), summary: {totalAmount: total(lines, 'price')}}
  }),
  signedIn(api.getCookerInfo, ({cellphone}, _, {cooks}) => {
    const cook = cooks.find(candidate => candidate.cellphone === need(cellphone, 'cellphone'))
    if (!cook) throw refuse('厨师不存在')
    const {id, wechatAvastar} = cook.account
    return {id, realName: cook.realName, wechatAvastar}
  }),
  signedIn(api.createReserveOrder, (ask, owner, world) => {
    const lines = pickedLines(world, owner, ask.feastCartIdList)
    const addressId = need(ask.custUserAddrId, 'custUserAddrId')
    const addresses = world.addresses.filter(address => address.owner === owner)
    const {owner: _, ...userAddr} = find(addresses, addressId, '收货地址')
    if (!isServed(userAddr)) throw refuse('该地址超出配送范围')
    const cook = world.cooks.find(({account}) => account.id === ask.cookerId)
    if (ask.cookerId && !cook) throw refuse('厨师不存在')
    const order = openReserveOrder(world, {
      owner,
      userAddr,
      arrivalTime: dayToCome(ask.arrivalTime),
      description: ask.remark,
      store: ask.merchantId ? find(goldStores, ask.merchantId, '服务点') : undefined,
      cook,
      cookerCellphone: ask.cookCellphone,
      goods: lines.map(goodsOf),
    })
    takeOut(world, lines)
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

function approve(world: World, order: KeptReserveOrder) {
  order.orderStatus = ReserveStatus.approved
  const {cookInfo, description: remark} = order
  createFeastOrder(world, {...order, cookerName: cookInfo?.realName ?? null, remark})
}

function reject(order: KeptReserveOrder) {
  order.orderStatus = ReserveStatus.rejected
  order.rejectReason = '到货日期太近，来不及备货，请改期后重新提交'
}

export const reserveAudit: DeskSection = {
  title: '宴席草稿单',
  items: world =>
    world.reserveOrders
      .filter(({orderStatus}) => orderStatus === ReserveStatus.inAudit)
      .map(order => ({
        text: `${order.id} ${order.realName} ${order.arrivalTime}到货`,
        actions: {通过: () => approve(world, order), 拒绝: () => reject(order)},
      })),
}
