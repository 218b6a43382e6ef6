import {merchant as api} from '@/api/merchant'
import {pointOf} from '../requests'
import {type Handler, open} from '../service'
import {storesNear} from './records'

export const storeHandlers: Handler[] = [
  open(api.getNearestVipMerchant, (ask, {world}) => storesNear(world, pointOf(ask), ask)),
]
