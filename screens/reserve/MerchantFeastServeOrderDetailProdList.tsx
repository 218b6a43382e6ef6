import {orderGoods} from '@/api/orderGoods'
import {reserveOrders} from '@/api/reserveOrders'
import {reserveOrder} from '@/parts/goods/baskets'
import {OrderableRow} from '@/parts/goods/OrderableRow'
import {OrderGoodsPicker} from '@/parts/goods/OrderGoodsPicker'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

/** What a store can add to an order that it has opened. */
export default function MerchantFeastServeOrderDetailProdList({
  navigation,
  route,
}: ScreenProps<'MerchantFeastServeOrderDetailProdList'>) {
  const {orderId, callback} = route.params
  const showPicture = viewPicture(navigation)
  return (
    <OrderGoodsPicker
      title="代客开单"
      goods={orderGoods.merchant}
      row={(product, pick) => (
        <OrderableRow
          product={product}
          label={product.merchantPromotionLabel}
          onPicture={showPicture}
          onAdd={pick}
        />
      )}
      dialog={{label: '购买数量：'}}
      basket={reserveOrder(reserveOrders.merchant, orderId)}
      onAdded={callback}
    />
  )
}
