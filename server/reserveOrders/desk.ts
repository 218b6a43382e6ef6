import {ReserveStatus} from '@/core/codes'
import type {DeskSection} from '../desk'
import {approve, reject, reserveOrders} from './records'

const reason = '到货日期太近，来不及备货，请改期后重新提交'

export const reserveOrderDesk: DeskSection = {
  title: '宴席草稿单',
  items: world =>
    reserveOrders(world)
      .filter(({orderStatus}) => orderStatus === ReserveStatus.inAudit)
      .map(order => ({
        text: `${order.id} ${order.realName} ${order.arrivalTime}到货`,
        actions: {通过: () => approve(world, order), 拒绝: () => reject(order, reason)},
      })),
}
