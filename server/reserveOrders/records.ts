import type {DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import type {FeastReserveOrder, FeastReserveOrderItem} from '@/api/reserveOrders'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import type {Account} from '../accounts/records'
import {agentFor, showAgent} from '../agents/records'
import type {Cook} from '../cooks/records'
import {createFeastOrder} from '../feastOrders/records'
import type {OrderedGoods} from '../goods/records'
import {showStore, type Store} from '../stores/records'
import {newId, share, type World} from '../world'

export interface KeptReserveOrder extends FeastReserveOrder {
  /** The host. */
  owner: Account
  userAddr: DeliveryAddress
  items: (FeastReserveOrderItem & {feastProductId: Id})[]
}

export const reserveOrders = share((): KeptReserveOrder[] => [])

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
  world: World,
  {owner, userAddr, arrivalTime, description, store, cook, cookerCellphone, goods}: Draft,
  time = new Date(),
): KeptReserveOrder {
  const createTime = timeText(time)
  const order: KeptReserveOrder = {
    id: 80_001 + reserveOrders(world).length,
    owner,
    userId: owner.id,
    orderSource: OrderSource.customer,
    orderStatus: ReserveStatus.inAudit,
    orderType: 1,
    createTime,
    arrivalTime,
    realName: userAddr.realName,
    cellphone: userAddr.cellphone,
    userAddr,
    tentCount: 0,
    fridgeCount: 0,
    ...showAgent(agentFor(world, userAddr)),
    ...showStore(store),
    platinumMerchantId: null,
    platinumMerchantName: null,
    platinumMerchantAddr: null,
    platinumMerchantCellphone: null,
    handlePerson: null,
    handlePersonName: null,
    handlePersonCellphone: null,
    cookerId: cook?.account.id ?? null,
    cookInfo: cook
      ? {realName: cook.realName, address: cook.address, profileImgUrl: cook.profileImgUrl}
      : null,
    cookerApply: null,
    cookerCellphone: cookerCellphone || cook?.cellphone || null,
    description: description || null,
    originalImg: null,
    rejectReason: null,
    feastOrderId: null,
    items: goods.map(line => ({id: newId(), createTime, checkStatus: 0, ...line})),
  }
  reserveOrders(world).push(order)
  return order
}

export function approve(world: World, order: KeptReserveOrder) {
  const {cookInfo, description: remark} = order
  const cookerName = cookInfo?.realName ?? null
  order.feastOrderId = createFeastOrder(world, {...order, cookerName, remark}).id
  order.orderStatus = ReserveStatus.approved
}

export function reject(order: KeptReserveOrder, reason: string) {
  order.orderStatus = ReserveStatus.rejected
  order.rejectReason = reason
}
