import {assortment} from '@/api/assortment'
import {reserveOrders} from '@/api/reserveOrders'
import {AssortmentPicker} from '@/parts/goods/AssortmentPicker'
import {reserveOrder} from '@/parts/goods/baskets'
import {CookProductRow} from '@/parts/goods/CookProductRow'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

/** What a chef can add to an order that he has opened, and what he earns by it. */
export default function CookFeastServeOrderDetailProdList({
  navigation,
  route,
}: ScreenProps<'CookFeastServeOrderDetailProdList'>) {
  const {orderId, callback} = route.params
  const showPicture = viewPicture(navigation)
  return (
    <AssortmentPicker
      title="代客开单"
      goods={assortment.cook}
      row={(product, pick) => (
        <CookProductRow product={product} onPicture={showPicture} onAdd={pick} />
      )}
      dialog={{label: '购买数量：'}}
      basket={reserveOrder(reserveOrders.cook, orderId)}
      onAdded={callback}
    />
  )
}
