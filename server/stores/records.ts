import type {PlaceAsk} from '@/api/common'
import type {GoldStore} from '@/api/merchant'
import {distance} from '@/core/geo'
import type {Point} from '../places/records'
import {share, type World} from '../world'

export interface Store extends Omit<GoldStore, 'distance'>, PlaceAsk {
  cellphone: string
}

/** The gold stores: service points of the banquets around them. */
export const stores = share((): Store[] => [])

/** The gold stores of a district, the nearest first. */
export const storesNear = (
  world: World,
  point: Point,
  {cityName, districtName}: Partial<PlaceAsk>,
) =>
  stores(world)
    .filter(store => store.cityName === cityName && store.districtName === districtName)
    .map(store => ({...store, distance: Math.round(distance(point, store))}))
    .sort((a, b) => a.distance - b.distance)
