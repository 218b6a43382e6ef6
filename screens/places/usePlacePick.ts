import type {PickedPlace} from '@/api/addr'
import {useAction} from '@/components/useAction'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {moveServicePlace} from './moveServicePlace'

type Picker = ScreenProps<'MapViewSelect'> | ScreenProps<'SearchLocation'>

/**
 * What a pick does in both place pickers: it goes back to the screen that asked for a place, over
 * so many screens, or else becomes the service place.
 */
export function usePlacePick({navigation, route}: Picker, screens: number) {
  const {type, setAddr} = route.params

  return useAction(
    async (place: PickedPlace & {cityName: string; districtName: string}) => {
      const {latitude, longitude, poi, cityName, districtName} = place
      if (type !== 'addAddr') {
        void moveServicePlace({latitude, longitude, locationStr: poi, cityName, districtName})
        return navigation.navigate('HomeTab')
      }
      const names = await run(addr).reverseGeocoding({params: place})
      setAddr?.({
        ...place,
        locationName: place.locationName ?? names.districtName,
        cityName: names.cityName ?? place.cityName,
        districtName: names.districtName ?? place.districtName,
      })
      navigation.pop(screens)
    },
    {loading: false},
  )
}
