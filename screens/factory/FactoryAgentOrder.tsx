import {useState} from 'react'
import {factoryAgentOrder, PurchaseStatus} from '@/api/purchaseOrders'
import {BarButton} from '@/components/BarButton'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

const tabs = [
  {label: '全部', value: 0},
  {label: '待付款', value: PurchaseStatus.unpaid},
  {label: '待发货', value: PurchaseStatus.toShip},
  {label: '已发货', value: PurchaseStatus.shipped},
  {label: '已收货', value: PurchaseStatus.received},
  {label: '已取消', value: PurchaseStatus.cancelled},
]

/** What agents have ordered from the supplier. */
export default function FactoryAgentOrder({navigation}: ScreenProps<'factoryAgentOrder'>) {
  const [orderStatus, setStatus] = useState(0)
  const orders = usePaged(factoryAgentOrder.getPage, {orderStatus}, {refused: false})
  const choose = (status: number) =>
    status === orderStatus ? void orders.loadAnew() : setStatus(status)
  return (
    <Screen
      title="订单管理"
      rightView={
        <BarButton text="退款信息" onPress={() => navigation.navigate('factoryAgentOrderRefond')} />
      }
    >
      <Tabs options={tabs} value={orderStatus} onPress={choose} />
      <PagedList
        list={orders}
        row={order => (
          <FactRow
            facts={[
              ['订单号：', order.orderNo],
              ['代理商：', order.agentName],
              [
                ['金额：', money(order.amount, {sign: '¥', decimals: null}), color.ok],
                ['状态：', <StatusBadge key="status" of="purchase" status={order.orderStatus} />],
              ],
              ['提货时间：', order.pickUpTime],
              ['下单时间：', order.createTime],
              ['主家姓名：', order.feastRealName],
              ['宴席单号：', order.feastOrderNo],
            ]}
            onPress={() =>
              navigation.navigate('factoryAgentOrderDetail', {
                orderId: order.id,
                // Who sends one order after the other stays where he is in the list.
                callback: () => void orders.loadInPlace(),
              })
            }
          />
        )}
      />
    </Screen>
  )
}
