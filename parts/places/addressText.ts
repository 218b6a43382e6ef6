import type {DeliveryAddress} from '@/api/addr'

/*
 * Addresses as the screens word them, the longest first. `addr` is the map's own address of the
 * place that `poi` names, `detail` the house.
 */

type Parts<Name extends keyof DeliveryAddress> = Pick<DeliveryAddress, Name>

/** With everything. The map's own addresses begin with the district, too. */
export const wholeAddress = (
  address: Parts<'cityName' | 'locationName' | 'addr' | 'poi' | 'detail'>,
) => {
  const {cityName, locationName, addr, poi, detail} = address
  return [cityName, locationName, addr?.replace(locationName, ''), poi, detail].join('')
}

/** In a list of orders, whose readers know the town. */
export const streetAddress = ({addr, poi, detail}: Parts<'addr' | 'poi' | 'detail'>, joint = '') =>
  [addr, poi, joint, detail].join('')

/** In the family's own orders. */
export const townAddress = (address?: Parts<'cityName' | 'locationName' | 'poi'> | null) =>
  [address?.cityName, address?.locationName, address?.poi].join('')

/** Where somebody chooses among his own addresses. */
export const doorAddress = ({poi, detail}: Parts<'poi' | 'detail'>) => poi + detail

/** A place that has just been picked on the map. */
export const pickedAddress = ({addr, poi}: Parts<'addr' | 'poi'>) => addr + poi

type CookPlace = Parts<'cityName' | 'districtName' | 'poi'> & {address: string}

/** Where a cook lives, in lists. */
export const cookAddress = ({cityName, districtName, poi, address}: CookPlace) =>
  [cityName, districtName, poi, address].join('')

/** The same as visits note it. */
export const visitedAddress = ({cityName, poi, districtName, address}: CookPlace) =>
  [cityName, poi, districtName, address].join('')
