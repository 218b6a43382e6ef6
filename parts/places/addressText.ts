import type {DeliveryAddress} from '@/api/addr'

/** A delivery address in one text. The map's own addresses begin with the district, too. */
export const addressText = ({cityName, locationName, addr, poi, detail}: DeliveryAddress) =>
  [cityName, locationName, addr?.replace(locationName, ''), poi, detail].join('')
