import {listedOrderStatusMap} from '@/core/codes'
import {dispatch} from '@/models/store'
import {OrderRow} from '@/parts/orders/OrderRow'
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
          order={order}
          status={listedOrderStatusMap[order.orderStatus]}
          onPress={() => navigation.navigate('BanquetOrderDetail', {id: order.id})}
        />
      )}
    />
  )
}
