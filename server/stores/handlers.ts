/*
 * Answers the search for gold stores near a point, without asking for a login.
 */
import {merchant as api} from '@/api/merchant'
import {placeOf, pointOf} from '../requests'
import {type Handler, open} from '../service'
import {goldStoresNear} from './records'

export const storeHandlers: Handler[] = [
  open(api.getNearestVipMerchant, (ask, {world}) =>
    goldStoresNear(world, pointOf(ask), placeOf(ask)),
  ),
]
