import type {Id} from '@/api/common'
import {PurchaseStatus, type ShippedItem, type ShippedSum} from '@/api/purchaseOrders'
import {inHundredths} from '@/core/money'
import type {FactoryWorker} from '../factories/records'
import type {World} from '../world'
import {costOf, type Purchase, type PurchaseLine, purchasesOf} from './records'

interface Shipped {
  order: Purchase
  line: PurchaseLine
}

const sent: number[] = [PurchaseStatus.shipped, PurchaseStatus.received]

/** The lines that have left a supplier, each with its order. */
export const shippedLines = (world: World, worker: FactoryWorker): Shipped[] =>
  purchasesOf(world, worker)
    .filter(({orderStatus}) => sent.includes(orderStatus))
    .flatMap(order => order.lines.map(line => ({order, line})))

/** What a supplier hasn't got in his list goes by its name. */
export const productIdOf = ({product, productName}: PurchaseLine): Id => product?.id ?? productName

const sentAmountOf = ({line}: Shipped) => costOf([line], ({sendCount}) => sendCount!)

/** What each agent has been sent of each product, unit by unit. */
export function sumShipped(world: World, worker: FactoryWorker): ShippedSum[] {
  const groups = new Map<string, Shipped[]>()
  for (const each of shippedLines(world, worker)) {
    const {order, line} = each
    const key = [order.supplier.agent.id, line.productName, line.factoryProductUnitName].join()
    groups.set(key, [...(groups.get(key) ?? []), each])
  }
  return [...groups.values()].map(group => {
    const [{order, line}] = group
    const sum = (valueOf: (each: Shipped) => number) =>
      inHundredths(group.reduce((total, each) => total + valueOf(each), 0))
    return {
      factoryProductId: productIdOf(line),
      productName: line.productName,
      agentName: order.supplier.agent.agentName,
      count: sum(each => each.line.sendCount!),
      factoryProductUnitName: line.factoryProductUnitName,
      amount: sum(sentAmountOf),
      orderCount: new Set(group.map(each => each.order)).size,
    }
  })
}

export const showShipped = (each: Shipped): ShippedItem => {
  const {order, line} = each
  return {
    id: line.id,
    orderNo: order.orderNo,
    productName: line.productName,
    count: line.sendCount!,
    factoryProductUnitName: line.factoryProductUnitName,
    amount: sentAmountOf(each),
    realName: order.feast?.realName ?? null,
    pickUpTime: order.pickUpTime,
    checkFlag: line.checkFlag,
  }
}
