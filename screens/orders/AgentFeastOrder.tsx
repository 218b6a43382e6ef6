import {FactRow} from '@/components/Facts'
import {dispatch} from '@/models/store'
import {orderFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrdersByDate} from '@/parts/orders/OrdersByDate'
import type {ScreenProps} from '../routes'

/** The feast orders that the agent answers for. */
export default function AgentFeastOrder({navigation}: ScreenProps<'AgentFeastOrder'>) {
  return (
    <OrdersByDate
      title="宴席订单"
      load={payload => dispatch({type: 'agentFeastOrder/getFeastOrderPage', payload})}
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
