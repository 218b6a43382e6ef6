import {BalanceStatus} from '@/api/balances'
import {
  type PurchaseOrder,
  type PurchaseOrderItem,
  type PurchaseReturn,
  type Settlement,
  SettlementStatus,
} from '@/api/purchaseOrders'
import {hasMeetingPlace} from '@/core/codes'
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

const showLine = (order: Purchase, line: PurchaseLine): PurchaseOrderItem => {
  const {product: _product, checkFlag: _flag, ...shown} = line
  return {...shown, currPrice: priceToday(line), refundCount: refundCountOf(order, line)}
}

/** Both sides as an order names them. */
const showTraders = ({supplier}: Purchase) => ({
  agentName: supplier.agent.agentName,
  agentAddress: supplier.agent.address,
  agentCellphone: supplier.agent.cellphone,
  factoryName: supplier.factoryName,
  factoryLegalPerson: supplier.factoryLegalPerson,
  factoryCellphone: supplier.factoryCellphone,
  factoryAddress: supplier.factoryAddress,
})

const showSettlement = ({balance}: Settled): Settlement => ({
  status: SettlementStatus[balance?.status === BalanceStatus.settled ? 'settled' : 'open'],
  factoryBalance: balance && {startTime: balance.startTime, endTime: balance.endTime},
})

const showAmounts = (order: Purchase) => ({
  signAmount: signAmountOf(order),
  refundAmount: agreedRefundOf(order),
  settleAmount: netAmountOf(order),
})

export function showPurchase(order: Purchase): PurchaseOrder {
  const {id, orderNo, orderStatus, createTime, pickUpTime, sendTime, supplier, feast} = order
  const {agent, distributionWay, address, poi, longitude, latitude} = supplier
  const meets = hasMeetingPlace(distributionWay)
  return {
    id,
    orderNo,
    orderType: typeOf(order),
    orderStatus,
    amount: costOf(order.lines, ({sendCount, count}) => sendCount ?? count),
    ...showAmounts(order),
    createTime,
    pickUpTime,
    sendTime,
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
  const {id, purchase: order, refundStatus, createTime, auditTime} = back
  return {
    id,
    orderNo: order.orderNo,
    orderType: typeOf(order),
    refundStatus,
    createTime,
    auditTime,
    ...showTraders(order),
    ...showAmounts(order),
    refundAmount: refundAmountOf(back),
    ...showSettlement(back),
    agentOrderRefundItems: back.items.map(({line, ...item}) => ({
      ...showLine(order, line),
      ...item,
    })),
  }
}
