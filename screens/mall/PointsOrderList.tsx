import {OutlineButton} from '@/components/OutlineButton'
import {pointsOrderStatusMap} from '@/core/codes'
import {dispatch} from '@/models/store'
import {OrderPages} from '@/parts/orders/OrderPages'
import {OrderSum, OrderWithGoods} from '@/parts/orders/OrderWithGoods'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

/** What the customer has spent points on. */
export default function PointsOrderList({navigation, route}: ScreenProps<'PointsOrderList'>) {
  const orders = useOrderPages(payload => dispatch({type: 'points/getPointsOrderList', payload}), {
    status: route.params.status,
    keep: pointsOrderList => dispatch({type: 'points/save', payload: {pointsOrderList}}),
  })
  return (
    <OrderPages
      title="我的订单"
      tabs={pointsOrderStatusMap}
      orders={orders}
      row={order => (
        <OrderWithGoods
          title={order.merchantName}
          lines={order.items.map(line => ({...line, price: `${line.integralCount}积分`}))}
        >
          <OrderSum label="消费积分：">{`${order.integralCount}积分`}</OrderSum>
          <OutlineButton
            text="查看详情"
            onPress={() => navigation.navigate('PointsOrderDetail', {id: order.id})}
          />
          <StatusBadge of="points" status={order.orderStatus} />
        </OrderWithGoods>
      )}
    />
  )
}
