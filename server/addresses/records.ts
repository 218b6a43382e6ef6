import type {DeliveryAddress} from '@/api/addr'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import {share, type World} from '../world'

/** A delivery address as the platform keeps it. */
export interface KeptAddress extends DeliveryAddress {
  owner: Account
}

export const addresses = share((): KeptAddress[] => [])

export const addressesOf = (world: World, account: Account) =>
  addresses(world).filter(({owner}) => owner === account)

/** An address as it was written, without whose it is. */
export const showAddress = (address: KeptAddress): DeliveryAddress => ({
  ...pick(address, 'id', 'realName', 'gender', 'cellphone', 'defaultAddr', 'tagId', 'tagName'),
  ...pick(address, 'poi', 'addr', 'detail', 'latitude', 'longitude'),
  ...pick(address, 'cityName', 'districtName', 'locationName'),
})

/** Where goods go, as orders keep it; the map's own addresses begin with the district. */
export const addressText = (
  address: Pick<DeliveryAddress, 'districtName' | 'addr' | 'poi' | 'detail'>,
): string => address.addr.replace(address.districtName, '') + address.poi + address.detail
