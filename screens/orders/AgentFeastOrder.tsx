import {FactRow} from '@/components/Facts'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {orderFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrdersByDate} from '@/parts/orders/OrdersByDate'
import type {ScreenProps} from '../routes'

/** The feast orders that the agent answers for. */
export default function AgentFeastOrder({navigation}: ScreenProps<'AgentFeastOrder'>) {
  return (
    <OrdersByDate
      title="宴席订单"
      load={run(agentFeastOrder).getFeastOrderPage}
      row={(order, change) => (
        <FactRow
          facts={orderFacts(order)}
          onPress={() =>
            navigation.navigate('AgentFeastOrderDetail', {id: order.id, callback: change})
          }
        >
          <OrderState order={order} />
        </FactRow>
      )}
    />
  )
}
