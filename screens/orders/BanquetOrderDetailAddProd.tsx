import {addOnCart} from '@/api/addOnCart'
import {feast} from '@/api/feast'
import type {ScreenProps} from '../routes'
import {AddOnCart} from './AddOnCart'

/** What a customer is about to add to an order. */
export default function BanquetOrderDetailAddProd(props: ScreenProps<'BanquetOrderDetailAddProd'>) {
  const {navigation, route} = props
  const pick = (callback: () => void) =>
    navigation.navigate('BanquetOrderDetailProductList', {orderId: route.params.id, callback})
  return (
    <AddOnCart
      {...props}
      requests={addOnCart.cust}
      loadOrder={() => feast.orderDetail({orderId: route.params.id})}
      pickers={{添加商品: pick}}
    />
  )
}
