import type {Id} from '@/api/common'
import {reserveOrders as api, type StoreRow} from '@/api/reserveOrders'
import {MerchantRank, OrderSource, ReserveStatus, SalesType} from '@/core/codes'
import {agentRights} from '@/core/rights'
import {type Account, accounts, openAccount} from '../accounts/records'
import {type Agent, type AgentWorker, appoint, centreOf} from '../agents/records'
import {cookOf, proposeCook} from '../cooks/applications'
import {pricedGoods, productsOf, soldAs} from '../goods/records'
import type {Partners} from '../partners'
import {
  find,
  need,
  numberOf,
  pageOf,
  phoneOf,
  quantityOf,
  refuse,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, signedInAs} from '../service'
import {type Store, stores} from '../stores/records'
import {takeOut, type World} from '../world'
import {type HeadAsk, readHead} from './readHead'
import {
  approve,
  checkComplete,
  type KeptReserveOrder,
  newItem,
  openReserveOrder,
  pageOfReserveOrders,
  reject,
  reserveOrders,
  showReserveOrder,
} from './records'
import {type Opener, startOf} from './startOf'

type Right = {[Each in Opener]: (order: KeptReserveOrder, partner: Partners[Each]) => boolean}

const isUnsubmitted = ({orderStatus}: KeptReserveOrder) =>
  orderStatus === ReserveStatus.draft || orderStatus === ReserveStatus.rejected

const maySee: Right = {
  agent: ({agent}, worker) => agent === worker.agent,
  merchant: ({opener, store, platinumStore}, own) =>
    opener === own.account || store === own || platinumStore === own,
  cook: ({opener, cook}, {account}) => opener === account || cook === account,
}

const mayChange: Right = {
  agent: ({orderStatus}) => orderStatus !== ReserveStatus.approved,
  merchant: (order, {account}) =>
    order.orderSource === OrderSource.goldStore && order.opener === account && isUnsubmitted(order),
  cook: (order, {account}) =>
    order.orderSource === OrderSource.cook && order.opener === account && isUnsubmitted(order),
}

const ordersOf = <Each extends Opener>(world: World, role: Each, partner: Partners[Each]) =>
  reserveOrders(world).filter(order => maySee[role](order, partner))

function orderToChange<Each extends Opener>(
  world: World,
  role: Each,
  partner: Partners[Each],
  id: string,
): KeptReserveOrder {
  const order = find(ordersOf(world, role, partner), id, '开单')
  if (!mayChange[role](order, partner)) throw refuse('开单当前状态不能修改')
  return order
}

const storesOf = (world: World, centre: Agent, rank: number) =>
  stores(world).filter(store => store.merchantRank === rank && centreOf(world, store) === centre)

interface Saver<Each extends Opener> {
  role: Each
  partner: Partners[Each]
  account: Account
}

function save<Each extends Opener>(
  world: World,
  {role, partner, account}: Saver<Each>,
  ask: Wire<HeadAsk>,
  readMore?: (order?: KeptReserveOrder) => Partial<KeptReserveOrder>,
) {
  const id = textOf(ask, 'id')
  const order = id ? orderToChange(world, role, partner, id) : undefined
  const head = {...readHead(world, ask, order), ...readMore?.(order)}
  if (order) return {orderId: Object.assign(order, head).id}
  const start = startOf[role](world, partner)
  return {orderId: openReserveOrder(world, {opener: account, ...head, ...start}).id}
}

/** The requests that all three make under a prefix of their own. */
function shared(role: Opener): Handler[] {
  const requests = api[role]
  type Partner = Partners[Opener]

  const itemIn = (world: World, partner: Partner, ask: Wire<{itemId: Id}>) => {
    const id = need(ask, 'itemId')
    const order = ordersOf(world, role, partner).find(({items}) =>
      items.some(item => item.id === id),
    )
    if (!order) throw refuse('商品不存在')
    const {items} = orderToChange(world, role, partner, String(order.id))
    return {items, item: find(items, id, '商品')}
  }
  const openItemIn = (...args: Parameters<typeof itemIn>) => {
    const found = itemIn(...args)
    if (found.item.checkStatus === 1) throw refuse('商品已锁定')
    return found
  }

  return [
    signedInAs(role, requests.getDetail, (ask, partner, world) =>
      showReserveOrder(world, find(ordersOf(world, role, partner), need(ask, 'orderId'), '开单')),
    ),
    signedInAs(role, requests.submitAudit, (ask, partner, world) => {
      const order = orderToChange(world, role, partner, need(ask, 'reserveOrderId'))
      if (!isUnsubmitted(order)) throw refuse('开单已经提交审核')
      checkComplete(order)
      order.orderStatus = ReserveStatus.inAudit
    }),

    signedInAs(role, requests.checkCustUsername, (ask, _, world) => ({
      id: openAccount(world, phoneOf(ask, 'cellphone')).id,
    })),
    signedInAs(role, requests.checkCookByCellphone, (ask, _, world) =>
      cookOf(world, find(accounts(world), need(ask, 'userId'), '用户')),
    ),
    signedInAs(role, requests.addCookApply, (ask, _, world) => proposeCook(world, ask)),
    signedInAs(role, requests.merchantList, (ask, partner, world) => {
      const centre = centreOf(world, partner)
      const [rank, keyword] = [numberOf(ask, 'merchantRank'), textOf(ask, 'keyword').trim()]
      const found = storesOf(world, centre, rank).filter(({merchantName, cellphone}) =>
        (merchantName + cellphone).includes(keyword),
      )
      const {pages, list} = pageOf(found, ask)
      return {pages, list: list.map(showStoreRow)}
    }),

    signedInAs(role, requests.addProduct, (ask, partner, world) => {
      addTo(orderToChange(world, role, partner, need(ask, 'orderId')), world, ask)
    }),
    signedInAs(role, requests.modifyProduct, (ask, partner, world) => {
      openItemIn(world, partner, ask).item.count = quantityOf(ask, 'count')
    }),
    signedInAs(role, requests.modifyProductStatus, (ask, partner, world) => {
      itemIn(world, partner, ask).item.checkStatus = numberOf(ask, 'checkStatus') === 1 ? 1 : 0
    }),
    signedInAs(role, requests.modifyProductRemark, (ask, partner, world) => {
      itemIn(world, partner, ask).item.remark = textOf(ask, 'remark')
    }),
    signedInAs(role, requests.delProduct, (ask, partner, world) => {
      const {items, item} = openItemIn(world, partner, ask)
      takeOut(items, [item])
    }),
  ]
}

