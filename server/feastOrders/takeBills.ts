import type {Id} from '@/api/common'
import type {FeastTakeBill} from '@/api/feastTakeBill'
import {OrderStatus, TakeStatus} from '@/core/codes'
import {supplierOf} from '../goods/records'
import {places} from '../places/records'
import {find, refuse} from '../requests'
import type {KeptSupplier} from '../suppliers/records'
import {newId, type World} from '../world'
import {
  deliveriesOf,
  isDelivery,
  type KeptFeastOrder,
  type Line,
  move,
  type SubOrder,
  type TakeBill,
} from './records'

/** Makes a bill for each supplier of a sub-order's goods. What has been confirmed stays. */
export function split(world: World, subOrder: SubOrder) {
  if (!isDelivery(subOrder)) throw refuse('该子单不能生成提货单')
  const confirmed = subOrder.bills.filter(({takeStatus}) => takeStatus !== TakeStatus.preview)
  const isOnBill = (line: Line) =>
    confirmed.some(({items}) => items.some(item => item.line === line))
  const bySupplier = new Map<KeptSupplier, Line[]>()
  for (const line of subOrder.lines.filter(each => !isOnBill(each) && each.count > 0)) {
    const supplier = supplierOf(world, line.feastProductId)
    bySupplier.set(supplier, [...(bySupplier.get(supplier) ?? []), line])
  }
  if (bySupplier.size === 0) throw refuse('没有需要生成提货单的商品')
  const previews = [...bySupplier].map(
    ([supplier, lines]): TakeBill => ({
      id: newId(),
      supplier,
      takeStatus: TakeStatus.preview,
      arrivalTime: null,
      items: lines.map(line => ({
        id: newId(),
        line,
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
  for (const item of bill.items) item.realCount = item.line.shipmentNum = item.line.count
}

/** Somebody has taken over what he counted, or else all that was sent. */
export function take(bill: TakeBill) {
  if (bill.takeStatus !== TakeStatus.toPickUp) throw refuse('提货单当前状态不能签收')
  bill.takeStatus = TakeStatus.taken
  for (const item of bill.items) {
    item.signCount ??= item.realCount
    item.line.signCount = item.signCount
  }
}

/** Sends all goods of an order that are still to come. */
export function ship(world: World, order: KeptFeastOrder) {
  for (const subOrder of deliveriesOf(order)) {
    if (subOrder.bills.length === 0) split(world, subOrder)
    subOrder.bills.filter(({takeStatus}) => takeStatus !== TakeStatus.taken).forEach(send)
    subOrder.shipmentStatus = 20
  }
  move(order, OrderStatus.shipped)
}

/** The family has got its goods, whoever took them over. */
export function sign(order: KeptFeastOrder) {
  const bills = deliveriesOf(order).flatMap(subOrder => subOrder.bills)
  bills.filter(({takeStatus}) => takeStatus === TakeStatus.toPickUp).forEach(take)
  move(order, OrderStatus.signed)
}

/** A line of a bill whose goods are there to be counted. */
export function countableItem(bills: TakeBill[], id: Id) {
  const bill = bills.find(({items}) => items.some(item => item.id === id))
  if (bill && bill.takeStatus !== TakeStatus.toPickUp) throw refuse('提货单当前状态不能修改')
  return find(bill?.items ?? [], id, '提货单商品')
}

/** By carrier, fetched at a place or brought there. */
const ways = [10, 20, 30]

export function showBill({districtName}: KeptFeastOrder, bill: TakeBill): FeastTakeBill {
  const {id, supplier, takeStatus, arrivalTime, items} = bill
  const place = places.find(({district}) => district === districtName)!
  return {
    id,
    supplierName: supplier.factoryName,
    supplierRealName: supplier.factoryLegalPerson,
    supplierCellphone: supplier.factoryCellphone,
    supplierAddress: supplier.factoryAddress,
    takeStatus,
    repositoryId: supplier.repositoryId,
    distributionWay: ways[Number(supplier.id) % ways.length],
    distributionPoi: place.name,
    distributionAddress: place.district + place.town + place.street,
    distributionLongitude: place.longitude,
    distributionLatitude: place.latitude,
    arrivalTime,
    items: items.map(({line, ...item}) => ({
      ...item,
      prodImgUrl: line.prodImgUrl,
      productName: line.productName,
      specification: line.specification,
      productUnitName: line.unitName,
      count: line.count,
      remark: line.remark,
    })),
  }
}
