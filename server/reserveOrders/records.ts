import type {DeliveryAddress} from '@/api/addr'
import type {FeastReserveOrder} from '@/api/reserveOrders'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import {agentOf} from '../agents/records'
import type {Cook} from '../cooks/records'
import type {ApprovedReserve, OrderedGoods} from '../feastOrders/records'
import type {Store} from '../stores/records'
import {newId, share, type World} from '../world'

export interface KeptReserveOrder
  extends FeastReserveOrder,
    Pick<ApprovedReserve, 'owner' | 'orderSource' | 'cookerId'> {
  userAddr: DeliveryAddress
  description: string | null
  rejectReason: string | null
  items: (OrderedGoods & {id: string})[]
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
  const order: KeptReserveOrder = {
    id: 80_001 + reserveOrders(world).length,
    owner,
    orderSource: OrderSource.customer,
    orderStatus: ReserveStatus.inAudit,
    createTime: timeText(time),
    arrivalTime,
    realName: userAddr.realName,
    cellphone: userAddr.cellphone,
    userAddr,
    ...agentOf(world, userAddr),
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
  reserveOrders(world).push(order)
  return order
}
