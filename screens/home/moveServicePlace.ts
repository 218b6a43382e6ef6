import type {PlaceAsk} from '@/api/common'
import type {Point} from '@/core/device/map'
import {networkError, toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {Lost} from '@/core/reply'
import {dispatch, stateOf} from '@/models/store'

/**
 * Makes a picked place the service place. It counts at once, so the screen leaves without waiting;
 * the home tab reloads when the place's city and district are known.
 */
export async function moveServicePlace(place: Point & PlaceAsk & {locationStr: string}) {
  const before = stateOf('addr')
  try {
    await dispatch({type: 'addr/saveLocationAndStr', payload: {params: place}})
  } catch (error) {
    if (!(error instanceof Lost)) throw error
    return toast.fail(networkError)
  }
  if (before.latitude !== place.latitude || before.longitude !== place.longitude) {
    emit('LocationChange')
  }
}
