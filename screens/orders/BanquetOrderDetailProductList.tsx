import {addOnCart} from '@/api/addOnCart'
import {assortment} from '@/api/assortment'
import {AssortmentPicker} from '@/parts/goods/AssortmentPicker'
import {addOns} from '@/parts/goods/baskets'
import {OrderableRow} from '@/parts/goods/OrderableRow'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

const {categoryList, getProductList} = assortment.agent

/** What a customer can add to an order. */
export default function BanquetOrderDetailProductList({
  navigation,
  route,
}: ScreenProps<'BanquetOrderDetailProductList'>) {
  const {orderId, callback} = route.params
  return (
    <AssortmentPicker
      title="宴席加单"
      goods={{categoryList, getProductList: ask => getProductList({...ask, feastOrderId: orderId})}}
      row={(product, pick) => (
        <OrderableRow product={product} onPicture={viewPicture(navigation)} onAdd={pick} />
      )}
      dialog={{min: 1}}
      basket={addOns(addOnCart.cust, orderId)}
      onAdded={callback}
    />
  )
}
