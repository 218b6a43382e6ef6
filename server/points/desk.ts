import {PointsOrderStatus, pointsOrderStatusMap} from '@/core/codes'
import type {DeskSection} from '../desk'
import type {World} from '../world'
import {cancelPointsOrder, type KeptPointsOrder, movePointsOrder, pointsOrders} from './records'

const {toShip, shipped, signed} = PointsOrderStatus

/** Moves the parcels on their way. */
export const pointsDesk: DeskSection = {
  title: '积分订单',
  items: world =>
    pointsOrders(world)
      .filter(({orderStatus}) => orderStatus === toShip || orderStatus === shipped)
      .map(order => ({
        text: `${order.orderNo} ${order.realName} ${pointsOrderStatusMap[order.orderStatus]}`,
        actions: stepsFor(world, order),
      })),
}

const stepsFor = (world: World, order: KeptPointsOrder): Record<string, () => void> =>
  order.orderStatus === toShip
    ? {发货: () => movePointsOrder(order, shipped), 取消: () => cancelPointsOrder(world, order)}
    : {签收: () => movePointsOrder(order, signed)}
