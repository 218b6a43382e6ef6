import type {Id} from '@/api/common'
import type {FeastTakeBill} from '@/api/takeBills'
import {hasMeetingPlace, TakeStatus} from '@/core/codes'
import {
  checkWorkable,
  type CountedItem,
  followGoods,
  isDelivery,
  type KeptFeastOrder,
  type OrderLine,
  type SubOrder,
  type TakeBill,
} from '../feastOrders/records'
import {showBilled} from '../feastOrders/views'
import {supplierOf} from '../goods/records'
import {pick} from '../pick'
import {checkArrived} from '../purchases/records'
import {find, refuse} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {newId, type World} from '../world'

/** Makes a bill for each supplier of a sub-order's goods. What has been confirmed stays. */
export function split(world: World, order: KeptFeastOrder, subOrder: SubOrder) {
  checkWorkable(order)
  if (!isDelivery(subOrder) || subOrder.shipment) throw refuse('该子单不能生成提货单')
  const confirmed = subOrder.bills.filter(({takeStatus}) => takeStatus !== TakeStatus.preview)
  const isOnBill = (line: OrderLine) =>
    confirmed.some(({items}) => items.some(item => item.line === line))
  const bySupplier = new Map<KeptSupplier, OrderLine[]>()
  for (const line of subOrder.lines.filter(each => !isOnBill(each) && each.count > 0)) {
    const supplier = supplierOf(world, line.feastProductId)
    bySupplier.set(supplier, [...(bySupplier.get(supplier) ?? []), line])
  }
  if (bySupplier.size === 0) throw refuse('没有需要生成提货单的商品')
  const previews = [...bySupplier].map(
    ([supplier, lines]): TakeBill => ({
      id: newId(),
      order,
      supplier,
      takeStatus: TakeStatus.preview,
      arrivalTime: null,
      items: lines.map(line => ({
        id: newId(),
        line,
        procured: null,
        realCount: null,
        signCount: null,
        checkFlag: 0,
      })),
    }),
  )
  subOrder.bills = [...confirmed, ...previews]
}

/** A bill's goods have left their supplier. */
export function send(bill: TakeBill) {
  bill.takeStatus = TakeStatus.toPickUp
  for (const item of bill.items) {
    item.realCount = item.line.shipmentNum = item.procured ?? item.line.count
  }
  followGoods(bill.order)
}

/**
 * Somebody has taken over what he counted, or else all that was sent. Who counts first, here or on
 * the purchase, counts for both: the agent owes for what the family gets.
 */
export function take(bill: TakeBill) {
  if (bill.takeStatus !== TakeStatus.toPickUp) throw refuse('提货单当前状态不能签收')
  bill.takeStatus = TakeStatus.taken
  bill.items.forEach((item, index) => {
    // The purchase has a line for each of the bill, in their order.
    const bought = bill.purchase?.lines[index]
    item.signCount ??= bought?.signCount ?? item.realCount
    item.line.signCount = item.signCount
    if (bought) bought.signCount ??= item.signCount
  })
}

/** A line of a bill whose goods are there to be counted. */
export function countableItem({takeStatus, items}: TakeBill, id: Id) {
  if (takeStatus !== TakeStatus.toPickUp) throw refuse('提货单当前状态不能修改')
  return find(items, id, '提货单商品')
}

/** Notes how much of something has arrived. */
export function count(item: CountedItem, signed: number) {
  if (item.checkFlag === 1) throw refuse('商品已锁定，请先解锁')
  const {productName, unitName, shipmentNum} = item.line
  checkArrived({productName, unitName, sent: shipmentNum!, signed})
  item.signCount = signed
}

/** The same, and nobody changes it before it is unlocked. */
export function lock(item: CountedItem, signed: number) {
  if (signed !== item.signCount) count(item, signed)
  item.checkFlag = 1
}

/** Where the goods change hands: as agreed with the supplier, or else at the service centre. */
const handoverPlaceOf = (supplier: KeptSupplier) =>
  hasMeetingPlace(supplier.distributionWay)
    ? supplier
    : {...supplier.agent, poi: supplier.agent.agentName}

export function showTakeBill(bill: TakeBill): FeastTakeBill {
  const {id, takeStatus, arrivalTime, items} = bill
  const {supplier} = bill.purchase ?? bill
  const place = handoverPlaceOf(supplier)
  return {
    id,
    supplierName: supplier.factoryName,
    supplierRealName: supplier.factoryLegalPerson,
    supplierCellphone: supplier.factoryCellphone,
    supplierAddress: supplier.factoryAddress,
    takeStatus,
    repositoryId: supplier.repositoryId,
    distributionWay: supplier.distributionWay,
    distributionPoi: place.poi,
    distributionAddress: place.address,
    distributionLongitude: place.longitude,
    distributionLatitude: place.latitude,
    arrivalTime,
    items: items.map(item => ({
      ...showBilled(item.line),
      ...pick(item, 'id', 'realCount', 'signCount', 'checkFlag'),
      count: item.line.count,
    })),
  }
}
