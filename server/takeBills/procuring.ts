import type {AgentReserveOrder} from '@/api/agentReserveOrder'
import type {Id} from '@/api/common'
import {PurchaseStatus} from '@/api/purchaseOrders'
import {TakeStatus} from '@/core/codes'
import {inHundredths} from '@/core/money'
import {checkWorkable, type OrderLine, type TakeBill} from '../feastOrders/records'
import {showBilled} from '../feastOrders/views'
import {type Product, products} from '../goods/records'
import {pick} from '../pick'
import {placePurchase, type PurchaseLine, sendPurchase} from '../purchases/records'
import {find, refuse} from '../requests'
import {newId, share, type World} from '../world'
import {send} from './records'

type BillItem = TakeBill['items'][number]

/** What an agent is about to order from a supplier for a take bill. */
export interface PurchaseDraft {
  id: Id
  bill: TakeBill
  /** `sendCount` is null until another quantity than the bill's is asked for. */
  items: {id: Id; item: BillItem; sendCount: number | null; remark: string | null}[]
}

export const purchaseDrafts = share((): PurchaseDraft[] => [])

/** Sets the day and the time at which a bill's goods are to be taken. */
export function confirm(bill: TakeBill, pickUpTime: string) {
  checkWorkable(bill.order)
  if (bill.takeStatus !== TakeStatus.preview) throw refuse('提货单已确认')
  Object.assign(bill, {takeStatus: TakeStatus.toBuy, arrivalTime: pickUpTime})
}

function checkOpen({order, takeStatus}: TakeBill) {
  checkWorkable(order)
  if (takeStatus !== TakeStatus.toBuy) throw refuse('提货单当前状态不能采购')
}

/** The draft of a bill's purchase order. Who asks again goes on with the one that he has. */
export function draftPurchase(world: World, bill: TakeBill): PurchaseDraft {
  checkOpen(bill)
  if (bill.supplier.repositoryId) throw refuse('仓库商品请调拨')
  const begun = purchaseDrafts(world).find(draft => draft.bill === bill)
  if (begun) return begun
  const items = bill.items.map(item => ({
    id: newId(),
    item,
    sendCount: null,
    remark: item.line.remark,
  }))
  const draft = {id: newId(), bill, items}
  purchaseDrafts(world).push(draft)
  return draft
}

export const showDraft = ({id, bill, items}: PurchaseDraft): AgentReserveOrder => ({
  id,
  ...pick(bill.supplier, 'factoryName', 'factoryLegalPerson', 'factoryCellphone', 'factoryAddress'),
  items: items.map(each => ({
    ...showBilled(each.item.line),
    ...pick(each, 'id', 'sendCount', 'remark'),
    count: each.item.line.count,
  })),
})

/** The sales unit that a line is ordered in. */
function unitOf(world: World, line: OrderLine) {
  const {units, mainUnit} = find(products(world), line.feastProductId, '商品')
  return units.find(({unitName}) => unitName === line.unitName) ?? mainUnit
}

/** Places the order with the supplier. */
export function submit(world: World, {bill, items}: PurchaseDraft, time?: Date) {
  checkOpen(bill)
  const {order, supplier, arrivalTime} = bill
  for (const {item, sendCount} of items) item.procured = sendCount ?? item.line.count
  bill.takeStatus = TakeStatus.toShip
  const feast = {
    orderNo: order.orderNo,
    realName: order.realName,
    // The purchase has a line for each of the draft, in their order.
    onSent(lines: PurchaseLine[]) {
      if (bill.takeStatus !== TakeStatus.toShip) return
      items.forEach(({item}, index) => (item.procured = lines[index].sendCount))
      send(bill)
    },
    counts: () => items.map(({item}) => item.signCount),
  }
  const goods = items.map(({item: {line, procured}, remark}) => ({
    prodImgUrl: line.prodImgUrl,
    productName: line.productName,
    specification: line.specification,
    factoryProductUnitName: line.unitName,
    price: unitOf(world, line).buyingPrice,
    count: procured!,
    remark,
  }))
  bill.purchase = placePurchase(world, {supplier, feast, pickUpTime: arrivalTime, goods}, time)
  return bill.purchase
}

/** Asks the agent's own warehouse for a bill's goods. */
export function transfer(bill: TakeBill, counts: {id: Id; count: number}[]) {
  checkOpen(bill)
  if (!bill.supplier.repositoryId) throw refuse('该供应商不是仓库，请采购')
  const asked = counts.map(({id, count}) => ({item: find(bill.items, id, '提货单商品'), count}))
  for (const {item, count} of asked) item.procured = count
  bill.takeStatus = TakeStatus.toShip
}

/** Nobody sends what has been ordered for a bill any more, and nobody owes for it. */
export function callOff(bill: TakeBill) {
  if (bill.takeStatus !== TakeStatus.toShip) return
  if (bill.purchase) bill.purchase.orderStatus = PurchaseStatus.cancelled
  bill.takeStatus = TakeStatus.toBuy
}

/** What was ordered for a bill leaves the supplier or the warehouse. */
export function sendOrdered(world: World, bill: TakeBill, time?: Date) {
  checkWorkable(bill.order)
  if (bill.purchase) return sendPurchase(bill.purchase, time)
  for (const item of bill.items) {
    item.procured = takeFromStock(world, item.line, item.procured ?? item.line.count)
  }
  send(bill)
}

/** How much of what is asked for leaves the warehouse: all of it, or else all that is there. */
function takeFromStock(world: World, line: OrderLine, asked: number): number {
  const kept = stock(world).get(line.feastProductId) ?? 0
  const needed = asked * unitOf(world, line).convertRate
  stock(world).set(line.feastProductId, inHundredths(Math.max(0, kept - needed)))
  return needed <= kept ? asked : inHundredths((asked * kept) / needed)
}

/** How much of their products the agents have in their warehouses, in the products' smallest units. */
export const stock = share(() => new Map<Id, number>())

/** The same in the product's main unit, whichever that is now. */
export const stockOf = (world: World, {id, mainUnit}: Product) =>
  inHundredths((stock(world).get(id) ?? 0) / mainUnit.convertRate)

/** Goods may be ordered by the bottle and counted by the box. */
export function inMainUnit(world: World, line: OrderLine, count: number): number {
  const {mainUnit} = find(products(world), line.feastProductId, '商品')
  return inHundredths((count * unitOf(world, line).convertRate) / mainUnit.convertRate)
}
