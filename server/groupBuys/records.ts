/*
 * Keeps the group-buying goods, carts and orders, and moves orders through their states.
 * createGroupOrder opens an order as unpaid, groupOrderDue tells what is owed and moves it to
 * toFetch once paid, and finishGroupOrder closes it and books the points. Goods and orders are
 * stored with links to their agent or owner, so the show functions build the reduced forms that go
 * out.
 */
import type {Category} from '@/api/feast'
import type {
  GroupBuyProduct,
  GroupBuyProductDetail,
  GroupCartItem,
  GroupOrder,
} from '@/api/groupbuy'
import {GroupOrderStatus, ProductType} from '@/core/codes'
import {timeText} from '@/core/dates'
import {totalOf} from '@/core/money'
import type {Account} from '../accounts/records'
import type {Agent} from '../agents/records'
import {productCart, type ProductLine} from '../carts/productCart'
import type {Due} from '../payments/records'
import {pick} from '../pick'
import {bookPoints} from '../points/records'
import {find} from '../requests'
import type {Store} from '../stores/records'
import {notePayment} from '../wallets/records'
import {newId, share, type World} from '../world'

export const groupCategories: Category[] = [
  {id: 1, name: '粮油副食'},
  {id: 2, name: '新鲜果蔬'},
  {id: 3, name: '肉禽蛋奶'},
  {id: 4, name: '零食酒水'},
  {id: 5, name: '纸品清洁'},
  {id: 6, name: '家居百货'},
]

/** What the neighbours in an agent's district buy together. */
export interface GroupProduct extends GroupBuyProductDetail {
  /**
   * Compared by identity to find the goods of a district, so it must be the very object from the
   * agents' list.
   */
  agent: Agent
  categoryId: number
  /** What is in it, if it is several products for one price. */
  contents: GroupProduct[]
}

export const groupProducts = share((): GroupProduct[] => [])

/**
 * Leaves out the agent, the contents and the long description.
 */
export const showGroupProduct = (product: GroupProduct): GroupBuyProduct =>
  pick(product, 'id', 'name', 'imgUrl', 'specification', 'unitName', 'price', 'originPrice')

export const groupCart = productCart<GroupProduct>()

export function showGroupLine({id, product, count}: ProductLine<GroupProduct>): GroupCartItem {
  const {name, imgUrl, contents, specification, unitName, price} = product
  const comboItems = contents.map(item => ({
    id: item.id,
    imgUrl: item.imgUrl,
    name: item.name,
    unitName: item.unitName,
    originPrice: item.originPrice,
    count: 1,
    description: item.productDescription,
  }))
  // A bundle goes out with a name and items of its own but no picture; a single product has the
  // picture instead.
  const face =
    contents.length > 0
      ? {productType: ProductType.combo, comboName: name, comboItems}
      : {productType: ProductType.ordinary, name, imgUrl}
  return {id, ...face, specification, unitName, price, count}
}

export interface KeptGroupOrder extends GroupOrder {
  owner: Account
}

/** The newest first. */
export const groupOrders = share((): KeptGroupOrder[] => [])

/**
 * What is left after lines and store are taken out goes straight into the order, so a field added
 * here ends up there too.
 */
interface Purchase extends Pick<GroupOrder, 'realName' | 'cellphone' | 'remark'> {
  lines: Pick<ProductLine<GroupProduct>, 'product' | 'count'>[]
  /** Where the goods will be fetched. */
  store: Store
}

/** Opens an order that waits for its payment. */
export function createGroupOrder(
  world: World,
  owner: Account,
  {lines, store, ...receiver}: Purchase,
  time = new Date(),
): KeptGroupOrder {
  // The first order gets 80001. Ids stay unique only as long as orders are never removed from the
  // list; cancelled ones remain in it.
  const id = 80_001 + groupOrders(world).length
  const {cityName, districtName, address, merchantName} = store
  // Names and prices are copied, so a later change to a product leaves the order as it was. The
  // district is cut out of the address because it has a field of its own.
  const order: KeptGroupOrder = {
    ...receiver,
    id,
    owner,
    orderNo: `${timeText(time).replace(/\D/g, '')}${id}`,
    orderStatus: GroupOrderStatus.unpaid,
    amount: totalOf(lines.map(({product, count}) => ({price: product.price, count}))),
    provinceName: '湖南省',
    cityName,
    districtName,
    addr: address.replace(districtName, ''),
    merchantName,
    updateTime: timeText(time),
    orderItems: lines.map(({product, count}) => ({
      id: newId(),
      prodImgUrl: product.imgUrl,
      productName: product.name,
      price: product.price,
      count,
      unitName: product.unitName,
    })),
  }
  // Adding at the front keeps the newest first, without regard to the time passed in.
  groupOrders(world).unshift(order)
  return order
}

export const groupOrdersOf = (world: World, owner: Account) =>
  groupOrders(world).filter(order => order.owner === owner)

/**
 * Sets the status without checking the present one; callers must make sure that the step is
 * allowed.
 */
export function moveGroupOrder(order: KeptGroupOrder, status: number) {
  order.orderStatus = status
  order.updateTime = timeText(new Date())
}

/** Goods that have been fetched earn a point for every yuan. */
export function finishGroupOrder(world: World, order: KeptGroupOrder) {
  moveGroupOrder(order, GroupOrderStatus.done)
  // Parts of a yuan are dropped: 58.8 earns 58 points. A second call would book them again, so
  // this must run once per order.
  bookPoints(world, order.owner, Math.floor(order.amount), '团购订单奖励')
}

/** The sum of a customer's order that waits for it. */
export function groupOrderDue(world: World, payer: Account, orderId: string): Due {
  // Searches the payer's own orders, so somebody else's order is not found.
  const order = find(groupOrdersOf(world, payer), orderId, '订单')
  return {
    amount: order.amount,
    // A function, so that the status is read when it is asked for: an order cancelled in the
    // meantime is no longer open.
    isOpen: () => order.orderStatus === GroupOrderStatus.unpaid,
    onPaid() {
      notePayment(world, payer, order.amount, '团购订单支付')
      moveGroupOrder(order, GroupOrderStatus.toFetch)
    },
  }
}
