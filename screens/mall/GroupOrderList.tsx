import {OutlineButton} from '@/components/OutlineButton'
import {ownOrderStatusMap} from '@/core/codes'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {OrderSum, OrderCard} from '@/parts/orders/OrderCard'
import {OrderPages} from '@/parts/orders/OrderPages'
import {useOrderActions} from '@/parts/orders/useOrderActions'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import type {ScreenProps} from '../routes'
import {GroupOrderActions} from './GroupOrderActions'

/** What the customer has ordered together with the neighbours. */
export default function GroupOrderList({navigation, route}: ScreenProps<'GroupOrderList'>) {
  const orders = useOrderPages(run(groupBuy).getGroupOrderlist, {
    status: route.params?.status,
    keep: groupOrderList => run(groupBuy).save({groupOrderList}),
  })
  const actions = useOrderActions(groupBuy, orders, '加载中...')
  return (
    <OrderPages
      title="我的团购订单"
      tabs={ownOrderStatusMap}
      orders={orders}
      row={order => (
        <OrderCard
          title={`提货点：${order.merchantName}`}
          lines={order.orderItems.map(line => ({
            ...line,
            imgUrl: line.prodImgUrl,
            price: `￥${line.price}`,
          }))}
        >
          <OrderSum label="订单金额：">{`￥${order.amount}`}</OrderSum>
          <OutlineButton
            text="查看详情"
            onPress={() => navigation.navigate('GroupOrderDetail', {id: order.id})}
          />
          <GroupOrderActions order={order} actions={actions} isInRow />
        </OrderCard>
      )}
    />
  )
}
