import type {ListedReserveOrder} from '@/api/reserveOrders'
import type {Fact} from '@/components/Facts'
import {orderSourceMap} from '@/core/codes'
import {streetAddress} from '@/parts/places/addressText'

/** What stores and chefs read of an order before they open it. */
export function servedFacts(order: ListedReserveOrder, noAddress?: string): Fact[] {
  return [
    ['主家姓名：', order.realName],
    ['地址：', order.userAddr ? streetAddress(order.userAddr) : noAddress],
    ['送货时间：', order.arrivalTime],
    ['下单时间：', order.createTime],
    ['服务中心：', order.agentName],
    ['订单来源：', orderSourceMap[order.orderSource]],
  ]
}
