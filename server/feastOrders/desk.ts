import {OrderStatus, orderStatusMap} from '@/core/codes'
import type {DeskSection} from '../desk'
import type {World} from '../world'
import {feastOrders, type KeptFeastOrder} from './records'
import {ship, sign} from './takeBills'

const steps: Partial<
  Record<number, Record<string, (world: World, order: KeptFeastOrder) => void>>
> = {
  [OrderStatus.toPickUp]: {发货: ship},
  [OrderStatus.toShip]: {发货: ship},
  [OrderStatus.shipped]: {签收: (_, order) => sign(order)},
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
        actions: Object.fromEntries(actions.map(([name, act]) => [name, () => act(world, order)])),
      }
    }),
}
