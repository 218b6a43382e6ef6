import type {PlaceAsk} from '@/api/common'
import type {GoldStore} from '@/api/merchant'
import {MerchantRank} from '@/core/codes'
import {distance} from '@/core/geo'
import type {Account} from '../accounts/records'
import type {Point} from '../places/records'
import {share, type World} from '../world'

export interface Store extends Omit<GoldStore, 'distance'>, PlaceAsk {
  merchantRank: number
  /** The login of the store's keeper. */
  account: Account
  cellphone: string
}

export const stores = share((): Store[] => [])

/** The gold stores of a district, service points of the banquets around them; the nearest first. */
export const goldStoresNear = (world: World, point: Point, place: PlaceAsk): GoldStore[] =>
  stores(world)
    .filter(
      ({merchantRank, cityName, districtName}) =>
        merchantRank === MerchantRank.gold &&
        cityName === place.cityName &&
        districtName === place.districtName,
    )
    .map(({id, merchantName, merchantImgUrl, address, latitude, longitude}) => ({
      id,
      merchantName,
      merchantImgUrl,
      address,
      latitude,
      longitude,
      distance: Math.round(distance(point, {latitude, longitude})),
    }))
    .sort((a, b) => a.distance - b.distance)

/** A store as the orders that it serves name it. */
export const showStore = (store: Store | undefined) => ({
  merchantId: store?.id ?? null,
  merchantName: store?.merchantName ?? null,
  merchantAddr: store?.address ?? null,
  merchantCellphone: store?.cellphone ?? null,
})
