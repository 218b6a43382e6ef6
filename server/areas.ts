import {account, withdrawals} from './account'
import {addOnCart} from './addOnCart'
import {addr} from './addr'
import {auth} from './auth'
import type {DeskSection} from './desk'
import {feast} from './feast'
import {heepay} from './heepay'
import {home, releases} from './home'
import {orderGoods} from './orderGoods'
import {deliveryDesk, orders} from './orders'
import {placeSearch} from './placeSearch'
import {postAudit, publishInfo} from './publishInfo'
import {reserveAudit, reserveOrders} from './reserveOrders'
import type {Handler} from './service'
import {user} from './user'

interface Area {
  handlers: Handler[]
  /** What the platform itself has to do in this area, as buttons on its desk. */
  desk?: DeskSection[]
}

export const areas: Area[] = [
  {handlers: [...auth, ...user, ...placeSearch, ...addr]},
  {handlers: feast},
  {handlers: reserveOrders, desk: [reserveAudit]},
  {handlers: [...orders, ...heepay], desk: [deliveryDesk]},
  {handlers: [...addOnCart, ...orderGoods]},
  {handlers: publishInfo, desk: [postAudit]},
  {handlers: account, desk: [withdrawals]},
  {handlers: home, desk: [releases]},
]
