import {assortment} from '@/api/assortment'
import {reserveOrders} from '@/api/reserveOrders'
import {AssortmentPicker} from '@/parts/goods/AssortmentPicker'
import {reserveOrder} from '@/parts/goods/baskets'
import {OrderableRow} from '@/parts/goods/OrderableRow'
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
    <AssortmentPicker
      title="代客开单"
      goods={assortment.merchant}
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
