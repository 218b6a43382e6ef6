import {stateOf} from '@/models/store'

/** Where lists and details look: the place that the app serves. */
export function servicePoint() {
  const {longitude, latitude} = stateOf('addr')
  return {longitude, latitude}
}

/** Where maps open: the phone's last fix, or the place served while there was none. */
export function lastFix() {
  const {originLongitude, originLatitude} = stateOf('addr')
  const fix = {longitude: Number(originLongitude), latitude: Number(originLatitude)}
  return fix.longitude && fix.latitude ? fix : servicePoint()
}
