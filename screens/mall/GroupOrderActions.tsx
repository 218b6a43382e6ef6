import type {GroupOrder} from '@/api/groupbuy'
import {GroupOrderStatus} from '@/core/codes'
import {OwnOrderActions} from '@/parts/orders/OwnOrderActions'
import type {useOrderActions} from '@/parts/orders/useOrderActions'

interface GroupOrderActionsProps {
  order: GroupOrder
  actions: ReturnType<typeof useOrderActions>
  isInRow?: boolean
}

/** What can be done with a group-buy order. */
export const GroupOrderActions = ({order, actions, isInRow}: GroupOrderActionsProps) => (
  <OwnOrderActions
    orderStatus={order.orderStatus}
    canPay={order.orderStatus === GroupOrderStatus.unpaid}
    canCancel={order.orderStatus < GroupOrderStatus.toFetch}
    onPay={() => void actions.pay(order.id)}
    onCancel={() => void actions.cancel(order.id)}
    isInRow={isInRow}
  />
)
