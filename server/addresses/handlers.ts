import {addr as api, type AddressForm, custUserAddr, type DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import {type Account, accounts} from '../accounts/records'
import {agentAt, isServed} from '../agents/records'
import {partnerIn} from '../partners'
import {find, need, numberOf, placeOf, refuse, siteOf, textOf, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import {newId, takeOut, type World} from '../world'
import {addresses, addressesOf, type KeptAddress, showAddress} from './records'

/** Homes stand out among the addresses; the other tags leave their colour to the app. */
const showTagged = (address: KeptAddress): DeliveryAddress => ({
  ...showAddress(address),
  color: address.tagId === 0 ? '#fa8c16' : null,
})

/** A form's fields, all of them there and of their kind; it brings others that nobody keeps. */
function read(form: Wire<AddressForm>): Omit<DeliveryAddress, 'id'> {
  return {
    realName: need(form, 'realName'),
    gender: numberOf(form, 'gender'),
    cellphone: need(form, 'cellphone'),
    poi: need(form, 'poi'),
    addr: textOf(form, 'addr'),
    detail: need(form, 'detail'),
    tagId: textOf(form, 'tagId') ? numberOf(form, 'tagId') : null,
    tagName: textOf(form, 'tagName'),
    ...siteOf(form, '请完善地址信息'),
    defaultAddr: textOf(form, 'defaultAddr') || 'N',
    cityName: textOf(form, 'cityName'),
    districtName: textOf(form, 'districtName'),
    locationName: textOf(form, 'locationName'),
  }
}

const add = (world: World, owner: Account, form: Wire<AddressForm>) =>
  void addresses(world).unshift({id: newId(), owner, ...read(form)})

/**
 * Whose addresses a partner asks for: the customer's for whom an order is being opened, or the
 * partner's own while nobody has been named.
 */
function customerOf(world: World, partner: Account, ask: Wire<{userId: Id}>) {
  const roles = ['agent', 'merchant', 'cook'] as const
  if (!roles.some(role => partnerIn[role](world, partner))) throw refuse('没有权限')
  const id = textOf(ask, 'userId')
  return id ? find(accounts(world), id, '用户') : partner
}

const ownAddress = (world: World, owner: Account, ask: Wire<{id: Id}>) =>
  find(addressesOf(world, owner), need(ask, 'id'), '收货地址')

export const addressHandlers: Handler[] = [
  signedIn(api.list, (_, account, world) => addressesOf(world, account).map(showTagged)),
  signedIn(api.listByDistance, (ask, account, world) => {
    // What is ordered at a place comes from its centre, which brings it no further than it serves.
    const place = placeOf(ask)
    const centre = isServed(world, place) ? agentAt(world, place) : undefined
    const isInReach = (address: KeptAddress) =>
      centre !== undefined && agentAt(world, address) === centre
    const own = addressesOf(world, account)
    return {
      availableAddr: own.filter(isInReach).map(showTagged),
      unavailableAddr: own.filter(address => !isInReach(address)).map(showTagged),
      availableDistrict: centre ? [{name: centre.districtName}] : [],
    }
  }),
  signedIn(api.add, (form, account, world) => add(world, account, form)),
  signedIn(api.modify, (form, account, world) => {
    Object.assign(ownAddress(world, account, form), read(form))
  }),
  signedIn(api.delete, (ask, account, world) =>
    takeOut(addresses(world), [ownAddress(world, account, ask)]),
  ),

  signedIn(custUserAddr.getCustUserAddrLit, (ask, partner, world) =>
    addressesOf(world, customerOf(world, partner, ask)).map(showTagged),
  ),
  signedIn(custUserAddr.addCustUserAddr, (form, partner, world) =>
    add(world, customerOf(world, partner, form), form),
  ),
]
