import type {PlaceAsk} from '@/api/common'
import type {GoldStore} from '@/api/merchant'
import {MerchantRank} from '@/core/codes'
import {distance} from '@/core/geo'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import type {Point} from '../places/records'
import {share, type World} from '../world'

export interface Store extends Omit<GoldStore, 'distance'>, PlaceAsk {
  merchantRank: number
  /** The login of the store's keeper. */
  account: Account
  cellphone: string
}

export const stores = share((): Store[] => [])

/** The id is higher than that of any store there is. */
export function addStore(world: World, store: Omit<Store, 'id'>) {
  const id = Math.max(300, ...stores(world).map(each => Number(each.id))) + 1
  stores(world).push({id, ...store})
}

/** The stores of a district and how far away they are; the nearest first. */
export const storesNear = (world: World, point: Point, place: PlaceAsk) =>
  stores(world)
    .filter(
      ({cityName, districtName}) =>
        cityName === place.cityName && districtName === place.districtName,
    )
    .map(store => ({...store, distance: Math.round(distance(point, store))}))
    .sort((a, b) => a.distance - b.distance)

/** The gold ones are the service points of the banquets around them. */
export const goldStoresNear = (world: World, point: Point, place: PlaceAsk): GoldStore[] =>
  storesNear(world, point, place)
    .filter(({merchantRank}) => merchantRank === MerchantRank.gold)
    .map(store => ({
      ...pick(store, 'id', 'merchantName', 'merchantImgUrl'),
      ...pick(store, 'address', 'latitude', 'longitude', 'distance'),
    }))

/** A store as the orders that it serves name it. */
export const showStore = (store: Store | undefined) => ({
  merchantId: store?.id ?? null,
  merchantName: store?.merchantName ?? null,
  merchantAddr: store?.address ?? null,
  merchantCellphone: store?.cellphone ?? null,
})
