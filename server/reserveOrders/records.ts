import type {DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import type {
  FeastReserveOrder,
  FeastReserveOrderItem,
  ListedReserveOrder,
  OrderServers,
} from '@/api/reserveOrders'
import {ReserveStatus} from '@/core/codes'
import {timeText} from '@/core/dates'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Account} from '../accounts/records'
import {type Agent, type AgentWorker, showAgent} from '../agents/records'
import {cookOf} from '../cooks/applications'
import {createFeastOrder, type KeptFeastOrder} from '../feastOrders/records'
import type {PricedGoods} from '../goods/records'
import {pick} from '../pick'
import {pageOf, refuse, type Wire} from '../requests'
import {showStore, type Store} from '../stores/records'
import {newId, share, type World} from '../world'

interface Item extends FeastReserveOrderItem {
  feastProductId: Id
}

/** What follows from the people and the place that an order names. */
type Derived =
  | keyof OrderServers
  | 'userId'
  | 'addr'
  | 'cookerId'
  | 'cookInfo'
  | 'cookerApply'
  | 'handlePerson'
  | 'handlePersonName'
  | 'handlePersonCellphone'
  | 'platinumMerchantId'
  | 'platinumMerchantName'
  | 'platinumMerchantAddr'
  | 'platinumMerchantCellphone'

/** A reserve order as the platform keeps it. */
export interface KeptReserveOrder extends Omit<FeastReserveOrder, Derived> {
  /** Who has opened it: the host, or somebody who helps. */
  opener: Account
  /** The host. */
  owner: Account
  /** Whose centre audits it and answers for it. */
  agent: Agent
  /** The gold store and the platinum one. */
  store?: Store
  platinumStore?: Store
  /** The salesman. */
  worker?: AgentWorker
  cook?: Account
  items: Item[]
}

export const reserveOrders = share((): KeptReserveOrder[] => [])

/** Deleted orders leave their number unused. */
const numbers = share(() => ({last: 80_000}))

type Opening = Pick<KeptReserveOrder, 'opener' | 'agent' | 'orderSource' | 'owner' | 'realName'> &
  Partial<KeptReserveOrder>

export function openReserveOrder(
  world: World,
  opening: Opening,
  goods: PricedGoods[] = [],
  time = new Date(),
): KeptReserveOrder {
  const order: KeptReserveOrder = {
    id: (numbers(world).last += 1),
    cellphone: opening.owner.cellphone,
    arrivalTime: '',
    orderStatus: ReserveStatus.draft,
    orderType: 1,
    createTime: timeText(time),
    userAddr: null,
    tentCount: 0,
    fridgeCount: 0,
    cookerCellphone: null,
    description: null,
    originalImg: null,
    rejectReason: null,
    feastOrderId: null,
    ...opening,
    items: goods.map(line => newItem(line, time)),
  }
  reserveOrders(world).push(order)
  return order
}

export const newItem = (goods: PricedGoods, time = new Date()): Item => ({
  id: newId(),
  createTime: timeText(time),
  checkStatus: 0,
  ...goods,
})

function showListed(world: World, order: KeptReserveOrder): ListedReserveOrder {
  const {agent, owner, store, platinumStore, worker, cook} = order
  return {
    ...pick(order, 'id', 'orderStatus', 'orderSource', 'orderType', 'createTime', 'rejectReason'),
    ...pick(order, 'realName', 'cellphone', 'userAddr', 'arrivalTime', 'tentCount', 'fridgeCount'),
    ...pick(order, 'cookerCellphone', 'description', 'originalImg', 'feastOrderId'),
    ...showAgent(agent),
    ...showStore(store),
    ...cookOf(world, cook),
    userId: owner.id,
    addr: order.userAddr?.id ?? null,
    cookerId: cook?.id ?? null,
    handlePerson: worker?.userId ?? null,
    handlePersonName: worker?.username ?? null,
    handlePersonCellphone: worker?.cellphone ?? null,
    platinumMerchantId: platinumStore?.id ?? null,
    platinumMerchantName: platinumStore?.merchantName ?? null,
    platinumMerchantAddr: platinumStore?.address ?? null,
    platinumMerchantCellphone: platinumStore?.cellphone ?? null,
  }
}

const showItem = (item: Item): FeastReserveOrderItem => ({
  ...pick(item, 'id', 'prodImgUrl', 'productName', 'specification', 'categoryCode'),
  ...pick(item, 'price', 'originPrice', 'count', 'productUnitName', 'salesType'),
  ...pick(item, 'checkStatus', 'remark', 'createTime'),
})

export const showReserveOrder = (world: World, order: KeptReserveOrder): FeastReserveOrder => ({
  ...showListed(world, order),
  items: order.items.map(showItem),
})

/** A page of orders without their goods, the newest first. */
export function pageOfReserveOrders(
  world: World,
  orders: KeptReserveOrder[],
  ask: Wire<PageAsk>,
): PageOf<ListedReserveOrder> {
  const newestFirst = orders.toSorted((a, b) => b.createTime.localeCompare(a.createTime))
  const {pages, list} = pageOf(newestFirst, ask)
  return {pages, list: list.map(order => showListed(world, order))}
}

/** What an order needs before it can be submitted, and still when it is approved. */
export function checkComplete(
  order: KeptReserveOrder,
): asserts order is KeptReserveOrder & {userAddr: DeliveryAddress} {
  const {realName, userAddr, arrivalTime, items} = order
  if (!realName) throw refuse('请先填写主家姓名')
  if (!userAddr) throw refuse('请先选择收货地址')
  if (!arrivalTime) throw refuse('请先选择到货时间')
  if (items.length === 0) throw refuse('请先添加商品')
}

export function approve(world: World, order: KeptReserveOrder, time?: Date): KeptFeastOrder {
  checkComplete(order)
  const {owner, userAddr, items} = order
  const shown = showReserveOrder(world, order)
  const cookerName = (shown.cookInfo ?? shown.cookerApply)?.realName ?? null
  const feastOrder = createFeastOrder(
    world,
    {...shown, owner, userAddr, items, cookerName, remark: order.description},
    time,
  )
  order.feastOrderId = feastOrder.id
  order.orderStatus = ReserveStatus.approved
  // An earlier audit may have left one.
  order.rejectReason = null
  return feastOrder
}

export function reject(order: KeptReserveOrder, reason: string) {
  order.orderStatus = ReserveStatus.rejected
  order.rejectReason = reason
}
