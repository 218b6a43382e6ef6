import {OutlineButton} from '@/components/OutlineButton'
import {pointsOrderStatusMap} from '@/core/codes'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {OrderSum, OrderCard} from '@/parts/orders/OrderCard'
import {OrderPages} from '@/parts/orders/OrderPages'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

/** What the customer has spent points on. */
export default function PointsOrderList({navigation, route}: ScreenProps<'PointsOrderList'>) {
  const orders = useOrderPages(run(points).getPointsOrderList, {
    status: route.params.status,
    keep: pointsOrderList => run(points).save({pointsOrderList}),
  })
  return (
    <OrderPages
      title="我的订单"
      tabs={pointsOrderStatusMap}
      orders={orders}
      row={order => (
        <OrderCard
          title={order.merchantName}
          lines={order.items.map(line => ({...line, price: `${line.integralCount}积分`}))}
        >
          <OrderSum label="消费积分：">{`${order.integralCount}积分`}</OrderSum>
          <OutlineButton
            text="查看详情"
            onPress={() => navigation.navigate('PointsOrderDetail', {id: order.id})}
          />
          <StatusBadge of="points" status={order.orderStatus} />
        </OrderCard>
      )}
    />
  )
}
