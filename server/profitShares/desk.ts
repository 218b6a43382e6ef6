import {ShareStatus} from '@/api/profitShares'
import {agents} from '../agents/records'
import type {DeskSection} from '../desk'
import {payShares, sharesOf} from './records'

/** Pays out how an agent has shared an order's profit, or cancels it. */
export const profitShareDesk: DeskSection = {
  title: '宴席订单分润',
  items: world =>
    agents(world)
      .flatMap(agent => sharesOf(world, agent))
      .filter(({shareStatus}) => shareStatus === ShareStatus.toPay)
      .map(profit => ({
        text: `${profit.order.orderNo} ${profit.order.realName}`,
        actions: {
          支付: () => payShares(world, profit),
          撤销: () => void (profit.shareStatus = ShareStatus.revoked),
        },
      })),
}
