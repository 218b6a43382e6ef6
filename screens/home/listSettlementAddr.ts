import {servicePlace} from '@/models/servicePlace'
import {dispatch, stateOf} from '@/models/store'

/** Loads the user's addresses split by what the service place delivers to. */
export function listSettlementAddr() {
  const {latitude, longitude} = stateOf('addr')
  const params = {...servicePlace(), latitude, longitude}
  return dispatch({type: 'addr/listAddrByDistanceType', payload: {params}})
}
