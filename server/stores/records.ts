import type {PlaceAsk} from '@/api/common'
import type {GoldStore} from '@/api/merchant'
import {MerchantRank} from '@/core/codes'
import {distance} from '@/core/geo'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import type {Point} from '../places/records'
import {newId, share, type World} from '../world'

export interface Store extends Omit<GoldStore, 'distance'>, PlaceAsk {
  merchantRank: number
  /** The login of the store's keeper. */
  account: Account
  cellphone: string
}

export const stores = share((): Store[] => [])

export const addStore = (world: World, store: Omit<Store, 'id'>) =>
  void stores(world).push({...store, id: newId()})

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
