import {agentOrder, PurchaseType, purchaseTypeMap} from '@/api/purchaseOrders'
import {BarButton} from '@/components/BarButton'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import {withFields} from '@/core/rows'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'

/** What the agent buys for the banquets that he serves. */
export default function AgentOrder({navigation}: ScreenProps<'AgentOrder'>) {
  const orders = usePaged(agentOrder.getPage, {orderType: PurchaseType.feast}, {refused: false})
  return (
    <Screen
      title="采购订单管理"
      rightView={
        <BarButton text="退款信息" onPress={() => navigation.navigate('AgentOrderRefond')} />
      }
    >
      <PagedList
        list={orders}
        row={order => (
          <FactRow
            facts={[
              ['订单号：', order.orderNo],
              ['供应商：', order.factoryName || order.agentSupplier?.supplierName],
              [
                ['金额：', money(order.amount, {decimals: null}), color.ok],
                [
                  '订单状态：',
                  <StatusBadge key="status" of="purchase" status={order.orderStatus} />,
                ],
              ],
              ['订单类型：', purchaseTypeMap[order.orderType]],
              ['下单时间：', order.createTime],
            ]}
            onPress={() =>
              navigation.navigate('AgentOrderDetail', {
                orderId: order.id,
                callback: changed => orders.change(rows => withFields(rows, order.id, changed)),
              })
            }
          />
        )}
      />
    </Screen>
  )
}
