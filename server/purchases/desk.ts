import {PurchaseStatus, purchaseStatusMap, ReturnStatus} from '@/api/purchaseOrders'
import {agents} from '../agents/records'
import type {DeskItem, DeskSection} from '../desk'
import {factories} from '../factories/records'
import type {World} from '../world'
import {drawUp, openEntries} from './balances'
import {type Purchase, purchases, receivePurchase} from './records'
import {isDue} from './returns'

const {unpaid, toShip, shipped, cancelled} = PurchaseStatus

/** What happens to a purchase outside the app. */
function stepsOf(order: Purchase): DeskItem['actions'] {
  const {orderStatus, feast} = order
  const set = (status: number) => () => void (order.orderStatus = status)
  if (orderStatus === unpaid) return {付款: set(toShip), 取消: set(cancelled)}
  if (orderStatus === shipped && !feast) return {收货: () => receivePurchase(order)}
  return {}
}

export const purchaseDesk: DeskSection = {
  title: '采购订单',
  items: world =>
    purchases(world).flatMap(order => {
      const actions = stepsOf(order)
      if (Object.keys(actions).length === 0) return []
      const {orderNo, supplier, orderStatus} = order
      const sides = `${supplier.agent.agentName} → ${supplier.factoryName}`
      return {text: `${orderNo} ${sides} ${purchaseStatusMap[orderStatus]}`, actions}
    }),
}

/** Pays back what the supplier has agreed to take back. */
export const returnDesk: DeskSection = {
  title: '采购退货',
  items: world =>
    purchases(world)
      .flatMap(({returns}) => returns)
      .filter(isDue)
      .map(back => ({
        text: `${back.refundNo} ${back.purchase.supplier.factoryName}`,
        actions: {
          退款成功: () => void (back.refundStatus = ReturnStatus.refunded),
          退款失败: () => void (back.refundStatus = ReturnStatus.failed),
        },
      })),
}

const unsettledPairs = (world: World) =>
  factories(world).flatMap(factory =>
    agents(world).flatMap(agent => {
      const {length} = openEntries(world, agent, factory)
      return length > 0 ? {agent, factory, length} : []
    }),
  )

/** Draws up the bill of a period before it is over. */
export const balanceDesk: DeskSection = {
  title: '供应商结算',
  items: world =>
    unsettledPairs(world).map(({agent, factory, length}) => ({
      text: `${agent.agentName} – ${factory.factoryName}：${length} 笔未出账`,
      actions: {出账: () => void drawUp(world, agent, factory)},
    })),
}
