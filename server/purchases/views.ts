import {BalanceStatus} from '@/api/balances'
import {
  type PurchaseOrder,
  type PurchaseOrderItem,
  type PurchaseReturn,
  type Settlement,
  SettlementStatus,
} from '@/api/purchaseOrders'
import {hasMeetingPlace} from '@/core/codes'
import {pick} from '../pick'
import {
  costOf,
  type GoodsReturn,
  priceToday,
  type Purchase,
  type PurchaseLine,
  type Settled,
  signAmountOf,
  typeOf,
} from './records'
import {agreedRefundOf, netAmountOf, refundAmountOf, refundCountOf} from './returns'

const showLine = (order: Purchase, line: PurchaseLine): PurchaseOrderItem => ({
  ...pick(line, 'id', 'prodImgUrl', 'productName', 'specification', 'factoryProductUnitName'),
  ...pick(line, 'price', 'sendPrice', 'count', 'sendCount', 'signCount', 'remark'),
  currPrice: priceToday(line),
  refundCount: refundCountOf(order, line),
})

/** Both sides as an order names them. */
const showTraders = ({supplier}: Purchase) => ({
  agentName: supplier.agent.agentName,
  agentAddress: supplier.agent.address,
  agentCellphone: supplier.agent.cellphone,
  ...pick(supplier, 'factoryName', 'factoryLegalPerson', 'factoryCellphone', 'factoryAddress'),
})

const showSettlement = ({balance}: Settled): Settlement => ({
  status: SettlementStatus[balance?.status === BalanceStatus.settled ? 'settled' : 'open'],
  factoryBalance: balance && pick(balance, 'startTime', 'endTime'),
})

const showAmounts = (order: Purchase) => ({
  signAmount: signAmountOf(order),
  refundAmount: agreedRefundOf(order),
  settleAmount: netAmountOf(order),
})

export function showPurchase(order: Purchase): PurchaseOrder {
  const {supplier, feast} = order
  const {agent, distributionWay, address, poi, longitude, latitude} = supplier
  const meets = hasMeetingPlace(distributionWay)
  return {
    ...pick(order, 'id', 'orderNo', 'orderStatus', 'createTime', 'pickUpTime', 'sendTime'),
    orderType: typeOf(order),
    amount: costOf(order.lines, ({sendCount, count}) => sendCount ?? count),
    ...showAmounts(order),
    ...showTraders(order),
    agentSupplier: {supplierName: supplier.factoryName},
    feastOrderNo: feast?.orderNo ?? null,
    feastRealName: feast?.realName ?? null,
    agentRealName: agent.chargePerson,
    addr: agent.address,
    cellphone: agent.cellphone,
    distributionWay,
    distributionPoi: poi,
    distributionAddress: address,
    longitude: meets ? longitude : null,
    latitude: meets ? latitude : null,
    agentOrderLogistic: order.waybill,
    ...showSettlement(order),
    items: order.lines.map(line => showLine(order, line)),
  }
}

export function showReturn(back: GoodsReturn): PurchaseReturn {
  const {purchase: order} = back
  return {
    ...pick(back, 'id', 'refundStatus', 'createTime', 'auditTime'),
    orderNo: order.orderNo,
    orderType: typeOf(order),
    ...showTraders(order),
    ...showAmounts(order),
    refundAmount: refundAmountOf(back),
    ...showSettlement(back),
    agentOrderRefundItems: back.items.map(item => ({
      ...showLine(order, item.line),
      ...pick(item, 'id', 'refundCount'),
    })),
  }
}
