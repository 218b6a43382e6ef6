import type {PlaceAsk} from '@/api/common'
import {stateOf} from './store'

/** The district that local lists are asked for, as it is at this moment. */
export function servicePlace(): PlaceAsk {
  const {cityName, districtName} = stateOf('addr')
  return {cityName, districtName}
}