const showStoreRow = ({id, merchantName, cellphone, address, merchantRank}: Store): StoreRow => ({
  id,
  merchantName,
  cellphone,
  address,
  merchantRank: String(merchantRank),
})

type AddAsk = Wire<Parameters<typeof api.agent.addProduct>[0]>

function addTo(order: KeptReserveOrder, world: World, ask: AddAsk, salesType?: number) {
  const sold = soldAs(productsOf(world, order.agent), ask)
  order.items.push(newItem(pricedGoods(sold, quantityOf(ask, 'count'), salesType)))
}

/** Stores and cooks list, save and delete alike. */
const withoutAudit = (role: 'merchant' | 'cook'): Handler[] => [
  ...shared(role),
  signedInAs(role, api[role].getMyPage, (ask, partner, world) =>
    pageOfReserveOrders(world, ordersOf(world, role, partner), ask),
  ),
  signedInAs(role, api[role].save, (ask, partner, world, account) =>
    save(world, {role, partner, account}, ask),
  ),
  signedInAs(role, api[role].delOrder, (ask, partner, world) =>
    takeOut(reserveOrders(world), [
      orderToChange(world, role, partner, need(ask, 'reserveOrderId')),
    ]),
  ),
]

/** Whom an agent names for an order: somebody of his own centre, or who stands there already. */
function readStaff(
  world: World,
  worker: AgentWorker,
  ask: Wire<Parameters<typeof api.agent.save>[0]>,
  order?: KeptReserveOrder,
) {
  const storeIn = (id: string, rank: number, known?: Store) => {
    if (!id || id === String(known?.id)) return id ? known : undefined
    return find(storesOf(world, worker.agent, rank), id, '店铺')
  }
  const salesman = textOf(ask, 'handlePerson')
  return {
    worker: salesman ? appoint(world, worker, salesman) : undefined,
    store: storeIn(textOf(ask, 'merchantId'), MerchantRank.gold, order?.store),
    platinumStore: storeIn(
      textOf(ask, 'platinumMerchantId'),
      MerchantRank.platinum,
      order?.platinumStore,
    ),
  }
}

const {agent} = api

export const openingHandlers: Handler[] = [
  ...withoutAudit('merchant'),
  ...withoutAudit('cook'),
  ...shared('agent'),
  signedInAs('agent', agent.getMyPage, (ask, worker, world) => {
    const [status, host] = [textOf(ask, 'orderStatus'), textOf(ask, 'realName').trim()]
    const found = ordersOf(world, 'agent', worker).filter(
      ({orderStatus, realName}) =>
        (!status || String(orderStatus) === status) && realName.includes(host),
    )
    return pageOfReserveOrders(world, found, ask)
  }),
  signedInAs('agent', agent.save, (ask, partner, world, account) =>
    save(world, {role: 'agent', partner, account}, ask, order => ({
      orderType: numberOf(ask, 'orderType'),
      ...readStaff(world, partner, ask, order),
    })),
  ),
  // Unlike the others an agent deletes what has been approved, too. The feast order stays.
  signedInAs('agent', agent.delOrder, (ask, worker, world) =>
    takeOut(reserveOrders(world), [
      find(ordersOf(world, 'agent', worker), need(ask, 'reserveOrderId'), '开单'),
    ]),
  ),
  signedInAs('agent', agent.addBonusItemForReserve, (ask, worker, world) => {
    addTo(orderToChange(world, 'agent', worker, need(ask, 'orderId')), world, ask, SalesType.gift)
  }),
  signedInAs('agent', agent.audit, (ask, worker, world) => {
    if (!agentRights(worker).canManageOrders) throw refuse('没有审核权限')
    const orders = ordersOf(world, 'agent', worker)
    const order = find(orders, need(ask, 'reserveOrderId'), '开单')
    if (order.orderStatus !== ReserveStatus.inAudit) throw refuse('开单不在审核中')
    if (numberOf(ask, 'status') === ReserveStatus.approved) approve(world, order)
    else reject(order, textOf(ask, 'rejectReason'))
  }),
]
