import {FactRow} from '@/components/Facts'
import {ownOrderStatusMap} from '@/core/codes'
import {dispatch} from '@/models/store'
import {orderFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrderPages} from '@/parts/orders/OrderPages'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import type {ScreenProps} from '../routes'

/** The customer's feast orders. */
export default function BanquetOrderList({navigation, route}: ScreenProps<'BanquetOrderList'>) {
  const orders = useOrderPages(
    payload => dispatch({type: 'banquetOrderList/getBanquetOrderlist', payload}),
    {
      status: route.params.status,
      keep: banquetOrderList =>
        dispatch({type: 'banquetOrderList/save', payload: {banquetOrderList}}),
    },
  )
  return (
    <OrderPages
      title="我的订单"
      tabs={ownOrderStatusMap}
      orders={orders}
      row={order => (
        <FactRow
          facts={orderFacts(order)}
          onPress={() => navigation.navigate('BanquetOrderDetail', {id: order.id})}
        >
          <OrderState order={order} look="followedOrder" />
        </FactRow>
      )}
    />
  )
}
