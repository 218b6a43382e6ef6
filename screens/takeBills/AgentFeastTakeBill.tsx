import {FactRow} from '@/components/Facts'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {orderFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrdersByDate} from '@/parts/orders/OrdersByDate'
import type {ScreenProps} from '../routes'

/** The agent's feast orders on the way to their take bills. */
export default function AgentFeastTakeBill({navigation}: ScreenProps<'AgentFeastTakeBill'>) {
  return (
    <OrdersByDate
      title="提货单"
      load={run(agentFeastOrder).getFeastOrderPage}
      row={order => (
        <FactRow
          facts={orderFacts(order)}
          onPress={() => navigation.navigate('AgentFeastOrderLogList', {feastOrderId: order.id})}
        >
          <OrderState order={order} look="followedOrder" />
        </FactRow>
      )}
    />
  )
}
