import {StyleSheet, Text} from 'react-native'
import type {FollowedFeastOrder} from '@/api/feastOrders'
import {FactRow} from '@/components/Facts'
import {color, font} from '@/components/theme'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {headFacts} from '@/parts/orders/orderFacts'
import {OrdersByDate} from '@/parts/orders/OrdersByDate'
import type {ScreenProps} from '../routes'

/** The agent's feast orders with how often goods were sent and bought for them. */
export default function AgentFeastShipment({navigation}: ScreenProps<'AgentFeastShipment'>) {
  return (
    <OrdersByDate
      title="发货单"
      load={run(agentFeastOrder).getFeastOrderPage}
      row={order => (
        <FactRow
          facts={[
            ...headFacts(order),
            ['地址：', order.addr],
            ['发货单：', <Progress key="progress" order={order} />],
          ]}
          onPress={() => navigation.navigate('AgentFeastShipmentOrderDetail', {id: order.id})}
        />
      )}
    />
  )
}

const Progress = ({order: {shipmentCount, purchaseCount}}: {order: FollowedFeastOrder}) => (
  <Text style={styles.text}>
    <Text style={styles.sent}>发货单{shipmentCount}单</Text> /{' '}
    <Text style={styles.bought}>采购{purchaseCount}次</Text>
  </Text>
)

const styles = StyleSheet.create({
  text: {fontSize: font.m, lineHeight: 20, color: color.soft},
  sent: {color: color.ok},
  bought: {color: color.price},
})
