import {addr as api, type AddressForm, custUserAddr, type DeliveryAddress} from '@/api/addr'
import {type Account, accounts} from '../accounts/records'
import {agents, isServed} from '../agents/records'
import {find, need, numberOf, pointOf, refuse, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import {newId, takeOut, type World} from '../world'
import {addresses, addressesOf, type KeptAddress} from './records'

/** Homes stand out among the addresses; the other tags leave their colour to the app. */
const show = ({owner: _, ...address}: KeptAddress): DeliveryAddress => ({
  ...address,
  color: address.tagId === 0 ? '#fa8c16' : null,
})

/** A form's fields, all of them there and of their kind; it brings others that nobody keeps. */
function read(form: Wire<AddressForm>): Omit<DeliveryAddress, 'id'> {
  return {
    realName: need(form.realName, 'realName'),
    gender: numberOf(form.gender, 'gender'),
    cellphone: need(form.cellphone, 'cellphone'),
    poi: need(form.poi, 'poi'),
    addr: form.addr ?? '',
    detail: need(form.detail, 'detail'),
    tagId: form.tagId ? numberOf(form.tagId, 'tagId') : null,
    tagName: form.tagName ?? '',
    ...pointOf(form),
    defaultAddr: form.defaultAddr || 'N',
    cityName: form.cityName ?? '',
    districtName: form.districtName ?? '',
    locationName: form.locationName ?? '',
  }
}

const add = (world: World, owner: Account, form: Wire<AddressForm>) =>
  void addresses(world).unshift({id: newId(), owner, ...read(form)})

/**
 * Whose addresses a partner asks for: the customer's for whom an order is being opened, or the
 * partner's own while nobody has been named.
 */
function customerOf(world: World, partner: Account, userId: string | undefined) {
  const {mcUserStatus, agUserStatus} = partner.partners
  const isCook = partner.roleId === 3
  if (!mcUserStatus && !agUserStatus && !isCook) throw refuse('没有权限')
  return userId ? find(accounts(world), userId, '用户') : partner
}

export const addressHandlers: Handler[] = [
  signedIn(api.list, (_, account, world) => addressesOf(world, account).map(show)),
  signedIn(api.listByDistance, ({cityName, districtName}, account, world) => {
    need(cityName, 'cityName')
    need(districtName, 'districtName')
    const served = agents(world).filter(agent => agent.cityName === cityName)
    const isInReach = (address: KeptAddress) =>
      address.cityName === cityName && isServed(world, address)
    const own = addressesOf(world, account)
    return {
      availableAddr: own.filter(isInReach).map(show),
      unavailableAddr: own.filter(address => !isInReach(address)).map(show),
      availableDistrict: served.map(({districtName: name}) => ({name})),
    }
  }),
  signedIn(api.add, (form, account, world) => add(world, account, form)),
  signedIn(api.modify, (form, account, world) => {
    Object.assign(find(addressesOf(world, account), form.id, '收货地址'), read(form))
  }),
  signedIn(api.delete, ({id}, account, world) => {
    takeOut(addresses(world), [find(addressesOf(world, account), id, '收货地址')])
  }),

  signedIn(custUserAddr.getCustUserAddrLit, ({userId}, partner, world) =>
    addressesOf(world, customerOf(world, partner, userId)).map(show),
  ),
  signedIn(custUserAddr.addCustUserAddr, (form, partner, world) =>
    add(world, customerOf(world, partner, form.userId), form),
  ),
]
