import type {DeliveryAddress} from '@/api/addr'
import type {Account} from '../accounts/records'
import {share, type World} from '../world'

/** A delivery address as the platform keeps it. */
export interface KeptAddress extends DeliveryAddress {
  owner: Account
}

export const addresses = share((): KeptAddress[] => [])

export const addressesOf = (world: World, account: Account) =>
  addresses(world).filter(({owner}) => owner === account)

/** Where goods go, as orders keep it; the map's own addresses begin with the district. */
export const addressText = (
  address: Pick<DeliveryAddress, 'districtName' | 'addr' | 'poi' | 'detail'>,
): string => address.addr.replace(address.districtName, '') + address.poi + address.detail
