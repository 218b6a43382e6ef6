import {factoryAgentOrder} from '@/api/purchaseOrders'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import type {ScreenProps} from '../routes'

/** How much of each product the supplier has sent to whom. */
export default function FactoryAgentOrderStatistics({
  navigation,
}: ScreenProps<'factoryAgentOrderStatistics'>) {
  const sums = usePaged(factoryAgentOrder.sumShipped, {}, {refused: false})
  return (
    <Screen title="发货商品统计">
      <PagedList
        list={sums}
        row={({factoryProductId, productName, agentName, ...sum}) => (
          <FactRow
            facts={[
              ['产品名：', productName],
              ['代理商：', agentName],
              [
                ['数量：', `${sum.count}${sum.factoryProductUnitName}`],
                ['金额：', sum.amount, color.ok],
              ],
              ['订单数：', sum.orderCount],
            ]}
            onPress={() =>
              navigation.navigate('factoryAgentOrderItemStatistics', {
                factoryProductId,
                productName,
              })
            }
          />
        )}
      />
    </Screen>
  )
}
