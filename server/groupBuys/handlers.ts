/*
 * Answers the calls of the group-buying pages, from browsing and the cart to placing and
 * cancelling orders. The place in a request decides which agent is selling, and productsAt and
 * cartAt narrow goods and cart lines to that agent. An order starts from picked cart lines, is
 * opened as unpaid through createGroupOrder, and then its lines leave the cart. Payment and
 * pick-up change its status elsewhere, through groupOrderDue and finishGroupOrder in records.
 */
import type {Id, PlaceAsk} from '@/api/common'
import {groupbuy as api, type GroupOrder} from '@/api/groupbuy'
import {GroupOrderStatus} from '@/core/codes'
import {cartTotal} from '@/core/money'
import type {Account} from '../accounts/records'
import {agentAt} from '../agents/records'
import {pick} from '../pick'
import {
  find,
  idsOf,
  need,
  numberOf,
  pageOf,
  placeOf,
  pointOf,
  refuse,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {stores, storesNear} from '../stores/records'
import type {World} from '../world'
import {
  createGroupOrder,
  groupCart,
  groupCategories,
  type GroupProduct,
  groupOrdersOf,
  groupProducts,
  type KeptGroupOrder,
  moveGroupOrder,
  showGroupLine,
  showGroupProduct,
} from './records'

const batchDescription = [
  '1. 每天 20:00 截单，次日 16:00 前送到您选择的提货点。',
  '2. 提货时请报收货人姓名和电话，并当面清点商品。',
  '3. 生鲜商品请在送达当天提走，其他商品提货点保留三天。',
  '4. 商品有破损或缺少，请在提货当天联系提货点，由门店登记后退款。',
].join('\n')

/**
 * Where no agent works, no product matches and the list is empty; nothing is refused.
 */
const productsAt = (world: World, ask: Wire<PlaceAsk>) => {
  const seller = agentAt(world, placeOf(ask))
  return groupProducts(world).filter(({agent}) => agent === seller)
}

/**
 * Lines from other districts stay in the cart but are neither shown nor added up here.
 */
const cartAt = (world: World, owner: Account, ask: Wire<PlaceAsk>) => {
  const seller = agentAt(world, placeOf(ask))
  return groupCart.linesOf(world, owner).filter(({product}) => product.agent === seller)
}

/**
 * Goes by the ids alone and not by place, which is why createOrder compares the agents itself.
 */
const pickedLines = (world: World, owner: Account, ask: Wire<{groupbuyCartIdList: Id[]}>) =>
  groupCart.pick(world, owner, idsOf(ask, 'groupbuyCartIdList'))

const sumOf = (lines: {product: GroupProduct; count: number}[], price: 'price' | 'originPrice') =>
  cartTotal(lines.map(({product, count}) => ({price: product[price], count})))

/**
 * Names each field to send, because a kept order also holds its owner's account, which must not go
 * out with it.
 */
const show = (order: KeptGroupOrder): GroupOrder => ({
  ...pick(order, 'id', 'orderNo', 'orderStatus', 'amount', 'merchantName', 'orderItems'),
  ...pick(order, 'realName', 'cellphone', 'provinceName', 'cityName', 'districtName', 'addr'),
  ...pick(order, 'remark', 'updateTime'),
})

export const groupBuyHandlers: Handler[] = [
  open(api.batch, (ask, {world}) => {
    const agent = agentAt(world, placeOf(ask))
    // The other browsing calls answer with empty lists for such a place; this one tells the
    // customer why.
    if (!agent) throw refuse('该地区暂未开通团购')
    return {serviceTel: agent.serviceTel, batchDescription}
  }),
  open(api.getNearestMerchant, (ask, {world}) =>
    storesNear(world, pointOf(ask), placeOf(ask)).map(store =>
      pick(store, 'id', 'merchantName', 'merchantImgUrl', 'cellphone', 'address', 'distance'),
    ),
  ),
  open(api.categoryList, (ask, {world}) =>
    productsAt(world, ask).length > 0 ? groupCategories : [],
  ),
  open(api.productList, (ask, {world}) => {
    // An empty category becomes 0, and that, like anything that is not a number, switches the
    // category filter off. An empty name is contained in every name.
    const [category, name] = [Number(textOf(ask, 'categoryId')), textOf(ask, 'productName').trim()]
    const products = productsAt(world, ask)
    const found = products.filter(
      product => (!category || product.categoryId === category) && product.name.includes(name),
    )
    const {pages, list} = pageOf(found, ask)
    // Taken from the unfiltered goods, so the service number is still there when a search finds
    // nothing.
    const batch = products[0] ? {serviceTel: products[0].agent.serviceTel} : null
    return {pageList: {pages, list: list.map(showGroupProduct)}, batch}
  }),
  open(api.productDetail, (ask, {world}) => {
    // An id from another district counts as not found.
    const product = find(productsAt(world, ask), need(ask, 'groupbuyProductId'), '商品')
    return {product: {...showGroupProduct(product), ...pick(product, 'productDescription')}}
  }),

  signedIn(api.addCart, (ask, account, world) => {
    // Looks through the goods of all districts; which lines show up later depends on the place
    // given to cartAt.
    const product = find(groupProducts(world), need(ask, 'groupbuyProductId'), '商品')
    groupCart.add(world, account, product, ask)
  }),
  signedIn(api.getCartList, (ask, account, world) => ({
    cartList: cartAt(world, account, ask).map(showGroupLine),
  })),
  signedIn(api.sumCart, (ask, account, world) => {
    const lines = cartAt(world, account, ask)
    // The count is that of lines, not pieces: two lines of three pieces each give 2.
    return {
      count: lines.length,
      totalAmount: sumOf(lines, 'price'),
      totalOriginAmount: sumOf(lines, 'originPrice'),
    }
  }),
  signedIn(api.modifyCart, (ask, account, world) => groupCart.setCount(world, account, ask)),
  signedIn(api.delCart, (ask, account, world) =>
    groupCart.drop(world, pickedLines(world, account, ask)),
  ),
  signedIn(api.settlement, (ask, account, world) => {
    const lines = pickedLines(world, account, ask)
    return {cartList: lines.map(showGroupLine), summary: {totalAmount: sumOf(lines, 'price')}}
  }),

  signedIn(api.createOrder, (ask, account, world) => {
    const lines = pickedLines(world, account, ask)
    // Read as optional text so that a missing store gets a message of its own.
    const merchantId = textOf(ask, 'merchantId')
    if (!merchantId) throw refuse('请先选择提货点')
    const store = find(stores(world), merchantId, '提货点')
    const seller = agentAt(world, store)
    // The store's district decides the seller, and all lines must be that agent's. This keeps
    // goods of two agents out of one order.
    if (lines.some(({product}) => product.agent !== seller)) throw refuse('提货点不在团购地区内')
    const {id: orderId} = createGroupOrder(world, account, {
      lines,
      store,
      realName: need(ask, 'realName'),
      cellphone: need(ask, 'cellphone'),
      remark: textOf(ask, 'remark'),
    })
    // Comes last, so that a refusal above, such as for a missing name or phone, leaves the cart as
    // it was.
    groupCart.drop(world, lines)
    return {orderId}
  }),
  signedIn(api.orderList, (ask, account, world) => {
    const status = numberOf(ask, 'orderStatus')
    const own = groupOrdersOf(world, account)
    // Status 0 asks for all orders. Filtering comes before paging, so the page count fits the
    // chosen status.
    const {pages, list} = pageOf(
      own.filter(({orderStatus}) => status === 0 || orderStatus === status),
      ask,
    )
    return {pages, list: list.map(show)}
  }),
  signedIn(api.orderDetail, (ask, account, world) =>
    show(find(groupOrdersOf(world, account), need(ask, 'orderId'), '订单')),
  ),
  signedIn(api.cancelOrder, (ask, account, world) => {
    const order = find(groupOrdersOf(world, account), need(ask, 'orderId'), '订单')
    // Payment moves an order on to toFetch, so an order that can be cancelled has no payment noted
    // that would have to be undone.
    if (order.orderStatus !== GroupOrderStatus.unpaid) throw refuse('订单当前状态不能取消')
    moveGroupOrder(order, GroupOrderStatus.cancelled)
  }),
]
