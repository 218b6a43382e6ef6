import {reserveOrders} from '@/api/reserveOrders'
import type {ScreenProps} from '../routes'
import {CookApplication} from './CookApplication'

/** An agent registers a chef; the chef menu gives no number, an order the one that it names. */
export default function FeastReserveOrderAddCookApply(
  props: ScreenProps<'feastReserveOrderAddCookApply'>,
) {
  return <CookApplication {...props} send={reserveOrders.agent.addCookApply} hasPhone />
}
