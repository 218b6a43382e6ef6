/*
 * Lists the group orders that are ready to fetch, each with one action that finishes the order and
 * so takes it off the list.
 */
import {GroupOrderStatus} from '@/core/codes'
import type {DeskSection} from '../desk'
import {finishGroupOrder, groupOrders} from './records'

/** Hands out what customers come for. */
export const groupBuyDesk: DeskSection = {
  title: '团购提货',
  items: world =>
    groupOrders(world)
      .filter(({orderStatus}) => orderStatus === GroupOrderStatus.toFetch)
      .map(order => ({
        text: `${order.orderNo} ${order.realName} ${order.merchantName}`,
        actions: {已提货: () => finishGroupOrder(world, order)},
      })),
}
