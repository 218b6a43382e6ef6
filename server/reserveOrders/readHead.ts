import type {ReserveOrderHead, reserveOrders} from '@/api/reserveOrders'
import {dayText, parseDate} from '@/core/dates'
import {type Account, accounts} from '../accounts/records'
import {addressesOf, showAddress} from '../addresses/records'
import {find, numberOf, refuse, textOf, type Wire} from '../requests'
import type {World} from '../world'
import type {KeptReserveOrder} from './records'

/** The host, the address and the cook are kept themselves, not their ids. */
type KeptHead = Pick<
  KeptReserveOrder,
  'owner' | 'userAddr' | 'cook' | (keyof ReserveOrderHead & keyof KeptReserveOrder)
>

export type HeadAsk = Parameters<typeof reserveOrders.cook.save>[0]

/** How many tents or fridges are to be hired. */
function hired(ask: Wire<HeadAsk>, field: 'tentCount' | 'fridgeCount'): number {
  const count = numberOf(ask, field)
  if (!Number.isInteger(count) || count < 0 || count > 500) throw refuse('帐篷或冰箱数量不正确')
  return count
}

function addressIn(world: World, host: Account, ask: Wire<HeadAsk>, order?: KeptReserveOrder) {
  const id = textOf(ask, 'addr')
  if (!id) return null
  const own = addressesOf(world, host).map(showAddress)
  // The host may have deleted an address that an order still goes to.
  const kept = order?.userAddr ? [order.userAddr] : []
  return find([...own, ...kept], id, '收货地址')
}

function dayIn(ask: Wire<HeadAsk>): string {
  const text = textOf(ask, 'arrivalTime')
  const day = parseDate(text)
  if (text && !day) throw refuse('到货时间不正确')
  return day ? dayText(day) : ''
}

/** What every editor sends. An order can be saved once it has a host; the rest can wait. */
export function readHead(world: World, ask: Wire<HeadAsk>, order?: KeptReserveOrder): KeptHead {
  const hostId = textOf(ask, 'userId')
  if (!hostId) throw refuse('请先设置主家手机号码')
  const owner = find(accounts(world), hostId, '主家')
  const cookId = textOf(ask, 'cookerId')
  return {
    owner,
    realName: textOf(ask, 'realName'),
    cellphone: textOf(ask, 'cellphone') || owner.cellphone,
    userAddr: addressIn(world, owner, ask, order),
    arrivalTime: dayIn(ask),
    tentCount: hired(ask, 'tentCount'),
    fridgeCount: hired(ask, 'fridgeCount'),
    cook: cookId ? find(accounts(world), cookId, '厨师') : undefined,
    cookerCellphone: textOf(ask, 'cookerCellphone') || null,
    description: textOf(ask, 'description') || null,
    originalImg: textOf(ask, 'originalImg') || null,
  }
}
