/*
 * Makes a reserve order out of gathered goods, whether they come from a purchase list or a
 * template. It checks the goods and photos, has the head of the order read from the ask, settles
 * address and prices, and opens the order in audit. Refusals come before the order is opened. The
 * lines are only read, so a caller that wants them off a list must remove them afterwards.
 */
import type {DeliveryAddress} from '@/api/addr'
import type {SettleAsk} from '@/api/purchaseLists'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {merchantPriceOf} from '@/core/money'
import type {Account} from '../accounts/records'
import type {GatheredGoods} from '../carts/records'
import {pricedGoods} from '../goods/records'
import type {Partners} from '../partners'
import {refuse, textOf, type Wire} from '../requests'
import {type HeadAsk, readHead} from '../reserveOrders/readHead'
import {openReserveOrder} from '../reserveOrders/records'
import {startOf} from '../reserveOrders/startOf'
import type {Store} from '../stores/records'
import {newId, type World} from '../world'
import type {Gatherer} from './records'

/**
 * The type parameter ties the partner to the role, so that a cook cannot be passed as a store.
 */
interface Orderer<Each extends Gatherer> {
  role: Each
  partner: Partners[Each]
  account: Account
}

/** Makes a reserve order of gathered goods, which goes to its audit at once. */
export function orderGathered<Each extends Gatherer>(
  world: World,
  {role, partner, account}: Orderer<Each>,
  ask: Wire<SettleAsk>,
  lines: GatheredGoods[],
  /** Where the goods go if not to the host. */
  ownAddress?: DeliveryAddress,
) {
  // Reached when a template has nothing left that is still offered.
  if (lines.length === 0) throw refuse('没有可以下单的商品，请先添加商品')
  const photos: unknown = ask.originalImg ?? []
  if (!Array.isArray(photos)) throw refuse('参数不正确：originalImg')
  // The head's reader knows some fields by other names, so they are renamed here: the remark
  // becomes the description, and the photos become JSON text.
  const head = readHead(world, {
    ...ask,
    // A store that orders for itself names no host.
    userId: textOf(ask, 'userId') || account.id,
    addr: ownAddress ? '' : textOf(ask, 'custUserAddrId'),
    cookerCellphone: textOf(ask, 'cookCellphone'),
    description: textOf(ask, 'remark'),
    originalImg: JSON.stringify(photos.map(String)),
  } as Wire<HeadAsk>)
  // A store's own address wins over one found for the host.
  const userAddr = ownAddress ?? head.userAddr
  if (!userAddr) throw refuse('请先选择收货地址')
  if (!head.arrivalTime) throw refuse('请先选择到货时间')
  const start = startOf[role](world, partner)
  // What a store orders for itself costs what its list says.
  const priceOf = ({unit, product}: GatheredGoods) =>
    start.orderSource === OrderSource.merchant
      ? merchantPriceOf(unit.price, product.merchantGpmRate)
      : unit.price
  // Later fields replace earlier ones: the chosen address that of the head, the audit status
  // whatever the start brings, and the price worked out above the one from the priced goods.
  openReserveOrder(
    world,
    {
      opener: account,
      ...head,
      userAddr,
      realName: userAddr.realName,
      ...start,
      orderStatus: ReserveStatus.inAudit,
    },
    lines.map(line => ({
      ...pricedGoods(line, line.count),
      price: priceOf(line),
      remark: line.remark,
    })),
  )
}

/** A store has its own goods brought to its door. */
export const deliveryTo = (store: Store): DeliveryAddress => ({
  id: newId(),
  realName: store.merchantName,
  gender: 0,
  cellphone: store.cellphone,
  addr: store.address,
  poi: store.merchantName,
  detail: '',
  tagId: null,
  tagName: '',
  defaultAddr: 'N',
  latitude: store.latitude,
  longitude: store.longitude,
  cityName: store.cityName,
  districtName: store.districtName,
  locationName: store.districtName,
})
