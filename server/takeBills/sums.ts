import type {TakeBillItemStat, TakeBillProductStat} from '@/api/takeBills'
import {TakeStatus, workable} from '@/core/codes'
import {inHundredths, lineTotal} from '@/core/money'
import {amountOfLines, type KeptFeastOrder, type TakeBill} from '../feastOrders/records'
import {staffOf} from '../feastOrders/views'
import {categories, products} from '../goods/records'
import {find} from '../requests'
import type {World} from '../world'
import {inMainUnit, stockOf} from './procuring'

interface Billed {
  bill: TakeBill
  item: TakeBill['items'][number]
}

/** All lines of the confirmed take bills of orders; those that were called off need nothing. */
export const billedOf = (orders: KeptFeastOrder[]): Billed[] =>
  orders
    .filter(({orderStatus}) => workable.has(orderStatus))
    .flatMap(({subOrders}) => subOrders.flatMap(({bills}) => bills))
    .filter(({takeStatus}) => takeStatus !== TakeStatus.preview)
    .flatMap(bill => bill.items.map(item => ({bill, item})))

/** What the take bills of orders call for, product by product. */
export function sumByProduct(world: World, orders: KeptFeastOrder[]): TakeBillProductStat[] {
  const all = billedOf(orders)
  const ids = new Set(all.map(({item}) => item.line.feastProductId))
  return [...ids].map(feastProductId => {
    const billed = all.filter(({item}) => item.line.feastProductId === feastProductId)
    const product = find(products(world), feastProductId, '商品')
    const {name, supplier, categoryId, mainUnit} = product
    const lines = billed.map(({item}) => item.line)
    const stock = stockOf(world, product)
    return {
      feastProductId,
      productName: name,
      supplierName: supplier.factoryName,
      categoryName: categories.find(({id}) => id === categoryId)?.name ?? '',
      count: inHundredths(
        lines.reduce((sum, line) => sum + inMainUnit(world, line, line.count), 0),
      ),
      productUnitName: mainUnit.unitName,
      orderLogItemAmount: amountOfLines(lines),
      orderLogCount: new Set(billed.map(({bill}) => bill.order)).size,
      agentRepositoryProductCount: stock,
      agentRepositoryProductAmount: lineTotal(stock, mainUnit.buyingPrice),
    }
  })
}

export function showSummed(world: World, {bill, item}: Billed): TakeBillItemStat {
  const {order, supplier, takeStatus} = bill
  const {line} = item
  const {handlePersonName, distributorRealName} = staffOf(world, order)
  return {
    id: item.id,
    productName: line.productName,
    supplierName: supplier.factoryName,
    orderNo: order.orderNo,
    realName: order.realName,
    feastOrderHandlePersonName: handlePersonName,
    feastOrderDistributorName: distributorRealName,
    feastOrderQualityInspector: null,
    count: line.count,
    productUnitName: line.unitName,
    agentRepositoryProductPrice: line.price,
    orderLogItemAmount: amountOfLines([line]),
    takeStatus,
    checkFlag: item.checkFlag,
  }
}
