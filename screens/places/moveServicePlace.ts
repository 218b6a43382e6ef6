import type {PlaceAsk} from '@/api/common'
import type {Point} from '@/core/device/map'
import {emit} from '@/core/events'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {stateOf} from '@/models/store'

/**
 * Makes a picked place the service place. It counts at once, under the names that the pick carries;
 * where the map provider has others for the point, the home tab loads once more for those.
 */
export async function moveServicePlace(place: Point & PlaceAsk & {locationStr: string}) {
  const {latitude, longitude} = stateOf('addr')
  const lookUp = run(addr).saveLocationAndStr({params: place})
  if (latitude !== place.latitude || longitude !== place.longitude) emit('LocationChange')
  await lookUp.catch(() => {})
  const {cityName, districtName} = servicePlace()
  if (cityName !== place.cityName || districtName !== place.districtName) emit('LocationChange')
}
