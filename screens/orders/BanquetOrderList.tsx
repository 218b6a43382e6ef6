import {listedOrderStatusMap} from '@/core/codes'
import {dispatch} from '@/models/store'
import {orderFacts, OrderRow, OrderState} from '@/parts/orders/OrderRow'
import type {ScreenProps} from '../routes'
import {OrderPages} from './OrderPages'

/** The customer's feast orders. */
export default function BanquetOrderList({navigation, route}: ScreenProps<'BanquetOrderList'>) {
  return (
    <OrderPages
      title="我的订单"
      status={route.params.status}
      load={payload => dispatch({type: 'banquetOrderList/getBanquetOrderlist', payload})}
      row={order => (
        <OrderRow
          facts={orderFacts(order)}
          onPress={() => navigation.navigate('BanquetOrderDetail', {id: order.id})}
        >
          <OrderState order={order} text={listedOrderStatusMap[order.orderStatus] ?? ''} />
        </OrderRow>
      )}
    />
  )
}
