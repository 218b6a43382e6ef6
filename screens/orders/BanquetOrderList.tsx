import {FactRow} from '@/components/Facts'
import {ownOrderStatusMap} from '@/core/codes'
import {withFields} from '@/core/rows'
import {banquetOrderList} from '@/models/banquetOrderList'
import {run} from '@/models/run'
import {orderFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrderPages} from '@/parts/orders/OrderPages'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import type {ScreenProps} from '../routes'

/** The customer's feast orders. */
export default function BanquetOrderList({navigation, route}: ScreenProps<'BanquetOrderList'>) {
  const orders = useOrderPages(run(banquetOrderList).getBanquetOrderlist, {
    status: route.params.status,
    keep: rows => run(banquetOrderList).save({banquetOrderList: rows}),
  })
  return (
    <OrderPages
      title="我的订单"
      tabs={ownOrderStatusMap}
      orders={orders}
      row={order => (
        <FactRow
          facts={orderFacts(order)}
          onPress={() =>
            navigation.navigate('BanquetOrderDetail', {
              id: order.id,
              callback: now => orders.change(rows => withFields(rows, order.id, now)),
            })
          }
        >
          <OrderState order={order} look="followedOrder" />
        </FactRow>
      )}
    />
  )
}
