import {reserveOrders} from '@/api/reserveOrders'
import type {ScreenProps} from '../routes'
import {CookApplication} from './CookApplication'

/** A store registers the chef whose number an order names. */
export default function MerchantFeastServeOrderAddCookApply(
  props: ScreenProps<'MerchantFeastServeOrderAddCookApply'>,
) {
  return <CookApplication {...props} send={reserveOrders.merchant.addCookApply} />
}
