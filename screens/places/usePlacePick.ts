import type {PickedPlace} from '@/api/addr'
import {useLookUp} from '@/components/useLookUp'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {moveServicePlace} from './moveServicePlace'

type Picker = ScreenProps<'MapViewSelect'> | ScreenProps<'SearchLocation'>
type Place = PickedPlace & {cityName: string; districtName: string}

/**
 * What a pick does in both place pickers: it goes back to the screen that asked for a place, over
 * so many screens, or else becomes the service place.
 */
export function usePlacePick({navigation, route}: Picker, screens: number) {
  const {type, setAddr} = route.params

  const handBack = useLookUp(
    (place: Place) => run(addr).reverseGeocoding({params: place}),
    (names, place) => {
      // Where the provider has no names for the point, those of the search count.
      const {cityName, districtName} = {...place, ...names}
      const locationName = place.locationName ?? districtName
      setAddr?.({...place, locationName, cityName, districtName})
      navigation.pop(screens)
    },
    {loading: false},
  )
  return (place: Place) => {
    if (type === 'addAddr') return handBack(place)
    const {latitude, longitude, poi, cityName, districtName} = place
    void moveServicePlace({latitude, longitude, locationStr: poi, cityName, districtName})
    navigation.navigate('HomeTab')
  }
}
