import type {FeastReserveOrder} from '@/api/reserveOrders'

/** Where the goods of a reserve order go, in one text. */
export const placeOf = ({userAddr}: Pick<Partial<FeastReserveOrder>, 'userAddr'>) =>
  [userAddr?.cityName, userAddr?.locationName, userAddr?.poi].join('')
