import {OrderStatus, orderStatusMap} from '@/core/codes'
import type {DeskSection} from '../desk'
import {feastOrders, type KeptFeastOrder, ship, sign} from './records'

const steps: Partial<Record<number, Record<string, (order: KeptFeastOrder) => void>>> = {
  [OrderStatus.toPickUp]: {发货: ship},
  [OrderStatus.toShip]: {发货: ship},
  [OrderStatus.shipped]: {签收: sign},
}

/** Moves the goods of an order on their way. */
export const feastOrderDesk: DeskSection = {
  title: '宴席订单',
  items: world =>
    feastOrders(world).flatMap(order => {
      const actions = Object.entries(steps[order.orderStatus] ?? {})
      if (actions.length === 0) return []
      return {
        text: `${order.orderNo} ${order.realName} ${orderStatusMap[order.orderStatus]}`,
        actions: Object.fromEntries(actions.map(([name, act]) => [name, () => act(order)])),
      }
    }),
}
